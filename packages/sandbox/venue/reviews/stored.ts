/*
 * Holds the lookups and visibility rules that the routes, the summary and the moderation share. A
 * review is seen when it has a public version and its author isn't blocked; both are checked at
 * each reading, so a decision shows at once. Lookups return the stored objects themselves, and
 * callers change the record through them.
 */
import type { GuestReview } from "../../../client/core/api/reviews";
import { Refusal } from "../../Refusal";
import type { World } from "../../world";
import type { Complaint, ReviewAuthor, ReviewVersion, StoredReview } from "./record";

export function reviewOf(world: World, reviewId: string): StoredReview {
  const review = world.reviews.reviews.find(({ id }) => id === reviewId);
  if (!review) throw new Refusal(404, "REVIEW_NOT_FOUND", "No such review.");
  return review;
}

export function authorOf(world: World, userId: string): ReviewAuthor {
  const author = world.reviews.authors.find(({ user_id }) => user_id === userId);
  if (!author) throw new Refusal(404, "NOT_FOUND", "No such author.");
  return author;
}

/** What guests see of the review now. */
export function shownVersion(world: World, review: StoredReview): ReviewVersion | null {
  // Blocking hides without erasing, so the public version is still there after an unblock.
  return authorOf(world, review.user_id).blocked ? null : review.public;
}

export function openComplaints(world: World, reviewId: string): Complaint[] {
  return world.reviews.complaints.filter(({ review_id, status }) => review_id === reviewId && status === "open");
}

/** The reviews that guests see at these venues, as the cabinet gets them. */
export function shownReviews(world: World, placeIds: string[]): GuestReview[] {
  return world.reviews.reviews.flatMap((review) => {
    const shown = placeIds.includes(review.place_id) && shownVersion(world, review);
    if (!shown) return [];
    // Fields are picked by name so that the author's id, the waiting version and the time a reply
    // was sent stay out of the answer. Stars and text come from the shown version.
    const { id, place_id, created_at, edited, basis, reply } = review;
    return {
      id,
      place_id,
      created_at,
      edited,
      basis,
      ...shown,
      author_name: authorOf(world, review.user_id).name,
      reply: reply && {
        status: reply.status,
        text: reply.text,
        published_at: reply.published_at,
        reason: reply.reason,
        note: reply.note,
      },
      complaint_open: openComplaints(world, id).some(({ source }) => source === "venue"),
    };
  });
}

/** A rejected reply is none: the venue may write another. */
export const isUnanswered = ({ reply }: Pick<GuestReview, "reply">) => reply === null || reply.status === "rejected";
