import type { PriceRise } from "../../../client/core/api/stockAnalytics";
import { addDays } from "../../../client/core/time/almaty";
import { tillMenu } from "../../till/catalogue/tillMenu";
import { tillToday } from "../../till/history/historyOf";
import { pricesOf, recipeCost } from "../../till/stock/costs";
import { stockOf } from "../../till/stock/stockOf";
import type { World } from "../../world";
import { receiptsOf } from "./productsLeft";

const RECENT_DAYS = 14;
const LEAST_PERCENT = 5;
const PRICE_STEP = 5000;

/** Products whose price went up within two weeks, the steepest first, each with the dishes that it makes dearer. */
export function priceRises(world: World, placeId: string): PriceRise[] {
  const stock = stockOf(world, placeId);
  const prices = pricesOf(stock);
  const menu = tillMenu(world, placeId).items;
  const since = addDays(tillToday(world, placeId), -RECENT_DAYS);
  const paid = receiptsOf(world, placeId).flatMap(({ doc_date, lines }) =>
    lines.map((line) => ({ ...line, doc_date })),
  );

  return stock.items
    .flatMap(({ id, name, unit }): PriceRise[] => {
      const own = paid.filter(({ item_id, price_minor }) => item_id === id && price_minor);
      const to_minor = prices.get(id) ?? 0;
      const changed = own.findLastIndex(({ price_minor }) => price_minor !== to_minor);
      const from_minor = own[changed]?.price_minor;
      const day = own[changed + 1]?.doc_date;
      if (!from_minor || !day || day < since) return [];
      const percent = Math.round(((to_minor - from_minor) / from_minor) * 100);
      if (percent < LEAST_PERCENT) return [];

      const earlier = new Map(prices).set(id, from_minor);
      const dishes = menu.flatMap(({ item_id, name, price_minor }) => {
        const lines = stock.recipes.get(item_id)?.lines ?? [];
        const before = recipeCost(stock.items, lines, earlier).cost_minor;
        const after = recipeCost(stock.items, lines, prices).cost_minor;
        if (!price_minor || after <= before) return [];
        const share = (cost: number) => Math.round((cost / price_minor) * 100);
        const suggested_minor = Math.ceil((price_minor * after) / before / PRICE_STEP) * PRICE_STEP;
        return {
          item_id,
          name,
          before_percent: share(before),
          after_percent: share(after),
          suggested_minor,
          price_minor,
        };
      });
      dishes.sort((a, b) => b.after_percent - b.before_percent - (a.after_percent - a.before_percent));
      return [{ item_id: id, name, unit, from_minor, to_minor, percent, day, dishes }];
    })
    .sort((a, b) => b.percent - a.percent);
}
