import type { Uuid } from "../common";

export type Versioned = { expected_version: number };
export type TillStationFields = { name: string; kind: "kitchen" | "bar"; printer: string | null; active: boolean }; // printer "host:port"
export type TillStation = { id: Uuid; version: number } & TillStationFields;
export type TillModifierOption = { id: Uuid; name: string; price_minor: number }; // whole tenge
export type TillModifierGroupFields = {
  name: string;
  min_select: number; // 0 to 20
  max_select: number; // 1 to 20
  active: boolean;
  options: TillModifierOption[]; // 1 to 30
};
export type TillModifierGroup = { id: Uuid; version: number } & TillModifierGroupFields;
export type TillComboSlot = { item_ids: string[] }; // 1 to 10 dishes, the first is the default; 2 to 6 slots
export type TillMenuItem = {
  item_id: string;
  name: string; // name and section come from the venue's menu
  section: string;
  version: number;
  price_minor: number | null; // what it is sold at
  menu_price_minor: number | null;
  own_price_minor: number | null; // this place's own
  station_id: string | null;
  course: 1 | 2 | 3 | 4 | 5 | null;
  cook_minutes: number | null; // 1 to 180
  modifier_group_ids: string[]; // at most 10
  combo: TillComboSlot[] | null;
  unsellable: "no_price" | "tiyn" | "combo" | null; // no price; not whole tenge; a slot without a sellable dish
};
export type TillMenu = { revision: number | null; items: TillMenuItem[]; own_prices: boolean; combos: boolean }; // null: no menu yet
export type TillMenuItemUpdate = Versioned &
  Pick<TillMenuItem, "station_id" | "course" | "cook_minutes" | "modifier_group_ids"> & {
    own_price_minor?: number | null; // missing: as stored
    combo?: TillComboSlot[] | null; // missing: as stored
  };
export type TillRecipeLine = { item_id: string; net_milli: number; loss_bp: number }; // above 0; 0 to 9000
export type TillRecipe = { version: number; lines: TillRecipeLine[]; cost_minor: number; unpriced: string[] }; // unpriced: stock items without a price
