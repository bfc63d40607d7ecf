import type { TillDishCost, TillStock, TillStockItem } from "../../../client/core/api/ownTill/tillStock";
import { basisPoints, sum } from "../../sums";
import type { World } from "../../world";
import { kept } from "../books";
import { tillMenu } from "../catalogue/tillMenu";
import { balancesOf } from "./balances";
import { type Prices, pricesOf, recipeCost, worth } from "./costs";
import { demoStock } from "./demoStock";
import type { Stock, StoredItem } from "./records";

export const stockOf = (world: World, placeId: string): Stock =>
  kept(world.tillBooks.stocks, placeId, () => demoStock(world, placeId));

/** How many recipes name each item: those of dishes and of semi-finished items in use. */
export function recipesUsing({ recipes, items }: Stock): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { lines } of [...recipes.values(), ...items.filter(({ active }) => active)]) {
    for (const { item_id } of lines) counts.set(item_id, (counts.get(item_id) ?? 0) + 1);
  }
  return counts;
}

/** The stock as the API shows it, with balances and costs. */
export function stockView(world: World, placeId: string): TillStock {
  const stock = stockOf(world, placeId);
  const balances = balancesOf(world, placeId, stock);
  const prices = pricesOf(stock);
  const usedIn = recipesUsing(stock);
  const items = stock.items.map((item): TillStockItem => {
    const held = [...(balances.get(item.id) ?? [])];
    const quantity_milli = sum(held, ([, milli]) => milli);
    const unit_cost_minor = unitCost(stock, item, prices);
    return {
      ...item,
      quantity_milli,
      unit_cost_minor,
      value_minor: unit_cost_minor === null ? null : worth(quantity_milli, unit_cost_minor),
      low: item.min_milli !== null && quantity_milli < item.min_milli,
      used_in: usedIn.get(item.id) ?? null,
      balances: held.map(([warehouse_id, quantity_milli]) => ({ warehouse_id, quantity_milli })),
    };
  });
  return { items, warehouses: stock.warehouses, suppliers: stock.suppliers };
}

function unitCost(stock: Stock, { id, yield_milli, lines }: StoredItem, prices: Prices): number | null {
  if (yield_milli === null) return prices.get(id) ?? null;
  return Math.round((recipeCost(stock.items, lines, prices).cost_minor * 1000) / yield_milli) || null;
}

/** Every dish of the till's menu, at today's prices. */
export function dishCosts(world: World, placeId: string): TillDishCost[] {
  const stock = stockOf(world, placeId);
  const prices = pricesOf(stock);
  return tillMenu(world, placeId).items.map(({ item_id, name, price_minor }) => {
    const lines = stock.recipes.get(item_id)?.lines ?? [];
    const { cost_minor, unpriced } = recipeCost(stock.items, lines, prices);
    const costed = lines.length > 0;
    const food_cost_bp = costed && price_minor ? basisPoints(cost_minor, price_minor) : null;
    return { item_id, name, price_minor, cost_minor: costed ? cost_minor : null, food_cost_bp, unpriced };
  });
}
