/*
 * Marks some hall orders of a day with trouble: a discount, a cancelled dish, a refund, guests who
 * leave. `makeDay` runs these on fresh orders before `settle`, while `total_minor` is still 0, so
 * amounts here come from the dish lines. An incident mostly leaves a mark on the order; `settle`
 * bills accordingly, and the journal turns many of the marks into entries.
 */
import { MINUTE } from "../../almaty";
import { shareOf, sum } from "../../sums";
import { type Duty, makeLine, payment } from "./makeOrder";
import type { Order } from "./records";

/** What goes otherwise at a table, once in `every` days: any week holds each of them. They happen before the bill. */
type Incident = { every: number; happen: (order: Order, duty: Duty) => void };

const dishesOf = (order: Order) => sum(order.lines, (line) => line.total_minor);
const REFUND_REASONS = ["Блюдо остыло", "Пробили лишнюю позицию", "Гостю не понравилось"];

function giveDiscount(order: Order, { trade, roll }: Duty) {
  const { name, percent_bp } = roll.pick(trade.discounts);
  order.discount = { name, percent_bp, at: order.closed_at - 9 * MINUTE };
}

function printEarly(order: Order, { trade }: Duty) {
  // The bill with service but without any discount: dishes of 1,000,000 at 1000 basis points of
  // service print as 1,100,000.
  const total_minor = dishesOf(order) + shareOf(dishesOf(order), trade.service_bp);
  order.prechecks.push({ at: order.closed_at - 14 * MINUTE, total_minor });
}

function cancelDish(order: Order, duty: Duty) {
  const { trade, roll } = duty;
  // The cancelled dish is a new line outside `order.lines`, so the bill stays the same.
  const line = makeLine(
    duty,
    roll.pick(trade.offers, ({ weight }) => weight),
    1,
  );
  const reason = roll.pick(["guest_changed_mind", "waiter_error", "no_product"] as const);
  order.cancels.push({ at: order.sent_at + roll.between(4, 15) * MINUTE, line, reason });
}

function giveUp(order: Order) {
  order.status = "voided";
  order.reason = "guest_left";
  // Has to run before the lines are emptied below. `settle` skips a voided order, so its amounts
  // stay 0.
  order.cancels = order.lines.map((line) => ({ at: order.closed_at, line, reason: "guest_changed_mind" }));
  order.lines = [];
}

function leaveUnpaid(order: Order, { roll }: Duty) {
  order.status = "unpaid";
  order.reason = roll.pick(["guest_left", "on_the_house", "waiter_error"] as const);
}

function refundDish(order: Order, { trade, roll }: Duty) {
  const line = roll.pick(order.lines);
  // The amount is 0 because just the method is wanted; `settle` then makes the payment by this
  // same method.
  const { method } = payment(roll.pick(trade.methods.filter(({ kind }) => kind !== "custom")), 0);
  // At most 70% of the dishes: a line of 800,000 in an order of 1,000,000 gives back 700,000.
  const amount_minor = Math.min(line.total_minor, shareOf(dishesOf(order), 7000));
  order.refund = { at: order.closed_at + 8 * MINUTE, line, amount_minor, method, reason: roll.pick(REFUND_REASONS) };
}

function changeWaiter(order: Order, { waiters, roll }: Duty) {
  const from_id = roll.pick(waiters.filter((id) => id !== order.waiter_id));
  order.waiter_changed = { at: order.closed_at - 11 * MINUTE, from_id };
}

function cancelPayment(order: Order, { trade, roll }: Duty) {
  const taken = payment(roll.pick(trade.methods.filter(({ kind }) => kind !== "custom")), dishesOf(order));
  order.payment_cancelled = { ...taken, at: order.closed_at - 2 * MINUTE };
}

function discountAfterPrecheck(order: Order, duty: Duty) {
  printEarly(order, duty);
  giveDiscount(order, duty);
}

function waiveService(order: Order, duty: Duty) {
  printEarly(order, duty);
  order.service_removed = true;
}

/**
 * Position matters: an entry happens when the day's serial plus its index divides by `every`, so
 * moving an entry changes its days. Indexes 2 and 3, both with 2, take alternate days.
 */
export const INCIDENTS: Incident[] = [
  { every: 1, happen: giveDiscount },
  { every: 1, happen: cancelDish },
  { every: 2, happen: printEarly },
  { every: 2, happen: refundDish },
  { every: 5, happen: discountAfterPrecheck },
  { every: 7, happen: giveUp },
  { every: 6, happen: leaveUnpaid },
  { every: 4, happen: changeWaiter },
  { every: 5, happen: cancelPayment },
  { every: 7, happen: (order) => Object.assign(order, { status: "external" }) },
  { every: 4, happen: waiveService },
  {
    every: 7,
    happen: (order) => {
      order.tip_cancelled = { at: order.closed_at, amount_minor: 500_000, words: "Ошиблись суммой" };
    },
  },
];
