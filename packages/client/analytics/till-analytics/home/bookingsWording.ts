/*
 * Turns bookings and day counts into the words of the bookings card, with no drawing of its own.
 * The day and the moment are passed in and not read from a clock, so the same input gives the same
 * words.
 */
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { Day } from "../../../core/api/common";
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import { joined } from "../../../core/format/joined";
import { addDays } from "../../../core/time/almaty";
import type { HomeTexts } from "./homeCopy";

export type BookingsDay = AnalyticsToday["bookings"];

const MOST_LISTED = 3;

/** The one that has waited longest comes first. */
export const waitingRequests = (items: readonly VorodazeBooking[]): VorodazeBooking[] =>
  items
    .filter(({ status }) => status === "pending")
    .sort((a, b) => Date.parse(a.created_at) - Date.parse(b.created_at));

/**
 * A wait of 59 minutes reads as minutes, 60 becomes `hours(1, 0)` and 135 becomes `hours(2, 15)`.
 * A request made after `asOf` would give a negative wait, so it is held at 0.
 */
export function longestLine({ bookings, day }: HomeTexts, request: VorodazeBooking, today: Day, asOf: number): string {
  const { created_at, booking_date: date, booking_time, guests_count, kind } = request;
  const minutes = Math.max(0, Math.floor((asOf - Date.parse(created_at)) / 60_000));
  const wait = minutes < 60 ? bookings.minutes(minutes) : bookings.hours(Math.floor(minutes / 60), minutes % 60);
  const when = date === today ? day.today : date === addDays(today, 1) ? day.tomorrow : day.on(date);
  return kind === "takeaway"
    ? bookings.longestTakeaway(wait, when, booking_time)
    : bookings.longest(wait, when, booking_time, guests_count);
}

/**
 * A day with 0 bookings reads the same as a missing one, and the next time is then not mentioned.
 * Tomorrow is added only when it has bookings.
 */
export function bookedLine({ bookings }: HomeTexts, { today, next_time, tomorrow }: BookingsDay): string {
  const parts = today?.bookings
    ? [bookings.today(today.bookings, today.guests), next_time && bookings.next(next_time)]
    : [bookings.none];
  if (tomorrow?.bookings) parts.push(bookings.tomorrow(tomorrow.bookings));
  return joined(parts, " ");
}

/** Today's first table bookings, and how many more there are. */
export function bookedTables({ bookings }: HomeTexts, items: readonly VorodazeBooking[], day: BookingsDay, today: Day) {
  // The filter makes a new array, so the sort leaves the caller's list alone. Times are compared
  // as text, which follows the clock as long as the hours have two digits.
  const tables = items
    .filter(
      ({ kind, booking_date, status }) =>
        kind === "table" && booking_date === today && (status === "confirmed" || status === "completed"),
    )
    .sort((a, b) => a.booking_time.localeCompare(b.booking_time));
  const lines = tables
    .slice(0, MOST_LISTED)
    .map(({ id, booking_time, guest_name, guest_removed, guests_count, table_number }) => ({
      id,
      time: booking_time,
      text: bookings.line(guest_removed ? "" : guest_name, guests_count, table_number),
    }));
  // The day's own count comes first: 8 bookings with 3 listed leave 5. Without it the tables found
  // here are counted, so 5 of them leave 2.
  return { lines, more: (day.today?.bookings ?? tables.length) - lines.length };
}
