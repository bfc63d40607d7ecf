import type { AppSession } from "./sessionTypes";

/** The browser keeps its session in a cookie. */
export const appSession: AppSession | null = null;
