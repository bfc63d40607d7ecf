/*
 * Reads the modifier groups and caches them in completed form. The query stands apart from the
 * hook, so both can share one key and one reader.
 */
import type { Sparse } from "../../../core/api/common";
import type { TillModifierGroup } from "../../../core/api/ownTill/tillCatalogue";
import { getTillModifierGroups } from "../client";
import type { TillSetupContext } from "../context";
import { keysOf, tillQuery, useTillQuery } from "../useTillRead";

/**
 * Fills in left-out `options`, so that readers can map over them unchecked.
 */
export const completeGroup = (group: Sparse<TillModifierGroup>): TillModifierGroup => ({
  ...group,
  options: group.options ?? [],
});

export const groupsQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).groups, async (placeId, token, signal) => {
    const { groups } = await getTillModifierGroups(placeId, token, signal);
    return (groups ?? []).map(completeGroup);
  });

export const useGroups = (ctx: TillSetupContext) => useTillQuery(groupsQuery(ctx));
