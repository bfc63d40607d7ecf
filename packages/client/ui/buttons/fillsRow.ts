import { createContext, use } from "react";

export const InButtonRow = createContext(false);

const GROW = { flexGrow: 1 };

/** In a row of buttons each takes its share of what is free, so that every line of the row is full. */
export const useRowShare = () => use(InButtonRow) && GROW;
