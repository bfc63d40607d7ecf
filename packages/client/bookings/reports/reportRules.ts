/*
 * Holds the calculations and phrases behind the report cards: the caller passes in the figures
 * with the copy or locale, and text or numbers ready for display come back. Missing data is kept
 * distinct from zero: a share without a base is a dash, a day without a count is null, and a rise
 * from nothing gets its own wording instead of a percentage.
 */
import type { RequestsCounts, VenueReport, VenueReportDay } from "../../core/api/reports/reports";
import { round } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import { dayText, formatServingTime } from "../../core/time/almaty";
import type { ReportCopy } from "./vorodazeReportCopy";
import type { RequestsCopy } from "./vorodazeRequestsCopy";

export type VenueInterest = NonNullable<VenueReport["interest"]>;
type Measured = Omit<VenueInterest, "current" | "previous">;
export type Series = "bookings" | "choices" | "likes" | "impressions";

/** From this day on, some versions of the guests' application counted impressions incompletely. */
const PARTIAL_FROM = "2026-10-04";

/**
 * ISO dates compare correctly as text. The last day decides, so a period that merely ends on or
 * after the limit counts as partial as a whole.
 */
export const isPartial = (report: Pick<VenueReport, "end_date">): boolean => report.end_date >= PARTIAL_FROM;

export const periodText = (first: string, last: string): string => `${dayText(first)} — ${dayText(last)}`;

export function updatedText(
  { generated_at, timezone }: Pick<VenueReport, "generated_at" | "timezone">,
  locale: Locale,
): string {
  try {
    // toLocaleString throws a RangeError for an unknown time zone, which the catch turns into the
    // fallback.
    return new Date(generated_at).toLocaleString(locale === "en" ? "en-GB" : "ru-RU", { timeZone: timezone });
  } catch {
    // A zone that the platform doesn't know.
    return formatServingTime(generated_at, locale);
  }
}

export function changeLine(copy: ReportCopy, current: number, previous: number | null | undefined): string {
  // Zero, null and undefined all count as no baseline, which also avoids dividing by zero.
  if (!previous) return current ? copy.noBaseline : copy.noChange;
  const difference = current - previous;
  const sign = difference > 0 ? "+" : "";
  // From 4 to 6 the difference is 2, and 2 / 4 * 100 = 50, so the copy receives +2 and +50. A
  // minus comes with the number itself.
  return copy.versusPrevious(`${sign}${difference}`, `${sign}${round((difference / previous) * 100, "up")}`);
}

/**
 * Rounds in tenths: 2 of 3 is 666.67 per thousand, rounded to 667, which gives 66.7%.
 */
export const likesShare = (likes: number, total: number): string =>
  total ? `${round((likes / total) * 1000, "up") / 10}%` : "—";

export const statusShare = (count: number, bookings: number): string =>
  bookings ? `${round((count / bookings) * 100, "up")}%` : "—";

/** Null: the day was not counted. */
export const dayValue = (day: VenueReportDay, series: Series): number | null =>
  series === "choices" ? day.solo_choices + day.group_choices : (day[series] ?? null);

/**
 * The test above zero matters when days is 0, where the two equalities would hold with nothing
 * measured.
 */
export const isComparable = (interest: Measured, days: number): boolean =>
  interest.measured_days > 0 && interest.measured_days === days && interest.previous_measured_days === days;

export function interestPhrase(copy: ReportCopy, interest: Measured, days: number): string {
  const measured = interest.measured_days;
  const since = interest.measured_since && dayText(interest.measured_since);
  if (!measured) return since ? copy.interestPeriodNone(since) : copy.interestNone;
  // 5 of 7 days gives the partial phrase and, since the periods then can't be compared, the added
  // sentence as well.
  const phrase = measured < days ? copy.interestPartial(since || "—", measured, days) : copy.interestFull(days);
  return isComparable(interest, days) ? phrase : `${phrase} ${copy.interestNoComparison}`;
}

const REASONS = ["no_tables", "cannot_prepare", "other", "unspecified"] as const;

export function declinesOf(copy: RequestsCopy, { declined }: Pick<RequestsCounts, "declined">) {
  // A missing declined makes each test undefined > 0, which is false, so the list stays empty and
  // the reads below are never reached.
  const given = REASONS.filter((reason) => declined?.[reason] > 0);
  return {
    total: given.reduce((sum, reason) => sum + declined[reason], 0),
    reasons: given.map((reason) => `${copy.reasons[reason]} — ${declined[reason]}`).join(", "),
  };
}

/** Kazakh numbers are written as in Russian. */
export const minutesText = (minutes: number, locale: Locale): string =>
  minutes.toLocaleString(locale === "en" ? "en-GB" : "ru-RU", { maximumFractionDigits: 1 });
