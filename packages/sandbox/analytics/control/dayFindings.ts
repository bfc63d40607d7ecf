/*
 * Derives Control's findings for one business day from its shift and orders. Each order, and the
 * shift itself, is first turned into a list of operations, every one with a rule and an amount;
 * overThreshold then keeps those that reach their rule's limits and gives them an id and a
 * reference to their trail. Nothing is stored, so the ids have to come out the same on every run:
 * marks and trails find a finding by them.
 */
import type { ControlRule, ControlTrailRef } from "../../../client/core/api/reports/control";
import { MINUTE } from "../../almaty";
import { instant } from "../../instant";
import { sum } from "../../sums";
import type { Order, Shift, TillDay } from "../../till/history/records";
import type { Naming } from "./people";
import type { UnmarkedFinding } from "./record";
import { THRESHOLDS } from "./thresholds";

type Operation = Pick<UnmarkedFinding, "rule" | "amount_minor"> &
  Partial<UnmarkedFinding> & { /** tells apart operations of one rule in one trail */ nth?: number };

/**
 * For trail "a1" the third cash movement gives "a1.cash_out.2". Rules that occur once per trail
 * leave nth out and get 0. Changing this format would detach the stored marks.
 */
export const findingId = (trailId: string, rule: ControlRule, nth = 0) => `${trailId}.${rule}.${nth}`;

/**
 * Rounded to whole minutes, so an order open for 19.5 minutes counts as 20 and meets a 20-minute
 * limit.
 */
export const minutesOpen = ({ opened_at, closed_at }: Order) => Math.round((closed_at - opened_at) / MINUTE);

/** The day's operations over their thresholds, the largest first. */
export function dayFindings({ shift, orders }: TillDay, person: Naming): UnmarkedFinding[] {
  const shiftRef: ControlTrailRef = { kind: "shift", id: shift.id, shift_number: shift.number };
  return [
    ...orders.flatMap((order) => overThreshold(orderOperations(order, shift, person), orderRef(order))),
    ...overThreshold(shiftOperations(shift, person), shiftRef),
  ].sort((a, b) => b.amount_minor - a.amount_minor);
}

const orderRef = ({ id, kind, table, number, opened_at }: Order): ControlTrailRef => ({
  kind: "order",
  id,
  order_kind: kind,
  table: table?.name,
  number,
  opened_at: instant(opened_at),
});

/**
 * An operation must reach every limit its rule sets, and being equal is enough. A limit or detail
 * that is absent counts as 0. A discount of 300000 with percent_bp 900 is dropped, since its rule
 * also asks for 1000. Taking nth out here keeps it from ending up in the finding.
 */
function overThreshold(operations: Operation[], trail: ControlTrailRef): UnmarkedFinding[] {
  return operations.flatMap(({ nth, detail = {}, ...operation }) => {
    const threshold = THRESHOLDS[operation.rule];
    const over =
      operation.amount_minor >= (threshold.amount_minor ?? 0) &&
      (detail.minutes_open ?? 0) >= (threshold.minutes ?? 0) &&
      (detail.percent_bp ?? 0) >= (threshold.percent_bp ?? 0);
    return over ? { ...operation, id: findingId(trail.id, operation.rule, nth), threshold, detail, trail } : [];
  });
}

function orderOperations(order: Order, shift: Shift, person: Naming): Operation[] {
  const { status, discount, refund, waiter_changed, payment_cancelled, tip_cancelled, total_minor } = order;
  const waiter = person(order.waiter_id);
  const approved = person(shift.manager_id);
  // An order without a waiter is put down to the shift's cashier.
  const atTable = { pressed: person(order.waiter_id ?? shift.cashier_id), approved, waiter };
  const atTill = { pressed: person(shift.cashier_id), approved, waiter };
  const reason = order.reason ?? undefined;
  // A voided order gives this one operation for the sum of its cancelled lines and returns, so
  // those lines are not reported again as kitchen cancels.
  if (status === "voided") {
    const amount_minor = sum(order.cancels, ({ line }) => line.total_minor);
    return [{ rule: "order_voided", amount_minor, detail: { minutes_open: minutesOpen(order) }, reason, ...atTable }];
  }

  // nth is the position among all cancels, including those under the limit, and the trail numbers
  // its steps the same way. The reason here is the cancel's own and hides the order's.
  const operations = order.cancels.map(({ at, line, reason }, nth): Operation => {
    // A dish ready 10 minutes after sending and cancelled at 12 counts as cooked; cancelled at 9
    // it does not. Without a ready time it is never counted.
    const ready = line.ready_minutes !== null && order.sent_at + line.ready_minutes * MINUTE <= at;
    const detail = { dishes: [line.name], write_off: true, cooked: ready ? line.quantity : 0 };
    const { quantity, total_minor: amount_minor } = line;
    return { rule: "kitchen_cancel", nth, amount_minor, quantity, detail, reason, ...atTable };
  });
  const add = (rule: ControlRule, amount_minor: number, rest: Partial<Operation>) =>
    operations.push({ rule, amount_minor, ...rest });

  if (status === "unpaid") add("unpaid", total_minor, { reason, ...atTill });
  // The approver is cleared after the spread, which would otherwise bring in the manager.
  if (status === "external") add("external", total_minor, { ...atTill, approved: undefined });
  if (discount) {
    const detail = { discount_name: discount.name, percent_bp: discount.percent_bp };
    add("discount", order.discount_minor, { detail, ...atTable });
  }
  // The last pre-check is compared. Printed 500000 and paid 380000 gives 120000, over the limit of
  // 100000; paying more than was printed gives a negative amount, which falls under it.
  const printed_minor = order.prechecks.at(-1)?.total_minor;
  if (printed_minor && status === "paid") {
    const detail = { printed_minor, paid_minor: total_minor };
    add("precheck_less", printed_minor - total_minor, { detail, ...atTill, approved: undefined });
  }
  if (payment_cancelled) {
    const detail = { method_name: payment_cancelled.method.name };
    add("payment_cancelled", payment_cancelled.amount_minor, { detail, ...atTill });
  }
  if (refund) {
    const detail = { full: refund.amount_minor >= total_minor };
    add("refund", refund.amount_minor, { detail, words: refund.reason, ...atTill });
  }
  if (waiter_changed) {
    // The manager is the one who pressed, waiter is the person the order was taken from and target
    // the one who has it now.
    add("waiter_changed", total_minor, { pressed: approved, waiter: person(waiter_changed.from_id), target: waiter });
  }
  if (tip_cancelled) {
    add("tip_cancelled", tip_cancelled.amount_minor, { words: tip_cancelled.words, ...atTill, target: waiter });
  }
  return operations;
}

function shiftOperations(shift: Shift, person: Naming): Operation[] {
  const pressed = person(shift.manager_id);
  // Money out is negative in the history, so the sign is turned: -8000000 becomes 8000000 and just
  // reaches the limit. Money put in turns negative and is dropped.
  const takenOut = shift.cash_movements.map(
    ({ kind, amount_minor, words }, nth): Operation => ({
      rule: "cash_out",
      nth,
      amount_minor: -amount_minor,
      detail: { movement_kind: kind },
      words,
      pressed,
    }),
  );
  const { cash_counted_minor: counted_minor, cash_expected_minor: expected_minor } = shift;
  // Without both figures, as when the drawer has not been counted, there is no difference to
  // report.
  if (counted_minor === null || expected_minor === null) return takenOut;
  // Too much and too little count alike; the detail keeps both figures, so the direction can still
  // be seen.
  const amount_minor = Math.abs(counted_minor - expected_minor);
  return [...takenOut, { rule: "cash_difference", amount_minor, detail: { counted_minor, expected_minor }, pressed }];
}
