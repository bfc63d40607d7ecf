/*
 * Gives moderators the reviews and replies that wait for a decision, the complaints, the past
 * decisions and the blocking of authors. Lists are put together on reading from `world.reviews`,
 * with the place, the author and hints about suspect words added. Decisions pass to the venue's
 * own moderation functions together with the moderator's account name. Blocking and unblocking an
 * author also take the high level and a passkey's answer.
 */
import type {
  ManageReviewAuthor,
  ManageReviewComplaint,
  ManageReviewHint,
  ManageReviewItem,
} from "../../client/core/api/console";
import type { Route, SignedInCall } from "../area";
import { nullable, oneOf, record, text, whole } from "../read";
import { pageBefore } from "../till/pageBefore";
import {
  blockAuthor,
  keepReview,
  publishReply,
  publishReview,
  rejectReply,
  rejectReview,
  removeReview,
  unblockAuthor,
} from "../venue/reviews/moderation";
import type { Complaint, StoredReview } from "../venue/reviews/record";
import { authorOf, openComplaints, reviewOf, shownVersion } from "../venue/reviews/stored";
import type { World } from "../world";
import { checkConfirmed, inGroup, placeNamed } from "./inConsole";

const { read, low, high } = inGroup("reviews");

const readGrounds = record({
  reason: oneOf("rude", "contacts", "personal", "offtopic", "other"),
  note: nullable(text(300)),
});
/**
 * Unlike the occasion of a guest's ban, a block must name its review; null is not accepted.
 */
const readOccasion = record({ review_id: text() });
/**
 * A missing `limit` counts as 50. An empty one becomes 0 and not 50, since `??` steps in for null
 * only, and `whole(1, 100)` then judges it.
 */
const limitOf = (query: URLSearchParams) => whole(1, 100)(Number(query.get("limit") ?? 50), ["query", "limit"]);

/**
 * The first pattern marks a capitalised word after a job title; the lookbehind keeps the title out
 * of the hit. The second needs at least three number words, each followed by a space or comma, and
 * one more word of any kind, so three number words alone do not match. Both need the `g` flag,
 * without which `matchAll` throws.
 */
const FILTERS = [
  ["staff", /(?<=(?:[Оо]фициант|[Аа]дминистратор|[Хх]остес|[Пп]овар|[Дд]аяшы)\p{Ll}* )\p{Lu}\p{Ll}+/gu],
  ["digits", /(?:(?:ноль|один|два|три|четыре|пять|шесть|семь|восемь|девять)\p{L}*[ ,]+){3,}\p{L}+/giu],
] as const;

/**
 * Offsets count from the start of the text, with `end` just past the hit: "официант Иван" gives
 * start 9 and end 13. Null text gives no hints.
 */
const hintsIn = (words: string | null): ManageReviewHint[] =>
  FILTERS.flatMap(([kind, pattern]) =>
    [...(words ?? "").matchAll(pattern)].map(({ index, 0: hit }) => ({ kind, start: index, end: index + hit.length })),
  );

function authorView(world: World, userId: string): ManageReviewAuthor {
  return {
    ...authorOf(world, userId),
    reviews: world.reviews.reviews.filter(({ user_id }) => user_id === userId).length,
    banned: world.console.banned.has(userId),
  };
}

/**
 * Throws 404 through `placeNamed` if the place is gone; a place without a branch title gets null,
 * not undefined.
 */
function about(world: World, { id, place_id, user_id }: StoredReview) {
  const { name, branch_title = null } = placeNamed({ world }, place_id);
  return { review_id: id, place_name: name, branch_title, author: authorView(world, user_id) };
}

/**
 * One review can give no item, one, or two, when both a new version and a reply are waiting.
 */
function waitingOf(world: World, review: StoredReview): ManageReviewItem[] {
  const { waiting, reply } = review;
  // A function, so that a review with nothing waiting costs no search for its place and author.
  const common = () => ({ ...about(world, review), public: review.public, waiting: null, reply_text: null });
  const items: ManageReviewItem[] = [];
  if (waiting) {
    // The time moves from the version to the item, where the queue sorts by it for reviews and
    // replies alike.
    const { submitted_at, ...version } = waiting;
    items.push({ ...common(), kind: "review", submitted_at, waiting: version, hints: hintsIn(version.text) });
  }
  if (reply?.status === "pending") {
    items.push({
      ...common(),
      kind: "reply",
      submitted_at: reply.submitted_at,
      reply_text: reply.text,
      hints: hintsIn(reply.text),
    });
  }
  return items;
}

function complaintView(world: World, complaint: Complaint): ManageReviewComplaint {
  const review = reviewOf(world, complaint.review_id);
  return {
    ...complaint,
    ...about(world, review),
    review: shownVersion(world, review),
    open_on_review: openComplaints(world, review.id).length,
  };
}

function history({ world, query }: SignedInCall) {
  // The client's `cursor` is handed on as `before`. When it is absent or empty no parameter is
  // passed, and the rest of the query is left behind.
  const cursor = query.get("cursor");
  const { page, next } = pageBefore(
    world.reviews.history,
    new URLSearchParams(cursor ? { before: cursor } : {}),
    limitOf(query),
  );
  return { items: page, next_cursor: next };
}

const plain = (path: string, decide: typeof publishReview) =>
  low(path, ({ world, param, account }) => decide(world, param("id"), account.name));

/**
 * As `plain`, but the body must bring a reason from the fixed list and a note, which may be null.
 */
const withGrounds = (path: string, decide: typeof rejectReview) =>
  low(path, ({ world, param, body, account }) => decide(world, param("id"), readGrounds(body), account.name));

/**
 * The queue is sorted oldest first before it is cut, so the limit drops the newest items.
 * Complaints are filtered, then cut, then turned into views, so the lookups run only for those
 * returned.
 */
export const reviewRoutes: Route[] = [
  read("/reviews/queue", ({ world, query }) => ({
    items: world.reviews.reviews
      .flatMap((review) => waitingOf(world, review))
      .sort((a, b) => Date.parse(a.submitted_at) - Date.parse(b.submitted_at))
      .slice(0, limitOf(query)),
  })),
  read("/reviews/complaints", ({ world, query }) => ({
    items: world.reviews.complaints
      .filter(({ status }) => query.get("status") === "all" || status === "open")
      .slice(0, limitOf(query))
      .map((complaint) => complaintView(world, complaint)),
  })),
  read("/reviews/history", history),
  plain("/reviews/:id/publish", publishReview),
  plain("/reviews/:id/reply/publish", publishReply),
  plain("/reviews/complaints/:id/keep", keepReview),
  withGrounds("/reviews/:id/reject", rejectReview),
  withGrounds("/reviews/:id/reply/reject", rejectReply),
  withGrounds("/reviews/:id/remove", removeReview),
  high("/reviews/authors/:userId/block", (call) => {
    const occasion = readOccasion(call.body);
    // The passkey's answer covers both the author and the review that led to the block.
    checkConfirmed(call, "review_author_block", call.param("userId"), occasion);
    return blockAuthor(call.world, call.param("userId"), occasion.review_id, call.account.name);
  }),
  high("/reviews/authors/:userId/unblock", (call) => {
    checkConfirmed(call, "review_author_unblock", call.param("userId"), {});
    unblockAuthor(call.world, call.param("userId"), call.account.name);
  }),
];
