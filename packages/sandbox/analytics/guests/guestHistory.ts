/*
 * Invents the guests' history of a venue day by day: how often it was seen, opened and voted on,
 * and which booking requests it got. Nothing is stored. Each day is rolled anew from dice seeded
 * by venue and date, then scaled by the venue's size, the weekday and its time in the service.
 * Today differs in that its counts grow with the clock and its requests come from the inbox. The
 * reports read the days through totalOf and countedDays, which deal with days that have no counts.
 */
import type { Day } from "../../../client/core/api/common";
import type { DeclinedCounts } from "../../../client/core/api/reports/reports";
import { addDays } from "../../../client/core/time/almaty";
import { almatyDay, DAY, HOUR, momentOf, weekdayOf } from "../../almaty";
import { eachDay } from "../../days";
import { placeId } from "../../demoPlaces";
import { type Dice, dice } from "../../till/history/dice";
import type { World } from "../../world";
import type { Period } from "../period";
import { requestsToday } from "./requestsToday";

export type GuestRequest = {
  status: "pending" | "confirmed" | "completed" | "no_show" | "rejected" | "cancelled";
  guests: number;
  /** Null: nobody answered. A rejected request without an answer has expired. */
  answer_minutes: number | null;
  declined: keyof DeclinedCounts | null;
  preorder_minor: number;
};
export type GuestCounts = ReturnType<typeof countsOf>;
/** `counts` is null for a day before the venue joined. */
export type GuestHistoryDay = { day: Day; counts: GuestCounts | null; requests: GuestRequest[] };

/** `days` in the service when the sandbox started; `size` against the busiest venue; the first `partial` days missed impressions. */
type Standing = { days: number; size: number; partial?: number };
const STANDINGS: Record<string, Standing> = {
  [placeId(1)]: { days: 200, size: 1 },
  [placeId(2)]: { days: 75, size: 0.5, partial: 20 },
  [placeId(3)]: { days: 12, size: 0.04 },
  [placeId(11)]: { days: 0, size: 0 },
};
const standingOf = (place: string): Standing => STANDINGS[place] ?? { days: 120, size: 0.3 };

/** Monday first. */
const WEEK = [0.7, 0.75, 0.85, 1, 1.45, 1.35, 1.05];

/**
 * Reckoned from the day the sandbox started, not from the clock, so the date stays put while time
 * moves on. A standing of 0 days means not counted at all.
 */
export function countedSince(world: World, place: string): Day | null {
  const { days } = standingOf(place);
  return days > 0 ? addDays(world.analytics.started, -days) : null;
}

export function partlyCounted(world: World, place: string, { from, to }: Period): boolean {
  const since = countedSince(world, place);
  const { partial } = standingOf(place);
  // True if the period touches any of the first partial days. With a start on 18 March 2026, 75
  // days back is 2 January and 20 partial days run to 21 January: a period from 21 January is
  // partial, one from 22 January isn't.
  return since !== null && partial !== undefined && to >= since && from < addDays(since, partial);
}

/** A day comes out the same whoever asks, so all periods add up. Today has what happened until now. */
export function historyOf(world: World, place: string, period: Period): GuestHistoryDay[] {
  const since = countedSince(world, place);
  const today = almatyDay(world.clock());
  return eachDay(period).map((day) => {
    if (since === null || day < since) return { day, counts: null, requests: [] };
    // The order of the rolls is part of the result: countsOf draws first and the requests after
    // it, so one more roll in countsOf would change the requests of every past day.
    const roll = dice(`guests ${place} ${day}`);
    const age = Math.min(365, (Date.parse(day) - Date.parse(since)) / (24 * HOUR));
    // A venue starts at 0.6 of its level, reaches 1 after 140 days and stops growing at 365 days,
    // at about 1.64.
    const level = standingOf(place).size * (WEEK[weekdayOf(day)] ?? 1) * (0.6 + age / 350);
    // At 15:00 today's share is 15 / 24, or 0.625; a past day counts whole.
    const elapsed = day < today ? 1 : (world.clock() - momentOf(day, "00:00")) / DAY;
    const counts = countsOf(roll, level * elapsed);
    if (day === today) return { day, counts, requests: requestsToday(world, place) };
    const requests = Array.from(
      { length: Math.floor((level * roll.between(50, 110)) / 10 + roll.between(0, 9) / 10) },
      () => requestOf(roll),
    );
    return { day, counts, requests };
  });
}

function countsOf(roll: Dice, level: number) {
  // Each count gets its own roll of up to a fifth either way: 110 at a level of 0.6 with a roll of
  // 110 gives 72.6, so 73.
  const about = (usual: number) => Math.round((usual * level * roll.between(80, 120)) / 100);
  return {
    impressions: about(520),
    impressions_promoted: about(60),
    place_opened: about(110),
    menu: about(64),
    saved: about(9),
    cart: about(12),
    booking_form: about(17),
    route: about(14),
    call: about(6),
    likes: about(21),
    dislikes: about(12),
    group_choices: about(3),
    solo_choices: about(5),
  };
}

const FATES = {
  completed: 74,
  cancelled: 9,
  no_show: 4,
  no_tables: 6,
  cannot_prepare: 1,
  other: 1,
  unspecified: 1,
  expired: 3,
};
const FATE_NAMES = [
  "completed",
  "cancelled",
  "no_show",
  "no_tables",
  "cannot_prepare",
  "other",
  "unspecified",
  "expired",
] as const;

/**
 * Rolls one past request, whose fate is settled: it's never pending or confirmed. Those two states
 * can come only from today's inbox.
 */
function requestOf(roll: Dice): GuestRequest {
  const fate = roll.pick(FATE_NAMES, (name) => FATES[name]);
  const request = {
    guests: roll.pick([2, 2, 2, 3, 4, 4, 5, 6, 8]),
    answer_minutes: roll.between(5, roll.chance(0.8) ? 90 : 450) / 10,
    declined: null,
    preorder_minor: roll.chance(0.15) ? roll.between(90, 480) * 10_000 : 0,
  };
  // An expired request must lose both its answer and its reason, since requestFigures knows it by
  // a rejected status without a reason.
  if (fate === "expired") return { ...request, status: "rejected", answer_minutes: null };
  if (fate === "cancelled") return { ...request, status: fate };
  if (fate === "completed" || fate === "no_show") return { ...request, status: fate };
  // After the returns above, fate can only be one of the four reasons for declining, which is what
  // lets it stand in declined.
  return { ...request, status: "rejected", declined: fate };
}

/**
 * Days without counts add 0, so a total of 0 doesn't tell whether anything was counted; callers
 * ask countedDays for that.
 */
export const totalOf = (days: GuestHistoryDay[], ...names: (keyof GuestCounts)[]): number =>
  days.reduce((total, { counts }) => names.reduce((sum, name) => sum + (counts?.[name] ?? 0), total), 0);

export const countedDays = (days: GuestHistoryDay[]): number => days.filter(({ counts }) => counts).length;
