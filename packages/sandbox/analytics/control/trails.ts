/*
 * Rebuilds the story of one order or one shift as a list of timed steps, and flags the steps that
 * belong to the asked finding. The builders collect entries with numeric times, in any order;
 * steps then sorts them, formats the times and compares finding ids. An order's entries come from
 * two halves, ordering up to the last pre-check and paying from there on. Some steps have no time
 * of their own in the history and are placed relative to a known one.
 */
import type {
  ControlRule,
  ControlStepKind,
  ControlTrail,
  ControlTrailStep,
} from "../../../client/core/api/reports/control";
import { MINUTE } from "../../almaty";
import { instant } from "../../instant";
import { sum } from "../../sums";
import { billLines } from "../../till/history/billLines";
import type { Order, Shift, TillDay } from "../../till/history/records";
import { cashOf } from "../../till/history/salesOf";
import { findingId, minutesOpen } from "./dayFindings";
import type { Naming } from "./people";

/** `of`: the rules under which the step can be a finding. */
type Particulars = Partial<Omit<ControlTrailStep, "kind" | "at">> & { of?: ControlRule[]; nth?: number };
/**
 * The time stays a number until steps formats it, so entries can be sorted and compared.
 */
type Entry = Particulars & { kind: ControlStepKind; at: number };

const entry = (kind: ControlStepKind, at: number, particulars: Particulars = {}): Entry => ({
  kind,
  at,
  ...particulars,
});

/**
 * The sort is stable, so entries with the same time keep the order in which they were added;
 * several closing steps rely on this. The defaults stand before the spread so that an entry's own
 * between or late wins. An entry without nth is matched as 0, and a null finding matches no step.
 */
function steps(entries: Entry[], trailId: string, finding: string | null): ControlTrailStep[] {
  return entries
    .sort((a, b) => a.at - b.at)
    .map(({ at, of = [], nth, ...step }) => ({
      between: false,
      late: false,
      ...step,
      at: instant(at),
      in_finding: of.some((rule) => findingId(trailId, rule, nth) === finding),
    }));
}

export function orderTrail(order: Order, shift: Shift, person: Naming, finding: string | null): ControlTrail {
  // Without a pre-check nothing comes after infinity, so no step is marked as between.
  const printed = order.prechecks[0]?.at ?? Number.POSITIVE_INFINITY;
  // Marks the steps strictly after the first pre-check and strictly before closing. Further
  // pre-checks are left out, and so are payments taken at closing and later refunds.
  const entries = [...ordering(order, shift, person), ...paying(order, shift, person)].map((each) => ({
    ...each,
    between: each.kind !== "precheck" && each.at > printed && each.at < order.closed_at,
  }));
  return {
    id: order.id,
    day: order.day,
    steps: steps(entries, order.id, finding),
    lines: billLines(order),
    order: {
      kind: order.kind,
      table: order.table?.name,
      number: order.number,
      opened_at: instant(order.opened_at),
      closed_at: instant(order.closed_at),
      waiter: person(order.waiter_id),
      guests: order.guests,
      minutes_open: minutesOpen(order),
      total_minor: order.status === "voided" ? null : order.total_minor,
      unpaid: order.status === "unpaid",
      external: order.status === "external",
      methods: order.payments.map(({ method }) => method.name),
    },
  };
}

/** From the opening to the last pre-check. */
function ordering(order: Order, shift: Shift, person: Naming): Entry[] {
  const { opened_at, sent_at, discount, waiter_changed, table } = order;
  // If the waiter was changed, the early steps belong to the first one. A pre-check printed after
  // the change goes to the present waiter instead.
  const pressed = person(waiter_changed?.from_id ?? order.waiter_id ?? shift.cashier_id);
  const approved = person(shift.manager_id);
  // Cancelled dishes were typed in too, so they count among the items added.
  const entered = [...order.lines, ...order.cancels.map(({ line }) => line)];
  // A voided order shows a single voided step, made in paying, in place of its separate cancels.
  const cancels = order.status === "voided" ? [] : order.cancels;
  // The history keeps no slips that were mended before the kitchen, so an order with a cancel is given one here.
  const slip = cancels.length > 0 ? order.lines.slice(0, 1) : [];
  // The slip repeats the first line, to be removed again before sending. With lines of 200000 and
  // 100000 and a cancel of 50000, the added step shows 550000 and the removed one 200000, leaving
  // the 350000 that was sent.
  const typed = [...entered, ...slip];
  // Adding and removing are placed 30 and 15 seconds before the sending, which keeps them in that
  // order ahead of it. Of several pre-checks only the last can belong to a precheck_less finding,
  // as that is the one the rule compares.
  const entries = [
    entry("opened", opened_at, { pressed }),
    entry("items_added", sent_at - MINUTE / 2, {
      dishes: typed.map(({ name }) => name),
      amount_minor: sum(typed, (line) => line.total_minor),
      pressed,
    }),
    ...slip.map(({ name, total_minor }) =>
      entry("item_removed", sent_at - MINUTE / 4, { dishes: [name], amount_minor: total_minor, pressed }),
    ),
    entry("sent", sent_at, { number: 1, pressed }),
    ...cancels.map(({ at, line, reason }, nth) => {
      const dish = { dishes: [line.name], amount_minor: line.total_minor, write_off: true };
      // nth must follow the order of the cancels, as in dayFindings, or the wrong dish would be
      // flagged.
      return entry("item_cancelled", at, { ...dish, reason, pressed, approved, of: ["kitchen_cancel"], nth });
    }),
    ...order.prechecks.map(({ at, total_minor }, index, all) =>
      entry("precheck", at, {
        number: index + 1,
        amount_minor: total_minor,
        pressed: waiter_changed && at > waiter_changed.at ? person(order.waiter_id) : pressed,
        of: index === all.length - 1 ? ["precheck_less"] : [],
      }),
    ),
  ];
  if (discount) {
    const given = { discount_name: discount.name, percent_bp: discount.percent_bp, amount_minor: order.discount_minor };
    entries.push(entry("discount_set", discount.at, { ...given, pressed, approved, of: ["discount"] }));
  }
  // The step is placed eight minutes before closing.
  if (order.service_removed) entries.push(entry("service_set", order.closed_at - 8 * MINUTE, { pressed, approved }));
  if (waiter_changed) {
    const target = person(order.waiter_id);
    // The move is placed two minutes before the change of waiter and belongs to no rule; only the
    // change itself can be the finding.
    entries.push(
      entry("table_moved", waiter_changed.at - 2 * MINUTE, { table: table?.name, pressed }),
      entry("waiter_changed", waiter_changed.at, { pressed: approved, target, of: ["waiter_changed"] }),
    );
  }
  return entries;
}

function paying(order: Order, shift: Shift, person: Naming): Entry[] {
  const { status, closed_at, refund, payment_cancelled, tip_cancelled } = order;
  const pressed = person(shift.cashier_id);
  const approved = person(shift.manager_id);
  const reason = order.reason ?? undefined;
  // A voided order has no payment or closing steps, so this one ends its trail.
  if (status === "voided") {
    const amount_minor = sum(order.cancels, ({ line }) => line.total_minor);
    const by = { pressed: person(order.waiter_id ?? shift.cashier_id), approved };
    return [entry("voided", closed_at, { amount_minor, reason, ...by, late: true, of: ["order_voided"] })];
  }
  const entries = order.payments.map(({ method, amount_minor }) =>
    entry("payment_taken", closed_at, { method_name: method.name, amount_minor, pressed }),
  );
  if (payment_cancelled) {
    const { at, method, amount_minor } = payment_cancelled;
    const payment = { method_name: method.name, amount_minor, pressed };
    // The taking of a cancelled payment is placed a minute before its cancelling, so the trail
    // shows both in order.
    entries.push(
      entry("payment_taken", at - MINUTE, payment),
      entry("payment_cancelled", at, { ...payment, approved, of: ["payment_cancelled"] }),
    );
  }
  if (tip_cancelled) {
    // What remains after taking out the time is spread into the step as it is.
    const { at, ...tip } = tip_cancelled;
    const people = { pressed, approved, target: person(order.waiter_id) };
    entries.push(entry("tip_cancelled", at, { ...tip, ...people, of: ["tip_cancelled"] }));
  }
  const closing = { status, amount_minor: order.total_minor, reason, pressed };
  // One closing step serves three rules. For precheck_less it is flagged together with the last
  // pre-check, so both sides of the comparison stand out. The manager is named as approver only
  // when the order was left unpaid.
  entries.push(
    entry("check_closed", closed_at, {
      ...closing,
      approved: status === "unpaid" ? approved : undefined,
      of: ["unpaid", "external", "precheck_less"],
    }),
    entry("closed", closed_at),
  );
  if (refund) {
    // The refund's reason goes into words, the same field the finding uses.
    const { at, amount_minor, reason: words } = refund;
    entries.push(entry("refunded", at, { amount_minor, words, pressed, approved, of: ["refund"] }));
  }
  return entries;
}

export function shiftTrail({ shift, orders }: TillDay, person: Naming, finding: string | null): ControlTrail {
  const { closed_at, cash_start_minor, cash_counted_minor: counted_minor, cash_expected_minor: expected_minor } = shift;
  const pressed = person(shift.manager_id);
  // Opening the shift and moving cash are put down to the manager, opening the drawer to the
  // cashier.
  const entries = [
    entry("shift_opened", shift.opened_at, { amount_minor: cash_start_minor, pressed }),
    ...shift.drawer_opened.map((at) => entry("drawer_opened", at, { pressed: person(shift.cashier_id) })),
    ...shift.cash_movements.map(({ kind, at, amount_minor, words }, nth) => {
      // The amount is shown without its sign, leaving the kind to tell the direction.
      const movement = { movement_kind: kind, amount_minor: Math.abs(amount_minor), words };
      return entry("cash_movement", at, { ...movement, pressed, of: ["cash_out"], nth });
    }),
  ];
  // The counting steps need a closed shift and both figures. Keeping the test in a const also lets
  // TypeScript rule out null wherever it is checked below.
  const counted = closed_at !== null && counted_minor !== null && expected_minor !== null;
  if (counted) {
    const inCash = orders.flatMap(({ payments }) => payments).filter(({ method }) => method.kind === "cash");
    // These three share the closing time, so their order here is the order shown.
    entries.push(
      entry("cash_payments", closed_at, { quantity: inCash.length, amount_minor: cashOf(orders) }),
      entry("cash_counted", closed_at, { counted_minor, expected_minor, pressed, of: ["cash_difference"] }),
      entry("shift_closed", closed_at, { pressed }),
    );
  }
  // Keeps its sign, unlike the finding's amount: counted 95000 against expected 100000 gives
  // -5000. It is null when the shift was not counted.
  const difference_minor = counted ? counted_minor - expected_minor : null;
  return {
    id: shift.id,
    day: shift.day,
    steps: steps(entries, shift.id, finding),
    shift: {
      number: shift.number,
      opened_by: pressed,
      cash_start_minor,
      expected_minor,
      counted_minor,
      difference_minor,
    },
  };
}
