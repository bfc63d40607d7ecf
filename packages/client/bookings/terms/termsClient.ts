/*
 * Reads a place's guest-data terms and accepts them, both on one path under the place. Accepting
 * posts the version number and, like reading, resolves to the terms state.
 */
import type { GuestDataTermsState } from "../../core/api/bookings";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

/**
 * The key holds both ids, so two managers of one place, or two places of one manager, don't share
 * an entry.
 */
export const guestDataTermsKey = (managerId: string, placeId: string) =>
  ["guest-data-terms", managerId, placeId] as const;

const termsPath = (placeId: string) => `${placePath(placeId)}/guest-data-terms`;

export const getGuestDataTerms = (placeId: string, token: Token, signal?: AbortSignal): Promise<GuestDataTermsState> =>
  accountRequest(token, termsPath(placeId), { signal });

export const acceptGuestDataTerms = (
  placeId: string,
  token: Token,
  body: { version: number },
): Promise<GuestDataTermsState> => accountRequest(token, termsPath(placeId), { method: "POST", body });
