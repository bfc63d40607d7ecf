import { useQueryClient } from "@tanstack/react-query";
import type { TillModifierGroup } from "../../../core/api/ownTill/tillCatalogue";
import { getTillModifierGroups } from "../client";
import type { TillSetupContext } from "../context";
import { nameOrder, withRecord } from "../tillLists";
import { changeCached, keysOf, useTillRead } from "../useTillRead";

async function readGroups(placeId: string, token: string, signal: AbortSignal): Promise<TillModifierGroup[]> {
  const { groups } = await getTillModifierGroups(placeId, token, signal);
  return (groups ?? []).map((group) => ({ ...group, options: group.options ?? [] }));
}

export const useGroups = (ctx: TillSetupContext) => useTillRead(ctx, keysOf(ctx).groups, readGroups);

/** Puts a saved group into the cached list, which from then on stands by name. */
export function useGroupMerge(ctx: TillSetupContext) {
  const client = useQueryClient();
  return (saved: TillModifierGroup) => {
    const compare = nameOrder(ctx.locale);
    changeCached<TillModifierGroup[]>(client, keysOf(ctx).groups, (cached) =>
      withRecord(cached, saved).sort((a, b) => compare(a.name, b.name)),
    );
  };
}
