/*
 * Turns blocks of guest analytics into short texts and chart points, using the copy and locale it
 * is handed and keeping no state. In the counts, votes and requests null means unknown and gets
 * the no-data text or a weaker answer, while 0 is a real figure; hence the `== null` tests, which
 * also catch undefined. The order of the branches matters, since the first one that fits decides
 * the text.
 */
import type {
  GuestAnalytics,
  GuestMetric,
  GuestMoney,
  GuestRequests,
  GuestTotal,
  GuestVotes,
  GuestWay,
  GuestWeekdays,
} from "../../core/api/reports/analytics";
import { tavoReason } from "../kit/comparisons";
import type { AnalyticsCopy } from "../kit/copy/analyticsCopy";
import { type BarPoint, dayAxis } from "../kit/figures/barLayout";
import { count, decimal, money } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { weekdayOf } from "../kit/period/periods";

/**
 * Three fields are enough for these functions, so a caller can pass a small object in place of a
 * whole frame.
 */
export type GuestWords = Pick<AnalyticsFrame, "copy" | "words" | "locale">;

export const countOrNoData = (copy: AnalyticsCopy, n: number | null | undefined): string =>
  n == null ? copy.noData : count(n);

/** Why figures have no comparison, each reason once. An incomplete count has a plate of its own. */
export function reasonsOf(copy: AnalyticsCopy, totals: readonly GuestTotal[]): string[] {
  // An empty array adds nothing to the result, so flatMap filters and maps in one pass; a string
  // is added whole.
  const reasons = totals.flatMap(({ comparison }) =>
    comparison.reason === "partial_count" ? [] : (tavoReason(copy, comparison) ?? []),
  );
  // A Set keeps the order of first appearance, so the reasons follow the order of the totals.
  return [...new Set(reasons)];
}

export function dayPoints(copy: AnalyticsCopy, way: GuestWay, metric: GuestMetric): BarPoint[] {
  // Taking `day` and `live` out leaves the counts, which can then be read by metric name.
  return way.days.map(({ day, live, ...counts }, index, days) => {
    // A metric absent on a day becomes null and not 0, so that it is treated as uncounted.
    const value = counts[metric] ?? null;
    const weekday = weekdayOf(day);
    const said = copy.guests.dayPoint(weekday, day, countOrNoData(copy, value));
    return {
      key: day,
      value,
      missing: "uncounted",
      said: live ? `${said}, ${copy.guests.liveDay}` : said,
      axis: dayAxis(day, index, days.length, copy.date.short(weekday)),
    };
  });
}

export function whenAnswer({ copy }: GuestWords, weekdays: GuestWeekdays | null | undefined): string {
  // A peak day that comes with a block not yet ready is ignored.
  const peak = weekdays?.ready ? weekdays.peak_weekday : null;
  return peak ? copy.guests.topics.when.answer(peak) : copy.guests.fewData;
}

export function votesAnswer({ copy }: GuestWords, votes: GuestVotes | null | undefined): string {
  const texts = copy.guests.topics.votes;
  if (votes?.yes_percent != null) return texts.answer(votes.yes_percent);
  // Both sides must be known before they are added: 12 and 8 give 20, but 12 and null give no
  // data.
  return votes?.yes == null || votes.no == null ? copy.noData : texts.few(count(votes.yes + votes.no));
}

export function requestsAnswer({ copy, locale }: GuestWords, block: GuestRequests | null | undefined): string {
  const texts = copy.guests.topics.answers;
  if (!block) return copy.noData;
  // Zero requests is settled first, so no response time can appear beside it. Next comes the
  // median, and the bare count is used only without one.
  if (block.requests === 0) return texts.none;
  if (block.median_response_minutes != null) return texts.answer(decimal(block.median_response_minutes, locale));
  return block.requests == null ? copy.noData : texts.count(block.requests);
}

export function answerTime({ copy, locale }: GuestWords, block: GuestRequests): string {
  const texts = copy.guests.answers;
  if (block.median_response_minutes == null) return texts.noAnswer;
  const minutes = decimal(block.median_response_minutes, locale);
  // A percent of 0 is still used; the pair of counts stands in only when the percent is null.
  if (block.within_15_percent != null) return texts.answer(minutes, block.within_15_percent);
  return texts.answerCount(minutes, block.answered_within_15, block.answered);
}

export function reviewsLine({ copy, locale }: GuestWords, reviews: NonNullable<GuestAnalytics["reviews"]>): string {
  const texts = copy.guests.topics.reviews;
  // Used when there is no average: a count of 0 gives the "none" text, any other count is spelled
  // out.
  const unrated = reviews.count ? texts.count(reviews.count) : texts.none;
  const rating = reviews.average == null ? unrated : texts.rating(decimal(reviews.average, locale), reviews.count);
  return reviews.unanswered ? `${rating} · ${texts.waiting(reviews.unanswered)}` : rating;
}

export function moneyLine({ words }: GuestWords, { access, checks, paid_minor }: GuestMoney): string {
  const texts = words.money;
  // Closed access returns before any sum is read. Only the "role" reason has its own text; every
  // other one gets the till text.
  if (!access.open) return access.reason === "role" ? texts.byRole : texts.byTill;
  // Needs at least one check; a missing sum is then written as 0.
  return checks ? texts.row(texts.paid(checks, count(checks)), money(paid_minor ?? 0)) : texts.none;
}
