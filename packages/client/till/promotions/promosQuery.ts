/*
 * Defines the query for the till's promotions and completes each row as it is read, so the list
 * and the form work with the same full shape.
 */
import type { Sparse } from "../../core/api/common";
import type { TillPromotion } from "../../core/api/ownTill/tillSalesRules";
import { getTillPromotions } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { sharedList } from "../kit/shared/sharedList";
import { keysOf, tillQuery } from "../kit/useTillRead";
import { storedFields } from "./promoDraft";

/**
 * The spread order matters: id, version and the like are kept, while the completed members
 * overwrite absent ones. A missing active becomes true.
 */
export const completePromo = (promo: Sparse<TillPromotion>): TillPromotion => ({ ...promo, ...storedFields(promo) });

export const promosQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).promos, async (placeId, token, signal) => {
    const answer = await getTillPromotions(placeId, token, signal);
    return sharedList(answer.promotions?.map(completePromo), answer);
  });
