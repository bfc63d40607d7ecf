/*
 * Derives from the stored facts, the card and the clock what the venue may do about a visit.
 * Nothing is written here: the same input gives the same answer, and the refusals found are those
 * on which visits.ts turns a call down. Reasons common to seating and marking are tried first,
 * then those of each action.
 */
import type { BookingVisit } from "../../client/core/api/bookings";
import { almatyDay, HOUR, MINUTE, momentOf, weekdayOf } from "../almaty";
import { instant } from "../instant";
import type { BookingVenue, NoShowFacts, StoredBooking, VisitFacts } from "./record";
import { visitStart } from "./visitStart";

/**
 * For a 19:30 booking, marking opens at 20:00 and closes at 19:30 two days later; at that closing
 * moment it is already too late.
 */
const MARK_OPENS_AFTER = 30 * MINUTE;
const VISIT_CLOSES_AFTER = 48 * HOUR;

/** What the venue may do about the visit now, and why not. */
export function visitView(
  card: StoredBooking["card"],
  visit: VisitFacts,
  venue: BookingVenue,
  now: number,
): BookingVisit {
  const { marks_on, seated_at, no_show } = visit;
  const start = visitStart(card);
  const opensAt = start + MARK_OPENS_AFTER;
  const tooLate = now >= start + VISIT_CLOSES_AFTER;

  // The first reason that applies is the one reported, so the order matters. A removed mark
  // passes, which lets a guest who turned up after all be seated.
  const neither = () => {
    if (!marks_on) return "off";
    if (!venue.guest_data_terms) return "terms";
    if (card.kind === "takeaway") return "takeaway";
    if (no_show && no_show.state !== "removed") return "already_marked";
    if (card.status !== "confirmed") return "not_confirmed";
    return seated_at ? "seated" : null;
  };
  const seatRefusal = () => {
    if (visit.till_seats) return "till";
    // Seating opens at the start of the booking's day, well before the booked time.
    if (now < momentOf(card.booking_date, "00:00")) return "too_early";
    return tooLate ? "too_late" : null;
  };
  const markRefusal = () => {
    // Here even a removed mark counts, so a booking can be marked only once.
    if (no_show) return "already_marked";
    if (card.guest_signals?.kitchen_started_at) return "has_order";
    if (now < opensAt) return "too_early";
    return tooLate ? "too_late" : null;
  };

  const seat_refusal = neither() ?? seatRefusal();
  const mark_refusal = neither() ?? markRefusal();
  return {
    marks_on,
    terms_accepted: venue.guest_data_terms,
    seated_at,
    can_seat: seat_refusal === null,
    seat_refusal,
    can_mark: mark_refusal === null,
    mark_refusal,
    mark_opens_at: mark_refusal === "too_early" ? instant(opensAt) : null,
    no_show: no_show && noShowView(no_show, now),
  };
}

/**
 * Both deadlines are exclusive: at the very moment of withdraw_until or answer_due_at the right is
 * gone.
 */
function noShowView(mark: NoShowFacts, now: number): NonNullable<BookingVisit["no_show"]> {
  const { dispute } = mark;
  const before = (moment: string) => now < Date.parse(moment);
  return {
    ...mark,
    can_withdraw: mark.state === "in_force" && mark.source === "restaurant" && before(mark.withdraw_until),
    dispute: dispute && {
      ...dispute,
      can_answer: !dispute.decided_at && !dispute.answer && before(dispute.answer_due_at),
    },
  };
}

/** The Almaty midnight that ends the given number of working days after this one. */
export function endOfWorkingDays(moment: number, days: number): number {
  // Starts at the end of the current day and steps a day at a time, counting only days numbered
  // below 5. Three days from a Friday pass over Saturday and Sunday, count Monday to Wednesday and
  // give the midnight that ends Wednesday.
  let end = momentOf(almatyDay(moment), "24:00");
  for (let left = days; left > 0; end += 24 * HOUR) {
    if (weekdayOf(almatyDay(end)) < 5) left -= 1;
  }
  return end;
}
