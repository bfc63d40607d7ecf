import { getTillModifierGroups } from "../client";
import type { TillSetupContext } from "../context";
import { keysOf, tillQuery, useTillQuery } from "../useTillRead";

export const groupsQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).groups, async (placeId, token, signal) => {
    const { groups } = await getTillModifierGroups(placeId, token, signal);
    return (groups ?? []).map((group) => ({ ...group, options: group.options ?? [] }));
  });

export const useGroups = (ctx: TillSetupContext) => useTillQuery(groupsQuery(ctx));
