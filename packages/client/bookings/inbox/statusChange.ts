import type { BookingStatusChange, VorodazeBooking } from "../../core/api/bookings";

export type RejectionReason = NonNullable<BookingStatusChange["rejection_reason"]>;

/** The booking is the one that was on the screen at the press. */
export type StatusChange = { booking: VorodazeBooking; body: BookingStatusChange };

/** The first one is chosen at first. */
export function declineReasons({ kind }: Pick<VorodazeBooking, "kind">): [RejectionReason, ...RejectionReason[]] {
  return kind === "takeaway" ? ["cannot_prepare", "other"] : ["no_tables", "cannot_prepare", "other"];
}

/** A visit ends only when the outside POS has nothing more to do for its pre-order. */
export function canComplete({ preorder }: Pick<VorodazeBooking, "preorder">): boolean {
  return !preorder || ["sent", "failed", "cancelled"].includes(preorder.delivery_status);
}

export const isOver = ({ status }: Pick<VorodazeBooking, "status">): boolean =>
  ["cancelled", "rejected", "completed", "no_show"].includes(status);

/**
 * Tells from the booking, read again, whether a change got through whose answer was lost. `table` is the one that it
 * names: with another table the booking was confirmed by somebody else.
 */
export function hasArrived({ booking, body }: StatusChange, now: VorodazeBooking, table?: string): boolean {
  if (now.status !== body.status || (table && table !== now.table_number)) return false;
  if (booking.status !== now.status) return true;
  return body.pos_dispatch !== undefined && now.preorder?.delivery_status !== "not_sent";
}
