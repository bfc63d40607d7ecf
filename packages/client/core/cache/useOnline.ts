import { onlineManager } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";

const subscribe = (listener: () => void) => onlineManager.subscribe(listener);
const isOnline = () => onlineManager.isOnline();

/** Whether the backend can be reached; without it a change only waits. */
export const useOnline = (): boolean => useSyncExternalStore(subscribe, isOnline, isOnline);
