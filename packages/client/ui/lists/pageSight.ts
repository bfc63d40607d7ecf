import { createContext } from "react";
import type { HostInstance } from "react-native";

/** What a long list must know of the page that scrolls it. */
export type PageSight = {
  /** Gives how far the element's top lies below the page's, and the page's height; nothing for a hidden element. */
  measure: (element: HostInstance | null, found: (top: number, pageHeight: number) => void) => void;
  /** Calls `look` whenever something else may have come into sight. The returned function ends it. */
  watch: (look: () => void) => () => void;
};

export const PageSightContext = createContext<PageSight | null>(null);
