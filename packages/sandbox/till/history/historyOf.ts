/*
 * Gives the days, shifts and orders of a place as they stood at a moment. makeDay makes each day
 * whole, closing included, and the day is kept; on every read, cut then hides what lies after that
 * moment. So a running day grows with the clock without being made again. The other readers of
 * shifts and orders here all go through daysOf.
 */
import type { Day } from "../../../client/core/api/common";
import { addDays, businessDay } from "../../../client/core/time/almaty";
import { almatyDay } from "../../almaty";
import { FIRST_PLACE, SECOND_PLACE } from "../../demoPlaces";
import type { World } from "../../world";
import { kept } from "../books";
import { cutoffOf } from "../setup/tillOf";
import { makeDay } from "./makeDay";
import type { Order, Shift, TillDay } from "./records";

/** Business days, both included, or one shift. */
export type Span = { from: Day; to: Day } | { shift_id: string };
/**
 * Days are compared as text, so these bounds enclose any day with a four-digit year.
 */
export const ALL_DAYS = { from: "0000-01-01", to: "9999-12-31" };

/**
 * A place that is not listed here has no history: firstDayOf gives null and daysOf an empty list.
 */
const DAYS_BACK: Record<string, number> = { [FIRST_PLACE]: 100, [SECOND_PLACE]: 45 };

export const tillToday = (world: World, placeId: string): Day => businessDay(world.clock(), cutoffOf(world, placeId));

/** Null where the till has never sold. */
export function firstDayOf({ tillBooks }: World, placeId: string): Day | null {
  const back = DAYS_BACK[placeId];
  return back === undefined ? null : addDays(almatyDay(tillBooks.began), -back);
}

/** The days of the span as they stood at `until`, oldest first. A day begins with its shift. */
export function daysOf(world: World, placeId: string, span: Span, until = world.clock()): TillDay[] {
  // A shift id does not tell its day, so all days up to `until` are gone through. An unknown id
  // gives an empty list.
  if ("shift_id" in span) {
    return daysOf(world, placeId, ALL_DAYS, until).filter(({ shift }) => shift.id === span.shift_id);
  }
  const first_day = firstDayOf(world, placeId);
  if (first_day === null) return [];
  const { days } = kept(world.tillBooks.histories, placeId, () => ({ first_day, days: new Map() }));
  const today = almatyDay(until);
  const found: TillDay[] = [];
  // A span may begin before the till did; counting then starts at the first day of sales.
  const start = span.from.localeCompare(first_day) > 0 ? span.from : first_day;
  for (let day = start; day <= span.to && day <= today; day = addDays(day, 1)) {
    // The whole day is kept, not the cut one, or a later read would miss what happened since.
    const whole = kept(days, day, () => makeDay(placeId, day, first_day));
    // Today counts only once its shift has opened.
    if (whole.shift.opened_at <= until) found.push(cut(whole, until));
  }
  return found;
}

export const shiftsOf = (world: World, placeId: string, span: Span): Shift[] =>
  daysOf(world, placeId, span).map(({ shift }) => shift);

/** Every order that has ended, however it did, in the order of their ends. */
export const ordersOf = (world: World, placeId: string, span: Span, until?: number): Order[] =>
  daysOf(world, placeId, span, until).flatMap(({ orders }) => orders);

/** The orders that count as sales. */
export const checksOf = (world: World, placeId: string, span: Span, until?: number): Order[] =>
  ordersOf(world, placeId, span, until).filter(({ status }) => status === "paid");

function cut(day: TillDay, until: number): TillDay {
  const { shift, orders } = day;
  // A shift closed by then needs no cutting, and the kept day itself is returned, so callers must
  // not change it.
  if (shift.closed_at !== null && shift.closed_at <= until) return day;
  // The copy leaves the kept day untouched. An order paid at 14:00 and refunded at 16:00 is seen
  // at 15:00 as paid, with no refund.
  return {
    shift: {
      ...shift,
      closed_at: null,
      cash_expected_minor: null,
      cash_counted_minor: null,
      cash_movements: shift.cash_movements.filter(({ at }) => at <= until),
      drawer_opened: shift.drawer_opened.filter((at) => at <= until),
    },
    orders: orders
      .filter(({ closed_at }) => closed_at <= until)
      .map((order) => (order.refund && order.refund.at > until ? { ...order, refund: null } : order)),
  };
}
