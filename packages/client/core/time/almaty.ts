import type { Locale } from "../i18n/locale";

/** Milliseconds since 1970, or ISO text with its zone. */
export type Instant = number | string;

// Almaty keeps UTC+5 all year, so no zone data is needed.
const SHIFT_MS = 5 * 3_600_000;
const DAY_MS = 86_400_000;

/** Throws a RangeError for an instant that can't be read. */
export function almaty(at: Instant): { day: string; clock: string } {
  const ms = typeof at === "number" ? at : Date.parse(at);
  const local = new Date(ms + SHIFT_MS).toISOString();
  return { day: local.slice(0, 10), clock: local.slice(11, 16) };
}

/** The day to which a sale belongs: before the cut-off ("06:00") it is still the day before. */
export function businessDay(at: Instant, cutoff: string): string {
  const { day, clock } = almaty(at);
  return clock < cutoff ? addDays(day, -1) : day;
}

export function addDays(day: string, n: number): string {
  return new Date(Date.parse(day) + n * DAY_MS).toISOString().slice(0, 10);
}

/** 0 is Monday, 6 Sunday. */
export function weekday(day: string): number {
  return (new Date(day).getUTCDay() + 6) % 7;
}

/** A "YYYY-MM-DD" that the calendar has. */
export function isDay(text: string): boolean {
  if (!/^\d{4}-\d\d-\d\d$/.test(text)) return false;
  const ms = Date.parse(text);
  return Number.isFinite(ms) && new Date(ms).toISOString().startsWith(text);
}

/** Typed "1.2.2026" as "2026-02-01". */
export function readDay(text: string): string | null {
  const [, date, month, year] = /^(\d{1,2})\.(\d{1,2})\.(\d{4})$/.exec(text.trim()) ?? [];
  if (!date || !month || !year) return null;
  const day = `${year}-${month.padStart(2, "0")}-${date.padStart(2, "0")}`;
  return isDay(day) ? day : null;
}

/** "2026-02-01" as "01.02.2026". */
export function dayText(day: string): string {
  return day.split("-").reverse().join(".");
}

const CLOCK_FORMS = {
  strict: /^(\d\d):(\d\d)$/,
  colon: /^(\d{1,2}):(\d\d)$/,
  loose: /^(\d{1,2})[:.]?(\d\d)$/,
};

/** "strict" takes 06:30 only, "colon" also 6:30, "loose" also 630 and 6.30; the last two forgive blanks around it. */
export function readClock(text: string, form: keyof typeof CLOCK_FORMS): string | null {
  const [, hours, minutes] = CLOCK_FORMS[form].exec(form === "strict" ? text : text.trim()) ?? [];
  if (!hours || !minutes || Number(hours) > 23 || Number(minutes) > 59) return null;
  return `${hours.padStart(2, "0")}:${minutes}`;
}

/** "05.01.2026, 19:30" in Almaty, the same in every language; "—" for anything but an instant with its zone. */
export function formatServingTime(at: string | null | undefined, _locale: Locale): string {
  const text = at?.toUpperCase() ?? "";
  if (!/(Z|[+-]\d\d:\d\d)$/.test(text) || Number.isNaN(Date.parse(text))) return "—";
  const { day, clock } = almaty(text);
  return `${dayText(day)}, ${clock}`;
}
