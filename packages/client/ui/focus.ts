import type { RefObject } from "react";
import { AccessibilityInfo, type FocusEvent, type HostInstance } from "react-native";

/** Whether the focus came from the keyboard. */
export function keyboardFocus(_event: FocusEvent): boolean {
  return true;
}

/** Moves the reading focus to a page's heading; only the browser needs it. */
export function focusWebHeading(_heading: unknown): void {}

/** Scrolls a heading into view; only the browser needs it. */
export function revealWebHeading(_heading: unknown): void {}

/** Moves the focus of the screen reader, and in the browser of the keyboard, to a view. */
export function focusView(view: RefObject<HostInstance | null> | undefined): void {
  if (view?.current) AccessibilityInfo.sendAccessibilityEvent(view.current, "focus");
}

/** For a focus that comes late: whoever types already keeps it. The phone's keyboard stays where it is by itself. */
export function focusViewUnlessTyping(view: RefObject<HostInstance | null>): void {
  focusView(view);
}

/** React Native names the field of a form that has closed as the one in focus: nobody could be led back. */
export function isTyping(): boolean {
  return false;
}

export function hasScrolledOn(): boolean {
  return false;
}

export function isElsewhere(): boolean {
  return false;
}
