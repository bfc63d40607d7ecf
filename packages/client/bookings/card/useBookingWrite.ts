import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import type { BookingAnswer, VorodazeBooking } from "../../core/api/bookings";
import { isRefusal } from "../../core/write/outcome";
import { useWrite, type WriteOptions } from "../../core/write/useWrite";
import { changedBooking } from "../changedBooking";

/** Kept in the card's draft: the card may go while the write is under way, and its answer must find it again. */
export type BookingWriteState<B> = { body: B | null; sending: boolean; error: unknown };

export const NOT_SENT = { body: null, sending: false, error: null };

type Options<B> = Pick<WriteOptions<B, VorodazeBooking>, "offline"> & {
  booking: VorodazeBooking;
  managerId: string;
  state: BookingWriteState<B>;
  change: (fields: Partial<BookingWriteState<B>>) => void;
  send: (body: B) => Promise<BookingAnswer>;
  /** Tells from the booking as it stands now whether the write got through. */
  isDone: (body: B, booking: VorodazeBooking) => boolean;
  /** A returned promise keeps the write under way until it ends. */
  onChanged: (booking: VorodazeBooking) => unknown;
};

type BookingWrite<B> = {
  send: (body: B) => void;
  error: unknown;
  /** It waits for a connection, and this card has sent it: "Cancel" takes it back. */
  takeBack: (() => void) | false;
};

/** One write at a time for each booking, beside those of the others. */
export function useBookingWrite<B>(options: Options<B>): BookingWrite<B> {
  const { offline, booking, managerId, state, change, isDone, onChanged } = options;
  const client = useQueryClient();
  const guard = useRef(false);
  const write = useWrite<B, VorodazeBooking>({
    offline,
    guard,
    call: (body) =>
      changedBooking(client, {
        managerId,
        booking,
        send: () => options.send(body),
        isDone: (now) => isDone(body, now),
      }),
    onSuccess: async (answer) => {
      await onChanged(answer);
      change(NOT_SENT);
    },
    onError: (error) => change({ sending: false, error }),
  });

  // The answer was lost, and a later read of the list has shown that the write got through.
  const foundLate = state.body !== null && !isRefusal(state.error) && isDone(state.body, booking);
  return {
    error: foundLate ? null : state.error,
    takeBack:
      write.waiting &&
      (() => {
        write.reset();
        change(NOT_SENT);
      }),
    send: (body) => {
      if (guard.current || state.sending) return;
      change({ body, sending: true, error: null });
      write.send(body);
    },
  };
}
