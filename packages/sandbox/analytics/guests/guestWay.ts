/*
 * Follows guests from seeing a venue to sending it a request, and compares each step with the
 * period before. The days of both periods come from historyOf and are added up by figuresOf, which
 * also serves single days, so the daily figures and the totals are reckoned alike. A comparison is
 * given only where both periods can bear it; otherwise it carries a reason or the bare earlier
 * number. The same figures make up the guests' block for today and yesterday.
 */
import type {
  AnalyticsToday,
  GuestComparison,
  GuestMetric,
  GuestWay,
} from "../../../client/core/api/reports/analytics";
import { addDays } from "../../../client/core/time/almaty";
import { almatyDay } from "../../almaty";
import type { PlaceCall } from "../../area";
import { sum } from "../../sums";
import type { World } from "../../world";
import { tabAccess } from "../access";
import { change, type Period, periodBefore } from "../period";
import { countedDays, countedSince, type GuestHistoryDay, historyOf, partlyCounted, totalOf } from "./guestHistory";

const METRICS: GuestMetric[] = ["impressions", "opened", "menu", "contact", "requests"];
/** A percentage of less would be chance. */
const LEAST_BASE = 20;

const figuresOf = (days: GuestHistoryDay[]): Record<GuestMetric, number> => ({
  impressions: totalOf(days, "impressions"),
  opened: totalOf(days, "place_opened"),
  menu: totalOf(days, "menu"),
  contact: totalOf(days, "route", "call"),
  requests: sum(days, ({ requests }) => requests.length),
});

/**
 * Requests are left out here on purpose: they stay a number even on days without counts.
 */
const NOT_COUNTED = { impressions: null, opened: null, menu: null, contact: null };

export function guestWay(world: World, place: string, period: Period): GuestWay {
  const today = almatyDay(world.clock());
  const since = countedSince(world, place);
  const before = periodBefore(period);
  const days = historyOf(world, place, period);
  const now = figuresOf(days);
  const then = figuresOf(historyOf(world, place, before));
  const counted_days = countedDays(days);
  // A gap in either period spoils the comparison, so both are checked.
  const impressions_partial = partlyCounted(world, place, period) || partlyCounted(world, place, before);

  // The first reason that holds wins, so the order matters: a period with no counted day says
  // no_data even though its earlier period wasn't counted either.
  const comparison = (metric: GuestMetric): GuestComparison => {
    const none = (reason: GuestComparison["reason"]) => ({ kind: "none", percent: null, reason }) as const;
    if (counted_days === 0) return none("no_data");
    // Today isn't over, so a period that ends today would be set against full days.
    if (period.to === today) return none("today");
    if (since === null || before.from < since) return { ...none("not_counted"), since };
    if (metric === "impressions" && impressions_partial) return none("partial_count");
    // An earlier 19 is shown as it is, while 20 is enough for a percentage.
    if (then[metric] < LEAST_BASE) return { kind: "plain", percent: null, previous: then[metric] };
    return change(now[metric], then[metric]);
  };
  return {
    totals: METRICS.map((metric) => ({
      metric,
      value: counted_days > 0 || metric === "requests" ? now[metric] : null,
      comparison: comparison(metric),
    })),
    days: days.map((day) => ({
      day: day.day,
      live: day.day === today,
      ...figuresOf([day]),
      ...(!day.counts && NOT_COUNTED),
    })),
    counted_days,
    impressions_promoted: totalOf(days, "impressions_promoted"),
    impressions_partial,
  };
}

/** The guests' block of the day's summary. */
export function tavoToday(call: PlaceCall): AnalyticsToday["tavo"] {
  const { world, place } = call;
  const access = tabAccess(call, "guests");
  const today = almatyDay(world.clock());
  // The days come in order, yesterday first. Either is null if the tab is closed to this account
  // or the venue wasn't counted on that day.
  const [yesterday = null, now = null] = historyOf(world, place.id, {
    from: addDays(today, -1),
    to: today,
    month: false,
  }).map((day) => (access.open && day.counts ? figuresOf([day]) : null));
  return { access, today: now, yesterday };
}
