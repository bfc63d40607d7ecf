import { useInfiniteQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { getPlaceBookings } from "../../../core/b2b/b2bClient";
import { statusOf } from "../../../core/http/failure";
import { bookingSignalKey } from "../../../vorodaze/signal/newBookings";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { allBookings, type BookingPages, bookingsKey, withKnownRecords } from "../../bookingPages";

const POLL_MS = 8_000;
const AFTER_FAILURE_MS = 60_000;

/** Nobody may be looking at the tablet: one failed read must not end the evening's requests. */
function pollAfter(failure: unknown): number | false {
  if (!failure) return POLL_MS;
  return [401, 403].includes(statusOf(failure) ?? 0) ? false : AFTER_FAILURE_MS;
}

/** All loaded bookings of the venue, read again every 8 seconds, and after a failure once a minute. */
export function useBookingsList({ managerId, place, token }: VorodazeVenue) {
  const client = useQueryClient();
  const queryKey = bookingsKey(managerId, place.id);
  const list = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam }: { pageParam: string | null }) =>
      withKnownRecords(await getPlaceBookings(place.id, token, pageParam), client.getQueryData<BookingPages>(queryKey)),
    initialPageParam: null,
    getNextPageParam: (page) => page.next_cursor,
    // The records are kept by id in place of their position.
    structuralSharing: false,
    retry: false,
    refetchInterval: ({ state }) => pollAfter(state.error),
  });

  // The frame and the Home page read the same bookings from their own entry, which rests while this page is open.
  const firstPage = list.data?.pages[0];
  const { dataUpdatedAt: updatedAt } = list;
  const placeId = place.id;
  useEffect(() => {
    if (!firstPage) return;
    const signalKey = bookingSignalKey(managerId, placeId);
    const signal = client.getQueryState(signalKey);
    if (signal?.data === undefined || signal.dataUpdatedAt < updatedAt) {
      client.setQueryData(signalKey, firstPage, { updatedAt });
    }
  }, [client, managerId, placeId, firstPage, updatedAt]);

  return { ...list, bookings: allBookings(list.data) };
}

export type BookingsList = ReturnType<typeof useBookingsList>;
