/*
 * Builds the till's journal from two sources. Entries about shifts and orders are derived anew
 * from the history at each call, while actions recorded through `addToJournal` are kept in the
 * world's books. `atShift` and `atOrder` describe what happened as raw moments and staff ids, and
 * `journalOf` turns these into full entries, adds the kept ones that fall in the span and sorts
 * the lot. Nothing derived is written back to the books.
 */
import { randomUUID } from "node:crypto";
import type { TillJournalAction, TillJournalEntry } from "../../../client/core/api/ownTill/tillJournal";
import { businessDay } from "../../../client/core/time/almaty";
import { MINUTE } from "../../almaty";
import { instant } from "../../instant";
import type { World } from "../../world";
import { kept } from "../books";
import { cutoffOf } from "../setup/tillOf";
import { staffName } from "../staff/staffOf";
import { daysOf, type Span } from "./historyOf";
import type { Order, Shift } from "./records";

type Facts = Partial<TillJournalEntry> & Pick<TillJournalEntry, "action">;
/**
 * An entry before it is dressed: `moment` is in milliseconds and `by` is a staff id. `approved`
 * stands for the approval of the shift's manager, whose name `entry` looks up.
 */
type Happening = Omit<Facts, "at"> & { moment: number; by: string | null; approved?: true };

const EVERYDAY: TillJournalAction[] = [
  "device_paired",
  "pin_set",
  "shift_opened",
  "shift_closed",
  "pay_terms_set",
  "pay_bonus_added",
  "settings_copied",
  "training_on",
  "training_off",
  "pin_own_set",
  "consent_marked",
  "consent_unmarked",
  "staff_deidentified",
];
/**
 * Whatever is not listed as everyday is risky, so a new action counts as risky until it is added
 * to the list.
 */
export const isRisky = ({ action }: TillJournalEntry) => !EVERYDAY.includes(action);

/**
 * Spread first wherever an entry is built, so that the facts given later replace these defaults.
 */
const BLANK = {
  in_vorodaze: false,
  staff: null,
  approved_by: null,
  device: null,
  table: null,
  check: null,
  shift: null,
  item: null,
  quantity: null,
  reason: null,
  name: null,
  amount_minor: null,
  percent_bp: null,
  expected_minor: null,
  counted_minor: null,
};

/**
 * Writer and reader both come through here, and `addToJournal` pushes straight onto the result, so
 * it has to be the kept list itself.
 */
const added = (world: World, placeId: string) => kept(world.tillBooks.journals, placeId, () => []);

/** Something done now and in the cabinet, unless `facts` say otherwise. */
export function addToJournal(world: World, placeId: string, facts: Facts) {
  const at = instant(world.clock());
  added(world, placeId).push({ ...BLANK, id: randomUUID(), at, in_vorodaze: true, ...facts });
}

/** All actions of the span, newest first. */
export function journalOf(world: World, placeId: string, span: Span): TillJournalEntry[] {
  const days = daysOf(world, placeId, span);
  const named = (id: string | null) => staffName(world, placeId, id);
  const atTill = days.flatMap(({ shift, orders }) => {
    // The id is put together from the facts, so it stays the same when the journal is derived
    // again. The dish name is part of it because a voided order cancels all its lines at one
    // moment.
    const entry = (id: string, { moment, by, approved, ...facts }: Happening): TillJournalEntry => ({
      ...BLANK,
      id: `${id}:${facts.action}:${moment}:${facts.item ?? ""}`,
      at: instant(moment),
      staff: named(by),
      approved_by: approved ? named(shift.manager_id) : null,
      device: { name: "Касса у бара" },
      shift: shift.number,
      ...facts,
    });
    const ofOrders = orders.flatMap((order) => {
      const where = { table: order.table && { name: order.table.name }, check: order.number };
      // The name passed on is that of the waiter who has the order now, not of the one who had it
      // before a change.
      const all = atOrder(order, shift, named(order.waiter_id)?.name ?? null);
      return all.map((happening) => entry(order.id, { ...where, ...happening }));
    });
    return [...atShift(shift).map((happening) => entry(shift.id, happening)), ...ofOrders];
  });
  // Needed for the kept entries alone, as the derived ones come from days already chosen. A span
  // of one shift is matched by the shift's business day; otherwise both ends of the span are
  // included.
  const within = ({ at }: TillJournalEntry) => {
    const day = businessDay(at, cutoffOf(world, placeId));
    return "shift_id" in span ? days.some(({ shift }) => shift.day === day) : day >= span.from && day <= span.to;
  };
  const entries = [...atTill, ...added(world, placeId).filter(within)];
  // The sort keeps equal moments in their order, so reversing first puts the later step on top:
  // "shift_closed" comes above the "cash_difference" of the same moment. `entries` is a new array,
  // so the kept list is not reversed.
  return entries.reverse().sort((a, b) => Date.parse(b.at) - Date.parse(a.at));
}

function atShift(shift: Shift): Happening[] {
  const { manager_id: by, closed_at, cash_expected_minor: expected_minor, cash_counted_minor: counted_minor } = shift;
  const all: Happening[] = [{ action: "shift_opened", moment: shift.opened_at, by }];
  for (const moment of shift.drawer_opened) all.push({ action: "drawer_opened", moment, by: shift.cashier_id });
  for (const { kind, at, amount_minor } of shift.cash_movements) {
    if (kind === "correction") all.push({ action: "cash_corrected", moment: at, by, amount_minor });
  }
  // An open shift has no count yet, so the entries about closing are left out.
  if (closed_at === null) return all;
  if (expected_minor !== counted_minor) {
    all.push({ action: "cash_difference", moment: closed_at, by, expected_minor, counted_minor });
  }
  return [...all, { action: "shift_closed", moment: closed_at, by }];
}

function atOrder(order: Order, { cashier_id }: Shift, waiter: string | null): Happening[] {
  const { waiter_id, closed_at, discount, refund, waiter_changed, payment_cancelled, tip_cancelled } = order;
  const all: Happening[] = [];
  const approved = (action: TillJournalAction, moment: number, by: string | null, facts: Partial<Happening> = {}) =>
    all.push({ action, moment, by, approved: true, ...facts });

  for (const { at, line, reason } of order.cancels) {
    approved("item_cancelled", at, waiter_id, { item: line.name, quantity: line.quantity, reason });
  }
  // The first precheck is normal and gets no entry. With prints at 14 and 6 minutes before
  // closing, the second one is reported with its own total.
  for (const { at, total_minor } of order.prechecks.slice(1)) {
    all.push({ action: "precheck_repeated", moment: at, by: waiter_id, amount_minor: total_minor });
  }
  if (discount) {
    approved("discount_applied", discount.at, waiter_id, { name: discount.name, percent_bp: discount.percent_bp });
  }
  // The order keeps no moment for this, so one is set here: after the early precheck at 14 minutes
  // before closing.
  if (order.service_removed) approved("service_removed", closed_at - 8 * MINUTE, waiter_id);
  // Signed by the waiter who gave the order away; `name` holds the one who has it now.
  if (waiter_changed) approved("waiter_changed", waiter_changed.at, waiter_changed.from_id, { name: waiter });
  if (payment_cancelled) {
    const { at, method, amount_minor } = payment_cancelled;
    approved("payment_cancelled", at, cashier_id, { name: method.name, amount_minor });
  }
  if (tip_cancelled) {
    const { at, amount_minor, words } = tip_cancelled;
    approved("tip_cancelled", at, cashier_id, { name: waiter, amount_minor, reason: words });
  }
  if (order.status === "unpaid") {
    approved("check_unpaid", closed_at, waiter_id, { reason: order.reason, amount_minor: order.total_minor });
  }
  if (refund) approved("check_refunded", refund.at, cashier_id, { amount_minor: refund.amount_minor });
  return all;
}
