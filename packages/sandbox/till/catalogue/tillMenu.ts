/*
 * Joins the dishes on sale with the setup that a place's till keeps for them, and saves changes to
 * that setup. Prices in force and the reasons why a dish can't be sold are worked out on each
 * reading and never stored. A save therefore checks the body against the current menu and
 * catalogue, stores the setup with its next version and answers from a menu built anew.
 */
import type { TillMenu, TillMenuItem } from "../../../client/core/api/ownTill/tillCatalogue";
import { Refusal } from "../../Refusal";
import { listOf, nullable, oneOf, optional, record, text, whole } from "../../read";
import { found } from "../../refusals";
import { changeVersion } from "../../repeats";
import { dishesOnSale, menuOf } from "../../venue/content/menus";
import type { World } from "../../world";
import { TILL_CONFLICT } from "../inTill";
import { catalogueOf } from "./catalogueOf";
import { NOT_SET_UP } from "./demoCatalogue";

/** The brand's published menu with what this place's till adds to each dish. */
export function tillMenu(world: World, placeId: string): TillMenu {
  const place = found(world.places, placeId, "venue");
  const { dishes } = catalogueOf(world, placeId);
  const priced = dishesOnSale(world, place).map(
    ({ id, name, section, price_minor: menu_price_minor }): TillMenuItem => {
      const setup = dishes.get(id) ?? NOT_SET_UP;
      // Only `null` falls back to the menu's price; an own price of 0 counts.
      const price_minor = setup.own_price_minor ?? menu_price_minor;
      // A price of 150000 can be sold, 150050 has a part of a tenge and gives "tiyn".
      const unsellable = price_minor === null ? "no_price" : price_minor % 100 === 0 ? null : "tiyn";
      return { item_id: id, name, section, ...setup, price_minor, menu_price_minor, unsellable };
    },
  );
  // Combos are left out, so one combo can't fill a slot of another.
  const sellable = new Set(priced.filter((item) => !item.unsellable && !item.combo).map(({ item_id }) => item_id));
  const items = priced.map((item): TillMenuItem => {
    // One sellable dish is enough for a slot. If every dish of any slot is unsellable, the whole
    // combo is, unless it already has a reason of its own.
    const hasGap = item.combo?.some(({ item_ids }) => !item_ids.some((id) => sellable.has(id)));
    return hasGap && !item.unsellable ? { ...item, unsellable: "combo" } : item;
  });
  return { revision: menuOf(world, place).revision, items, own_prices: true, combos: true };
}

const id = text(100, 1);
const readUpdate = record({
  expected_version: whole(),
  station_id: nullable(id),
  course: nullable(oneOf(1, 2, 3, 4, 5)),
  cook_minutes: nullable(whole(1, 180)),
  modifier_group_ids: listOf(id, 10),
  own_price_minor: optional(nullable(whole(0, 100_000_000))),
  combo: optional(nullable(listOf(record({ item_ids: listOf(id, 10) }), 6))),
});

export function saveMenuItem(world: World, placeId: string, itemId: string, body: unknown): TillMenuItem {
  const { expected_version: expected, ...changes } = readUpdate(body);
  // Called before the change to refuse an unknown dish, and after it to give the answer.
  const current = () => {
    const item = tillMenu(world, placeId).items.find(({ item_id }) => item_id === itemId);
    if (!item) throw new Refusal(404, "NOT_FOUND", "No such dish.");
    return item;
  };
  const { version } = current();
  const { stations, groups, dishes } = catalogueOf(world, placeId);
  const { station_id, modifier_group_ids, combo } = changes;
  // A combo needs at least two slots, none of them empty and none holding the combo itself.
  const sound =
    (station_id === null || stations.some((station) => station.id === station_id)) &&
    modifier_group_ids.every((groupId) => groups.some((group) => group.id === groupId)) &&
    (!combo || (combo.length >= 2 && combo.every(({ item_ids }) => item_ids.length > 0 && !item_ids.includes(itemId))));
  if (!sound) throw new Refusal(422, "VALIDATION_ERROR", "No such station or group, or not a combo.");
  // Stores a new object, so `NOT_SET_UP` stays untouched. The first save of a dish goes from
  // version 0 to 1.
  const store = () => dishes.set(itemId, { ...(dishes.get(itemId) ?? NOT_SET_UP), ...changes, version: version + 1 });
  // The key names the place as well, because each place has its own setup and version for the same
  // dish.
  changeVersion(world, `dish ${placeId} ${itemId}`, { stored: version, expected }, changes, store, TILL_CONFLICT);
  return current();
}
