/*
 * Reads the menu, saves a dish and lays a saved dish into a menu. Dishes from a read and from a
 * save both pass through `completeDish`, so they have the same shape and one can replace the
 * other. `withDish` only returns a new menu, and storing it is left to the caller.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { Sparse } from "../../../core/api/common";
import type { TillMenu, TillMenuItem, TillMenuItemUpdate } from "../../../core/api/ownTill/tillCatalogue";
import { readAgain } from "../../../core/write/useWrite";
import { getTillMenu, saveTillMenuItem } from "../client";
import type { TillSetupContext } from "../context";
import { keysOf, tillQuery, useTillQuery } from "../useTillRead";

/** An answer may leave out what is null; a save must name it all the same. */
const completeDish = (item: Sparse<TillMenuItem>): TillMenuItem => ({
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

export const menuQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).menu, async (placeId, token, signal): Promise<TillMenu> => {
    // A left-out revision becomes null and left-out items an empty list, so an empty menu is still
    // a whole `TillMenu`.
    const menu = await getTillMenu(placeId, token, signal);
    return { ...menu, revision: menu.revision ?? null, items: (menu.items ?? []).map(completeDish) };
  });

export const useMenu = (ctx: TillSetupContext) => useTillQuery(menuQuery(ctx));

export const saveDish = ({ placeId, token }: TillSetupContext, id: string, body: TillMenuItemUpdate) =>
  saveTillMenuItem(placeId, token, id, body).then(completeDish);

/**
 * Keeps the order and the menu's other fields. A dish that the menu doesn't hold is not added.
 */
export const withDish = (menu: TillMenu, saved: TillMenuItem): TillMenu => ({
  ...menu,
  items: menu.items.map((item) => (item.item_id === saved.item_id ? saved : item)),
});

/** "Refresh" in the menu tab. */
export function useMenuRenewal(ctx: TillSetupContext) {
  const client = useQueryClient();
  const { stations, menu, groups } = keysOf(ctx);
  // Dishes name their station and modifier groups by id, so the three are read together: a new
  // menu beside old groups could name one that isn't there.
  return () => readAgain(client, [stations, menu, groups]);
}
