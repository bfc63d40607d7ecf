/*
 * Turns a span into the words shown for it, choosing the phrase by spanKind, so the same dates may
 * be named differently as today moves on.
 */
import type { Day } from "../../../core/api/common";
import type { AnalyticsCopy } from "../copy/analyticsCopy";
import { type AnalyticsSpan, addDays, spanKind, weekdayOf } from "./periods";

export function spanName({ period, date }: AnalyticsCopy, span: AnalyticsSpan, today: Day): string {
  const { from, to } = span;
  switch (spanKind(span, today)) {
    case "day":
      if (from === today) return period.today(from);
      return from === addDays(today, -1) ? period.yesterday(from) : date.long(weekdayOf(from), from);
    case "week":
      return period.week(to);
    case "days30":
      return period.days30(to);
    case "month": {
      const year = from.slice(0, 4);
      // The year is passed only when it differs from today's; null stands for the current one.
      return date.month(Number(from.slice(5, 7)), today.startsWith(year) ? null : Number(year));
    }
    default:
      return period.span(from, to);
  }
}
