/*
 * Puts together the main page of the sales: totals with their comparisons, the chart, the best and
 * worst dishes, and a short summary for each report. The figures come from the checks that the
 * period already carries, except for the worst dishes and the heat map, which read days of their
 * own. The summaries call the same functions as the report pages, so a card and its page cannot
 * drift apart. A period that was not counted gives null for its money, not zero.
 */
import type { SalesAnswer } from "../../../client/core/api/reports/salesAnalytics";
import { addDays } from "../../../client/core/time/almaty";
import type { PlaceCall } from "../../area";
import { lengthOf } from "../../days";
import { catalogueOf } from "../../till/catalogue/catalogueOf";
import { checksOf, firstDayOf } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { dishesOf, refundsOf, salesOf } from "../../till/history/salesOf";
import { dishesOnSale } from "../../venue/content/menus";
import { BY_ROLE, isAccountant, OPEN } from "../access";
import { lastDays } from "../period";
import { paymentsReport, shiftsReport, waitersReport } from "./checkReports";
import type { Body } from "./figures";
import { heatOf } from "./hoursReport";
import { kitchenReport } from "./kitchenReport";
import { comparisonOf, type SalesPeriod } from "./salesPeriod";
import { seriesOf } from "./series";

const BEST = 5;
/**
 * `most` is the length of the list, `days` the shortest period it may judge, and `remembered_days`
 * how far back the last sale of a dish is looked for.
 */
const WORST = { most: 3, days: 7, remembered_days: 92 };

/**
 * Pairs the name of a metric in the answer with the field of `salesOf` that holds it; value and
 * comparison both read that field, and the totals keep this order.
 */
const FIGURES = [
  ["revenue", "net_minor"],
  ["checks", "count"],
  ["average", "average_minor"],
  ["guests", "guests"],
] as const;

export function salesAnswer(call: PlaceCall, asked: SalesPeriod): Body<SalesAnswer> {
  const { checks, counted } = asked;
  const sales = salesOf(checks);
  const refunds = refundsOf(checks);
  return {
    counted_since: firstDayOf(call.world, call.place.id),
    totals: FIGURES.map(([metric, figure]) => ({
      metric,
      value: counted && (metric !== "average" || sales.count > 0) ? sales[figure] : null,
      comparison: comparisonOf(call, asked, (compared) => salesOf(compared)[figure]),
    })),
    chart: seriesOf(call, asked.period, checks, pointFigures),
    refunds: refunds.count,
    refunds_minor: counted ? refunds.total_minor : null,
    discount_minor: counted ? sales.discount_minor : null,
    per_guest_minor: sales.guests > 0 ? Math.round(sales.net_minor / sales.guests) : null,
    best: dishesOf(checks)
      .map(({ item_id, name, quantity }) => ({ item_id, name, quantity }))
      .sort((a, b) => b.quantity - a.quantity)
      .slice(0, BEST),
    worst: worstDishes(call, asked),
    reports: summaries(call, asked),
  };
}

/**
 * Null stands for a time without figures and an empty list for a time without sales: the first
 * gives nulls, the second zeros with a null average.
 */
function pointFigures(checks: Order[] | null) {
  if (!checks) return { sales_minor: null, checks: null, average_minor: null, guests: null };
  const { total_minor, count, average_minor, guests } = salesOf(checks);
  return { sales_minor: total_minor, checks: count, average_minor: count > 0 ? average_minor : null, guests };
}

/** A day or a shift says too little: for these the list covers the last full week. */
function worstDishes({ world, place }: PlaceCall, { period }: SalesPeriod): SalesAnswer["worst"] {
  const own = { from: period.first_day, to: period.last_day };
  // The week ends before the given day. Today is not over and is left out; for 14 March alone the
  // day passed is the 15th, so that the week runs from 8 to 14 March.
  const week = lastDays(WORST.days, period.includes_today ? period.today : addDays(period.last_day, 1));
  const { from, to } = lengthOf(own) >= WORST.days ? own : week;
  const since = firstDayOf(world, place.id);
  const head = { access: OPEN, first_day: from, last_day: to, since };
  // With less than a full week behind the till, a dish may be unsold merely because the till is
  // new, so no list is given.
  if (since === null || lengthOf({ from: since, to }) < WORST.days) return { ...head, ready: false, dishes: [] };

  const sold = new Map(dishesOf(checksOf(world, place.id, { from, to })).map((dish) => [dish.item_id, dish.quantity]));
  const remembered = checksOf(world, place.id, { from: addDays(to, -WORST.remembered_days), to });
  // A Map keeps the last entry of a repeated key, so the latest day wins as long as the checks
  // come oldest first.
  const lastSold = new Map(remembered.flatMap(({ day, lines }) => lines.map(({ item_id }) => [item_id, day] as const)));
  // The list starts from the menu, not from the sales, so that a dish nobody ordered appears with
  // 0. Dishes without a price or unknown to the till are left out.
  const dishes = dishesOnSale(world, place)
    .filter(({ id, price_minor }) => price_minor !== null && catalogueOf(world, place.id).dishes.has(id))
    .map(({ id, name, unavailable_today }) => ({
      item_id: id,
      name,
      quantity: sold.get(id) ?? 0,
      last_sold_day: lastSold.get(id) ?? null,
      stopped: unavailable_today,
    }))
    .sort((a, b) => a.quantity - b.quantity);
  return { ...head, ready: true, dishes: dishes.slice(0, WORST.most) };
}

function summaries(call: PlaceCall, asked: SalesPeriod): SalesAnswer["reports"] {
  const { checks, counted } = asked;
  const dishes = dishesOf(checks);
  // The cards name the first entry that fits, so they rely on the order in which each report sorts
  // its rows.
  const waiter = waitersReport(call, asked).waiters?.find(({ name }) => name !== null);
  const [method] = paymentsReport(asked).methods;
  const { shifts = [] } = shiftsReport(call, asked);
  const open = shifts.find(({ closed_at }) => closed_at === null);
  const station = kitchenReport(call, asked).stations.find(({ median_minutes }) => median_minutes !== null);
  const heat = heatOf(call);
  return {
    dishes: {
      access: OPEN,
      dishes: counted ? dishes.length : null,
      categories: new Set(dishes.map(({ section }) => section)).size,
    },
    waiters: isAccountant(call.account)
      ? { access: BY_ROLE }
      : { access: OPEN, name: waiter?.name, revenue_minor: waiter?.revenue_minor },
    payments: { access: OPEN, name: method?.name, share_percent: method?.share_percent },
    receipts: { access: OPEN, checks: counted ? checks.length : null, refunds: refundsOf(checks).count },
    shifts: { access: OPEN, shifts: shifts.length, open_number: open?.number, open_since: open?.opened_at },
    kitchen: { access: OPEN, station: station?.name, median_minutes: station?.median_minutes },
    hours: { access: OPEN, ready: heat.ready, weekday: heat.peak_weekday, hour: heat.peak_hour },
  };
}
