/*
 * Hands out the session that the device keeps itself.
 */
import { partnerAppSession } from "./partnerAppSession";
import type { AppSession } from "./sessionTypes";

export const appSession: AppSession | null = partnerAppSession;
