/*
 * Sends catalogue price offers through one shared write and remembers which booking the last one
 * was for. `pending` and `failed` come from the write and belong to that booking; the booking that
 * comes back goes to the inbox's `replace`.
 */
import { createContext, useState } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { CatalogPriceOfferBody } from "../../core/api/preorders";
import { createRequestId } from "../../core/http/requestIdentity";
import { useWrite } from "../../core/write/useWrite";
import { offerCatalogPrice } from "../proposalsClient";
import { bookingsKey } from "./bookingPages";
import type { Inbox } from "./inboxContext";

type CatalogOffer = { booking: VorodazeBooking; body: CatalogPriceOfferBody };

export type CatalogOffers = {
  /** the booking of the last offer */
  bookingId: string | null;
  pending: boolean;
  failed: boolean;
  send: (booking: VorodazeBooking, offer: Omit<CatalogPriceOfferBody, "offer_id">) => void;
};

export const CatalogOffersContext = createContext<CatalogOffers>({
  bookingId: null,
  pending: false,
  failed: false,
  // Without a provider a press does nothing and no state changes.
  send: () => undefined,
});

/** The one price offer that may be under way; it runs beside status changes. */
export function useCatalogOffers({ venue, replace }: Inbox): CatalogOffers {
  const [bookingId, setBookingId] = useState<string | null>(null);
  const { send, pending, error } = useWrite<CatalogOffer, VorodazeBooking>({
    offline: "now",
    touches: [bookingsKey(venue.managerId, venue.place.id)],
    call: ({ booking, body }) => offerCatalogPrice(booking.id, body),
    onSuccess: replace,
  });
  return {
    bookingId,
    pending,
    failed: error !== null,
    send: (booking, offer) => {
      // An offer made meanwhile is dropped before bookingId changes, or the running write's state
      // would show at another booking.
      if (pending) return;
      setBookingId(booking.id);
      // The id is made here and not in `call`, so that running `call` again with this body sends
      // the same id.
      send({ booking, body: { offer_id: createRequestId(), ...offer } });
    },
  };
}
