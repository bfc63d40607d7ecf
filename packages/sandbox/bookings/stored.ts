import type { VorodazeBooking } from "../../client/core/api/bookings";
import type { SignedInCall } from "../area";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import type { World } from "../world";
import type { BookingVenue, ChangeOrigin, StoredBooking } from "./record";
import { visitView } from "./visitView";

export function findBooking(world: World, bookingId: string): StoredBooking {
  const stored = world.bookings.bookings.find(({ card }) => card.id === bookingId);
  if (!stored) throw new Refusal(404, "NOT_FOUND", "No such booking.");
  return stored;
}

export function venueOf(world: World, placeId: string): BookingVenue {
  const venue = world.bookings.venues[placeId];
  if (!venue) throw new Refusal(404, "NOT_FOUND", "No such venue.");
  return venue;
}

export function bookingView(world: World, { card, visit }: StoredBooking): VorodazeBooking {
  return { ...card, visit: visit && visitView(card, visit, venueOf(world, card.place_id), world.clock()) };
}

/** Something that came too late: the booking is no longer as the caller saw it. */
export function changedMeanwhile(detail: string): Refusal {
  return new Refusal(409, "IDEMPOTENCY_CONFLICT", detail);
}

export function originOf({ account, headers, body }: SignedInCall): ChangeOrigin {
  return { by: account.email, request_id: headers.get("x-request-id"), sent: body ?? null };
}

/** Runs a change and keeps it in the booking's journal, unless it left the booking as it was. */
export function recordChange(world: World, stored: StoredBooking, what: string, origin: ChangeOrigin, run: () => void) {
  const before = JSON.stringify(stored);
  run();
  if (JSON.stringify(stored) !== before) stored.changes.push({ at: instant(world.clock()), what, ...origin });
}
