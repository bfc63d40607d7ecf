import type { Locale } from "../i18n/locale";

/** Monday first, as the staff's schedule and timesheet write them. */
export const SHIFT_WEEKDAYS: Record<Locale, readonly string[]> = {
  ru: ["Пн", "Вт", "Ср", "Чт", "Пт", "Сб", "Вс"],
  kk: ["Дс", "Сс", "Ср", "Бс", "Жм", "Сн", "Жс"],
  en: ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"],
};
