/*
 * Shortens a day such as "2025-03-05" to its number and abbreviated month. It cuts by position and
 * does not check the day, so callers pass a valid one.
 */
import type { Locale } from "../i18n/locale";
import { dayMonthLabel } from "./words";

const SHORT_MONTHS = {
  ru: "янв. февр. мар. апр. мая июн. июл. авг. сент. окт. нояб. дек.".split(" "),
  en: "Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec".split(" "),
};

/** "5 мар.", "5 Mar"; Kazakh months are not shortened. */
export function shortDayLabel(day: string, locale: Locale): string {
  if (locale === "kk") return dayMonthLabel(day, locale);
  return `${Number(day.slice(8, 10))} ${SHORT_MONTHS[locale][Number(day.slice(5, 7)) - 1]}`;
}
