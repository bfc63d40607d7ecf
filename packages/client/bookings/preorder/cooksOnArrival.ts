import type { VorodazeBooking } from "../../core/api/bookings";

/** Whether it still matters when the dishes are cooked: for guests who are yet to sit down. */
export const cooksOnArrival = ({ kind, status }: VorodazeBooking): boolean =>
  kind !== "takeaway" && (status === "pending" || status === "confirmed");
