/*
 * Derives the month spans a file can cover from today's date alone, finding each month's end by
 * stepping back one day from a first of a month.
 */
import type { Day } from "../../../core/api/common";
import { addDays } from "../../../core/time/almaty";
import type { AnalyticsSpan } from "../../kit/period/periods";
import type { ReportsCopy } from "../copy/reportsCopy";

export type ReportMonthOption = { id: "this" | "last"; label: string; span: AnalyticsSpan };

/**
 * Relies on the YYYY-MM-DD form: the first eight characters of "2026-03-14" are "2026-03-", so
 * adding "01" gives the 1st.
 */
const monthUpTo = (to: Day): AnalyticsSpan => ({ from: `${to.slice(0, 8)}01`, to });

/** This month up to yesterday, once it has a full day, and last month. */
export function monthOptions(words: ReportsCopy["file"], today: Day): [ReportMonthOption, ...ReportMonthOption[]] {
  const yesterday = addDays(today, -1);
  const lastEnd = addDays(monthUpTo(today).from, -1);
  const last: ReportMonthOption = { id: "last", label: words.lastMonth(lastEnd), span: monthUpTo(lastEnd) };
  // On 2026-03-01 both dates are 2026-02-28, so this month has no finished day and last month
  // stands alone.
  return yesterday === lastEnd
    ? [last]
    : [{ id: "this", label: words.thisMonth(yesterday), span: monthUpTo(yesterday) }, last];
}
