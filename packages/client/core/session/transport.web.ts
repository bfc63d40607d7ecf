import { registerCsrfRenewal } from "../http/rawApiRequest";
import { renewCsrfToken } from "./renewCsrfToken";
import type { AppSession } from "./sessionTypes";

/** The browser keeps its session in a cookie. */
export const appSession: AppSession | null = null;

registerCsrfRenewal(renewCsrfToken);
