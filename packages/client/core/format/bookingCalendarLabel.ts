/*
 * Writes a calendar day with its short weekday, which stands first in Russian and English and last
 * in Kazakh. Day and month are cut out by position, as in "2025-01-05".
 */
import type { Locale } from "../i18n/locale";
import { isDay, weekday } from "../time/almaty";
import { shortDayLabel } from "./shortDayLabel";

const WEEKDAYS: Record<Locale, string[]> = {
  ru: "пн вт ср чт пт сб вс".split(" "),
  kk: "дс сс ср бс жм сб жс".split(" "),
  en: "Mon Tue Wed Thu Fri Sat Sun".split(" "),
};
const KK_MONTHS = "қаң. ақп. нау. сәу. мам. мау. шіл. там. қыр. қаз. қар. жел.".split(" ");

/** "вс, 5 янв.", "5 қаң., жс", "Sun, 5 Jan"; what is no day stays as it came. */
export function bookingCalendarLabel(day: string, locale: Locale): string {
  // The weekday and the slices below need a real day, so this check comes first.
  if (!isDay(day)) return day ?? "—";
  // The lists begin with Monday at index 0; a Sunday takes index 6.
  const name = WEEKDAYS[locale][weekday(day)];
  if (locale !== "kk") return `${name}, ${shortDayLabel(day, locale)}`;
  return `${Number(day.slice(8, 10))} ${KK_MONTHS[Number(day.slice(5, 7)) - 1]}, ${name}`;
}
