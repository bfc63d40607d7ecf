/*
 * Follows the on-screen keyboard through its shown and hidden events, and stops listening when the
 * component goes away.
 */
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/** Always false in a browser. */
export function useKeyboardOpen(): boolean {
  // Asked once at the start, because a keyboard that is already open sends no new event.
  const [open, setOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", () => setOpen(true));
    const hidden = Keyboard.addListener("keyboardDidHide", () => setOpen(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return open;
}
