import { useState } from "react";
import type { FocusEvent } from "react-native";
import { keyboardFocus } from "./focus";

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
