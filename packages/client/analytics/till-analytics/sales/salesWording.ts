/*
 * Turns the figures of the sales answer into the phrases shown on the sales page: values,
 * comparisons, slow dishes and the line under each report. The functions are pure and take their
 * words from the frame, so the language is chosen by the caller. Throughout, a missing figure is
 * kept apart from a zero: the first gets a "no data" or similar phrase, the second is a real
 * result. `pointFigure` builds on `metricText`, and `salesComparison` on `basisOf`.
 */
import type { TillComparison } from "../../../core/api/reports/analytics";
import type { ResolvedPeriod, SalesAnswer, SalesPoint } from "../../../core/api/reports/salesAnalytics";
import type { ComparisonPhrase } from "../../kit/comparisons";
import { count, decimal, money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { type AnalyticsSpan, almatyClock, weekdayOf } from "../../kit/period/periods";
import type { SalesReportName } from "../../kit/reportNames";
import { hourName } from "./hourName";

export type SalesMetric = SalesAnswer["totals"][number]["metric"];
export type Worst = NonNullable<SalesAnswer["worst"]>;
type Texts = Pick<AnalyticsFrame, "copy" | "words">;

/**
 * Revenue and average are amounts in minor units and go through `money`; checks and guests are
 * plain counts. Undefined is treated like null, while 0 is formatted as a figure.
 */
export function metricText({ copy }: Texts, metric: SalesMetric, value: number | null | undefined): string {
  if (value == null) return copy.noData;
  return metric === "revenue" || metric === "average" ? money(value) : count(value);
}

const POINT_FIGURES = { revenue: "sales_minor", checks: "checks", average: "average_minor", guests: "guests" } as const;

/**
 * `sales_minor` decides for all metrics whether the point has figures: when it is missing, even a
 * known number of checks gives null. Past that, a missing value is drawn as 0 but said as "no
 * data", as for the average of an hour without checks.
 */
export function pointFigure(texts: Texts, metric: SalesMetric, point: SalesPoint) {
  if (point.sales_minor == null) return null;
  const value = point[POINT_FIGURES[metric]];
  if (value === 0) return { value, text: metric === "revenue" ? texts.words.sales.chart.noSales : "0" };
  return { value: value ?? 0, text: metricText(texts, metric, value) };
}

/**
 * Null means there is nothing to compare with. A weekday comparison lacking `first_day` falls
 * through to the span, which needs both of its ends.
 */
function basisOf({ copy, words }: Texts, period: ResolvedPeriod): string | null {
  const { compare, first_day, previous_first_day: from, previous_last_day: to, includes_today: live } = period;
  if (compare === "weekday" && first_day) return words.sales.cmp.weekday(weekdayOf(first_day), live);
  return from && to ? words.sales.cmp.span(copy.date.span(from, to), live) : null;
}

/**
 * A direction is reported only with a basis, and up or down also need a percent, so a percent of 0
 * passes but null doesn't. Everything else becomes kind "none" with the reason's words; a reason
 * not in the table finds nothing there and gets the general phrase.
 */
export function salesComparison(texts: Texts, comparison: TillComparison, period: ResolvedPeriod): ComparisonPhrase {
  const { cmp } = texts.words.sales;
  const { kind, percent, reason, since } = comparison;
  const basis = basisOf(texts, period);
  if (basis && kind === "same") return { kind, text: cmp.same(basis) };
  if (basis && (kind === "up" || kind === "down") && percent != null) return { kind, text: cmp[kind](percent, basis) };
  const reasons = {
    shift: cmp.shift,
    not_counted: since ? cmp.since(since) : cmp.noBase,
    zero_base: cmp.zero,
    no_data: cmp.noData,
  };
  return { kind: "none", text: (reason && reasons[reason]) ?? cmp.none };
}

/** The days of the list of the worst dishes, where they are not the period's. */
export function worstSpan({ first_day: from, last_day: to }: Worst, period?: ResolvedPeriod): AnalyticsSpan | null {
  // A difference at either end is enough to name the days. Without a period the first comparison
  // is already true, so `period.last_day` is not read and the span is returned.
  return from && to && (from !== period?.first_day || to !== period.last_day) ? { from, to } : null;
}

/**
 * With nothing sold the phrase gets a second half: 0 portions last sold on 2 February give "not
 * sold, last sold on 2 February".
 */
export function slowText({ words: { sales } }: Texts, { quantity, last_sold_day }: Worst["dishes"][number]): string {
  const sold = sales.slow(quantity, count(quantity));
  if (quantity > 0) return sold;
  return `${sold}, ${last_sold_day ? sales.lastSold(last_sold_day) : sales.neverSold}`;
}

/** What a report's row says under its title. */
export function reportSub(
  { copy, words: { reports }, locale }: Pick<AnalyticsFrame, "copy" | "words" | "locale">,
  summaries: NonNullable<SalesAnswer["reports"]>,
  report: SalesReportName,
): string {
  switch (report) {
    case "dishes": {
      const { dishes, categories } = summaries.dishes;
      return dishes == null ? copy.noData : reports.dishes.sub(dishes, categories ?? 0);
    }
    case "waiters": {
      const { name, revenue_minor } = summaries.waiters;
      return name && revenue_minor != null ? reports.waiters.sub(name, money(revenue_minor)) : reports.waiters.none;
    }
    case "payments": {
      const { name, share_percent } = summaries.payments;
      return name && share_percent != null ? reports.payments.sub(name, share_percent) : reports.payments.none;
    }
    case "receipts": {
      const { checks, refunds } = summaries.receipts;
      return checks == null ? copy.noData : reports.receipts.sub(checks, count(checks), refunds ?? 0);
    }
    case "shifts": {
      const { shifts, open_number, open_since } = summaries.shifts;
      // An open shift takes precedence over the number of shifts, and needs both its number and
      // its opening time to be named.
      if (open_number != null && open_since) return reports.shifts.open(open_number, almatyClock(open_since));
      return shifts ? reports.shifts.count(shifts) : reports.shifts.none;
    }
    case "kitchen": {
      const { station, median_minutes: minutes } = summaries.kitchen;
      return station && minutes != null ? reports.kitchen.sub(station, decimal(minutes, locale)) : reports.kitchen.none;
    }
    case "hours": {
      const { ready, weekday, hour } = summaries.hours;
      // Hour 0 is midnight and a valid answer, hence the test against null where the weekday is
      // tested for truth.
      return ready && weekday && hour != null ? reports.hours.sub(weekday, hourName(hour)) : reports.hours.few;
    }
  }
}
