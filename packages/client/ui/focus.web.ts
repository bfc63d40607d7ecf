import type { RefObject } from "react";
import type { FocusEvent, HostInstance } from "react-native";

export function keyboardFocus(event: FocusEvent): boolean {
  const target: unknown = event.target;
  return target instanceof Element && target.matches(":focus-visible");
}

export function focusWebHeading(heading: unknown): void {
  if (!(heading instanceof HTMLElement) || isTyping()) return;
  heading.tabIndex = -1;
  heading.style.outline = "none";
  heading.focus({ preventScroll: true });
}

export function revealWebHeading(heading: unknown): void {
  if (!(heading instanceof HTMLElement)) return;
  const { top, bottom } = heading.getBoundingClientRect();
  const frame = frameOf(heading);
  if (top < frame.top || bottom > frame.bottom) heading.scrollIntoView({ block: "start" });
}

export function focusView(view: RefObject<HostInstance | null> | undefined): void {
  const element: unknown = view?.current;
  if (!(element instanceof HTMLElement)) return;
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = "none";
  }
  element.focus();
}

/** For a focus that comes late: whoever types already keeps it. */
export function focusViewUnlessTyping(view: RefObject<HostInstance | null>): void {
  if (!isTyping()) focusView(view);
}

const CONTROLS = "button, input, textarea, [tabindex='0']";

/** The control that was pressed or focused last: Safari gives no focus to a button that is pressed. */
let used: Element | null = null;
const remember = ({ target }: Event) => {
  used = (target instanceof Element && target.closest(CONTROLS)) || used;
};
for (const type of ["focusin", "click"]) document.addEventListener(type, remember, true);

/** Whether that control has been scrolled out of sight since. */
export function hasScrolledOn(): boolean {
  if (!used?.isConnected) return false;
  const { top, bottom } = used.getBoundingClientRect();
  const frame = frameOf(used);
  return bottom <= frame.top || top >= frame.bottom;
}

/** Whether that control still stands: the one that has closed its form went with it. */
export function isElsewhere(): boolean {
  return Boolean(used?.isConnected);
}

export function isTyping(): boolean {
  const active = document.activeElement;
  return active instanceof HTMLElement && (active.isContentEditable || active.matches("input, textarea, select"));
}

const frameOf = (element: Element) =>
  scrollingAncestor(element)?.getBoundingClientRect() ?? { top: 0, bottom: window.innerHeight };

function scrollingAncestor(element: Element): Element | null {
  for (let above = element.parentElement; above; above = above.parentElement) {
    const { overflowY } = getComputedStyle(above);
    if (/auto|scroll/.test(overflowY) && above.scrollHeight > above.clientHeight) return above;
  }
  return null;
}
