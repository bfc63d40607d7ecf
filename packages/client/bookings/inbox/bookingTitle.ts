import type { VorodazeBooking } from "../../core/api/bookings";
import type { B2BDashboardTexts } from "../b2bDashboardCopy";

/** "Booking #AB12 · Aida" */
export const bookingTitle = (booking: VorodazeBooking, copy: B2BDashboardTexts): string =>
  `${copy.bookingRef(booking.code)} · ${booking.guest_removed ? copy.guestRemoved : booking.guest_name}`;
