/*
 * Picks the text for a failed request by its HTTP status, or the caller's fallback when the status
 * has no entry.
 */
import { statusOf } from "../../core/http/failure";
import type { PosTexts } from "./posCopy";

const BY_STATUS: Partial<Record<number, keyof PosTexts>> = {
  401: "unauthorized",
  403: "forbidden",
  404: "notFound",
  422: "invalid",
  429: "rateLimit",
  503: "unavailable",
};

export function posError(failure: unknown, copy: PosTexts, fallback: string): string {
  // A failure without a status is looked up as 0, which has no entry.
  const key = BY_STATUS[statusOf(failure) ?? 0];
  return key ? copy[key] : fallback;
}
