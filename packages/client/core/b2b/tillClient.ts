/*
 * Reads the till's summary for one venue; an abort signal lets the caller drop the read.
 */
import type { TillSummary } from "../api/ownTill/till";
import { accountRequest, placePath } from "./accountRequest";

export const getTillSummary = (placeId: string, token: string | null, signal?: AbortSignal): Promise<TillSummary> =>
  accountRequest(token, `${placePath(placeId)}/till`, { signal });
