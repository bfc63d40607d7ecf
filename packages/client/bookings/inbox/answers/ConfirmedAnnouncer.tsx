import type { VorodazeBooking } from "../../../core/api/bookings";
import { NewBookingAnnouncer } from "../../../vorodaze/signal/NewBookingAnnouncer";
import { useInboxState } from "../inboxContext";

/** Reads out which booking has just been confirmed, as long as that is how it stands. */
export function ConfirmedAnnouncer({ bookings }: { bookings: readonly VorodazeBooking[] }) {
  const confirmed = useInboxState((state) => state.confirmed);
  const holds = bookings.some(({ id, status }) => id === confirmed?.bookingId && status === "confirmed");
  return <NewBookingAnnouncer notice={holds ? confirmed : null} testID="booking-confirmed-announcer" />;
}
