import { useEffect, useState } from "react";
import type { BookingsPage } from "../../core/api/bookings";
import { venueKey } from "../../core/cache/venueKey";

/** How long a new request stays marked as new. */
export const NEW_BOOKING_MS = 30_000;

/** The cache key of a venue's first bookings page; every reader shares it. */
export function bookingSignalKey(managerId: string, placeId: string) {
  return venueKey(managerId, "bookings-signal", placeId);
}

export type ArrivalBatch = { batch: number; ids: readonly string[] };
type Pages = readonly BookingsPage[] | undefined;

type BookingWatch = {
  placeId: string;
  pages: Pages;
  /** Every booking seen so far; null before the first page, which brings no arrivals. */
  known: ReadonlySet<string> | null;
  batch: number;
  /** The number of the batch that each arrival came in. */
  arrivals: ReadonlyMap<string, number>;
  notice: ArrivalBatch | null;
};

export type NewBookings = {
  fresh: ReadonlySet<string>;
  notice: ArrivalBatch | null;
  seen: (id: string) => void;
};

const idsOf = (pages: Pages) => pages?.flatMap((page) => page.items.map((booking) => booking.id)) ?? [];

function startWatch(placeId: string, pages: Pages): BookingWatch {
  return { placeId, pages, known: pages ? new Set(idsOf(pages)) : null, batch: 0, arrivals: new Map(), notice: null };
}

/** Takes the answer of the next poll in. */
function watchPages(watch: BookingWatch, placeId: string, pages: Pages): BookingWatch {
  if (placeId !== watch.placeId) return { ...startWatch(placeId, pages), batch: watch.batch };
  const { known } = watch;
  if (!pages) return { ...watch, pages };
  if (!known) return { ...watch, pages, known: new Set(idsOf(pages)) };

  const seenNow = { ...watch, pages, known: new Set([...known, ...idsOf(pages)]) };
  const ids = (pages[0]?.items ?? [])
    .filter((booking) => booking.status === "pending" && !known.has(booking.id))
    .map((booking) => booking.id);
  if (ids.length === 0) return seenNow;
  const batch = watch.batch + 1;
  return {
    ...seenNow,
    batch,
    arrivals: new Map([...watch.arrivals, ...ids.map((id) => [id, batch] as const)]),
    notice: { batch, ids },
  };
}

/** The time of a batch is over, and with it that of every batch before. */
function endBatch(watch: BookingWatch, ended: number): BookingWatch {
  return {
    ...watch,
    arrivals: new Map([...watch.arrivals].filter(([, batch]) => batch > ended)),
    notice: watch.notice && watch.notice.batch > ended ? watch.notice : null,
  };
}

const samePages = (one: Pages, other: Pages) =>
  one?.length === other?.length && (one ?? []).every((page, index) => page === other?.[index]);

/** Tells which pending bookings came in since the page began to watch. Without `pages` it does not watch. */
export function useNewBookings(pages: Pages, placeId: string): NewBookings {
  const [watch, setWatch] = useState(() => startWatch(placeId, pages));
  if (placeId !== watch.placeId || !samePages(pages, watch.pages)) setWatch(watchPages(watch, placeId, pages));

  const { batch, arrivals, notice } = watch;
  useEffect(() => {
    if (batch === 0) return;
    const timer = setTimeout(() => setWatch((now) => endBatch(now, batch)), NEW_BOOKING_MS);
    return () => clearTimeout(timer);
  }, [batch]);

  // Stays the same when a booking arrives, so that no list is drawn anew for it.
  const seen = (id: string) =>
    setWatch((now) =>
      now.arrivals.has(id) ? { ...now, arrivals: new Map([...now.arrivals].filter(([other]) => other !== id)) } : now,
    );
  return { fresh: new Set(arrivals.keys()), notice, seen };
}
