import { createContext, type RefObject } from "react";
import type { ScrollView } from "react-native";

/** The list around a card, and how far it is scrolled. */
export type Scroller = { view: RefObject<ScrollView | null>; scrolled: () => number };

export const ScrollerContext = createContext<Scroller | null>(null);
