/*
 * Writes the lines of text shown for a dish in the menu list. Each part is worked out on its own
 * and gives null or false when it has nothing to say, and the parts are then joined into one line.
 */
import type { TillMenuItem, TillModifierGroup } from "../../core/api/ownTill/tillCatalogue";
import { joined } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import type { Words } from "../kit/context";
import { tillSetupComboCopy } from "../kit/copy/tillSetupComboCopy";
import { priceText } from "../kit/tillFormats";
import { groupLabel, groupsOf } from "./dishGroups";
import type { Stations } from "./dishList";
import { menuPriceText } from "./prices/priceDraft";

/**
 * A combo's reason has its own text, while other reasons are looked up by code. Null for a dish
 * that can be sold.
 */
export function unsellableText({ c, locale }: Words, { unsellable }: TillMenuItem): string | null {
  if (unsellable === "combo") return tillSetupComboCopy[locale].unsellable;
  return unsellable && labelOf(c.menu.unsellable, unsellable);
}

function stationText({ c }: Words, item: TillMenuItem, stations: Stations): string | null {
  // Silent for dishes that need no station of their own, and while a stored station can't be named
  // because the list hasn't been read.
  if (item.unsellable || item.combo || (item.station_id && !stations)) return null;
  const station = stations?.find(({ id }) => id === item.station_id);
  // Reached with no station id, or with an id that the list that was read doesn't hold.
  if (!station) return c.menu.noStation;
  return station.active ? station.name : `${station.name} — ${c.menu.stationOff.toLowerCase()}`;
}

export const detailsLine = (words: Words, item: TillMenuItem, stations: Stations) =>
  joined([
    priceText(item.price_minor, words.locale),
    menuPriceText(words, item),
    stationText(words, item, stations),
    item.course !== null && words.c.menu.courseN(item.course),
    item.cook_minutes !== null && words.c.menu.minutes(item.cook_minutes),
  ]);

/**
 * Groups not yet read count as none, which leaves the line out instead of showing it empty.
 */
export function groupsLine({ c }: Words, item: TillMenuItem, groups: TillModifierGroup[] | undefined): string | null {
  const names = groupsOf(item.modifier_group_ids, groups ?? []).map((group) => groupLabel(c, group));
  return item.unsellable || names.length === 0 ? null : c.menu.groupsLine(names.join(", "));
}
