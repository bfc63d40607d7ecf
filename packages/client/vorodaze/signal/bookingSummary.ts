/*
 * Puts new booking requests into one localized line: a single arrival is described by its summary,
 * several only by their number. The summary joins day and time, party size or takeaway, guest and
 * preorder with commas.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import { bookingCalendarLabel } from "../../core/format/bookingCalendarLabel";
import type { Locale } from "../../core/i18n/locale";
import { vorodazeShellCopy } from "../shellCopy";
import type { ArrivalBatch } from "./newBookings";

/** One line that names a booking; `today` is the Almaty day. */
export function bookingSummary(booking: VorodazeBooking, today: string, locale: Locale): string {
  const copy = vorodazeShellCopy[locale];
  const { booking_date: day, booking_time: time } = booking;
  const parts = [
    day === today ? time : copy.dateAt(bookingCalendarLabel(day, locale), time),
    booking.kind === "takeaway" ? copy.takeaway : copy.guestsCount(booking.guests_count),
    booking.guest_removed ? copy.guestRemoved : booking.guest_name,
  ];
  if (booking.preorder || booking.catalog_preorder) parts.push(copy.withPreorder);
  return parts.join(", ");
}

export function newBookingText(
  items: readonly VorodazeBooking[],
  notice: Pick<ArrivalBatch, "ids"> | null,
  today: string,
  locale: Locale,
): string | null {
  if (!notice) return null;
  const copy = vorodazeShellCopy[locale];
  // The batch carries ids alone, and its booking may have left `items` by now. Then the text falls
  // back to the count, as in "New requests: 1".
  const only = notice.ids.length === 1 ? items.find((booking) => booking.id === notice.ids[0]) : undefined;
  return only ? copy.newRequest(bookingSummary(only, today, locale)) : copy.newRequests(notice.ids.length);
}
