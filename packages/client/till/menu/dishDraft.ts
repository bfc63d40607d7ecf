/*
 * Holds what is typed in a dish's form and decides whether it can be saved. dishDraft fills the
 * draft from the stored dish; checkDish then compares the draft with that dish and builds the
 * update, or null when some field can't be sent. The price and combo rules are taken from their
 * own modules, and the result is derived anew on each call, so the form needs no second copy of
 * it.
 */
import type { TillMenu, TillMenuItem, TillMenuItemUpdate } from "../../core/api/ownTill/tillCatalogue";
import { type ComboDraft, comboDraft, comboIssue, comboPayload, sameCombo } from "./combos/comboDraft";
import { sameIds } from "./dishGroups";
import { type Stations, workingStation } from "./dishList";
import { draftPrice, type PriceDraft, priceDraft } from "./prices/priceDraft";

export type DishDraft = {
  storedStation: string | null;
  /** Undefined until one is chosen: the stations may be read only after the form has opened. */
  station?: string | null;
  course: TillMenuItem["course"];
  minutes: string;
  groupIds: string[];
  price: PriceDraft;
  combo: ComboDraft;
};

/**
 * The station is left undefined here, so that checkDish can work it out once the stations are
 * read. groupIds is the dish's own array and not a copy: an edit must put a new array in its
 * place.
 */
export const dishDraft = (item: TillMenuItem): DishDraft => ({
  storedStation: item.station_id,
  course: item.course,
  minutes: String(item.cook_minutes ?? ""),
  groupIds: item.modifier_group_ids,
  price: priceDraft(item),
  combo: comboDraft(item),
});

/**
 * Blank text is valid and means no time. Otherwise the trimmed text must be 1 to 3 digits with a
 * value from 1 to 180.
 */
export function readMinutes(text: string): { valid: boolean; minutes: number | null } {
  if (text.trim() === "") return { valid: true, minutes: null };
  // Text that isn't plain digits becomes 0, which the range below refuses: "1.5" gives 0 and is
  // invalid, " 180 " gives 180.
  const minutes = /^\d{1,3}$/.test(text.trim()) ? Number(text) : 0;
  return minutes >= 1 && minutes <= 180 ? { valid: true, minutes } : { valid: false, minutes: null };
}

/** What the dish's form shows of a draft, and what it may send. */
export function checkDish(
  draft: DishDraft,
  item: TillMenuItem,
  stations: Stations,
  features: Pick<TillMenu, "own_prices" | "combos">,
) {
  const { course, groupIds, combo } = draft;
  const initialStation = workingStation(item, stations);
  // Null is a choice of no station, so only undefined falls back to the initial one; a ?? here
  // would undo that choice.
  const station = draft.station === undefined ? initialStation : draft.station;
  const time = readMinutes(draft.minutes);
  // A dish that already has an own price keeps the field while the feature is off, or the price
  // could not be given up. The combo below follows the same rule.
  const showsPrice = features.own_prices || item.own_price_minor !== null;
  const showsCombo = features.combos || item.combo !== null;
  const price = showsPrice ? draftPrice(draft.price) : null;

  // An invalid time reads as null minutes, which would look unchanged for a dish stored without a
  // time; that is why validity is tested separately.
  const changed =
    station !== initialStation ||
    course !== item.course ||
    !time.valid ||
    time.minutes !== item.cook_minutes ||
    !sameIds(groupIds, item.modifier_group_ids) ||
    price !== item.own_price_minor ||
    (showsCombo && !sameCombo(combo, item));
  // One bad field blocks the whole update. Price and combo are left out as keys when they aren't
  // shown, rather than sent as null.
  const fields: Omit<TillMenuItemUpdate, "expected_version"> | null =
    !time.valid || price === "invalid" || (showsCombo && comboIssue(combo, groupIds))
      ? null
      : {
          station_id: station,
          course,
          cook_minutes: time.minutes,
          modifier_group_ids: groupIds,
          ...(showsPrice ? { own_price_minor: price } : {}),
          ...(showsCombo ? { combo: comboPayload(combo) } : {}),
        };
  // A save without any change still clears a station that is off.
  const ready = fields !== null && (changed || initialStation !== item.station_id);
  return { station, minutesValid: time.valid, showsPrice, showsCombo, changed, fields, ready };
}
