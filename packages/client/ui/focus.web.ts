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
  const frame = scrollingAncestor(heading)?.getBoundingClientRect() ?? { top: 0, bottom: window.innerHeight };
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

function isTyping(): boolean {
  const active = document.activeElement;
  return active instanceof HTMLElement && (active.isContentEditable || active.matches("input, textarea, select"));
}

function scrollingAncestor(element: HTMLElement): HTMLElement | null {
  for (let above = element.parentElement; above; above = above.parentElement) {
    const { overflowY } = getComputedStyle(above);
    if (/auto|scroll/.test(overflowY) && above.scrollHeight > above.clientHeight) return above;
  }
  return null;
}
