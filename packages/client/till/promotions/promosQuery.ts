import { getTillPromotions } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { sharedList } from "../kit/shared/sharedList";
import { keysOf, tillQuery } from "../kit/useTillRead";

export const promosQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).promos, async (placeId, token, signal) => {
    const answer = await getTillPromotions(placeId, token, signal);
    return sharedList(answer.promotions, answer);
  });
