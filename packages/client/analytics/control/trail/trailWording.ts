/*
 * Puts a control trail, which tells of an order or a shift, into words: a title, labelled figures,
 * a sentence for a step and the people behind it. The words come from the copy passed in, so the
 * caller settles the language. Where a trail holds both, the order wins, and the shift is read
 * only without one. Absent figures drop out, absent step details get a fallback, and a step kind
 * that the copy doesn't know gives an empty string.
 */
import type { ControlTrail, ControlTrailStep } from "../../../core/api/reports/control";
import { joined } from "../../../core/format/joined";
import { labelOf } from "../../../core/format/labelOf";
import { capital } from "../../kit/copy/phrases";
import { entryFor } from "../../kit/entryFor";
import { money } from "../../kit/formats";
import type { ControlCopy } from "../copy/controlCopy";
import { percentOf, personName, trailName } from "../findings/wording";

export function trailTitle(texts: ControlCopy, { id, order, shift }: ControlTrail): string {
  // With no order, a shift that is absent or has no number is still titled, as shift 0.
  if (!order) return texts.way.shift(shift?.number ?? 0);
  const { kind: order_kind, table, number, opened_at } = order;
  const name = trailName(texts, { kind: "order", id, order_kind, table, number, opened_at });
  // Cuts the lead-in up to the first ": ", so a table named "VIP: 2" keeps its own colon. The name
  // must contain that mark: without it indexOf gives −1, and the slice from 1 would lose the first
  // letter.
  return capital(name.slice(name.indexOf(": ") + 2));
}

/**
 * The loose comparison catches null and undefined but lets 0 through, so a total of 0 still reads
 * "0 ₸".
 */
const givenSum = (minor: number | null | undefined) => (minor == null ? null : money(minor));
/**
 * The sign is set by hand before the absolute amount: −300 reads "−3 ₸", 300 reads "+3 ₸", and 0
 * has no sign.
 */
const signedSum = (minor: number) => `${minor > 0 ? "+" : minor < 0 ? "−" : ""}${money(Math.abs(minor))}`;

/**
 * The order of the tests is the rule: `unpaid` outranks methods that are listed, and `external`
 * outranks them too. An empty list joins to "", which `||` turns into the not-paid wording.
 */
function paidBy({ trail }: ControlCopy, { unpaid, external, methods }: NonNullable<ControlTrail["order"]>): string {
  if (unpaid) return trail.unpaid;
  return external ? trail.external : methods?.join(", ") || trail.notPaid;
}

/** The figures over the steps; one that the trail doesn't hold is left out. */
export function trailStats(texts: ControlCopy, { order, shift }: ControlTrail): { label: string; value: string }[] {
  const { stats, minutes, stillOpen } = texts.trail;
  // Gives a list of one or none, to be spread into the result. The test is on text, so "0" guests
  // stays while null, undefined and "" drop out.
  const stat = (label: string, value: string | null | undefined) => (value ? [{ label, value }] : []);
  if (order) {
    // The closing time only picks the phrase; the minutes themselves come from the record.
    const open = order.closed_at ? minutes : stillOpen;
    return [
      ...stat(stats.waiter, order.waiter && personName(texts, order.waiter)),
      ...stat(stats.guests, order.guests?.toString()),
      ...stat(stats.open, order.minutes_open == null ? null : open(order.minutes_open)),
      ...stat(stats.total, givenSum(order.total_minor)),
      ...stat(stats.pay, paidBy(texts, order)),
    ];
  }
  if (!shift) return [];
  return [
    ...stat(stats.openedBy, shift.opened_by && personName(texts, shift.opened_by)),
    ...stat(stats.start, givenSum(shift.cash_start_minor)),
    ...stat(stats.expected, givenSum(shift.expected_minor)),
    ...stat(stats.counted, givenSum(shift.counted_minor)),
    ...stat(stats.diff, shift.difference_minor == null ? null : signedSum(shift.difference_minor)),
  ];
}

/**
 * Missing details get a fallback so that the sentence stays whole: a "sent" step without a number
 * reads as send 1, and a count without sums as two zero amounts.
 */
export function stepText({ trail: { step: words }, movements }: ControlCopy, step: ControlTrailStep): string {
  const { kind } = step;
  switch (kind) {
    case "items_added":
    case "item_removed":
    case "item_cancelled":
      return words[kind](step.dishes?.join(", ") ?? "");
    case "sent":
    case "precheck":
      return words[kind](step.number ?? 1);
    case "discount_set":
      return words.discount_set(step.discount_name ?? "", percentOf(step.percent_bp));
    case "table_moved":
      return words.table_moved(step.table ?? "");
    case "payment_taken":
    case "payment_cancelled":
      return words[kind](step.method_name ?? "");
    case "check_closed":
      // No status counts as paid, while an unfamiliar one finds no entry and leaves the step
      // without words.
      return entryFor(words.check_closed, step.status ?? "paid") ?? "";
    case "cash_movement":
      return words.cash_movement(labelOf(movements, step.movement_kind ?? "expense"));
    case "cash_payments":
      return words.cash_payments(step.quantity ?? 0);
    case "cash_counted":
      return words.cash_counted(money(step.counted_minor ?? 0), money(step.expected_minor ?? 0));
    default:
      // The kinds left over are plain strings in the copy. The own-property check keeps names
      // inherited from Object out.
      return Object.hasOwn(words, kind) ? words[kind] : "";
  }
}

/**
 * The one who pressed and the one who approved get a phrase around the name; the target stands by
 * name alone.
 */
export const stepPeople = (texts: ControlCopy, { pressed, approved, target }: ControlTrailStep): string =>
  joined(
    [
      pressed && texts.trail.pressed(personName(texts, pressed)),
      approved && texts.trail.approved(personName(texts, approved)),
      target && personName(texts, target),
    ],
    " · ",
  );
