/*
 * Turns the bookings that reached a venue today into the same shape as the rolled requests of past
 * days, so that both can be counted together.
 */
import { almatyDay } from "../../almaty";
import type { World } from "../../world";
import type { GuestRequest } from "./guestHistory";

/** Today's requests are those in the inbox. Who answered them so far took some minutes. */
export function requestsToday(world: World, place: string): GuestRequest[] {
  const today = almatyDay(world.clock());
  return world.bookings.bookings
    .map(({ card }) => card)
    .filter(({ place_id, created_at }) => place_id === place && almatyDay(Date.parse(created_at)) === today)
    .map(({ status, status_reason, guests_count, preorder }) => {
      // An expired request gets neither an answer nor a reason, which makes requestFigures count
      // it as unanswered; any other rejection is put under unspecified.
      const expired = status_reason === "pending_expired";
      return {
        status,
        guests: guests_count,
        answer_minutes: status === "pending" || status === "cancelled" || expired ? null : 4,
        declined: status === "rejected" && !expired ? "unspecified" : null,
        preorder_minor: preorder?.total_minor ?? 0,
      };
    });
}
