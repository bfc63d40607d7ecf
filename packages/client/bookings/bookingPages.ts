import { type InfiniteData, type QueryClient, replaceEqualDeep } from "@tanstack/react-query";
import type { BookingsPage, VorodazeBooking } from "../core/api/bookings";
import { venueKey } from "../core/cache/venueKey";

export type BookingPages = InfiniteData<BookingsPage, string | null>;

export const bookingsKey = (managerId: string, placeId: string) => venueKey(managerId, "bookings", placeId);

export const allBookings = (pages: BookingPages | undefined): VorodazeBooking[] =>
  pages?.pages.flatMap((page) => page.items) ?? [];

// A poll reads page after page against the same known ones.
const recordIndexes = new WeakMap<BookingPages, Map<string, VorodazeBooking>>();

function recordIndex(known: BookingPages): Map<string, VorodazeBooking> {
  let records = recordIndexes.get(known);
  if (!records) {
    records = new Map();
    for (const page of known.pages) for (const booking of page.items) records.set(booking.id, booking);
    recordIndexes.set(known, records);
  }
  return records;
}

/**
 * Takes a page that was read again, with every record that has not changed as the one known before: its card is
 * then not drawn anew. Records are found by id, since each new request moves all others on.
 */
export function withKnownRecords(page: BookingsPage, known: BookingPages | undefined): BookingsPage {
  if (!known) return page;
  const records = recordIndex(known);
  const items = page.items.map((booking) => {
    const before = records.get(booking.id);
    return before ? replaceEqualDeep(before, booking) : booking;
  });
  const same = known.pages.find(
    (before) =>
      before.next_cursor === page.next_cursor &&
      before.items.length === items.length &&
      before.items.every((booking, index) => booking === items[index]),
  );
  return same ?? { ...page, items };
}

export function replaceBooking(client: QueryClient, managerId: string, booking: VorodazeBooking): void {
  client.setQueryData<BookingPages>(
    bookingsKey(managerId, booking.place_id),
    (before) =>
      before && {
        ...before,
        pages: before.pages.map((page) =>
          page.items.some(({ id }) => id === booking.id)
            ? { ...page, items: page.items.map((item) => (item.id === booking.id ? booking : item)) }
            : page,
        ),
      },
  );
}
