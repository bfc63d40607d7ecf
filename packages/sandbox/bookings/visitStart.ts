/*
 * Turns a booking's date and time into one moment comparable with the clock.
 */
import type { VorodazeBooking } from "../../client/core/api/bookings";
import { momentOf } from "../almaty";

export function visitStart(booking: Pick<VorodazeBooking, "booking_date" | "booking_time">): number {
  return momentOf(booking.booking_date, booking.booking_time);
}
