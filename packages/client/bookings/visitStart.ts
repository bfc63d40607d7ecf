import type { VorodazeBooking } from "../core/api/bookings";

/** When the guests are expected, in ms; NaN for a date or time that can't be read. */
export const visitStart = ({ booking_date, booking_time }: VorodazeBooking): number =>
  Date.parse(`${booking_date}T${booking_time}:00+05:00`);

/** Serving and price can be agreed on from the confirmation until the guests come. */
export const opensAgreement = (booking: VorodazeBooking, now: number): boolean =>
  booking.status === "confirmed" && visitStart(booking) > now;
