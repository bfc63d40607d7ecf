/*
 * Turns what a request asks for into checked calendar days and does arithmetic on them. Days are
 * compared as ISO text, whose order is also the order of time. Both readers of a period take its
 * ends through aDay and then hold it to 92 days.
 */
import type { Day } from "../../client/core/api/common";
import { addDays, isDay } from "../../client/core/time/almaty";
import { DAY, weekdayOf } from "../almaty";
import { oneOf, type Reader, record, text } from "../read";
import { invalid } from "./setup/refusals";

/** Calendar days, both included. */
export type Days = { from: Day; to: Day };

export const holds = ({ from, to }: Days, day: Day) => day >= from && day <= to;

/**
 * Both ends count: 2026-03-01 and 2026-03-31 lie 30 days apart, plus 1 makes 31.
 */
const countOf = ({ from, to }: Days) => (Date.parse(to) - Date.parse(from)) / DAY + 1;

export const eachDay = (days: Days): Day[] =>
  Array.from({ length: countOf(days) }, (_, index) => addDays(days.from, index));

export function weekOf(day: Day): Days {
  const from = addDays(day, -weekdayOf(day));
  return { from, to: addDays(from, 6) };
}

export const aDay: Reader<Day> = (value, location = []) => {
  const day = text(10)(value, location);
  if (!isDay(day)) throw invalid(location.at(-1) ?? "day", "No such day.");
  return day;
};

/**
 * A backwards period is refused here, so eachDay is not asked for a count below 1.
 */
function checked(days: Days): Days {
  if (days.from > days.to || countOf(days) > 92) throw invalid("to", "From 1 to 92 days.");
  return days;
}

export const askedDays = (query: URLSearchParams) =>
  checked(record({ from: aDay, to: aDay })(Object.fromEntries(query)));

export function askedExport(body: unknown) {
  const { first_day, last_day, lang } = record({ first_day: aDay, last_day: aDay, lang: oneOf("ru", "kk", "en") })(
    body,
  );
  return { days: checked({ from: first_day, to: last_day }), lang };
}
