import type { Day } from "../../client/core/api/common";
import { addDays, isDay } from "../../client/core/time/almaty";
import { type Days, firstOfMonth, lengthOf } from "../days";
import { Refusal } from "../Refusal";

/** `month`: compared with the same days of the month before. */
export type Period = Days & { month: boolean };

const LONGEST = 92;

/** The `days` full days before `today`. */
export const lastDays = (days: number, today: Day): Period => ({
  from: addDays(today, -days),
  to: addDays(today, -1),
  month: false,
});

/** `from`, `to` and `compare` of a query; null when it names no days. */
export function askedPeriod(query: URLSearchParams, today: Day): Period | null {
  const from = query.get("from");
  const to = query.get("to");
  if (from === null && to === null) return null;
  if (!from || !to || !isDay(from) || !isDay(to) || from > to || to > today || lengthOf({ from, to }) > LONGEST) {
    throw new Refusal(422, "VALIDATION_ERROR", `A period is 1 to ${LONGEST} days that end today at the latest.`);
  }
  return { from, to, month: query.get("compare") === "month" && from === firstOfMonth(to) };
}

/** What a period is compared with: as many days just before it, or the same days of the month before. */
export function periodBefore(period: Period): Period {
  if (!period.month) return lastDays(lengthOf(period), period.from);
  const end = addDays(period.from, -1);
  const whole = addDays(period.to, 1).endsWith("-01");
  const sameDate = end.slice(0, 8) + period.to.slice(8);
  return { from: firstOfMonth(end), to: whole || sameDate > end ? end : sameDate, month: false };
}

/** Of a figure against a base above zero, in whole percent. */
export function change(value: number, base: number): { kind: "up" | "down" | "same"; percent: number | null } {
  const percent = Math.round((Math.abs(value - base) / base) * 100);
  return percent === 0 ? { kind: "same", percent: null } : { kind: value > base ? "up" : "down", percent };
}
