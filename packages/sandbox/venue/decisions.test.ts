/*
 * Checks how staff decisions change what venues see and own: reviews published or hidden,
 * campaigns that run out, claims approved. Each test builds its own world on a clock it supplies,
 * so tests don't affect one another. Within a test the steps build on the state left by the ones
 * before and can't be reordered.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { START } from "../../client/tests/testStart";
import { DAY } from "../almaty";
import { createWorld } from "../createWorld";
import { FIRST_PLACE, placeId } from "../demoPlaces";
import { campaignsOf, decideCampaign } from "./campaigns/campaigns";
import { approveClaim } from "./claims/claims";
import { reviewId } from "./reviews/demoReviews";
import { blockAuthor, publishReview, unblockAuthor } from "./reviews/moderation";
import { reviewOf, shownReviews } from "./reviews/stored";

test("a venue sees a review from its publication on, and not while its author is blocked", () => {
  const world = createWorld(() => START);
  const { id, user_id } = reviewOf(world, reviewId(1));
  // Asks the world afresh at each call, so every assertion sees the latest decision.
  const shown = () => shownReviews(world, [FIRST_PLACE]).some((review) => review.id === id);
  assert.equal(shown(), false);
  publishReview(world, id, null);
  assert.equal(shown(), true);
  assert.throws(() => publishReview(world, id, null), { status: 409 });
  assert.deepEqual(blockAuthor(world, user_id, id, null), { hidden: 1 });
  assert.equal(shown(), false);
  unblockAuthor(world, user_id, null);
  // Unblocking alone brings the review back; it needs no second publication.
  assert.equal(shown(), true);
});

test("running campaigns end by their limit or their term, whichever comes first", () => {
  // The clock given to createWorld reads this variable, so raising it below moves the world's
  // time.
  let now = START;
  const world = createWorld(() => now);
  decideCampaign(world, world.campaigns[0]?.id ?? "", "running");
  now += 31 * DAY;
  const ends = campaignsOf(world).map(({ state, placements_counted }) => `${state} ${placements_counted}`);
  // The first campaign stopped at its limit of 2000, the second when its term ran out, at 2160.
  assert.deepEqual(ends.slice(0, 2), ["limit_reached 2000", "ended 2160"]);
});

test("an approved claim invites a new owner, or needs a word on the venue and the known account", () => {
  const world = createWorld(() => START);
  const [listed = "", unlisted = ""] = world.claims.map(({ id }) => id);
  const approve = (id: string, more = {}) =>
    approveClaim(world, id, { admin_notes: null, attach_existing_manager: false, ...more }, "");
  assert.match(approve(listed).manager_invite?.url ?? "", /^\/invite#token=./);
  assert.deepEqual(world.accounts.at(-1)?.place_ids, [placeId(11)]);
  // Three attempts on one claim: the two refused ones must leave it undecided, or the last
  // couldn't succeed.
  assert.throws(() => approve(unlisted), { code: "CLAIM_PLACE_REQUIRED" });
  assert.throws(() => approve(unlisted, { place_id: placeId(10) }), { code: "CLAIM_ACCOUNT_EXISTS" });
  assert.equal(approve(unlisted, { place_id: placeId(10), attach_existing_manager: true }).manager_invite, null);
});
