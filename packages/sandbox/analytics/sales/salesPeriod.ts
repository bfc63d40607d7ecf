/*
 * Turns the query of a sales page into a period with its checks, and finds the earlier checks to
 * compare it with. A shift and a range of days are resolved to the same shape, so that reports
 * need not tell them apart. The first day of the till decides both whether the period has figures
 * and whether the one before it can serve as a base. `inSales` ties this to a route and puts the
 * period into each answer.
 */
import type { TillComparison } from "../../../client/core/api/reports/analytics";
import type { ResolvedPeriod } from "../../../client/core/api/reports/salesAnalytics";
import { addDays } from "../../../client/core/time/almaty";
import { DAY, momentOf } from "../../almaty";
import type { PlaceCall, Route } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { checksOf, firstDayOf, type Span, shiftsOf, tillToday } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { cutoffOf } from "../../till/setup/tillOf";
import { inTab } from "../access";
import { askedPeriod, change, periodBefore } from "../period";

export type Venue = Pick<PlaceCall, "world" | "place">;

/** What a page of the sales was asked for, with its paid checks. */
export type SalesPeriod = {
  /**
   * What the checks were read by: the shift itself, or the days. A shift's `period` gives just its
   * day, which may hold other shifts too.
   */
  span: Span;
  period: ResolvedPeriod;
  checks: Order[];
  /** False: it ended before the till's first shift, so that it has no figures, not even zeros. */
  counted: boolean;
};

/** `from`, `to`, `compare` or `shift` of a query; today without any. */
export function salesPeriod({ world, place }: Venue, query = new URLSearchParams()): SalesPeriod {
  // A shift takes precedence: when it is given, `from` and `to` are not read.
  const shiftId = query.get("shift");
  const period = shiftId ? ofShift({ world, place }, shiftId) : ofDays({ world, place }, query);
  const span = shiftId ? { shift_id: shiftId } : { from: period.first_day, to: period.last_day };
  const since = firstDayOf(world, place.id);
  // Days are ISO text, so they compare in order of time. A period that starts before the till's
  // first day but ends on or after it still counts.
  return { span, period, checks: checksOf(world, place.id, span), counted: since !== null && since <= period.last_day };
}

function ofDays({ world, place }: Venue, query: URLSearchParams): ResolvedPeriod {
  const today = tillToday(world, place.id);
  const asked = askedPeriod(query, today) ?? { from: today, to: today, month: false };
  const oneDay = asked.from === asked.to;
  // One day is set against the same weekday, 18 March against 11 March, because weekdays differ in
  // trade; a longer period is set against the one before it.
  const before = oneDay ? { from: addDays(asked.from, -7), to: addDays(asked.to, -7) } : periodBefore(asked);
  return {
    kind: oneDay ? "day" : "span",
    first_day: asked.from,
    last_day: asked.to,
    today,
    includes_today: asked.to === today,
    starts_at: instant(momentOf(asked.from, cutoffOf(world, place.id))),
    compare: oneDay ? "weekday" : "span",
    previous_first_day: before.from,
    previous_last_day: before.to,
  };
}

/**
 * Refuses with 404 when the place has no such shift. The previous days are null, which also makes
 * `checksBefore` return null.
 */
function ofShift({ world, place }: Venue, shift_id: string): ResolvedPeriod {
  const [shift] = shiftsOf(world, place.id, { shift_id });
  if (!shift) throw new Refusal(404, "NOT_FOUND", "No such shift.");
  const today = tillToday(world, place.id);
  const opened_at = instant(shift.opened_at);
  return {
    kind: "shift",
    first_day: shift.day,
    last_day: shift.day,
    today,
    includes_today: shift.day === today,
    starts_at: opened_at,
    compare: null,
    previous_first_day: null,
    previous_last_day: null,
    shift: { number: shift.number, opened_at },
  };
}

/** The checks that a period is compared with, up to the same hour while it lasts; null unless the till counted them all. */
export function checksBefore({ world, place }: Venue, period: ResolvedPeriod): Order[] | null {
  const { previous_first_day: from, previous_last_day: to } = period;
  const since = firstDayOf(world, place.id);
  // A base that starts before the till's first day would be too small and would show growth that
  // did not happen, so it is refused whole.
  if (from === null || to === null || since === null || from < since) return null;
  // For 18 March against 11 March this is 7, so at 15:20 today the earlier checks are read up to
  // 15:20 on the 11th. Once a period is over, the limit is the present moment and cuts nothing
  // off.
  const daysBack = (Date.parse(period.last_day) - Date.parse(to)) / DAY;
  return checksOf(world, place.id, { from, to }, world.clock() - (period.includes_today ? daysBack * DAY : 0));
}

/**
 * The order of the tests decides which reason is named: a shift first, then a period without
 * figures, then a base not fully counted. `figure` runs on both sets of checks, so like is
 * compared with like.
 */
export function comparisonOf(venue: Venue, asked: SalesPeriod, figure: (checks: Order[]) => number): TillComparison {
  const none = { kind: "none", percent: null } as const;
  if (asked.period.kind === "shift") return { ...none, reason: "shift" };
  if (!asked.counted) return { ...none, reason: "no_data" };
  const before = checksBefore(venue, asked.period);
  if (!before) return { ...none, reason: "not_counted", since: firstDayOf(venue.world, venue.place.id) };
  const base = figure(before);
  // A percentage of zero cannot be reckoned, and refunds can push net sales below zero, so both go
  // without one.
  return base > 0 ? change(figure(asked.checks), base) : { ...none, reason: "zero_base" };
}

/** A read of the sales tab for the period of its query, which the answer names. */
export const inSales = (path: string, body: (call: PlaceCall, asked: SalesPeriod) => object): Route =>
  inTab("sales", `/analytics/sales${path}`, (call) => {
    const asked = salesPeriod(call, call.query);
    // The body is spread last, so a report that returned its own `period` would replace this one.
    return { period: asked.period, ...body(call, asked) };
  });
