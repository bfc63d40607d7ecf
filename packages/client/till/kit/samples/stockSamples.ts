import type { TillStockItem } from "../../../core/api/ownTill/tillStock";

/** For tests: an ingredient whose id is its name. */
export const stockItem = (name: string, more: Partial<TillStockItem> = {}): TillStockItem => ({
  id: name,
  name,
  version: 1,
  kind: "ingredient",
  unit: "kg",
  active: true,
  category: null,
  min_milli: null,
  stop_at_zero: false,
  yield_milli: null,
  lines: [],
  quantity_milli: 0,
  unit_cost_minor: null,
  value_minor: null,
  low: false,
  used_in: null,
  balances: [],
  ...more,
});
