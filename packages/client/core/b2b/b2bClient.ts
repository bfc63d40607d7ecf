/*
 * Calls the partner backend for bookings, analytics, profiles, campaigns and claims. Nearly every
 * function builds a path and hands it to accountRequest, which adds the bearer token, turns the
 * body into JSON and reports a 401 to the session. The token comes either from the caller or from
 * the auth store at the moment of the call. Ids are percent-encoded before they enter a path, and
 * two reads fill in lists that the answer may leave out.
 */
import type { BookingAnswer, BookingStatusChange, BookingsPage } from "../api/bookings";
import type { CampaignRequest, PlaceCampaign } from "../api/campaigns";
import type { ClaimRequest } from "../api/claims";
import type { Sparse } from "../api/common";
import type { PlaceProfile, PlaceProfileUpdate } from "../api/profile";
import type { RequestsReport, VenueReport } from "../api/reports/reports";
import type { B2BFeatures, MyPlace } from "../api/venues";
import { rawApiRequest } from "../http/rawApiRequest";
import { useAdminAuthStore } from "../session/adminAuthStore";
import { accountRequest, placePath } from "./accountRequest";
import { completeBooking } from "./completeBooking";

/**
 * Null is accepted so that a caller can pass its token unchecked. The call then rejects with a 401
 * before anything is sent, and without the signed-out callback, which runs only for a failed
 * request.
 */
type Token = string | null;

const CLAIMS = "/api/v1/b2b/claims";

/**
 * A function and not a constant, so each call reads the token stored at that moment and follows a
 * later sign-in or sign-out.
 */
const currentToken = (): Token => useAdminAuthStore.getState().token;

/**
 * The default applies only when the argument is undefined. An explicit null or empty token is kept
 * and makes the call fail, even if the store holds a valid one.
 */
export const getB2BFeatures = (token: Token = currentToken()): Promise<B2BFeatures> =>
  accountRequest(token, "/api/v1/b2b/features");

export const listMyPlaces = (token: Token = currentToken()): Promise<MyPlace[]> =>
  accountRequest(token, "/api/v1/b2b/my-places");

export async function getPlaceBookings(placeId: string, token: Token, cursor?: string | null): Promise<BookingsPage> {
  // An empty or null cursor asks for the first page. Encoding keeps a cursor such as "c d&e" in
  // one parameter, as c%20d%26e.
  const query = cursor ? `?cursor=${encodeURIComponent(cursor)}` : "";
  const page = await accountRequest<Sparse<BookingsPage>>(token, `${placePath(placeId)}/bookings${query}`);
  // Missing items become an empty list and a missing cursor becomes null, so callers need no check
  // for undefined.
  return { items: (page.items ?? []).map(completeBooking), next_cursor: page.next_cursor ?? null };
}

export const updateB2BBookingStatus = (
  bookingId: string,
  change: BookingStatusChange,
  token: Token,
): Promise<BookingAnswer> =>
  accountRequest(token, `/api/v1/b2b/bookings/${encodeURIComponent(bookingId)}/status`, {
    method: "PATCH",
    body: change,
  });

export const getPlaceAnalytics = (
  placeId: string,
  days: number | undefined,
  token: Token,
): Promise<{ report: VenueReport | null }> =>
  accountRequest<{ report: Sparse<VenueReport> | null }>(
    token,
    `${placePath(placeId)}/analytics?days=${days ?? 30}`,
  ).then(({ report }) => ({ report: report && { ...report, daily: report.daily ?? [] } }));

export const getRequestsReport = (placeId: string, days: number, token: Token): Promise<RequestsReport> =>
  accountRequest(token, `${placePath(placeId)}/requests-report?days=${days}`);

export const updatePlaceProfile = (placeId: string, update: PlaceProfileUpdate): Promise<PlaceProfile> =>
  accountRequest(currentToken(), `${placePath(placeId)}/profile`, { method: "PUT", body: update });

/**
 * The key travels in the Idempotency-Key header. The caller makes it and should repeat the same
 * key when retrying the same request, so that the backend can recognise the repeat.
 */
export const requestPromotion = (
  placeId: string,
  request: CampaignRequest,
  idempotencyKey: string,
  token: Token,
): Promise<void> =>
  accountRequest(token, `${placePath(placeId)}/campaigns`, { method: "POST", body: request, idempotencyKey });

export const listPlaceCampaigns = (placeId: string, token: Token): Promise<PlaceCampaign[]> =>
  accountRequest(token, `${placePath(placeId)}/campaigns`);

/** Open to everyone: a claim never carries the session of whoever is signed in. */
export const submitClaim = (claim: ClaimRequest): Promise<void> =>
  rawApiRequest(CLAIMS, { method: "POST", body: JSON.stringify(claim) });

/**
 * Empty filters are left out, and the question mark is added only when some parameter remains: no
 * arguments give the bare path, "new" and "c" give ?status=new&cursor=c.
 */
export function listAdminClaims(status?: string, cursor?: string): Promise<unknown> {
  const query = new URLSearchParams();
  if (status) query.set("status", status);
  if (cursor) query.set("cursor", cursor);
  const text = query.toString();
  return accountRequest(currentToken(), text ? `${CLAIMS}?${text}` : CLAIMS);
}

const decideClaim = (claimId: string, decision: "approve" | "reject", body: object): Promise<unknown> =>
  accountRequest(currentToken(), `${CLAIMS}/${encodeURIComponent(claimId)}/${decision}`, { method: "POST", body });

/**
 * The flag is sent even when it is false, and null notes stay in the body as null, because JSON
 * drops only undefined fields.
 */
export const approveClaim = (claimId: string, adminNotes: string | null, attachExistingManager = false) =>
  decideClaim(claimId, "approve", { admin_notes: adminNotes, attach_existing_manager: attachExistingManager });

export const rejectClaim = (claimId: string, adminNotes: string | null) =>
  decideClaim(claimId, "reject", { admin_notes: adminNotes });
