/*
 * Spreads the checks of a period over the points of a chart, by hours or by days. The caller's
 * `figures` turns the checks of one point into its values, so the shape of a point is left to the
 * caller. An empty list means that nothing was sold, null that there is nothing to tell.
 */
import type { ResolvedPeriod, SalesPoint } from "../../../client/core/api/reports/salesAnalytics";
import { almatyClock, momentOf } from "../../almaty";
import { eachDay } from "../../days";
import { instant } from "../../instant";
import { groupBy } from "../../sums";
import { firstDayOf } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import type { Venue } from "./salesPeriod";

/**
 * Points by hours carry `hour`, points by days carry `day` and `live`; `at` and `counted` are in
 * both.
 */
type Slot = Pick<SalesPoint, "at" | "hour" | "day" | "counted" | "live">;

/** In which checks are closed. */
export const TRADING_HOURS = Array.from({ length: 14 }, (_, index) => 10 + index);

export const hourOf = ({ closed_at }: Order): number => Number(almatyClock(closed_at).slice(0, 2));

/** A chart of a period: a day by hours, more by days. `figures` gets null for a time that was not counted or has not come. */
export function seriesOf<T>(
  { world, place }: Venue,
  period: ResolvedPeriod,
  checks: Order[],
  figures: (checks: Order[] | null) => T,
): { kind: "hours" | "days"; points: (Slot & T)[] } {
  const since = firstDayOf(world, place.id);
  const isCounted = (day: string) => since !== null && day >= since;

  // A single day and a shift both fall through to the chart by hours.
  if (period.kind === "span") {
    const byDay = groupBy(checks, ({ day }) => day);
    const points = eachDay({ from: period.first_day, to: period.last_day }).map((day) => ({
      at: instant(momentOf(day, "00:00")),
      day,
      counted: isCounted(day),
      live: day === period.today,
      ...figures(isCounted(day) ? (byDay.get(day) ?? []) : null),
    }));
    return { kind: "days", points };
  }

  const byHour = groupBy(checks, hourOf);
  const counted = isCounted(period.first_day);
  const points = TRADING_HOURS.map((hour) => {
    const start = momentOf(period.first_day, `${hour}:00`);
    // The running hour counts as begun: at 15:20 the point of 15 has figures and that of 16 gets
    // null, though its `counted` stays true.
    const begun = counted && start <= world.clock();
    return { at: instant(start), hour, counted, ...figures(begun ? (byHour.get(hour) ?? []) : null) };
  });
  return { kind: "hours", points };
}
