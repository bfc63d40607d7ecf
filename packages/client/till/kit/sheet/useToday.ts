import { useSyncExternalStore } from "react";
import { almatyToday } from "./days";

const never = () => () => {};

/** Taken afresh at every drawing; midnight by itself draws nothing. */
export const useToday = () => useSyncExternalStore(never, almatyToday);
