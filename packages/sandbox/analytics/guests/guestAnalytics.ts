/*
 * Puts together the guests' page of a venue's analytics for one period. The venue's history is
 * read once for that period and feeds both the votes and the figures on requests, while the way
 * and the weekdays read histories of their own. Money comes from the till's checks and reviews
 * from their own summary. Figures that rest on too few days or answers come out as null, so that
 * they can be told from a real zero.
 */
import type {
  AnalyticsHead,
  GuestAnalytics,
  GuestMoney,
  GuestVotes,
  GuestWeekdays,
} from "../../../client/core/api/reports/analytics";
import { almatyDay, weekdayOf } from "../../almaty";
import type { PlaceCall } from "../../area";
import { lengthOf } from "../../days";
import { checksOf } from "../../till/history/historyOf";
import { salesOf } from "../../till/history/salesOf";
import { reviewSummary } from "../../venue/reviews/reviewSummary";
import type { World } from "../../world";
import { tillAccess } from "../access";
import { askedPeriod, lastDays, type Period } from "../period";
import { demandNearby } from "./demandNearby";
import { countedDays, countedSince, type GuestHistoryDay, historyOf, totalOf } from "./guestHistory";
import { guestWay } from "./guestWay";
import { requestFigures } from "./requestFigures";

/**
 * A whole of 0 would give NaN, so each caller first checks that it has something to divide by.
 */
const percentOf = (part: number, whole: number) => Math.round((part / whole) * 100);

export function guestAnalytics({ world, account, place, query }: PlaceCall): Omit<GuestAnalytics, keyof AnalyticsHead> {
  const today = almatyDay(world.clock());
  // A query that names no period gets the last 30 days.
  const period = askedPeriod(query, today) ?? lastDays(30, today);
  const counted_since = countedSince(world, place.id);
  const days = historyOf(world, place.id, period);
  const { states, guests, outcomes, quick, preorders } = requestFigures(days);
  const reviews = reviewSummary(world, account).places.find(({ place_id }) => place_id === place.id);
  // The share answered within 15 minutes needs at least 20 answers: 15 of 20 gives 75, while 15 of
  // 19 gives null. A venue that isn't counted yet gets no demand either.
  return {
    period: { first_day: period.from, last_day: period.to, days: lengthOf(period) },
    counted_since,
    way: guestWay(world, place.id, period),
    weekdays: weekdaysOf(historyOf(world, place.id, lastDays(28, today))),
    votes: { ...votesOf(days), counted_since },
    requests: {
      ...states,
      ...outcomes,
      guests,
      answered_within_15: quick,
      within_15_percent: outcomes.answered >= 20 ? percentOf(quick, outcomes.answered) : null,
    },
    reviews:
      reviews && world.features.reviews
        ? { average: reviews.average, count: reviews.count, unanswered: reviews.unanswered }
        : null,
    money: { ...paidByBookings(world, place.id, period), ...preorders },
    demand: counted_since ? demandNearby(world, place) : null,
  };
}

/**
 * Expects 28 days in a row, so that each weekday occurs four times and the averages weigh alike.
 */
function weekdaysOf(fourWeeks: GuestHistoryDay[]): GuestWeekdays {
  // Days before the venue joined have null counts: with 12 counted days of 28, 16 are left and the
  // list of weekdays stays empty until they have passed.
  const days_left = fourWeeks.length - countedDays(fourWeeks);
  const weekdays = (days_left > 0 ? [] : [1, 2, 3, 4, 5, 6, 7]).map((weekday) => {
    // weekdayOf starts at 0 for Monday, the page at 1.
    const days = fourWeeks.filter(({ day }) => weekdayOf(day) + 1 === weekday);
    return { weekday, average: totalOf(days, "place_opened", "menu", "route", "call") / days.length };
  });
  // Sorts a copy, because the answer lists the weekdays from Monday on. Of equal averages the
  // earlier weekday is the peak and the later one the quiet day.
  const busiestFirst = [...weekdays].sort((a, b) => b.average - a.average);
  return {
    ready: days_left === 0,
    days_left,
    hours_counted_days: Math.min(9, countedDays(fourWeeks)),
    peak_weekday: busiestFirst[0]?.weekday ?? null,
    quiet_weekday: busiestFirst.at(-1)?.weekday ?? null,
    weekdays,
  };
}

function votesOf(days: GuestHistoryDay[]): Omit<GuestVotes, "counted_since"> {
  const counted_days = countedDays(days);
  // Null says that no day was counted, while 0 says that days were counted and nobody voted.
  const total = (name: "likes" | "dislikes" | "group_choices" | "solo_choices") =>
    counted_days > 0 ? totalOf(days, name) : null;
  // The percentage waits for 30 votes of both kinds together: 21 likes and 9 dislikes give 70.
  const votes = totalOf(days, "likes", "dislikes");
  return {
    yes: total("likes"),
    no: total("dislikes"),
    yes_percent: votes >= 30 ? percentOf(totalOf(days, "likes"), votes) : null,
    group_choices: total("group_choices"),
    solo_choices: total("solo_choices"),
    counted_days,
  };
}

function paidByBookings(world: World, place: string, { from, to }: Period): Omit<GuestMoney, "preorders"> {
  const access = tillAccess(world, place);
  // With the till closed to the reports there are no checks, so the count is 0 and both the
  // average and the share become null. A count above 0 also means that all.length is above 0,
  // which keeps the division sound.
  const all = access.open ? checksOf(world, place, { from, to }) : [];
  const { count, total_minor, average_minor } = salesOf(all.filter(({ tavo }) => tavo));
  return {
    access,
    checks: count,
    paid_minor: total_minor,
    average_minor: count > 0 ? average_minor : null,
    share_percent: count > 0 ? percentOf(count, all.length) : null,
  };
}
