/*
 * Arithmetic on ranges of calendar days written as YYYY-MM-DD text, whose alphabetical order is
 * also the order of the dates.
 */
import type { Day } from "../client/core/api/common";
import { addDays } from "../client/core/time/almaty";
import { DAY, weekdayOf } from "./almaty";

/** Calendar days, both included. */
export type Days = { from: Day; to: Day };

export const holds = ({ from, to }: Days, day: Day) => day >= from && day <= to;

/**
 * The 1 counts the last day too: 2026-03-02 to 2026-03-08 are 6 days apart and give 7.
 */
export const lengthOf = ({ from, to }: Days) => (Date.parse(to) - Date.parse(from)) / DAY + 1;

export const eachDay = (days: Days): Day[] =>
  Array.from({ length: lengthOf(days) }, (_, index) => addDays(days.from, index));

export function weekOf(day: Day): Days {
  // Steps back by the weekday number, so the day numbered 0 starts the week.
  const from = addDays(day, -weekdayOf(day));
  return { from, to: addDays(from, 6) };
}

export const firstOfMonth = (day: Day): Day => `${day.slice(0, 8)}01`;
