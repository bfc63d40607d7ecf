import { setTimeout as pause } from "node:timers/promises";
import type { playedViews, View } from "./views";

/** Long enough for a busy machine. */
const WAIT_MS = 60_000;

const textOf = ({ props, children }: View): string => props.text ?? children.map(textOf).join("");

const labelOf = (view: View) => view.props.accessibilityLabel ?? textOf(view);

/** A control by what it is called, or with "#" by the beginning of its test id. */
const isNamed = (name: string) => (view: View) =>
  name.startsWith("#") ? view.props.testID?.startsWith(name.slice(1)) === true : labelOf(view) === name;

const takesPress = ({ props }: View) => props.accessible === true && !props.accessibilityState?.disabled;

const isLoading = ({ type, props }: View) => type === "AndroidProgressBar" || props.refreshing === true;

function* seen(views: View[], touchable = false): Generator<View> {
  for (const view of views) {
    const { type, props, children } = view;
    if (props.display === "none" || (touchable && props.pointerEvents === "none")) continue;
    yield view;
    yield* seen(type === "RNSScreenStack" ? children.slice(-1) : children, touchable);
  }
}

/** What somebody with the phone in the hand sees and does. Everything waits until it can be done. */
export function userOf(
  { drawn, tell }: ReturnType<typeof playedViews>,
  emit: (event: string, payload?: object) => void,
  running: () => number,
) {
  const dialog = () => [...seen(drawn())].findLast(({ type }) => type.includes("ModalHostView"));
  const front = (touchable = false) => {
    const open = dialog();
    return [...seen(open ? [open] : drawn(), touchable)];
  };
  const text = () => {
    const words = front().flatMap(({ props }) => props.text ?? []);
    return words.join("\n").replaceAll("\u00a0", " ");
  };

  const until = async <T>(what: string, look: () => T | undefined | false): Promise<T> => {
    for (const end = Date.now() + WAIT_MS; ; await pause(20)) {
      const found = look();
      if (found) return found;
      if (Date.now() > end) throw new Error(`The phone never shows ${what}. It shows:\n${text()}`);
    }
  };
  /** No finger is quicker than the next frame. */
  const frame = () => pause(20);
  let typed = 0;

  return {
    text,
    shows: (name: string) => front().some(isNamed(name)),
    see: (words: string) => until(words, () => text().includes(words)),
    find: (name: string) => until(name, () => front().find(isNamed(name))),
    press: async (name: string) => {
      const view = await until(name, () => front(true).find((each) => takesPress(each) && isNamed(name)(each)));
      // Two quick presses of different controls at one place would count as a double tap.
      const touch = { identifier: 0, target: view.tag, pageX: view.tag * 100, pageY: 1, timestamp: Date.now() };
      tell(view, "topTouchStart", { ...touch, touches: [touch], changedTouches: [touch] });
      tell(view, "topTouchEnd", { ...touch, touches: [], changedTouches: [touch] });
      await frame();
    },
    type: async (name: string, words: string) => {
      const isField = (view: View) => view.type === "AndroidTextInput" && isNamed(name)(view);
      const view = await until(name, () => front().find(isField));
      typed += 1;
      tell(view, "topChange", { target: view.tag, text: words, eventCount: typed });
      await frame();
    },
    pull: async () => {
      const list = await until("a list to pull", () => front().find(({ type }) => type.endsWith("RefreshLayout")));
      tell(list, "topRefresh");
    },
    back: () => {
      const open = dialog();
      if (open) tell(open, "topRequestClose");
      else emit("hardwareBackPress");
    },
    keyboard: (state: "Show" | "Hide") =>
      emit(`keyboardDid${state}`, { endCoordinates: { screenX: 0, screenY: 500, width: 390, height: 344 } }),
    open: (url: string) => emit("url", { url }),
    /** Nothing is under way or shown as loading, and the page has stayed as it was. */
    rest: async () => {
      let before = "";
      await until("a page at rest", () => {
        const busy = running() > 0 || front().some(isLoading);
        const last = before;
        before = busy ? "" : text();
        return before !== "" && before === last;
      });
    },
  };
}
