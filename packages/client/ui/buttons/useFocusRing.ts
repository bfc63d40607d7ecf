import { useState } from "react";
import type { FocusEvent, PressableProps } from "react-native";
import { keyboardFocus } from "../focus";

export function useFocusRing(disabled: boolean, keyboardOnly = false) {
  const [focused, setFocused] = useState(false);
  // A control that was disabled while focused shows no ring later, until it is focused anew.
  if (disabled && focused) setFocused(false);
  return {
    ring: focused && !disabled,
    onFocus: (event: FocusEvent) => setFocused(!disabled && (!keyboardOnly || keyboardFocus(event))),
    onBlur: () => setFocused(false),
  };
}

type FocusHandlers = Pick<PressableProps, "onFocus" | "onBlur">;

/** For a control that takes handlers of its caller too: those of the ring run first. */
export function withFocusRing(
  ring: ReturnType<typeof useFocusRing>,
  { onFocus, onBlur }: FocusHandlers,
): FocusHandlers {
  return {
    onFocus: (event) => {
      ring.onFocus(event);
      onFocus?.(event);
    },
    onBlur: (event) => {
      ring.onBlur();
      onBlur?.(event);
    },
  };
}
