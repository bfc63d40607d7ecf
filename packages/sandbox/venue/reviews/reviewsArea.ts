/*
 * Serves the venue's side of reviews: a summary, a paged list, replies and complaints. Reading
 * goes through `shownReviews`, and writing first passes `ownReview`, so an account reaches only
 * visible reviews of its own venues. Replies and complaints are merely stored as pending or open
 * here; the staff's decisions change them later.
 */
import { randomUUID } from "node:crypto";
import type { GuestReviewPage } from "../../../client/core/api/reviews";
import { type Area, keyed, placeOf, type SignedInCall, signedIn } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { oneOf, optional, record, text, whole } from "../../read";
import type { StoredReview } from "./record";
import { reviewActs } from "./reviewActs";
import { reviewSummary } from "./reviewSummary";
import { isUnanswered, openComplaints, reviewOf, shownReviews, shownVersion } from "./stored";

const REVIEWS = "/api/v1/b2b/reviews";

/**
 * `phone` is ten digits with only spaces, brackets, dots or hyphens between them, so 8 701 555 01
 * 42 matches. The patterns carry no `g` flag, which would make `test` remember its position
 * between calls.
 */
const FORBIDDEN_TEXT = {
  phone: /(\d[\s().-]*){10}/,
  link: /https?:|www\.|\w\.(kz|ru|com|me)\b|@\w{5}/i,
  rude: /идиот|дебил|придур|idiot/i,
};

const readReply = record({ text: text(1000, 1) });
const readComplaint = record({
  reason: oneOf("not_visited", "offensive", "personal", "spam", "other"),
  note: optional(text(300)),
});

/** The cursor is the time and id of the last review sent, so one that comes or goes meanwhile shifts nothing. */
function reviewsPage({ world, account, query }: SignedInCall): GuestReviewPage {
  const limit = whole(1, 50)(Number(query.get("limit") ?? 20), ["limit"]);
  const placeId = query.get("place_id");
  const stars = query.get("stars");
  const cursor = query.get("cursor");
  // Positions are compared as strings, such as time_id. That follows time as long as the
  // milliseconds have equally many digits, and the id orders reviews of the same moment. The
  // cursor filter keeps what is strictly older than the last item sent.
  const found = shownReviews(world, placeId ? [placeOf(world, account, placeId).id] : account.place_ids)
    .filter(
      (review) =>
        (!stars || review.stars === Number(stars)) && (query.get("unanswered") !== "true" || isUnanswered(review)),
    )
    .map((review) => ({ review, position: `${Date.parse(review.created_at)}_${review.id}` }))
    .filter(({ position }) => !cursor || position < cursor)
    .sort((a, b) => (a.position < b.position ? 1 : -1));
  // The cursor is given only when more is left: 21 matches with a limit of 20 give one, exactly 20
  // give null.
  const page = found.slice(0, limit);
  return {
    items: page.map(({ review }) => review),
    next_cursor: (found.length > limit && page.at(-1)?.position) || null,
  };
}

/**
 * Another venue's review, a hidden one and a missing one all get the same 404, so the answer
 * doesn't tell which it was.
 */
function ownReview({ world, account, param }: SignedInCall): StoredReview {
  const review = reviewOf(world, param("reviewId"));
  if (!account.place_ids.includes(review.place_id) || !shownVersion(world, review)) {
    throw new Refusal(404, "REVIEW_NOT_FOUND", "No such review.");
  }
  return review;
}

function reply(call: SignedInCall) {
  const { text } = readReply(call.body);
  const review = ownReview(call);
  if (!isUnanswered(review)) throw new Refusal(409, "REVIEW_REPLY_EXISTS", "The review has a reply.");
  // Collects every kind that matches, so a text with a number and a link is refused with both at
  // once.
  const problems = Object.entries(FORBIDDEN_TEXT).flatMap(([kind, pattern]) => (pattern.test(text) ? [kind] : []));
  if (problems.length > 0) throw new Refusal(422, "TEXT_NOT_ALLOWED", "The text can't be published.", [{ problems }]);
  // Replaces a rejected reply whole, along with the staff's reason and note.
  review.reply = { status: "pending", text, published_at: null, submitted_at: instant(call.world.clock()) };
}

function complain(call: SignedInCall) {
  const { world } = call;
  const { reason, note = null } = readComplaint(call.body);
  const review_id = ownReview(call).id;
  // Repeating a complaint that is still open succeeds and adds nothing. A guest's complaint
  // doesn't count, and once the staff have closed the venue's own, it may complain again.
  if (openComplaints(world, review_id).some(({ source }) => source === "venue")) return;
  const created_at = instant(world.clock());
  world.reviews.complaints.unshift({
    id: randomUUID(),
    review_id,
    created_at,
    source: "venue",
    reason,
    note,
    status: "open",
  });
}

export const reviewsArea: Area = {
  routes: [
    signedIn("GET", `${REVIEWS}/summary`, "venue", ({ world, account }) => reviewSummary(world, account)),
    signedIn("GET", REVIEWS, "venue", reviewsPage),
    keyed(signedIn("POST", `${REVIEWS}/:reviewId/reply`, "venue", reply)),
    keyed(signedIn("POST", `${REVIEWS}/:reviewId/complaints`, "venue", complain)),
  ],
  acts: reviewActs,
};
