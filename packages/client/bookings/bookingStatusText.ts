/*
 * Maps a booking's status to the tone it is shown in and to its text in the given copy. Both
 * functions have a default branch, so an unknown status gets a muted tone and a neutral text
 * instead of undefined.
 */
import type { VorodazeBooking } from "../core/api/bookings";
import type { B2BDashboardTexts } from "./b2bDashboardCopy";

export type StatusTone = "warm" | "green" | "red" | "muted";

export function bookingStatusTone({ status }: Pick<VorodazeBooking, "status">): StatusTone {
  switch (status) {
    case "pending":
      return "warm";
    case "confirmed":
    case "completed":
      return "green";
    case "rejected":
    case "cancelled":
    case "no_show":
      return "red";
    default:
      return "muted";
  }
}

type BookingStatus = Pick<VorodazeBooking, "status" | "status_reason" | "kind" | "table_number">;

export function bookingStatusText(booking: BookingStatus, copy: B2BDashboardTexts): string {
  switch (booking.status) {
    case "pending":
      return copy.statusPending;
    case "confirmed":
      // Takeaway wins even if a table number is set. An empty table number counts as none, because
      // || skips it where ?? would keep it.
      return copy.statusConfirmed(
        booking.kind === "takeaway" ? copy.takeaway : booking.table_number || copy.tableNotSet,
      );
    case "completed":
      return copy.statusCompleted;
    case "rejected":
      return booking.status_reason === "pending_expired" ? copy.statusExpired : copy.statusRejected;
    case "cancelled":
      return copy.statusCancelled;
    case "no_show":
      return copy.statusNoShow;
    // The service may grow a status that this version does not know.
    default:
      return copy.statusUnknown;
  }
}
