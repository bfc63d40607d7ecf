/*
 * Lets a test or a demo put the sandbox into a wanted state: add a review, add a complaint, or
 * decide on a reply as the staff would. Each act checks its body with a reader, fills the gaps
 * with defaults and changes the world's review record directly, past the limits that the venue's
 * own routes set. Decisions go through the moderation functions, so they keep the same rules and
 * leave the same history.
 */
import { randomUUID } from "node:crypto";
import type { Act } from "../../area";
import { FIRST_PLACE } from "../../demoPlaces";
import { instant } from "../../instant";
import { flag, nullable, oneOf, optional, record, text } from "../../read";
import type { World } from "../../world";
import { publishReply, rejectReply } from "./moderation";
import type { Complaint, StoredReview } from "./record";
import { reviewOf } from "./stored";

const maybeText = optional(nullable(text()));
const readReason = oneOf("rude", "contacts", "personal", "offtopic", "other");
const readReview = record({
  id: optional(text()),
  place_id: optional(text()),
  author_name: maybeText,
  created_at: optional(text()),
  edited: optional(flag),
  stars: optional(oneOf(1, 2, 3, 4, 5)),
  text: maybeText,
  basis: optional(oneOf("choice", "booking")),
  reply: optional(
    nullable(
      record({
        status: oneOf("pending", "published", "rejected"),
        text: text(),
        published_at: maybeText,
        reason: optional(nullable(readReason)),
        note: maybeText,
      }),
    ),
  ),
  complaint_open: optional(flag),
  waiting: optional(flag),
});
const readDecision = record({
  review_id: text(),
  status: oneOf("published", "rejected"),
  reason: optional(readReason),
  note: maybeText,
});
const readComplaint = record({
  review_id: optional(text()),
  source: optional(oneOf("guest", "venue")),
  reason: optional(oneOf("not_visited", "offensive", "personal", "spam", "other", "fake")),
  note: maybeText,
});

function addComplaint(world: World, body: unknown): Complaint {
  // Without an id the complaint goes to the first review in the list that has a public version. If
  // there is none, the empty id makes `reviewOf` answer with its 404.
  const { review_id = world.reviews.reviews.find((review) => review.public)?.id ?? "", ...given } = readComplaint(body);
  const complaint: Complaint = {
    id: randomUUID(),
    review_id: reviewOf(world, review_id).id,
    created_at: instant(world.clock()),
    source: "guest",
    reason: "other",
    note: null,
    status: "open",
    ...given,
  };
  world.reviews.complaints.unshift(complaint);
  return complaint;
}

function addReview(world: World, body: unknown): StoredReview {
  // Defaults replace only what is left out: a null `author_name` stays null and makes a nameless
  // guest.
  const {
    author_name: name = "Айгерим",
    stars = 5,
    text = null,
    reply,
    complaint_open,
    waiting,
    ...given
  } = readReview(body);
  const now = instant(world.clock());
  // `given` comes after the defaults and before the derived fields, so the body can set the place
  // or the time but not the author's id. Stars and text land in `public` or in `waiting`, never in
  // both.
  const review: StoredReview = {
    id: randomUUID(),
    place_id: FIRST_PLACE,
    created_at: now,
    edited: false,
    basis: "booking",
    ...given,
    user_id: randomUUID(),
    public: waiting ? null : { stars, text },
    waiting: waiting ? { stars, text, submitted_at: now } : null,
    reply: reply ? { published_at: null, ...reply, submitted_at: now } : null,
  };
  // Every added review gets an author of its own, because showing it looks the author up and fails
  // without one.
  world.reviews.authors.unshift({
    user_id: review.user_id,
    name,
    providers: ["google"],
    rejected_before: 0,
    blocked: false,
  });
  world.reviews.reviews.unshift(review);
  // Must follow the insertion above, as `addComplaint` looks the review up. The source has to be
  // the venue: `shownReviews` ignores guests' complaints when it sets `complaint_open`.
  if (complaint_open) addComplaint(world, { review_id: review.id, source: "venue" });
  return review;
}

export const reviewActs: Record<string, Act> = {
  review: addReview,
  "review-complaint": addComplaint,
  "reply-decision": (world, body) => {
    // The null actor passed below leaves the history line without a name.
    const { review_id, status, reason = "other", note = null } = readDecision(body);
    if (status === "published") publishReply(world, review_id, null);
    else rejectReply(world, review_id, { reason, note }, null);
  },
};
