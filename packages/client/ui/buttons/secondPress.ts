import { useId } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";
import { SECOND_PRESS_MS } from "./SteadyView";

const FINGER = 24;

let last = { control: "", at: 0, x: 0, y: 0 };

/** The second half of a double tap is meant for the control that took the first, not for one that has slid there. */
export function useOwnPress(onPress: PressableProps["onPress"]): PressableProps["onPress"] {
  const control = useId();
  return onPress && ((event) => !isStray(control, event) && onPress(event));
}

function isStray(control: string, event: GestureResponderEvent | undefined): boolean {
  const touch = event?.nativeEvent;
  if (!touch?.pageX) return false; // a key or a screen reader
  const now = { control, at: touch.timestamp, x: touch.pageX, y: touch.pageY };
  // A press is told when the finger lifts, so the time that it lay there counts too.
  const soon = now.at - last.at < SECOND_PRESS_MS + 100;
  if (control !== last.control && soon && Math.hypot(now.x - last.x, now.y - last.y) < FINGER) return true;
  last = now;
  return false;
}

/** Only the browser watches the page as a whole. */
export function watchSecondPresses(): () => void {
  return () => {};
}
