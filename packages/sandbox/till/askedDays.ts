/*
 * Reads a span of days, either from a query or from the body of an export, and refuses one that
 * runs backwards or is longer than 92 days.
 */
import type { Day } from "../../client/core/api/common";
import { isDay } from "../../client/core/time/almaty";
import { type Days, lengthOf } from "../days";
import { oneOf, type Reader, record, text } from "../read";
import { invalid } from "../refusals";

export const aDay: Reader<Day> = (value, location = []) => {
  const day = text(10)(value, location);
  // The refusal names the innermost field of the location, or "day" when there is none.
  if (!isDay(day)) throw invalid(location.at(-1) ?? "day", "No such day.");
  return day;
};

function checked(days: Days): Days {
  if (days.from > days.to || lengthOf(days) > 92) throw invalid("to", "From 1 to 92 days.");
  return days;
}

/**
 * A key given twice in the query counts with its last value.
 */
export const askedDays = (query: URLSearchParams) =>
  checked(record({ from: aDay, to: aDay })(Object.fromEntries(query)));

export function askedExport(body: unknown) {
  const { first_day, last_day, lang } = record({ first_day: aDay, last_day: aDay, lang: oneOf("ru", "kk", "en") })(
    body,
  );
  return { days: checked({ from: first_day, to: last_day }), lang };
}
