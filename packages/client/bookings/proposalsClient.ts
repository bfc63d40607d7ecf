/*
 * Posts three kinds of proposal about a booking, each to its own sub-path of the b2b API, through
 * one helper that adds the token from the admin session store.
 */
import type { BookingAnswer } from "../core/api/bookings";
import type { CatalogPriceOfferBody, PriceProposalBody, ServingProposalBody } from "../core/api/preorders";
import { accountRequest } from "../core/b2b/accountRequest";
import { useAdminAuthStore } from "../core/session/adminAuthStore";

/**
 * T is the caller's claim about the answer; nothing here checks it.
 */
function propose<T>(bookingId: string, what: string, body: object): Promise<T> {
  const path = `/api/v1/b2b/bookings/${encodeURIComponent(bookingId)}/${what}`;
  // getState reads the token at the moment of the call, so no hook is needed.
  return accountRequest(useAdminAuthStore.getState().token, path, { method: "POST", body });
}

export const proposeServing = (bookingId: string, body: ServingProposalBody): Promise<unknown> =>
  propose(bookingId, "serving-proposals", body);

export const proposePrice = (bookingId: string, body: PriceProposalBody): Promise<unknown> =>
  propose(bookingId, "price-proposals", body);

export const offerCatalogPrice = (bookingId: string, body: CatalogPriceOfferBody): Promise<BookingAnswer> =>
  propose(bookingId, "catalog-price-offers", body);
