/*
 * Posts the sharing of a record or its undoing.
 */
import type { TillShareResult } from "../../../core/api/ownTill/tillSalesRules";
import { send } from "../client";

export type SharedRecords = "payment-methods" | "discounts" | "promotions";

/**
 * The direction is in the path and the body stays empty: `/discounts/d/share` or
 * `/discounts/d/unshare`.
 */
export const shareTillRecord = (placeId: string, token: string, records: SharedRecords, id: string, share: boolean) =>
  send<TillShareResult>(
    placeId,
    token,
    "POST",
    `/${records}/${encodeURIComponent(id)}/${share ? "share" : "unshare"}`,
    {},
  );
