/*
 * Turns a booking's visit and its no-show mark into lines of text in the reader's language, with
 * moments given in Almaty time. `visitNotes` leaves early by precedence, so a seated visit gives
 * one note whatever else is set, and `noShowLines` builds a title plus the lines that fit the
 * mark's state.
 */
import type { NoShowMark, VorodazeBooking } from "../../core/api/bookings";
import { bookingCalendarLabel } from "../../core/format/bookingCalendarLabel";
import type { Locale } from "../../core/i18n/locale";
import { almatyDay, almatyTime } from "./almatyTime";
import { visitMarksCopy } from "./visitCopy";

/** What stands in the way of a mark, or that the guests are there. */
export function visitNotes({ status, visit }: Pick<VorodazeBooking, "status" | "visit">, locale: Locale): string[] {
  const copy = visitMarksCopy[locale].vorodaze;
  if (!visit) return [];
  if (visit.seated_at) return [copy.seated(almatyTime(visit.seated_at))];
  if (!visit.marks_on || status !== "confirmed") return [];
  // Until the terms are accepted no later note is reached; a visit that already has a no-show gets
  // none at all.
  if (!visit.terms_accepted) return visit.no_show ? [] : [copy.termsNeeded];

  const notes: string[] = [];
  if (visit.seat_refusal === "till") notes.push(copy.tillSeats);
  // The opening time is told just while no mark exists and the moment is known.
  if (!visit.no_show && visit.mark_refusal === "too_early" && visit.mark_opens_at) {
    notes.push(copy.opensAt(almatyTime(visit.mark_opens_at)));
  }
  return notes;
}

/** Who set a no-show mark, and what became of it. */
export function noShowLines(mark: NoShowMark, locale: Locale): { title: string; lines: string[] } {
  const copy = visitMarksCopy[locale].vorodaze;
  const moment = (at: string) => [bookingCalendarLabel(almatyDay(at), locale), almatyTime(at)] as const;
  const { state, source, marked_by_name: name, removed_reason: reason, dispute } = mark;
  // A null reason, or one without its own text, leaves the removal without a line instead of
  // printing undefined.
  const removed = state === "removed" && reason !== null && Object.hasOwn(copy.removed, reason);
  return {
    title:
      source === "restaurant" && name
        ? copy.marked(name, ...moment(mark.marked_at))
        : copy.markedByTeam(...moment(mark.marked_at)),
    lines: [
      ...(removed ? [copy.removed[reason]] : []),
      ...(state === "disputed" ? [copy.underReview] : []),
      ...(state === "in_force" && dispute?.decision === "kept" ? [copy.kept] : []),
      ...(mark.can_withdraw ? [copy.withdrawUntil(...moment(mark.withdraw_until))] : []),
    ],
  };
}
