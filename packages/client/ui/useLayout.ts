/*
 * Turns the current window size into the layout facts that screens branch on. The hook renders its
 * component again when the window changes, so the values stay current after a rotation or a
 * resize.
 */
import { useWindowDimensions } from "react-native";
import { breakpoints } from "./tokens";

export type SizeClass = "compact" | "medium" | "expanded";

export type WindowLayout = {
  width: number;
  height: number;
  sizeClass: SizeClass;
  /** navigation stands in a side rail, not in a bottom tab bar */
  sideNav: boolean;
  wide: boolean;
};

export function sizeClassFor(width: number): SizeClass {
  // The larger bound comes first: a width of 1100 passes both tests and must end up as expanded.
  if (width >= breakpoints.expanded) return "expanded";
  return width >= breakpoints.medium ? "medium" : "compact";
}

export function useLayout(): WindowLayout {
  const { width, height } = useWindowDimensions();
  const sizeClass = sizeClassFor(width);
  return { width, height, sizeClass, sideNav: sizeClass !== "compact", wide: width >= breakpoints.wide };
}
