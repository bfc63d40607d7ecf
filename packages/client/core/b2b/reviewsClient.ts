/*
 * Reads guests' reviews and sends replies and complaints about them, with the token that the
 * caller passes. Answers to reads get empty lists for absent ones before they reach the caller;
 * writes resolve without a value. The cache keys are separate from the requests, so the caller
 * pairs them.
 */
import type { Sparse } from "../api/common";
import type { GuestReviewPage, ReviewComplaintBody, ReviewSummary } from "../api/reviews";
import { withQuery } from "../http/withQuery";
import { accountRequest } from "./accountRequest";

export type ReviewFilter = { placeId: string | null; stars: number | null; unanswered: boolean };

type Token = string | null;

const REVIEWS = "/api/v1/b2b/reviews";

/**
 * `all` begins the other two keys, so invalidating it reaches the summary and the pages of every
 * filter. `facts.ts` spells out the same beginning; the two must change together.
 */
export const vorodazeReviewKeys = {
  all: (managerId: string) => ["b2b", managerId, "reviews"] as const,
  summary: (managerId: string) => ["b2b", managerId, "reviews", "summary"] as const,
  page: (managerId: string, filter: ReviewFilter) => ["b2b", managerId, "reviews", "page", filter] as const,
};

const completeSummary = (summary: Sparse<ReviewSummary>): ReviewSummary => ({
  ...summary,
  places: summary.places ?? [],
});
const completePage = (page: Sparse<GuestReviewPage>): GuestReviewPage => ({ ...page, items: page.items ?? [] });

export const getVorodazeReviewSummary = (token: Token, signal?: AbortSignal): Promise<ReviewSummary> =>
  accountRequest<Sparse<ReviewSummary>>(token, `${REVIEWS}/summary`, { signal }).then(completeSummary);

export function getVorodazeReviews(
  token: Token,
  { placeId, stars, unanswered }: ReviewFilter,
  cursor?: string | null,
  signal?: AbortSignal,
): Promise<GuestReviewPage> {
  const path = withQuery(REVIEWS, { limit: 20, place_id: placeId, stars, unanswered, cursor });
  return accountRequest<Sparse<GuestReviewPage>>(token, path, { signal }).then(completePage);
}

/**
 * The id is encoded, so a slash in it stays within its path segment. A repeat of the same reply
 * needs the same `idempotencyKey` to be recognisable as one.
 */
export const replyToReview = (token: Token, reviewId: string, text: string, idempotencyKey: string): Promise<void> =>
  accountRequest(token, `${REVIEWS}/${encodeURIComponent(reviewId)}/reply`, {
    method: "POST",
    body: { text },
    idempotencyKey,
  });

export function complainToTeam(
  token: Token,
  reviewId: string,
  reason: ReviewComplaintBody["reason"],
  note: string | null,
  idempotencyKey: string,
): Promise<void> {
  // An empty note counts as none: "" and null both send the reason alone.
  const body: ReviewComplaintBody = note ? { reason, note } : { reason };
  const path = `${REVIEWS}/${encodeURIComponent(reviewId)}/complaints`;
  return accountRequest(token, path, { method: "POST", body, idempotencyKey });
}
