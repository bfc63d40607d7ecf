/*
 * Finds products that lately became dearer and the dishes whose price has not followed. The
 * current price of a product is held against its posted receipts to find the last change, then
 * each recipe is costed twice, at the old and at the new price. Nothing is stored, so a rise
 * leaves the list by itself once it is old or small enough.
 */
import type { PriceRise } from "../../../client/core/api/reports/stockAnalytics";
import { addDays } from "../../../client/core/time/almaty";
import { tillMenu } from "../../till/catalogue/tillMenu";
import { checksOf, tillToday } from "../../till/history/historyOf";
import { pricesOf, recipeCost } from "../../till/stock/costs";
import { stockOf } from "../../till/stock/stockOf";
import type { World } from "../../world";
import { receiptsOf } from "./productsLeft";

const RECENT_DAYS = 14;
const LEAST_PERCENT = 5;
const PRICE_STEP = 10_000;

/** Products whose price went up within two weeks, the steepest first, each with the dishes that it makes dearer. */
export function priceRises(world: World, placeId: string): PriceRise[] {
  const stock = stockOf(world, placeId);
  const prices = pricesOf(stock);
  const menu = tillMenu(world, placeId).items;
  const today = tillToday(world, placeId);
  const since = addDays(today, -RECENT_DAYS);
  const sold = checksOf(world, placeId, { from: addDays(since, -RECENT_DAYS), to: since }).flatMap(
    ({ lines }) => lines,
  );
  // The dish prices of the two weeks before the window, thus from before the rise; for a repeated
  // dish the last line wins.
  const soldAt = new Map(sold.map(({ item_id, price_minor }) => [item_id, price_minor]));
  const paid = receiptsOf(world, placeId).flatMap(({ doc_date, lines }) =>
    lines.map((line) => ({ ...line, doc_date })),
  );

  return stock.items
    .flatMap(({ id, name, unit }): PriceRise[] => {
      const own = paid.filter(({ item_id, price_minor }) => item_id === id && price_minor);
      const to_minor = prices.get(id) ?? 0;
      // The last receipt at another price; the one after it brought the current price. Receipts at
      // 400, 400, 500, 500 give index 1, so the rise is from 400 to 500 on the day of the third.
      // Without such a receipt the index is -1, both lookups are undefined and the product is
      // skipped.
      const changed = own.findLastIndex(({ price_minor }) => price_minor !== to_minor);
      const from_minor = own[changed]?.price_minor;
      const day = own[changed + 1]?.doc_date;
      if (!from_minor || !day || day < since) return [];
      const percent = Math.round(((to_minor - from_minor) / from_minor) * 100);
      // A fall in price gives a negative percentage and is dropped here too.
      if (percent < LEAST_PERCENT) return [];

      // A copy in which this product alone has its old price, so that the difference in cost is
      // owed to it and not to other rises.
      const earlier = new Map(prices).set(id, from_minor);
      const dishes = menu.flatMap(({ item_id, name, price_minor, menu_price_minor }) => {
        const lines = stock.recipes.get(item_id)?.lines ?? [];
        const before = recipeCost(stock.items, lines, earlier).cost_minor;
        const after = recipeCost(stock.items, lines, prices).cost_minor;
        if (!price_minor || after <= before) return [];
        // Reckoned from the price of those days, so that a dish whose price has caught up leaves the list.
        const oldPrice = soldAt.get(item_id) ?? menu_price_minor ?? price_minor;
        // Keeps the share of cost in the price, rounded up to the step: an old price of 250 000
        // with a cost going from 80 000 to 90 000 gives 281 250, so 290 000.
        const suggested_minor = Math.ceil((oldPrice * after) / before / PRICE_STEP) * PRICE_STEP;
        if (price_minor >= suggested_minor) return [];
        return {
          item_id,
          name,
          before_percent: Math.round((before / oldPrice) * 100),
          after_percent: Math.round((after / price_minor) * 100),
          suggested_minor,
          price_minor,
        };
      });
      // Sorted by how many points the share of cost has grown: from 32 to 36 percent is 4.
      dishes.sort((a, b) => b.after_percent - b.before_percent - (a.after_percent - a.before_percent));
      return [{ item_id: id, name, unit, from_minor, to_minor, percent, day, dishes }];
    })
    .sort((a, b) => b.percent - a.percent);
}
