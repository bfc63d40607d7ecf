/*
 * Holds the wording and ordering rules of the reports as functions without state: they take words
 * and rows of an answer and return texts, sorted copies or levels. The components keep the layout,
 * so a rule can change here without touching them.
 */
import type {
  DishesReport,
  KitchenReport,
  ReceiptsReportPage,
  ReportRefund,
} from "../../../../core/api/reports/salesAnalytics";
import { dotted } from "../../../../core/format/joined";
import { count, decimal, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { almatyClock } from "../../../kit/period/periods";

export type ReportDish = NonNullable<DishesReport["dishes"]>[number];
export type ReportCheck = NonNullable<ReceiptsReportPage["checks"]>[number];
/**
 * Follows the keys of SORT_VALUES, so a new entry there becomes a valid sort by itself.
 */
export type DishSort = keyof typeof SORT_VALUES;
type Words = AnalyticsFrame["words"];

/**
 * Both heatLevel and the legend count by this. The level is rounded up: with a max of 40, 1 check
 * gives 0.125 and so level 1, and 17 give 2.125 and so level 3. A missing or zero max is replaced
 * by 1, and the result is capped at 5.
 */
export const HEAT_LEVELS = 5;

const SORT_VALUES = {
  sold: (dish: ReportDish) => dish.quantity,
  revenue: (dish: ReportDish) => dish.revenue_minor,
  // An unknown profit stands between the gains and the losses.
  profit: (dish: ReportDish) => dish.profit_minor ?? -1,
};

/**
 * Sorts a copy, as sort would reorder the caller's list. The largest comes first and equal values
 * keep their order. By profit, 500, unknown and -300 stay in that order.
 */
export const sortedDishes = (dishes: readonly ReportDish[], sort: DishSort): ReportDish[] =>
  [...dishes].sort((a, b) => SORT_VALUES[sort](b) - SORT_VALUES[sort](a));

export const soldLine = (words: Words, { quantity, revenue_minor }: Pick<ReportDish, "quantity" | "revenue_minor">) =>
  words.dishes.line(words.portions(quantity, count(quantity)), money(revenue_minor));

/** `costed`: some dish has a profit, so that a missing one is worth a word. */
export function dishLines(words: Words, dish: ReportDish, costed: boolean): string[] {
  const { profit_minor, food_cost_percent, refunded } = dish;
  const lines = [soldLine(words, dish)];
  // Both figures are needed for the profit line; with just one, the dish is treated as having
  // none. A profit of 0 is a known one.
  if (profit_minor != null && food_cost_percent != null)
    lines.push(words.dishes.profit(money(profit_minor), food_cost_percent));
  else if (costed) lines.push(words.dishes.noCard);
  if (refunded) lines.push(words.dishes.refunded(refunded));
  return lines;
}

export function checkPlace({ receipts }: Words, { aggregator, kind, table }: ReportCheck): string {
  // The aggregator goes before the kind, so an order that has one shows its name even where the
  // kind is takeaway.
  if (aggregator) return aggregator;
  if (kind === "hall") return receipts.table(table ?? "");
  // Any kind other than hall and takeaway ends up worded as delivery.
  return kind === "takeaway" ? receipts.takeaway : receipts.delivery;
}

export const checkTime = ({ closed_at }: ReportCheck): string => (closed_at ? almatyClock(closed_at) : "");

/**
 * A quantity of 1 is left unsaid: "Soup" for one, "Soup × 2" for two.
 */
export const itemName = ({ name, quantity }: { name: string; quantity: number }): string =>
  quantity > 1 ? `${name} × ${quantity}` : name;

export function refundTitle({ receipts }: Words, { at, items, amount_minor }: ReportRefund) {
  // A refund without items gets a wording of its own, as the other would have an empty list in its
  // middle.
  if (!items.length) return receipts.refundPlain(almatyClock(at), money(amount_minor));
  return receipts.refundLine(almatyClock(at), items.map(itemName).join(", "), money(amount_minor));
}

export function stationLine(
  { words: { kitchen }, locale }: Pick<AnalyticsFrame, "words" | "locale">,
  station: KitchenReport["stations"][number],
) {
  const { name: title, kind, tickets, median_minutes: median, p90_minutes: p90 } = station;
  const sent = kitchen.tickets(tickets, count(tickets));
  // Without a median there is no value, just the ticket count and a reason, which differs between
  // a bar and the other kinds.
  if (median == null) return { title, sub: dotted(sent, kind === "bar" ? kitchen.notMeasured : kitchen.noScreen) };
  // A missing p90 passes false to dotted in place of a text. The test is against null, so a p90 of
  // 0 is still worded.
  return {
    title,
    value: kitchen.median(decimal(median, locale)),
    sub: dotted(sent, p90 != null && kitchen.p90(decimal(p90, locale))),
  };
}

/** 0 for an empty hour; however few its checks, any other has a colour. */
export const heatLevel = (value: number, max: number | null | undefined): number =>
  value > 0 ? Math.min(HEAT_LEVELS, Math.ceil((value / (max || 1)) * HEAT_LEVELS)) : 0;
