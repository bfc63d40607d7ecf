/*
 * Asks the browser to scroll an element into sight, and does nothing while the ref holds no DOM
 * element.
 */
import type { RefObject } from "react";
import type { View } from "react-native";
import type { Scroller } from "./scroller";

export function reveal(view: RefObject<View | null>, _scroller: Scroller | null, animated: boolean): void {
  const element: unknown = view.current;
  if (element instanceof Element) {
    element.scrollIntoView({ block: "nearest", behavior: animated ? "smooth" : "auto" });
  }
}
