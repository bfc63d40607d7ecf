/*
 * Builds whole menu records for tests out of a name. The given fields are spread last, so they win
 * over the defaults.
 */
import type { TillMenuItem, TillModifierGroup, TillStation } from "../../../core/api/ownTill/tillCatalogue";

// For tests: a record's id is its name.

export const dish = (name: string, fields: Partial<TillMenuItem> = {}): TillMenuItem => ({
  item_id: name,
  name,
  section: "Mains",
  version: 3,
  price_minor: 150_000,
  menu_price_minor: 150_000,
  own_price_minor: null,
  station_id: "Kitchen",
  course: null,
  cook_minutes: null,
  modifier_group_ids: [],
  combo: null,
  unsellable: null,
  ...fields,
});

export const station = (name: string, fields: Partial<TillStation> = {}): TillStation => ({
  id: name,
  name,
  version: 1,
  kind: "kitchen",
  printer: null,
  active: true,
  ...fields,
});

/**
 * By default a guest may pick nothing or one option, and only "Hot" costs extra.
 */
export const group = (name: string, fields: Partial<TillModifierGroup> = {}): TillModifierGroup => ({
  id: name,
  name,
  version: 1,
  min_select: 0,
  max_select: 1,
  active: true,
  options: [
    { id: "a", name: "Mild", price_minor: 0 },
    { id: "b", name: "Hot", price_minor: 30_000 },
  ],
  ...fields,
});

/**
 * A default dish belongs to "Kitchen", which is found here; "Grill" is the inactive one.
 */
export const STATIONS = [station("Kitchen"), station("Grill", { active: false })];
/**
 * `slots(["a", "b"], ["c"])` gives two slots in the shape of a dish's `combo`: the first with two
 * items, the second with one.
 */
export const slots = (...ids: string[][]) => ids.map((item_ids) => ({ item_ids }));
