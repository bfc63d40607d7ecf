import { useQueryClient } from "@tanstack/react-query";
import type { TillMenu, TillMenuItem, TillMenuItemUpdate } from "../../../core/api/ownTill/tillCatalogue";
import { readAgain } from "../../../core/write/useWrite";
import { getTillMenu, saveTillMenuItem } from "../client";
import type { TillSetupContext } from "../context";
import { changeCached, keysOf, useTillRead } from "../useTillRead";

/** An answer may leave out what is null; a save must name it all the same. */
const whole = (item: TillMenuItem): TillMenuItem => ({
  ...item,
  price_minor: item.price_minor ?? null,
  menu_price_minor: item.menu_price_minor ?? null,
  own_price_minor: item.own_price_minor ?? null,
  station_id: item.station_id ?? null,
  course: item.course ?? null,
  cook_minutes: item.cook_minutes ?? null,
  modifier_group_ids: item.modifier_group_ids ?? [],
  combo: item.combo?.map(({ item_ids }) => ({ item_ids: item_ids ?? [] })) ?? null,
  unsellable: item.unsellable ?? null,
});

async function readMenu(placeId: string, token: string, signal: AbortSignal): Promise<TillMenu> {
  const menu = await getTillMenu(placeId, token, signal);
  return { ...menu, revision: menu.revision ?? null, items: (menu.items ?? []).map(whole) };
}

export const useMenu = (ctx: TillSetupContext) => useTillRead(ctx, keysOf(ctx).menu, readMenu);

export const saveDish = ({ placeId, token }: TillSetupContext, id: string, body: TillMenuItemUpdate) =>
  saveTillMenuItem(placeId, token, id, body).then(whole);

/** Puts a saved dish into the cached menu. */
export function useDishMerge(ctx: TillSetupContext) {
  const client = useQueryClient();
  return (saved: TillMenuItem) =>
    changeCached<TillMenu>(client, keysOf(ctx).menu, (menu) => ({
      ...menu,
      items: menu.items.map((item) => (item.item_id === saved.item_id ? saved : item)),
    }));
}

export const menuTabKeys = (ctx: TillSetupContext) => [keysOf(ctx).stations, keysOf(ctx).menu, keysOf(ctx).groups];

export function useMenuRenewal(ctx: TillSetupContext) {
  const client = useQueryClient();
  return () => readAgain(client, menuTabKeys(ctx));
}

/** A dish's price enters its food cost, and decides whether the combos that hold it sell. */
export function usePriceFollowers(ctx: TillSetupContext) {
  const client = useQueryClient();
  const { stock, menu } = keysOf(ctx);
  return (before: TillMenuItem, saved: TillMenuItem) => {
    if (saved.price_minor !== before.price_minor) readAgain(client, [stock]);
    if (saved.unsellable !== before.unsellable) readAgain(client, [menu]);
  };
}
