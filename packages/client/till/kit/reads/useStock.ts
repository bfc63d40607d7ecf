/*
 * Reads the stock and caches it with its lists filled in, and offers a way to renew whatever shows
 * it.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { Sparse } from "../../../core/api/common";
import type { TillStock, TillStockItem } from "../../../core/api/ownTill/tillStock";
import { readAgain } from "../../../core/write/useWrite";
import { getTillStock } from "../client";
import type { TillSetupContext } from "../context";
import { keysOf, shownBy, tillQuery, useTillQuery } from "../useTillRead";

/**
 * Makes left-out `lines` and `balances` empty lists; other fields pass as they came.
 */
export const completeItem = (item: Sparse<TillStockItem>): TillStockItem => ({
  ...item,
  lines: item.lines ?? [],
  balances: item.balances ?? [],
});

export const stockQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).stock, async (placeId, token, signal): Promise<TillStock> => {
    // Only these three parts reach the cache: a new field of the answer must be named here too.
    const { items, warehouses, suppliers } = await getTillStock(placeId, token, signal);
    return { items: (items ?? []).map(completeItem), warehouses: warehouses ?? [], suppliers: suppliers ?? [] };
  });

export const useStock = (ctx: TillSetupContext) => useTillQuery(stockQuery(ctx));

/** All that a change of the stock may touch. */
export const stockKeys = (ctx: TillSetupContext) => shownBy(ctx, "stock");

/**
 * Reads again everything under `stockKeys`, not the stock query alone.
 */
export function useStockRenewal(ctx: TillSetupContext) {
  const client = useQueryClient();
  return () => readAgain(client, stockKeys(ctx));
}
