import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { focusView } from "../../ui/focus";
import { focusIsLoose } from "../../ui/keepFocus";

/** For a button that gives its place to a box: the keyboard goes into the box, and back to the button after it. */
export function useReturnFocus(open: boolean) {
  const button = useRef<View>(null);
  const box = useRef<View>(null);
  const wasOpen = useRef(open);
  useEffect(() => {
    if (wasOpen.current !== open && focusIsLoose()) focusView(open ? box : button);
    wasOpen.current = open;
  }, [open]);
  return { button, box };
}
