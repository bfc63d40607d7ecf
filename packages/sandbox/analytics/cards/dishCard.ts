/*
 * Builds the card of one dish from the till's checks, the menu and the stock. `figuresOf` counts
 * the dish in whatever checks it is given, so the chart, the hours and the sellers are the same
 * sales cut in different ways. Costs need the checks of the whole period, because the menu class
 * sets a dish against the others, while `pairsOf` leaves the period aside and reads its own days
 * up to today.
 */
import type { DishCard } from "../../../client/core/api/reports/itemCards";
import type { PlaceCall } from "../../area";
import { Refusal } from "../../Refusal";
import { groupBy, sum } from "../../sums";
import { tillMenu } from "../../till/catalogue/tillMenu";
import { ALL_DAYS, checksOf, shiftsOf } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { dishesOf } from "../../till/history/salesOf";
import { staffName } from "../../till/staff/staffOf";
import { pricesOf, usesOf } from "../../till/stock/costs";
import { dishCosts, stockOf } from "../../till/stock/stockOf";
import { dishesOnSale } from "../../venue/content/menus";
import { BY_ROLE, isAccountant, OPEN } from "../access";
import { lastDays } from "../period";
import { keepsCosts, menuClasses } from "../sales/dishesReport";
import { type Body, percentOf } from "../sales/figures";
import type { SalesPeriod, Venue } from "../sales/salesPeriod";
import { hourOf, seriesOf, TRADING_HOURS } from "../sales/series";
import { productsLeft } from "../stock/productsLeft";

/**
 * Under ten portions no peak is named; a peak is three hours long.
 */
const PEAK = { from_portions: 10, hours: 3 };
/**
 * Pairs are drawn from 28 days, need 30 checks with the dish, and are at most three.
 */
const PAIRS = { days: 28, from_checks: 30, most: 3 };

const soldIn = (checks: Order[], itemId: string) => dishesOf(checks).find(({ item_id }) => item_id === itemId);

/**
 * A dish that was not sold in these checks gives zeros, not null.
 */
function figuresOf(checks: Order[], itemId: string) {
  const sold = soldIn(checks, itemId);
  return { quantity: sold?.quantity ?? 0, revenue_minor: sold?.total_minor ?? 0 };
}

export function dishCard(call: PlaceCall, { checks, period }: SalesPeriod, itemId: string): Body<DishCard> {
  const { world, place, account } = call;
  const item = tillMenu(world, place.id).items.find(({ item_id }) => item_id === itemId);
  // A dish that has left the menu still has a card if it was ever sold; only one found in neither
  // place is refused.
  const known = item ?? soldIn(checksOf(world, place.id, ALL_DAYS), itemId);
  if (!known) throw new Refusal(404, "NOT_FOUND", "No such dish.");
  // Whole checks, with their other dishes, so later steps must still pick out this dish's lines.
  const own = checks.filter(({ lines }) => lines.some(({ item_id }) => item_id === itemId));
  return {
    name: known.name,
    category: known.section,
    price_minor: item?.price_minor ?? null,
    stopped: dishesOnSale(world, place).some(({ id, unavailable_today }) => id === itemId && unavailable_today),
    in_menu: item !== undefined,
    ...figuresOf(own, itemId),
    refunded: soldIn(own, itemId)?.refunded ?? 0,
    ...costsOf(call, checks, itemId),
    chart: seriesOf(call, period, own, (part) => (part ? figuresOf(part, itemId) : { revenue_minor: null })),
    hours: hoursOf(own, itemId),
    recipe: world.features.stock ? { access: OPEN, lines: recipeOf(call, itemId) } : null,
    sellers: isAccountant(account)
      ? { access: BY_ROLE, lines: [] }
      : { access: OPEN, lines: sellersOf(call, own, itemId) },
    together: pairsOf(call, period.today, itemId),
  };
}

/** Of what was sold, as in the report of the dishes; by today's recipe where nothing was. */
function costsOf(venue: Venue, checks: Order[], itemId: string) {
  const none = { menu_class: null, profit_minor: null, food_cost_percent: null, cost_minor: null };
  if (!keepsCosts(venue)) return { ...none, menu_ready: null };
  const classes = menuClasses(checks);
  const menu_ready = classes !== null;
  const sold = soldIn(checks, itemId);
  if (sold && sold.cost_minor !== null) {
    // Profit covers the whole period, cost a single portion: 4 sold for 8000 at a cost of 2400
    // give a profit of 5600 and a cost of 600.
    return {
      menu_ready,
      menu_class: classes?.get(itemId) ?? null,
      profit_minor: sold.total_minor - sold.cost_minor,
      food_cost_percent: percentOf(sold.cost_minor, sold.total_minor),
      cost_minor: Math.round(sold.cost_minor / sold.quantity),
    };
  }
  const now = dishCosts(venue.world, venue.place.id).find(({ item_id }) => item_id === itemId);
  // A dish that was sold at an unknown cost gets no figures, since today's recipe says nothing of
  // those sales. A missing or zero price stops here too, before it becomes a divisor.
  if (sold || !now?.price_minor || now.cost_minor === null) return { ...none, menu_ready };
  const food_cost_percent = percentOf(now.cost_minor, now.price_minor);
  // Nothing was sold, so the profit is 0, while cost and percentage are those of one portion
  // today.
  return { ...none, menu_ready, profit_minor: 0, food_cost_percent, cost_minor: now.cost_minor };
}

function hoursOf(checks: Order[], itemId: string): DishCard["hours"] {
  const byHour = groupBy(checks, hourOf);
  // Hours without sales stay in the list with 0.
  const hours = TRADING_HOURS.map((hour) => ({ hour, quantity: figuresOf(byHour.get(hour) ?? [], itemId).quantity }));
  const within = (from: number) =>
    sum(hours, ({ hour, quantity }) => (hour >= from && hour < from + PEAK.hours ? quantity : 0));
  // `slice(0, -2)` drops the last two hours, whose window would run past the end of trading. It
  // also copies the list, so the sort leaves the shared `TRADING_HOURS` as it was. Of equal
  // windows the first in the list wins.
  const [best] = TRADING_HOURS.slice(0, 1 - PEAK.hours).sort((a, b) => within(b) - within(a));
  if (best === undefined || sum(hours, (each) => each.quantity) < PEAK.from_portions) {
    return { peak_from: null, peak_to: null, hours };
  }
  // A peak that starts at 21 ends at 0, not 24.
  return { peak_from: best, peak_to: (best + PEAK.hours) % 24, hours };
}

function recipeOf({ world, place }: Venue, itemId: string) {
  const stock = stockOf(world, place.id);
  const products = productsLeft(world, place.id);
  // A dish without a recipe gives no lines, and a product that stock does not list is left out.
  return usesOf(stock.items, stock.recipes.get(itemId)?.lines ?? [], pricesOf(stock)).flatMap((use) => {
    const item = stock.items.find(({ id }) => id === use.item_id);
    if (!item) return [];
    const left = products.find(({ item_id }) => item_id === item.id);
    const line = { item_id: item.id, name: item.name, unit: item.unit, per_portion_milli: use.quantity_milli };
    return { ...line, state: left?.state, days_left: left?.days_left ?? null };
  });
}

/**
 * Portions are credited to the waiter of the check; the name is null if the staff list has none.
 */
const sellersOf = ({ world, place }: Venue, checks: Order[], itemId: string) =>
  [...groupBy(checks, ({ waiter_id }) => waiter_id)]
    .map(([staff_id, own]) => ({
      staff_id,
      name: staffName(world, place.id, staff_id)?.name ?? null,
      ...figuresOf(own, itemId),
    }))
    .sort((a, b) => b.quantity - a.quantity);

function pairsOf({ world, place }: Venue, today: string, itemId: string): DishCard["together"] {
  const span = lastDays(PAIRS.days, today);
  const checks = checksOf(world, place.id, span).filter(({ lines }) => lines.some((line) => line.item_id === itemId));
  const ready = checks.length >= PAIRS.from_checks;
  // Each check is counted on its own, so the size of a group below is a number of checks, not of
  // portions.
  const beside = checks.flatMap((check) => dishesOf([check])).filter(({ item_id }) => item_id !== itemId);
  // A dish in 12 of 40 checks gives 3 of ten; one in a single check rounds to 0 and is dropped.
  // Below 30 checks the list stays empty, though their number is still answered.
  const pairs = [...groupBy(beside, ({ item_id }) => item_id)]
    .sort(([, a], [, b]) => b.length - a.length)
    .slice(0, PAIRS.most)
    .map(([item_id, own]) => ({ item_id, name: own[0].name, of_ten: Math.round((own.length * 10) / checks.length) }))
    .filter(({ of_ten }) => ready && of_ten > 0);
  return { access: OPEN, ready, pairs, checks: checks.length, counted_days: shiftsOf(world, place.id, span).length };
}
