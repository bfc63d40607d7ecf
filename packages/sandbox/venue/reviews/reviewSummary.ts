/*
 * Counts, for each venue of the account, the reviews that guests see, their average and those
 * still without an answer, and adds up the unanswered ones.
 */
import type { ReviewSummary } from "../../../client/core/api/reviews";
import { sum } from "../../sums";
import type { Account, World } from "../../world";
import { isUnanswered, shownReviews } from "./stored";

/** Guests see the average from this many reviews on. */
const SHOWN_FROM = 3;

export function reviewSummary(world: World, account: Account): ReviewSummary {
  const places = world.places
    .filter(({ id }) => account.place_ids.includes(id))
    .map(({ id, name, branch_title }) => {
      const reviews = shownReviews(world, [id]);
      const stars = sum(reviews, (review) => review.stars);
      // The average is rounded to one decimal: 4, 5 and 5 give 4.67, sent as 4.7. Two reviews have
      // an average too, but `shown_to_guests` is false.
      return {
        place_id: id,
        name,
        branch_title,
        count: reviews.length,
        average: reviews.length > 0 ? Math.round((stars / reviews.length) * 10) / 10 : null,
        unanswered: reviews.filter(isUnanswered).length,
        shown_to_guests: reviews.length >= SHOWN_FROM,
      };
    });
  return { unanswered: sum(places, ({ unanswered }) => unanswered), places };
}
