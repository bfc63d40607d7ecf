/*
 * Serves two reports in an older shape, one on the venue and one on its requests, from the same
 * made-up history as the newer page. Both start in periodsOf, which reads the length from the
 * query and fetches the days of the period and of the one before it. Small functions then rename
 * the shared figures into the fields each report expects. They take any list of days, so the same
 * code fills the current period, the previous one and a single day.
 */
import type {
  RequestsCounts,
  RequestsReport,
  VenueInterestCounts,
  VenueReport,
  VenueReportCounts,
} from "../../../client/core/api/reports/reports";
import { almatyDay } from "../../almaty";
import type { PlaceCall } from "../../area";
import { instant } from "../../instant";
import { oneOf } from "../../read";
import { lastDays, periodBefore } from "../period";
import { countedDays, countedSince, type GuestHistoryDay, historyOf, totalOf } from "./guestHistory";
import { requestFigures } from "./requestFigures";

function periodsOf({ world, place, query }: PlaceCall) {
  const today = almatyDay(world.clock());
  // Without days in the query the report covers 30; the text is turned into a number first,
  // because the choices are the numbers 7 and 30.
  const period = lastDays(oneOf(7, 30)(Number(query.get("days") ?? 30), ["days"]), today);
  const before = periodBefore(period);
  return {
    today,
    period,
    before,
    now: historyOf(world, place.id, period),
    earlier: historyOf(world, place.id, before),
  };
}

export function venueReport(call: PlaceCall): { report: VenueReport | null } {
  const { period, before, now, earlier } = periodsOf(call);
  const measured_since = countedSince(call.world, call.place.id);
  // A venue that isn't counted yet has no report at all, whereas requestsReport still answers with
  // its requests.
  if (!measured_since) return { report: null };
  return {
    report: {
      start_date: period.from,
      end_date: period.to,
      previous_start_date: before.from,
      previous_end_date: before.to,
      generated_at: instant(call.world.clock()),
      timezone: "Asia/Almaty",
      current: reportCounts(now),
      previous: reportCounts(earlier),
      daily: now.map((day) => {
        // A list of one day goes through the same reckoning as the whole period, so the daily
        // bookings add up to the total.
        const { bookings, solo_choices, group_choices, likes } = reportCounts([day]);
        // On a day before the venue joined, impressions are null while bookings, choices and likes
        // are 0.
        return {
          date: day.day,
          bookings,
          solo_choices,
          group_choices,
          likes,
          impressions: day.counts?.impressions ?? null,
        };
      }),
      interest: {
        measured_days: countedDays(now),
        measured_since,
        previous_measured_days: countedDays(earlier),
        current: interestCounts(now),
        previous: interestCounts(earlier),
      },
    },
  };
}

export function requestsReport(call: PlaceCall): RequestsReport {
  const { today, period, now, earlier } = periodsOf(call);
  return {
    current_start: period.from,
    current_end: today,
    current: requestsCounts(now),
    previous: requestsCounts(earlier),
  };
}

function reportCounts(days: GuestHistoryDay[]): VenueReportCounts {
  const { states, guests } = requestFigures(days);
  // The older report calls requests bookings and has no field for no_show, so both are taken out
  // before the other states are spread into it.
  const { requests, no_show: _, ...named } = states;
  return {
    ...named,
    bookings: requests,
    requested_guests: guests,
    solo_choices: totalOf(days, "solo_choices"),
    group_choices: totalOf(days, "group_choices"),
    likes: totalOf(days, "likes"),
    dislikes: totalOf(days, "dislikes"),
  };
}

/**
 * Uncounted days add zeros here, which is why the report sends the number of measured days beside
 * these sums.
 */
function interestCounts(days: GuestHistoryDay[]): VenueInterestCounts {
  return {
    impressions: totalOf(days, "impressions"),
    impressions_promoted: totalOf(days, "impressions_promoted"),
    place_opened: totalOf(days, "place_opened"),
    menu: totalOf(days, "menu"),
    saved: totalOf(days, "saved"),
    cart: totalOf(days, "cart"),
    booking_form: totalOf(days, "booking_form"),
    route: totalOf(days, "route"),
    call: totalOf(days, "call"),
  };
}

function requestsCounts(days: GuestHistoryDay[]): RequestsCounts {
  const { states, outcomes, quick, p90 } = requestFigures(days);
  // Each request counts as measured. Since past requests are never pending, pending_now in fact
  // comes from today's inbox, and the previous period has 0.
  return {
    ...outcomes,
    requests: states.requests,
    measured: states.requests,
    answered_within_15_minutes: quick,
    p90_response_minutes: p90,
    pending_now: states.pending,
    completed: states.completed,
  };
}
