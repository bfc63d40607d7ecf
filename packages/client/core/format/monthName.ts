/*
 * Gives a month's name in the chosen language, followed by the year if there is one. The names are
 * in the nominative, unlike those that follow a day number.
 */
import type { Locale } from "../i18n/locale";

const MONTHS: Record<Locale, string[]> = {
  ru: "Январь Февраль Март Апрель Май Июнь Июль Август Сентябрь Октябрь Ноябрь Декабрь".split(" "),
  kk: "Қаңтар Ақпан Наурыз Сәуір Мамыр Маусым Шілде Тамыз Қыркүйек Қазан Қараша Желтоқсан".split(" "),
  en: "January February March April May June July August September October November December".split(" "),
};

/** A month on its own, 1 to 12: "Март", "Март 2025". */
export function monthName(locale: Locale, month: number, year?: number | null): string {
  // Month 0 or 13 finds no name and gives an empty string, even with a year.
  const name = MONTHS[locale][month - 1] ?? "";
  return name && year ? `${name} ${year}` : name;
}
