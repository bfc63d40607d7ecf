import { useEffect, useState } from "react";
import type { ViewStyle } from "react-native";

const SHOWN_AFTER_MS = 300;
const notYet: ViewStyle = { opacity: 0, pointerEvents: "none" };

/**
 * For a loading state that fills the screen: most screens are there before it needs to be seen,
 * and a button that only flashes up would catch the second tap of a double tap.
 */
export function useLateStyle(): ViewStyle | null {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SHOWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return late ? null : notYet;
}
