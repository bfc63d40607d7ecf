/*
 * Reports what each dish, category and option sold in a period, with profit and menu classes where
 * the venue keeps costs. dishesReport first settles whether costs count at all, then derives the
 * rest from one list of sold dishes. An unknown cost travels as null through profit, food cost and
 * class, and is not treated as zero. The falling dishes also need the checks of the period before.
 */
import type { DishesReport, MenuClass } from "../../../client/core/api/reports/salesAnalytics";
import { groupBy, sum } from "../../sums";
import type { Order } from "../../till/history/records";
import { costOf, dishesOf, optionsOf, salesOf } from "../../till/history/salesOf";
import { stockOf } from "../../till/stock/stockOf";
import { type Body, percentOf } from "./figures";
import { checksBefore, type SalesPeriod, type Venue } from "./salesPeriod";

const CLASSED_FROM_PORTIONS = 100;
/** Of the average dish's portions: what sells that often is popular. */
const POPULAR = 0.7;
const FALLING = { from_portions: 5, left: 0.7, most: 5 };

/** Without recipes there are no costs, and so no profit and no menu classes. */
export const keepsCosts = ({ world, place }: Venue): boolean =>
  world.features.stock === true && stockOf(world, place.id).recipes.size > 0;

/** By dish, of those with a recipe; null while too few of them were sold. */
export function menuClasses(checks: Order[]): Map<string, MenuClass> | null {
  // Dishes without a cost are left out of everything below: the minimum of portions, the usual
  // profit and the number of dishes.
  const costed = dishesOf(checks).flatMap(({ item_id, quantity, total_minor, cost_minor }) =>
    cost_minor === null ? [] : { item_id, quantity, profit: total_minor - cost_minor },
  );
  const portions = sum(costed, (dish) => dish.quantity);
  if (portions < CLASSED_FROM_PORTIONS) return null;
  // Profit per portion over all portions, so a dish that sells much weighs more than one that
  // sells little.
  const usualProfit = sum(costed, (dish) => dish.profit) / portions;
  return new Map(
    costed.map(({ item_id, quantity, profit }) => {
      const pays = profit / quantity >= usualProfit;
      // With 4 dishes and 200 portions the average is 50 and the bar 35. A dish with 40 portions
      // is a star or a plow, one with 20 a puzzle or a dog, depending on whether its profit per
      // portion reaches the usual one. The length cannot be 0 here, as the portions have reached
      // the minimum.
      if (quantity >= (POPULAR * portions) / costed.length) return [item_id, pays ? "star" : "plow"];
      return [item_id, pays ? "puzzle" : "dog"];
    }),
  );
}

export function dishesReport(venue: Venue, { checks, period }: SalesPeriod): Body<DishesReport> {
  const costs = keepsCosts(venue);
  const classes = costs ? menuClasses(checks) : null;
  // Where costs do not count, each cost becomes null, so profits are null too and uncosted equals
  // the number of dishes.
  const sold = dishesOf(checks).map(({ cost_minor, ...dish }) => ({ ...dish, cost_minor: costs ? cost_minor : null }));
  const all = sum(sold, (dish) => dish.total_minor);
  const profitOf = ({ total_minor, cost_minor }: (typeof sold)[number]) =>
    cost_minor === null ? null : total_minor - cost_minor;

  return {
    dishes: sold.map((dish) => ({
      item_id: dish.item_id,
      name: dish.name,
      quantity: dish.quantity,
      revenue_minor: dish.total_minor,
      refunded: dish.refunded,
      profit_minor: profitOf(dish),
      food_cost_percent: dish.cost_minor === null ? null : percentOf(dish.cost_minor, dish.total_minor),
      menu_class: classes?.get(dish.item_id) ?? null,
    })),
    categories: [...groupBy(sold, ({ section }) => section)]
      .map(([name, dishes]) => {
        const revenue_minor = sum(dishes, (dish) => dish.total_minor);
        // Only unknown profits drop out; a profit of 0 stays. A category's profit may thus cover
        // fewer dishes than its revenue, and is null when no cost is known.
        const profits = dishes.flatMap((dish) => profitOf(dish) ?? []);
        return {
          name,
          quantity: sum(dishes, (dish) => dish.quantity),
          revenue_minor,
          profit_minor: profits.length > 0 ? sum(profits, (profit) => profit) : null,
          share_percent: percentOf(revenue_minor, all),
        };
      })
      .sort((a, b) => b.revenue_minor - a.revenue_minor),
    options: optionsOf(checks).map(({ name, quantity, total_minor }) => ({
      name,
      quantity,
      revenue_minor: total_minor,
    })),
    menu_ready: costs ? classes !== null : null,
    falling: fallingDishes(checks, checksBefore(venue, period)),
    uncosted: sold.filter(({ cost_minor }) => cost_minor === null).length,
    cost: costs && checks.length > 0 ? costAndMargin(checks) : null,
  };
}

function costAndMargin(checks: Order[]): DishesReport["cost"] {
  const { cost_minor } = costOf(checks);
  const { net_minor } = salesOf(checks);
  const margin_minor = net_minor - cost_minor;
  // With 200,000 net and 60,000 of cost the margin is 140,000, or 70 percent. Without net sales
  // there is no percentage.
  return { cost_minor, margin_minor, margin_percent: net_minor > 0 ? percentOf(margin_minor, net_minor) : null };
}

function fallingDishes(checks: Order[], before: Order[] | null): DishesReport["falling"] {
  if (!before) return null;
  const now = new Map(dishesOf(checks).map(({ item_id, quantity }) => [item_id, quantity]));
  // Starts from the earlier dishes, so one that stopped selling counts as 0 now and a new one
  // cannot appear. From 10 portions, 7 is a fall and 8 is not. The minimum of earlier portions
  // also keeps the sort from dividing by zero; the steepest falls come first.
  return dishesOf(before)
    .map(({ item_id, name, quantity }) => ({ item_id, name, quantity: now.get(item_id) ?? 0, previous: quantity }))
    .filter(({ quantity, previous }) => previous >= FALLING.from_portions && quantity <= previous * FALLING.left)
    .sort((a, b) => a.quantity / a.previous - b.quantity / b.previous)
    .slice(0, FALLING.most);
}
