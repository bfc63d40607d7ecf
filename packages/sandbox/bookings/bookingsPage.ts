/*
 * Cuts the bookings of one venue into pages and gives a cursor to the next page while bookings
 * remain.
 */
import type { BookingsPage } from "../../client/core/api/bookings";
import { invalid } from "../refusals";
import type { World } from "../world";
import type { StoredBooking } from "./record";
import { bookingView } from "./stored";

const PAGE = 25;

/** Newest request first. A cursor names the last booking of its page, so requests that arrive meanwhile shift nothing. */
export function bookingsPage(world: World, placeId: string, cursor: string | null): BookingsPage {
  const all = world.bookings.bookings.filter(({ card }) => card.place_id === placeId).sort(newestFirst);
  // Only this venue's bookings are searched, so a cursor from another venue is unknown too.
  // Without a cursor, -1 makes the slice start at 0.
  const last = cursor === null ? -1 : all.findIndex(({ card }) => cursorOf(card.id) === cursor);
  if (cursor !== null && last < 0) {
    throw invalid("cursor", "Unknown cursor.");
  }
  const page = all.slice(last + 1, last + 1 + PAGE);
  const end = page.at(-1);
  // With 60 bookings the pages hold 25, 25 and 10, the last with a null cursor. An empty page has
  // no end and gives null as well.
  return {
    items: page.map((stored) => bookingView(world, stored)),
    next_cursor: end && end !== all.at(-1) ? cursorOf(end.card.id) : null,
  };
}

/**
 * Equal times fall back to the id, so the order stays the same between calls.
 */
function newestFirst({ card: a }: StoredBooking, { card: b }: StoredBooking): number {
  return Date.parse(b.created_at) - Date.parse(a.created_at) || (a.id < b.id ? -1 : 1);
}

function cursorOf(bookingId: string): string {
  return Buffer.from(bookingId).toString("base64url");
}
