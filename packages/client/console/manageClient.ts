/*
 * Turns what the console can do into requests to the manage backend. Calls that work without a
 * CSRF token go through `entryRequest`; the others reach `manageRequest`, often by way of `post`
 * or `readItems`, and it refuses to send unless both tokens are there. Answers that may lack
 * members are filled in before a screen sees them. Actions guarded by a passkey take a
 * confirmation, which begins with `startConfirmation`. No state is kept here: callers pass the
 * tokens in, and a failure reaches them as a rejected promise.
 */
import type { Named, Sparse } from "../core/api/common";
import type {
  ManageConfirmation as Confirmation,
  ManageAction,
  ManageCampaign,
  ManageClaim,
  ManageClaimApproval,
  ManageContentDetail,
  ManageContentLine,
  ManageGuestCard,
  ManageGuestReport,
  ManageInvite,
  ManageKey,
  ManagePayloads,
  ManagePlaceManager,
  ManageReviewComplaint,
  ManageReviewHistoryLine,
  ManageReviewItem,
  ManageSession,
  ManageStatus,
  ManageTillJournalPage,
  ManageTillPlaceLine,
  ManageTillPlaceView,
  ManageTillPublication,
} from "../core/api/console";
import type { TillJournalAction } from "../core/api/ownTill/tillJournal";
import type {
  PasskeyAssertion,
  PasskeyCeremony,
  PasskeyCreationOptions,
  PasskeyCredential,
  PasskeyRequestOptions,
} from "../core/api/passkeys";
import type { ReviewReason } from "../core/api/reviews";
import { withQuery } from "../core/http/withQuery";
import {
  completeComplaint,
  completeDetail,
  completeLine,
  completePlace,
  completePlaceView,
  completePublication,
  completeReview,
} from "./completeRecords";
import { entryRequest, manageRequest, noteActivity } from "./manageRequest";

export type CreationCeremony = PasskeyCeremony<PasskeyCreationOptions>;
export type RequestCeremony = PasskeyCeremony<PasskeyRequestOptions>;
export type Items<T> = { items: T[] };
/**
 * `next_cursor` goes back into `getReviewHistory` as its `cursor` to read the page that follows.
 */
export type ReviewHistoryPage = Items<ManageReviewHistoryLine> & { next_cursor: string | null };

/**
 * The page size, as text because it goes straight into query strings. The journal, the review
 * queue, the complaints and the history share it.
 */
const PAGE = "50";

/** A path whose inserted ids stay one segment each. */
const at = (parts: TemplateStringsArray, ...ids: string[]) => String.raw(parts, ...ids.map(encodeURIComponent));

/**
 * `T` is void unless the caller names an answer, so a call whose result matters must state its
 * type. Without a `body` the request carries none, as in `dismissReport`.
 */
const post = <T = void>(token: string, csrf: string, path: string, body?: object) =>
  manageRequest<T>(token, csrf, path, { method: "POST", body });

/**
 * A missing or null list becomes an empty one, so `{}` gives `{ items: [] }` and callers can map
 * without a check. Other members of the answer are dropped, which is why `getReviewHistory`,
 * needing its cursor, doesn't read through here.
 */
const readItems = async <T>(token: string, csrf: string, path: string): Promise<Items<T>> => {
  const { items } = await manageRequest<{ items?: T[] | null }>(token, csrf, path);
  return { items: items ?? [] };
};

/**
 * Lifts a completer of one record to a whole list, for use in `then`. `map` also passes the index
 * and the array, so a completer must not have an optional second parameter.
 */
const eachOf =
  <T, Whole>(complete: (item: T) => Whole) =>
  ({ items }: Items<T>): Items<Whole> => ({ items: items.map(complete) });

// Entering, leaving, passkeys

export const getManageStatus = (token: string) => entryRequest<ManageStatus>(token, "status");

/**
 * The way to a first ceremony from outside the mode: a code and a password stand where
 * `startKeyRegistration` takes a confirmation. Either way, the credential that results is handed
 * in with `addKey`.
 */
export const startEnrollment = (token: string, code: string, password: string) =>
  entryRequest<CreationCeremony>(token, "keys/enrollment", { method: "POST", body: { code, password } });

/**
 * Sent with the account's token alone, so it works before the mode is open, and it doesn't count
 * as activity. `ceremony_id` must be that of the ceremony that produced the credential.
 */
export const addKey = (token: string, ceremony_id: string, name: string, credential: PasskeyCredential) =>
  entryRequest<Named>(token, "keys", { method: "POST", body: { ceremony_id, name, credential } });

export const startOpening = (token: string) =>
  entryRequest<RequestCeremony>(token, "session/options", { method: "POST" });

/**
 * Second half of opening: the assertion answers the options that `startOpening` fetched, and
 * `ceremony_id` ties the two together. The session that comes back is what later calls depend on
 * for their CSRF token.
 */
export const openMode = (token: string, ceremony_id: string, password: string, assertion: PasskeyAssertion) =>
  entryRequest<ManageSession>(token, "session", { method: "POST", body: { ceremony_id, password, assertion } });

/**
 * There is no CSRF token to send yet, so this can't use `manageRequest`. As `entryRequest` doesn't
 * note activity, it is noted here by hand; without that the open mode's idle count would miss this
 * call.
 */
export function restoreMode(token: string): Promise<ManageSession> {
  noteActivity();
  return entryRequest(token, "session");
}

export const closeMode = (token: string, csrf: string) =>
  manageRequest<void>(token, csrf, "session", { method: "DELETE" });

/**
 * `A` ties the payload's type to the action, so a payload meant for another action doesn't
 * compile. The ceremony's outcome, its id with the passkey's assertion, is then passed as
 * `confirmation` to the call that does the work.
 */
export const startConfirmation = <A extends ManageAction>(
  token: string,
  csrf: string,
  action: A,
  target: string | null,
  payload: ManagePayloads[A],
) => post<RequestCeremony>(token, csrf, "confirmations", { action, target, payload });

export const startKeyRegistration = (token: string, csrf: string, confirmation: Confirmation) =>
  post<CreationCeremony>(token, csrf, "keys/registration", { confirmation });

export const listKeys = (token: string, csrf: string) => readItems<ManageKey>(token, csrf, "keys");

export const revokeKey = (token: string, csrf: string, keyId: string, confirmation: Confirmation) =>
  post(token, csrf, at`keys/${keyId}/revoke`, { confirmation });

// Venues' edits

export const listContentRequests = (token: string, csrf: string, status: "submitted" | "all") =>
  readItems<Sparse<ManageContentLine>>(token, csrf, `content-requests?status=${status}`).then(eachOf(completeLine));

/**
 * The completer runs only on success; a refusal skips it and reaches the caller unchanged.
 */
export const getContentRequest = (token: string, csrf: string, id: string) =>
  manageRequest<Sparse<ManageContentDetail>>(token, csrf, at`content-requests/${id}`).then(completeDetail);

export const rejectContent = (token: string, csrf: string, id: string, note: string) =>
  post(token, csrf, at`content-requests/${id}/reject`, { note });

export const publishContent = (token: string, csrf: string, id: string, confirmation: Confirmation) =>
  post(token, csrf, at`content-requests/${id}/publish`, { confirmation });

/**
 * Only builds a path and sends nothing. It starts from the API's root, unlike the paths above,
 * which are relative to the manage prefix, so it must not be passed to `post` or `manageRequest`.
 */
export const thumbnailPath = (placeId: string, mediaId: string) =>
  at`/api/v1/b2b/places/${placeId}/media/${mediaId}?width=240&height=240`;

// Guests' reports

export const listReports = (token: string, csrf: string, status: "open" | "all") =>
  readItems<ManageGuestReport>(token, csrf, `reports?status=${status}`);

export const dismissReport = (token: string, csrf: string, id: string) => post(token, csrf, at`reports/${id}/dismiss`);

/**
 * The guest is named in the path and the report in the body. `report_id` may be null, so the
 * action doesn't depend on a report.
 */
export const hideGuestName = (
  token: string,
  csrf: string,
  userId: string,
  report_id: string | null,
  confirmation: Confirmation,
) => post(token, csrf, at`guests/${userId}/hide-name`, { report_id, confirmation });

export const renameGroup = (
  token: string,
  csrf: string,
  circleId: string,
  name: string | null,
  report_id: string | null,
  confirmation: Confirmation,
) => post(token, csrf, at`groups/${circleId}/rename`, { name, report_id, confirmation });

/**
 * The answer is typed here because it carries two counts worked out by the backend: choices the
 * guest was removed from and groups left.
 */
export const banGuest = (
  token: string,
  csrf: string,
  userId: string,
  report_id: string | null,
  confirmation: Confirmation,
) =>
  post<{ removed_from_choices: number; left_groups: number }>(token, csrf, at`guests/${userId}/ban`, {
    report_id,
    confirmation,
  });

export const unbanGuest = (token: string, csrf: string, userId: string, confirmation: Confirmation) =>
  post(token, csrf, at`guests/${userId}/unban`, { confirmation });

// Campaigns

export const listCampaigns = (token: string, csrf: string, state: "requested" | "running" | "all") =>
  readItems<ManageCampaign>(token, csrf, `campaigns?state=${state}`);

export const declineCampaign = (token: string, csrf: string, id: string) =>
  post<ManageCampaign>(token, csrf, at`campaigns/${id}/decline`);

export const stopCampaign = (token: string, csrf: string, id: string) =>
  post<ManageCampaign>(token, csrf, at`campaigns/${id}/stop`);

/**
 * Takes a confirmation, while declining and stopping don't. All three answer with the campaign, so
 * a caller gets its state after the decision without another read.
 */
export const activateCampaign = (token: string, csrf: string, id: string, confirmation: Confirmation) =>
  post<ManageCampaign>(token, csrf, at`campaigns/${id}/activate`, { confirmation });

// Managers and claims

export const listPlaceManagers = (token: string, csrf: string, placeId: string) =>
  readItems<ManagePlaceManager>(token, csrf, at`places/${placeId}/managers`);

export const reissueManagerInvite = (
  token: string,
  csrf: string,
  placeId: string,
  managerId: string,
  confirmation: Confirmation,
) =>
  post<{ manager: Named; invite: ManageInvite }>(token, csrf, at`places/${placeId}/managers/${managerId}/invite`, {
    confirmation,
  });

/**
 * Both ids are escaped separately: place "a/b" and manager "c d" give
 * `places/a%2Fb/managers/c%20d/remove`, so a slash inside an id can't shift the segments after it.
 */
export const removeManager = (
  token: string,
  csrf: string,
  placeId: string,
  managerId: string,
  confirmation: Confirmation,
) => post(token, csrf, at`places/${placeId}/managers/${managerId}/remove`, { confirmation });

export const listClaims = (token: string, csrf: string, status: ManageClaim["status"]) =>
  readItems<ManageClaim>(token, csrf, `claims?status=${status}`);

export const rejectClaim = (token: string, csrf: string, id: string, admin_notes: string | null) =>
  post(token, csrf, at`claims/${id}/reject`, { admin_notes });

/**
 * Notes and place may be null, but `attach_existing_manager` must be decided by the caller, as it
 * has no default here.
 */
export const approveClaim = (
  token: string,
  csrf: string,
  id: string,
  admin_notes: string | null,
  attach_existing_manager: boolean,
  place_id: string | null,
  confirmation: Confirmation,
) =>
  post<ManageClaimApproval>(token, csrf, at`claims/${id}/approve`, {
    admin_notes,
    attach_existing_manager,
    place_id,
    confirmation,
  });

// Venues' tills

export const listTillPlaces = (token: string, csrf: string) =>
  readItems<Sparse<ManageTillPlaceLine>>(token, csrf, "till/places").then(eachOf(completePlace));

export const getTillPlace = (token: string, csrf: string, placeId: string) =>
  manageRequest<Sparse<ManageTillPlaceView>>(token, csrf, at`till/places/${placeId}`).then(completePlaceView);

/**
 * `withQuery` escapes the filters and leaves out null ones, so `before` is passed raw; escaping it
 * first would do so twice. A page without entries gets an empty list, and its other members are
 * kept.
 */
export const getTillJournal = (
  token: string,
  csrf: string,
  placeId: string,
  action: TillJournalAction | null,
  before: string | null,
) =>
  manageRequest<Sparse<ManageTillJournalPage>>(
    token,
    csrf,
    withQuery(at`till/places/${placeId}/journal`, { limit: PAGE, action, before }),
  ).then((page): ManageTillJournalPage => ({ ...page, entries: page.entries ?? [] }));

export const listTillPublications = (token: string, csrf: string) =>
  readItems<Sparse<ManageTillPublication>>(token, csrf, "till/publications").then(eachOf(completePublication));

export const rollbackTillMenu = (token: string, csrf: string, publicationId: string, confirmation: Confirmation) =>
  post(token, csrf, at`till/publications/${publicationId}/rollback`, { confirmation });

export const listGuestCards = (token: string, csrf: string, userId: string) =>
  readItems<ManageGuestCard>(token, csrf, at`till/guests/${userId}/loyalty`);

export const removeGuestCard = (
  token: string,
  csrf: string,
  userId: string,
  memberId: string,
  reason: string,
  confirmation: Confirmation,
) => post(token, csrf, at`till/guests/${userId}/loyalty/${memberId}/remove`, { reason, confirmation });

// Guest reviews

export const listReviewQueue = (token: string, csrf: string) =>
  readItems<Sparse<ManageReviewItem>>(token, csrf, `reviews/queue?limit=${PAGE}`).then(eachOf(completeReview));

export const listReviewComplaints = (token: string, csrf: string, status: "open" | "all") =>
  readItems<Sparse<ManageReviewComplaint>>(token, csrf, `reviews/complaints?status=${status}&limit=${PAGE}`).then(
    eachOf(completeComplaint),
  );

/**
 * A null `cursor` reads the first page. The spread keeps `next_cursor`, while missing items become
 * an empty list.
 */
export const getReviewHistory = (token: string, csrf: string, cursor: string | null) =>
  manageRequest<Sparse<ReviewHistoryPage>>(token, csrf, withQuery("reviews/history", { limit: PAGE, cursor })).then(
    (page): ReviewHistoryPage => ({ ...page, items: page.items ?? [] }),
  );

export const publishReview = (token: string, csrf: string, reviewId: string) =>
  post(token, csrf, at`reviews/${reviewId}/publish`);

export const rejectReview = (
  token: string,
  csrf: string,
  reviewId: string,
  reason: ReviewReason,
  note: string | null,
) => post(token, csrf, at`reviews/${reviewId}/reject`, { reason, note });

export const removeReview = (
  token: string,
  csrf: string,
  reviewId: string,
  reason: ReviewReason,
  note: string | null,
) => post(token, csrf, at`reviews/${reviewId}/remove`, { reason, note });

/**
 * A reply has no id of its own in these calls: it is addressed through its review, and the `reply`
 * segment tells this path from `publishReview`.
 */
export const publishReviewReply = (token: string, csrf: string, reviewId: string) =>
  post(token, csrf, at`reviews/${reviewId}/reply/publish`);

export const rejectReviewReply = (
  token: string,
  csrf: string,
  reviewId: string,
  reason: ReviewReason,
  note: string | null,
) => post(token, csrf, at`reviews/${reviewId}/reply/reject`, { reason, note });

/**
 * Takes the complaint's id, not the review's, unlike the decisions above.
 */
export const keepReview = (token: string, csrf: string, complaintId: string) =>
  post(token, csrf, at`reviews/complaints/${complaintId}/keep`);

/**
 * The author goes into the path and the review into the body. `hidden` in the answer is a count
 * and may be 0, so don't test it for truth to learn whether the block worked.
 */
export const blockReviewAuthor = (
  token: string,
  csrf: string,
  userId: string,
  review_id: string,
  confirmation: Confirmation,
) => post<{ hidden: number }>(token, csrf, at`reviews/authors/${userId}/block`, { review_id, confirmation });

export const unblockReviewAuthor = (token: string, csrf: string, userId: string, confirmation: Confirmation) =>
  post(token, csrf, at`reviews/authors/${userId}/unblock`, { confirmation });
