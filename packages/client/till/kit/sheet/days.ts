/*
 * Turns instants, months and Mondays into calendar days and ranges, and days into the short labels
 * of a sheet. Days travel as text such as 2026-11-02, and are both compared and cut as text, so
 * the leading zeros matter throughout.
 */
import type { Day, Instant } from "../../../core/api/common";
import { monthName } from "../../../core/format/monthName";
import { SHIFT_WEEKDAYS } from "../../../core/format/shiftWeekdays";
import type { Locale } from "../../../core/i18n/locale";
import { dayText, monthDays, shiftDay, vorodazeDay, weekdayOf } from "../tillTime";

/** Both days are included. */
export type Days = { first: Day; last: Day };

export const calendarDay = (at: Instant | number): Day => vorodazeDay(at, "00:00");
export const almatyToday = () => calendarDay(Date.now());
/**
 * Text order equals time order here, because year, month and day have fixed widths. The week from
 * 2026-11-02 to 2026-11-08 holds the 8th but not the 9th.
 */
export const holds = ({ first, last }: Days, day: Day) => first <= day && day <= last;

/**
 * `month` comes without a day: "2026-02" gives 2026-02-01 to 2026-02-28.
 */
export const wholeMonth = (month: string): Days => ({ first: `${month}-01`, last: `${month}-${monthDays(month)}` });
/**
 * Six days on, not seven, since the last day is included. The argument isn't moved to a Monday if
 * it is another day.
 */
export const wholeWeek = (monday: Day): Days => ({ first: monday, last: shiftDay(monday, 6) });

/** The day that a new record starts with. */
export const todayOrFirst = (days: Days, today: Day) => (holds(days, today) ? today : days.first);

/** "Март 2026" */
export const monthTitle = (month: string, locale: Locale) =>
  monthName(locale, Number(month.slice(5, 7)), Number(month.slice(0, 4)));
/** "02.11" */
export const dayAndMonth = (day: Day) => dayText(day).slice(0, 5);
/** "Пн 02.11" */
export const weekdayLabel = (day: Day, locale: Locale) =>
  `${SHIFT_WEEKDAYS[locale][weekdayOf(day)]} ${dayAndMonth(day)}`;

/** "Пн 02" to "Вс 08" */
export const dayOptions = (monday: Day, locale: Locale) =>
  SHIFT_WEEKDAYS[locale].map((name, index) => {
    // The index is the distance from Monday, so the names have to run from Monday to Sunday.
    const value = shiftDay(monday, index);
    return { value, label: `${name} ${value.slice(8)}` };
  });
