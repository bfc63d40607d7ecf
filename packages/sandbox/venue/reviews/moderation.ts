// What the service's staff decide about reviews. `actor` is the name under which the history shows it.

import { randomUUID } from "node:crypto";
import type { ReviewReason } from "../../../client/core/api/reviews";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { found } from "../../refusals";
import type { World } from "../../world";
import type { Decision, HistoryLine, StoredReview } from "./record";
import { authorOf, openComplaints, reviewOf } from "./stored";

type Actor = string | null;
/**
 * `reason` goes into the history; `note` is kept with a rejected reply, for the venue to read.
 */
export type Grounds = { reason: ReviewReason; note: string | null };

/**
 * Made anew on each call, for any decision whose subject is no longer in the state it needs, such
 * as a second click on the same button.
 */
const decidedAlready = () => new Refusal(409, "REVIEW_STATE", "This has been decided already.");

/**
 * Adds at the front, because the history is newest first. Names are copied in as text, so a line
 * keeps what was true at the time. `more` is spread last and so replaces the nulls above it.
 */
function log(
  world: World,
  review: StoredReview,
  decision: Decision,
  actor: Actor,
  more?: Partial<Pick<HistoryLine, "reason" | "hidden">>,
) {
  world.reviews.history.unshift({
    id: randomUUID(),
    created_at: instant(world.clock()),
    action: `guest_review_${decision}`,
    author_name: authorOf(world, review.user_id).name ?? "",
    place_name: world.places.find(({ id }) => id === review.place_id)?.name ?? "",
    actor_name: actor,
    reason: null,
    hidden: null,
    ...more,
  });
}

/**
 * `openComplaints` returns a filtered list of the same objects, so setting the status here changes
 * the record itself.
 */
function closeComplaints(world: World, reviewId: string, status: "dismissed" | "actioned") {
  for (const complaint of openComplaints(world, reviewId)) complaint.status = status;
}

export function publishReview(world: World, reviewId: string, actor: Actor) {
  const review = reviewOf(world, reviewId);
  if (!review.waiting) throw decidedAlready();
  // Has to come before `public` is replaced: an earlier public version is what makes this an edit.
  // A first publication gives false, a second one true.
  review.edited = review.public !== null;
  review.public = { stars: review.waiting.stars, text: review.waiting.text };
  review.waiting = null;
  log(world, review, "published", actor);
}

/** An earlier version that guests see stays. */
export function rejectReview(world: World, reviewId: string, { reason }: Grounds, actor: Actor) {
  const review = reviewOf(world, reviewId);
  if (!review.waiting) throw decidedAlready();
  review.waiting = null;
  authorOf(world, review.user_id).rejected_before += 1;
  log(world, review, "rejected", actor, { reason });
}

/**
 * The review stays in the list, emptied, so its id still resolves and a second removal is refused.
 * A waiting edit and the venue's reply go with it.
 */
export function removeReview(world: World, reviewId: string, { reason }: Grounds, actor: Actor) {
  const review = reviewOf(world, reviewId);
  if (!review.public) throw decidedAlready();
  Object.assign(review, { public: null, waiting: null, reply: null });
  closeComplaints(world, reviewId, "actioned");
  log(world, review, "removed", actor, { reason });
}

/** The review stays: every open complaint about it is dismissed. */
export function keepReview(world: World, complaintId: string, actor: Actor) {
  const complaint = found(world.reviews.complaints, complaintId, "complaint");
  if (complaint.status !== "open") throw decidedAlready();
  // Deciding on one complaint settles its siblings: with three open about the same review, all
  // three are dismissed and the history gets one line.
  closeComplaints(world, complaint.review_id, "dismissed");
  log(world, reviewOf(world, complaint.review_id), "kept", actor, { reason: complaint.reason });
}

export function publishReply(world: World, reviewId: string, actor: Actor) {
  const review = reviewOf(world, reviewId);
  if (review.reply?.status !== "pending") throw decidedAlready();
  // Spreading the old reply keeps its text and the time it was sent.
  review.reply = { ...review.reply, status: "published", published_at: instant(world.clock()) };
  log(world, review, "reply_published", actor);
}

export function rejectReply(world: World, reviewId: string, { reason, note }: Grounds, actor: Actor) {
  const review = reviewOf(world, reviewId);
  if (review.reply?.status !== "pending") throw decidedAlready();
  // The rejected reply is kept with its grounds, and `isUnanswered` then lets the venue write
  // another.
  review.reply = { ...review.reply, status: "rejected", reason, note };
  log(world, review, "reply_rejected", actor, { reason });
}

/** `reviewId`: the review that gave the occasion. What the author has waiting is dropped. */
export function blockAuthor(world: World, userId: string, reviewId: string, actor: Actor): { hidden: number } {
  const author = authorOf(world, userId);
  const occasion = reviewOf(world, reviewId);
  if (occasion.user_id !== userId) throw new Refusal(422, "VALIDATION_ERROR", "The review is another author's.");
  if (author.blocked) throw decidedAlready();
  const reviews = world.reviews.reviews.filter(({ user_id }) => user_id === userId);
  // Counts what guests lose: an author with two public reviews and one only waiting gives 2.
  // `public` itself is left alone below, since `shownVersion` hides it through the `blocked` flag,
  // and unblocking brings it back.
  const hidden = reviews.filter((review) => review.public).length;
  author.blocked = true;
  for (const review of reviews) {
    review.waiting = null;
    closeComplaints(world, review.id, "actioned");
  }
  log(world, occasion, "author_blocked", actor, { hidden });
  return { hidden };
}

export function unblockAuthor(world: World, userId: string, actor: Actor) {
  const author = authorOf(world, userId);
  // The list is newest first, so this is the author's latest review; the history line needs one to
  // take its venue from. Dropped drafts and closed complaints are not restored.
  const latest = world.reviews.reviews.find(({ user_id }) => user_id === userId);
  if (!author.blocked || !latest) throw decidedAlready();
  author.blocked = false;
  log(world, latest, "author_unblocked", actor);
}
