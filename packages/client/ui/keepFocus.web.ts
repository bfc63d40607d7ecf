import type { TextInputProps } from "react-native";

const REGIONS = "main, nav, header, [role=dialog]";

let parked: HTMLElement | null = null;

/**
 * When the control in focus goes or is disabled, the browser starts again at the top of the page. This leaves the
 * keyboard at the nearest thing that still stands; a form that knows a better place moves it on from there.
 */
export function keepFocus(): () => void {
  let path: HTMLElement[] = [];
  let pathInPage = path;
  const remember = (event: FocusEvent) => {
    path = event.composedPath().filter((target) => target instanceof HTMLElement);
    if (path[0]?.closest("main")) pathInPage = path;
  };
  const observer = new MutationObserver(() => {
    const [control] = path;
    if (!control || usable(control)) return;
    if (document.activeElement !== document.body && document.activeElement !== control) return;
    // A dialog that has closed leaves nothing of its own: back to where it was opened from.
    const around = [path, pathInPage].map((each) => each.find(usable)).find((view) => view?.closest(REGIONS));
    path = [];
    parkFocus(around);
  });
  document.addEventListener("focusin", remember);
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ["disabled"] });
  return () => {
    document.removeEventListener("focusin", remember);
    observer.disconnect();
  };
}

const usable = (element: HTMLElement) => element.isConnected && !element.matches(":disabled");

export function focusIsLoose(): boolean {
  return document.activeElement === document.body || document.activeElement === parked;
}

export function parkFocus(view: unknown): void {
  if (!(view instanceof HTMLElement)) return;
  if (view.tabIndex < 0 && !view.hasAttribute("tabindex")) {
    view.tabIndex = -1;
    view.style.outline = "none";
    view.addEventListener("blur", () => view.removeAttribute("tabindex"), { once: true });
  }
  parked = view;
  view.focus({ preventScroll: true });
}

/** For a text input: Enter sends its form and leaves the focus in it. */
export const focusAfterEnter: Pick<TextInputProps, "blurOnSubmit"> = { blurOnSubmit: false };
