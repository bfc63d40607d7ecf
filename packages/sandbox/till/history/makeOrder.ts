/*
 * Invents an order and later bills it, in two steps with room between them. `makeOrder` sets the
 * guests, times and dishes and leaves the money at zero; incidents may then change the order;
 * `settle` works out discount, service, total, payments and tip from what it finds. The throws
 * come from the day's shared `roll`, so their sequence is part of the result.
 */
import type { Day } from "../../../client/core/api/common";
import { almatyClock, HOUR, MINUTE, momentOf, weekdayOf } from "../../almaty";
import { shareOf, sum } from "../../sums";
import type { Dice } from "./dice";
import type { Line, Order, Payment } from "./records";
import type { Offer, Trade } from "./tradeOf";

/** What all orders of one day share. */
export type Duty = { trade: Trade; roll: Dice; day: Day; shift_id: string; waiters: string[] };

/** How many orders open in each hour from 10:00 on: lunch, then the evening. */
const HOURS = [2, 4, 9, 11, 7, 4, 4, 6, 10, 13, 11, 5];
/**
 * "custom" has no weight here: `settle` looks it up directly for aggregator orders.
 */
const METHOD_WEIGHT = { kaspi_pos: 55, bank_card: 28, cash: 17, custom: 0 };

/** An order as the guests had it; `settle` then bills it. */
export function makeOrder(duty: Duty, id: string): Order {
  const { trade, roll, day, shift_id, waiters } = duty;
  const seated = trade.tables.length > 0 && roll.chance(0.74);
  // With tables, about 74% of orders are seated, 11% go to an aggregator, 6% are own deliveries
  // and 9% plain takeaway. A place without tables has takeaway alone.
  const brought = !seated && trade.tables.length > 0 && roll.chance(0.65);
  const aggregator = brought && roll.chance(0.65) ? roll.pick(["wolt", "wolt", "glovo", "yandex"] as const) : null;
  const table = seated ? roll.pick(trade.tables, ({ capacity }) => (capacity > 6 ? 1 : 6)) : null;
  // A table for 4 gets 2 to 4 guests, a table for 12 gets 4 to 9.
  const guests = table ? roll.between(Math.ceil(table.capacity / 3), Math.min(table.capacity, 9)) : 1;
  const hour = 10 + roll.pick([...HOURS.keys()], (index) => HOURS[index] ?? 0);
  // The last hour is 21, so even a stay of 85 minutes ends before 23:30, ahead of the evening's
  // collection.
  const opened_at = momentOf(day, "00:00") + hour * HOUR + roll.between(0, 3599) * 1000;
  const booked = seated && roll.chance(0.16);
  const selfMade = roll.chance(0.12) && !brought && trade.tables.length > 0;
  return {
    id,
    number: 0,
    day,
    shift_id,
    status: "paid",
    reason: null,
    kind: seated ? "hall" : brought && !aggregator ? "delivery" : "takeaway",
    aggregator,
    table: table && { id: table.id, name: table.name },
    waiter_id: seated ? roll.pick(waiters, (waiter) => 2 + waiters.indexOf(waiter)) : null,
    guests,
    source: selfMade ? (seated ? "table" : "kiosk") : "staff",
    tavo: booked ? (roll.chance(0.3) ? "preorder" : "booking") : null,
    opened_at,
    sent_at: opened_at + roll.between(1, 6) * MINUTE,
    closed_at: opened_at + (seated ? roll.between(40, 85) : roll.between(18, 35)) * MINUTE,
    lines: makeLines(duty, guests),
    cancels: [],
    discount: null,
    promotion: null,
    discount_minor: 0,
    service_minor: 0,
    service_removed: false,
    bonus_minor: 0,
    total_minor: 0,
    prechecks: [],
    payments: [],
    tip: null,
    refund: null,
    waiter_changed: null,
    payment_cancelled: null,
    tip_cancelled: null,
  };
}

function makeLines(duty: Duty, guests: number): Line[] {
  const { trade, roll } = duty;
  // Keyed by offer, so a dish picked twice becomes one line with quantity 2.
  const portions = new Map<Offer, number>();
  // Two guests make 3 to 5 picks.
  for (let left = guests + roll.between(1, guests + 1); left > 0; left--) {
    const offer = roll.pick(trade.offers, ({ weight }) => weight);
    portions.set(offer, (portions.get(offer) ?? 0) + 1);
    // A companion comes on top of the picks and is added this way just while the order has none of
    // it.
    const companion = trade.offers.find(({ dish }) => dish.item_id === offer.goes_with);
    if (companion && !portions.has(companion) && roll.chance(0.5)) portions.set(companion, 1);
  }
  return [...portions].map(([offer, quantity]) => makeLine(duty, offer, quantity));
}

export function makeLine({ roll }: Duty, { dish, groups }: Offer, quantity: number): Line {
  // Groups that demand a choice stay, optional ones stay in 30% of cases, and one option is taken
  // from each group left.
  const options = groups
    .filter(({ min_select }) => min_select > 0 || roll.chance(0.3))
    .map((group) => roll.pick(group.options))
    .map(({ name, price_minor }) => ({ name, price_minor }));
  // The time taken is 55 to 98% of this, or up to 150% in the 15% of cases that may run late: 10
  // minutes can become 15.
  const usual = dish.cook_minutes ?? 6;
  return {
    ...dish,
    quantity,
    options,
    total_minor: quantity * (dish.price_minor + sum(options, (option) => option.price_minor)),
    cost_minor: dish.uses.length === 0 ? null : quantity * sum(dish.uses, (use) => use.value_minor),
    ready_minutes: roll.chance(0.92) ? Math.ceil((usual * roll.between(55, roll.chance(0.15) ? 150 : 98)) / 100) : null,
  };
}

/** Works out the bill, and how it was paid. What an incident has set stays. */
export function settle(order: Order, duty: Duty) {
  const { trade, roll } = duty;
  // Its lines have moved to `cancels`, so there is nothing to bill.
  if (order.status === "voided") return;
  const dishes = sum(order.lines, (line) => line.total_minor);
  // A promotion doesn't add to a discount, and aggregator orders get none.
  const promotion = order.discount || order.aggregator ? undefined : promotionFor(order, trade);
  order.promotion = promotion?.name ?? null;
  order.discount_minor = shareOf(dishes, order.discount?.percent_bp ?? promotion?.value ?? 0);
  const due = dishes - order.discount_minor;
  if (order.kind === "hall" && !order.service_removed) order.service_minor = shareOf(due, trade.service_bp);
  if (order.tavo && roll.chance(0.2)) order.bonus_minor = shareOf(due, 1000);
  // Dishes of 1,000,000 less 10% are 900,000; 10% service on that makes 990,000. A bonus of 10% of
  // the 900,000 would bring it down to 900,000.
  order.total_minor = due + order.service_minor - order.bonus_minor;
  // When a bill has become smaller, nobody thinks of printing it again.
  const smaller = order.prechecks.some(({ total_minor }) => total_minor > order.total_minor);
  if (order.kind === "hall" && !smaller)
    order.prechecks.push({ at: order.closed_at - 6 * MINUTE, total_minor: order.total_minor });
  // Unpaid and external orders keep their bill and precheck but get no payments or tip.
  if (order.status !== "paid") return;

  const card = trade.methods.find(({ kind }) => kind === (order.aggregator ? "custom" : "bank_card"));
  // A refund goes back by the method of the first payment, so its method decides that payment.
  // With neither refund nor aggregator, the weights decide.
  const method = order.refund?.method.id ?? (order.aggregator ? card?.id : undefined);
  const first =
    trade.methods.find(({ id }) => id === method) ?? roll.pick(trade.methods, ({ kind }) => METHOD_WEIGHT[kind]);
  const split = card && card !== first && order.guests > 2 && !order.refund && roll.chance(0.15);
  // The first payment takes the rest, so the two add up to the total however the half is rounded.
  const second = split ? shareOf(order.total_minor, 5000) : 0;
  const paid = payment(first, order.total_minor - second);
  order.payments = split ? [paid, payment(card, second)] : [paid];
  if (order.kind === "hall" && !order.tip_cancelled && roll.chance(0.3)) {
    // A total of 2,000,000 and a roll of 5 give 1,000 × 100, a tip of 5%. The least is 50,000.
    const amount_minor = Math.max(50_000, shareOf(order.total_minor, roll.between(4, 10)) * 100);
    order.tip = { amount_minor, method: first.kind === "cash" || roll.chance(0.3) ? null : paid.method };
  }
}

export const payment = ({ id, kind, name, fee_bp }: Trade["methods"][number], amount_minor: number): Payment => ({
  method: { id, kind, name },
  amount_minor,
  fee_minor: shareOf(amount_minor, fee_bp),
});

/**
 * The first match in the list wins, judged by when the order was opened. The closing time itself
 * is outside, and a missing one counts as "24", later than 23:59.
 */
function promotionFor({ day, opened_at }: Order, { promotions }: Trade) {
  const clock = almatyClock(opened_at);
  return promotions.find(
    ({ days, opens, closes }) => days.includes(weekdayOf(day)) && clock >= (opens ?? "") && clock < (closes ?? "24"),
  );
}
