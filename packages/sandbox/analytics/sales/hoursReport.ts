/*
 * Works out when a venue is busy and how its tables are used. The heat map reads its own four
 * weeks up to today, whatever period was asked for, while the table figures come from the checks
 * handed in. Neither keeps any state.
 */
import type { HeatMap, HoursReport } from "../../../client/core/api/reports/salesAnalytics";
import { MINUTE, weekdayOf } from "../../almaty";
import { lengthOf } from "../../days";
import { groupBy } from "../../sums";
import { checksOf, firstDayOf, tillToday } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { salesOf } from "../../till/history/salesOf";
import { lastDays } from "../period";
import { quantile, tenths } from "./figures";
import type { Venue } from "./salesPeriod";
import { hourOf, TRADING_HOURS } from "./series";

const WEEKS = 4;

export function heatOf({ world, place }: Venue): HeatMap {
  const today = tillToday(world, place.id);
  // Today is taken off because it is not over; a till without a first day is reckoned from today
  // and so has worked none.
  const worked = lengthOf({ from: firstDayOf(world, place.id) ?? today, to: today }) - 1;
  const days_left = WEEKS * 7 - worked;
  if (days_left > 0) return { ready: false, days_left, hours: [], rows: [], peak_weekday: null, peak_hour: null };

  const checks = checksOf(world, place.id, lastDays(WEEKS * 7, today));
  const cells = groupBy(checks, (check) => `${weekdayOf(check.day) + 1} ${hourOf(check)}`);
  // Four weeks hold each weekday four times, so ten checks on Mondays at 13 give 10 / 4 = 2.5.
  const rows = [1, 2, 3, 4, 5, 6, 7].map((weekday) => ({
    weekday,
    checks: TRADING_HOURS.map((hour) => (cells.get(`${weekday} ${hour}`)?.length ?? 0) / WEEKS),
  }));
  const max = Math.max(...rows.flatMap((row) => row.checks));
  // Without the test for zero, an empty map would name Monday's first hour as its peak. Ties go to
  // the earlier weekday, then to the earlier hour.
  const peak = max > 0 ? rows.find((row) => row.checks.includes(max)) : undefined;
  const peak_hour = TRADING_HOURS[peak?.checks.indexOf(max) ?? -1] ?? null;
  return { ready: true, max, hours: TRADING_HOURS, rows, peak_weekday: peak?.weekday ?? null, peak_hour };
}

export function tablesOf(checks: Order[]): HoursReport["tables"] {
  const seated = checks.flatMap(({ table, ...check }) => (table ? { ...check, table } : []));
  // A table counts once for each day it was used: three checks at one table and one at another on
  // the same day give 4 / 2 = 2 turns.
  const used = new Set(seated.map(({ day, table }) => `${day} ${table.id}`)).size;
  return {
    orders: seated.length,
    sit_minutes: quantile(
      seated.map(({ opened_at, closed_at }) => Math.round((closed_at - opened_at) / MINUTE)),
      0.5,
    ),
    turns: used > 0 ? tenths(seated.length / used) : null,
    tables: [...groupBy(seated, ({ table }) => table.id)]
      .map(([table_id, own]) => {
        const { count, average_minor, total_minor } = salesOf(own);
        return { table_id, name: own[0].table.name, checks: count, average_minor, revenue_minor: total_minor };
      })
      .sort((a, b) => b.revenue_minor - a.revenue_minor),
  };
}
