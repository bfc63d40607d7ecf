import type { BookingStatusChange, VorodazeBooking } from "../../../core/api/bookings";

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
 * Tells from the booking, read again, whether a change got through whose answer was lost: only when the record shows
 * all of it, for a colleague may have answered meanwhile. `table` is the one that the change names.
 */
export function hasArrived(
  { booking, body }: StatusChange,
  now: VorodazeBooking,
  table?: string,
  refused = false,
): boolean {
  // The record doesn't tell the POS table that was chosen: this one may be a colleague's.
  if (refused && body.pos_dispatch) return false;
  if (now.status !== body.status || now.status_reason === "pending_expired") return false;
  if (body.hostess_notes && body.hostess_notes !== now.hostess_notes) return false;
  // Without a table of its own, a pre-order takes the one behind its POS table.
  const namesTable = table !== undefined && !(table === "" && body.pos_dispatch);
  if (namesTable && table !== (now.table_number ?? "")) return false;
  return body.pos_dispatch ? now.preorder?.delivery_status !== "not_sent" : booking.status !== now.status;
}
