import type { ProductStock } from "../../../client/core/api/reports/stockAnalytics";
import { shiftsOf, tillToday } from "../../till/history/historyOf";
import { usageOf } from "../../till/stock/balances";
import { stockOf, stockView } from "../../till/stock/stockOf";
import type { World } from "../../world";
import { lastDays } from "../period";

export const USAGE_DAYS = 14;
const LOW_DAYS = 3;

/** `supplier_id` and `price_minor` are those of the last receipt; null when it was never received. */
export type ProductLeft = ProductStock & {
  min_milli: number | null;
  supplier_id: string | null;
  price_minor: number | null;
};

/** On how many days of the last two weeks the till worked. */
export const usageDays = (world: World, placeId: string): number =>
  shiftsOf(world, placeId, lastDays(USAGE_DAYS, tillToday(world, placeId))).length;

/** The ingredients in use, with how long each lasts at the pace of the last two weeks. */
export function productsLeft(world: World, placeId: string): ProductLeft[] {
  const used = usageOf(world, placeId, lastDays(USAGE_DAYS, tillToday(world, placeId)));
  const worked = Math.max(1, usageDays(world, placeId));
  const receipts = receiptsOf(world, placeId).reverse();
  return stockView(world, placeId)
    .items.filter(({ active, yield_milli }) => active && yield_milli === null)
    .map(({ id, name, unit, quantity_milli: left_milli, min_milli, low: below_min, unit_cost_minor }) => {
      const per_day_milli = Math.round((used.get(id) ?? 0) / worked) || null;
      const days_left = per_day_milli === null ? null : Math.max(0, Math.floor(left_milli / per_day_milli));
      const low = below_min || (days_left !== null && days_left <= LOW_DAYS);
      const lasting = per_day_milli === null ? "idle" : "ok";
      return {
        item_id: id,
        name,
        unit,
        left_milli,
        per_day_milli,
        days_left,
        below_min,
        state: low ? (left_milli <= 0 ? "out" : "low") : lasting,
        min_milli,
        supplier_id: receipts.find(({ lines }) => lines.some(({ item_id }) => item_id === id))?.supplier_id ?? null,
        price_minor: unit_cost_minor,
      };
    });
}

/** The deliveries that stand, oldest first. */
export const receiptsOf = (world: World, placeId: string) =>
  stockOf(world, placeId).docs.filter(({ kind, status }) => kind === "receipt" && status === "posted");

/** Thousandths to order, in whole units, so that a product that runs low lasts `days` and reaches its minimum. */
export function toOrder({ state, left_milli, per_day_milli, min_milli }: ProductLeft, days: number): number {
  if (state !== "low" && state !== "out") return 0;
  const wanted = Math.max((per_day_milli ?? 0) * days, min_milli ?? 0);
  return Math.max(1, Math.ceil((wanted - Math.max(0, left_milli)) / 1000)) * 1000;
}
