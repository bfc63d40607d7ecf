/*
 * Composes the texts of a booking row from the booking, today's date and the locale. The pieces
 * are worked out once and used twice: apart for the eye, and joined in a fixed order for the ear.
 */
import type { VorodazeBooking } from "../../../core/api/bookings";
import { bookingCalendarLabel } from "../../../core/format/bookingCalendarLabel";
import { dotted, joined } from "../../../core/format/joined";
import type { Locale } from "../../../core/i18n/locale";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { bookingStatusText } from "../../bookingStatusText";
import { approachingBadge } from "../../visits/approachingBadge";

/** The texts of a row, and all of them as one sentence for screen readers. */
export function bookingRowText(booking: VorodazeBooking, today: string, fresh: boolean, locale: Locale) {
  const copy = b2bDashboardCopy[locale];
  const { booking_date: day, booking_time: time, code } = booking;
  // Compared as text, so both dates must be written alike, as in "2025-01-05". A booking for today
  // gets null, and its date drops out of `meta` and `spoken`.
  const otherDay = day === today ? null : bookingCalendarLabel(day, locale);
  const size = booking.kind === "takeaway" ? copy.takeaway : copy.guestsCount(booking.guests_count);
  const guest = booking.guest_removed ? copy.guestRemoved : booking.guest_name;
  const status = bookingStatusText(booking, copy);
  const approaching = approachingBadge(booking, locale);
  const hasPreorder = Boolean(booking.preorder || booking.catalog_preorder);

  // Entries that are false or null are left out by `joined`: a booking that isn't fresh starts
  // with its time, without a stray comma.
  const spoken = [
    fresh && copy.newBadge,
    otherDay ? copy.dateAt(otherDay, time) : time,
    size,
    guest,
    `#${code}`,
    status,
    hasPreorder && copy.withPreorder,
    approaching,
  ];
  return {
    guest,
    meta: dotted(`#${code}`, size, otherDay),
    status,
    preorder: hasPreorder ? copy.preorderBadge : null,
    approaching,
    spoken: joined(spoken, ", "),
  };
}
