import type { QueryClient } from "@tanstack/react-query";
import type { BookingAnswer, VorodazeBooking } from "../core/api/bookings";
import { completeBooking } from "../core/b2b/completeBooking";
import { codeOf, statusOf } from "../core/http/failure";
import { isRefusal } from "../core/write/outcome";
import { allBookings, type BookingPages, bookingsKey } from "./bookingPages";

type BookingWrite = {
  managerId: string;
  booking: VorodazeBooking;
  send: () => Promise<BookingAnswer>;
  /** Tells from the booking as it stands now whether the write got through in spite of this failure. */
  isDone: (booking: VorodazeBooking, failure: unknown) => boolean;
};

/** Conflicts that say by themselves why nothing was done. */
const EXPLAINED = [
  "TABLE_UNAVAILABLE",
  "TABLE_CAPACITY",
  "TABLE_ASSIGNMENT_INVALID",
  "BOOKING_HOURS_INVALID",
  "VISIT_MARK_REFUSED",
];

export const isFinalRefusal = (failure: unknown): boolean =>
  isRefusal(failure) && (statusOf(failure) !== 409 || EXPLAINED.includes(codeOf(failure) ?? ""));

/**
 * After a lost answer the list tells whether the write got through: it is neither called failed nor sent twice.
 * A conflict may be such a case too: the device repeats a request by itself when a kept connection breaks, and the
 * backend refuses the repeat for what the first one did.
 */
export async function changedBooking(client: QueryClient, write: BookingWrite): Promise<VorodazeBooking> {
  const { managerId, booking, send, isDone } = write;
  const readNow = async () => {
    const queryKey = bookingsKey(managerId, booking.place_id);
    await client.invalidateQueries({ queryKey });
    return allBookings(client.getQueryData<BookingPages>(queryKey)).find(({ id }) => id === booking.id);
  };
  let answer: BookingAnswer;
  try {
    answer = await send();
  } catch (failure) {
    if (isFinalRefusal(failure)) throw failure;
    const now = await readNow();
    if (now && isDone(now, failure)) return now;
    throw failure;
  }
  return answer ? completeBooking(answer) : ((await readNow()) ?? booking);
}
