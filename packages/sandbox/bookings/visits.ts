/*
 * Carries a visit through seating, a no-show mark and the dispute about it. The venue's own steps
 * ask the computed view first, so what it is shown as possible and what is accepted follow the
 * same rules; the guest's dispute and the final decision check the stored mark directly. A mark
 * goes from in_force to disputed, and from there back to in_force or on to removed. Removals go
 * through removeMark, which also restores the booking's status.
 */
import type { BookingVisit, NoShowAnswer } from "../../client/core/api/bookings";
import { DAY } from "../almaty";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { oneOf, optional, record, text } from "../read";
import type { World } from "../world";
import { releaseTable } from "./calendar";
import type { NoShowFacts, StoredBooking, VisitFacts } from "./record";
import { bookingView, changedMeanwhile, venueOf } from "./stored";
import { endOfWorkingDays } from "./visitView";

const WITHDRAW_FOR = DAY;
const DISPUTE_FOR = 7 * DAY;
const ANSWER_WORKING_DAYS = 3;

/**
 * The never return type lets the compiler treat the values as checked after a call to this
 * function.
 */
function refuse(reason: string): never {
  if (reason === "terms") throw new Refusal(403, "GUEST_DATA_TERMS_REQUIRED", "The owner has not accepted the terms.");
  if (reason === "off") throw new Refusal(503, "FEATURE_DISABLED", "Visit marks are off.");
  throw new Refusal(409, "VISIT_MARK_REFUSED", `Refused: ${reason}`, [{ reason }]);
}

/**
 * Returns the stored facts for writing next to the view for checking. A booking without visit
 * facts is refused as if marks were off.
 */
function visitOf(world: World, stored: StoredBooking): { facts: VisitFacts; view: BookingVisit } {
  const { visit: view } = bookingView(world, stored);
  if (!stored.visit || !view) refuse("off");
  return { facts: stored.visit, view };
}

export function seat(world: World, stored: StoredBooking) {
  const { facts, view } = visitOf(world, stored);
  if (view.seat_refusal) refuse(view.seat_refusal);
  facts.seated_at = instant(world.clock());
}

export function markNoShow(world: World, stored: StoredBooking, markedBy: string) {
  const { facts, view } = visitOf(world, stored);
  // Refused before anything is written, so a failed call leaves the booking and its table alone.
  if (view.mark_refusal) refuse(view.mark_refusal);
  const now = world.clock();
  const mark: NoShowFacts = {
    state: "in_force",
    source: "restaurant",
    marked_by_name: markedBy,
    marked_at: instant(now),
    removed_reason: null,
    withdraw_until: instant(now + WITHDRAW_FOR),
    dispute: null,
  };
  // A guest who had signalled being on the way gets the dispute opened at once. The mark is then
  // "disputed" from the start, so the venue can no longer withdraw it and has to answer instead.
  if (stored.card.guest_signals?.approaching_at) openDispute(mark, "approach", now);
  facts.no_show = mark;
  stored.card.status = "no_show";
  releaseTable(venueOf(world, stored.card.place_id), stored.card.id);
}

export function withdrawNoShow(world: World, stored: StoredBooking) {
  const { facts, view } = visitOf(world, stored);
  if (!facts.no_show || !view.no_show?.can_withdraw) refuse("not_withdrawable");
  removeMark(stored, facts.no_show, "restaurant_withdrew", world.clock());
}

export const readNoShowAnswer = record({ answer: oneOf("no_show", "mistake"), comment: optional(text(500, 1)) });

export function answerNoShow(world: World, stored: StoredBooking, { answer }: NoShowAnswer) {
  const { facts, view } = visitOf(world, stored);
  const dispute = facts.no_show?.dispute;
  // can_answer already implies a mark and a dispute; the first two tests narrow the types for the
  // lines below.
  if (!facts.no_show || !dispute || !view.no_show?.dispute?.can_answer) refuse("not_answerable");
  dispute.answer = answer;
  // The answer "no_show" only stores the venue's word: the dispute stays open for decideDispute,
  // and overdueDispute passes it over from then on.
  if (answer === "mistake") removeMark(stored, facts.no_show, "restaurant_mistake", world.clock());
}

export function disputeNoShow(world: World, { visit }: StoredBooking) {
  const mark = visit?.no_show;
  const now = world.clock();
  // A dispute that was decided as kept stays on the mark, so the guest can dispute only once.
  // Exactly seven days after marking is too late.
  if (mark?.state !== "in_force" || mark.dispute || now >= Date.parse(mark.marked_at) + DISPUTE_FOR) {
    throw changedMeanwhile("There is no mark that could be disputed.");
  }
  openDispute(mark, "guest", now);
}

function openDispute(mark: NoShowFacts, channel: "guest" | "approach", now: number) {
  mark.state = "disputed";
  mark.dispute = {
    channel,
    decided_at: null,
    decision: null,
    answer_due_at: instant(endOfWorkingDays(now, ANSWER_WORKING_DAYS)),
    answer: null,
  };
}

export function decideDispute(world: World, stored: StoredBooking, decision: "kept" | "removed") {
  const mark = stored.visit?.no_show;
  if (!mark?.dispute || mark.dispute.decided_at) throw changedMeanwhile("There is no open dispute.");
  if (decision === "removed") return removeMark(stored, mark, "team_decision", world.clock());
  // The mark counts again, and if the venue set it, it may still withdraw it until withdraw_until.
  mark.state = "in_force";
  mark.dispute.decided_at = instant(world.clock());
  mark.dispute.decision = "kept";
}

/** Without the venue's word in time the guest is right. */
export function overdueDispute({ visit }: StoredBooking, now: number): NoShowFacts | null {
  const mark = visit?.no_show;
  const dispute = mark?.dispute;
  // Only finds the mark and changes nothing. A dispute is overdue from the very moment at which
  // can_answer turns false, so there is no gap between the two.
  if (!dispute || dispute.decided_at || dispute.answer || now < Date.parse(dispute.answer_due_at)) return null;
  return mark;
}

export function removeMark(
  { card }: StoredBooking,
  mark: NoShowFacts,
  reason: NonNullable<NoShowFacts["removed_reason"]>,
  now: number,
) {
  mark.state = "removed";
  mark.removed_reason = reason;
  // A dispute already decided as kept retains that decision when the venue withdraws the mark
  // later.
  if (mark.dispute && !mark.dispute.decided_at) {
    mark.dispute.decided_at = instant(now);
    mark.dispute.decision = "removed";
  }
  // Only the status set by the mark is undone; any other status stays.
  if (card.status === "no_show") card.status = "confirmed";
}
