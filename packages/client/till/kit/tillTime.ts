/*
 * Turns instants, spans, months and report presets into the short texts and day ranges that the
 * till shows. Instants pass through one helper that rules out unreadable input, while months and
 * presets are moved by plain calendar arithmetic. The current time or day comes from the caller as
 * an argument, so a caller must pass a new one to get a new answer.
 */
import type { Day, Instant } from "../../core/api/common";
import { comma } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import { addDays, almaty, dayText, readClock, weekday } from "../../core/time/almaty";

export {
  addDays as shiftDay,
  businessDay as vorodazeDay,
  dayText,
  readDay,
  weekday as weekdayOf,
} from "../../core/time/almaty";

const inAlmaty = (at: Instant, write: (date: string, clock: string) => string) => {
  if (Number.isNaN(Date.parse(at))) return "—";
  const { day, clock } = almaty(at);
  return write(dayText(day), clock);
};

/** "05.03, 14:30" */
export const almatyTime = (at: Instant) => inAlmaty(at, (date, clock) => `${date.slice(0, 5)}, ${clock}`);
/** "14:30" */
export const almatyClock = (at: Instant) => inAlmaty(at, (_, clock) => clock);
/** "05.03.2026" */
export const almatyDate = (at: Instant) => inAlmaty(at, (date) => date);

export type AgoTexts = { now: string } & Record<"minutes" | "hours" | "days", (n: number) => string>;

export function agoText(at: Instant, now: number, texts: AgoTexts): string {
  const minutes = Math.floor((now - Date.parse(at)) / 60_000);
  // An instant ahead of `now` gives negative minutes and also reads as now. Later 59 stays
  // minutes, 60 is 1 hour, 1439 is 23 hours and 1440 is 1 day.
  if (Number.isNaN(minutes) || minutes < 2) return texts.now;
  if (minutes < 60) return texts.minutes(minutes);
  return minutes < 1440 ? texts.hours(Math.floor(minutes / 60)) : texts.days(Math.floor(minutes / 1440));
}

const twoDigits = (n: number) => String(n).padStart(2, "0");

/** "9:59"; a second that has begun counts in full. */
export function countdown(ms: number): string {
  const seconds = Math.max(0, Math.ceil(ms / 1000));
  return `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
}

export const readCutoff = (text: string) => readClock(text, "colon");

/** Takes a month or one of its days, gives "YYYY-MM". */
export function shiftMonth(month: string, n: number): string {
  // Counting months from zero lets the year roll over: "2026-01" with -1 is 2026 * 12 + 0 - 1 =
  // 24311, which is year 2025 with remainder 11, so "2025-12".
  const months = Number(month.slice(0, 4)) * 12 + Number(month.slice(5, 7)) - 1 + n;
  return `${Math.floor(months / 12)}-${twoDigits((months % 12) + 1)}`;
}

/**
 * The day before the next month's first is this month's last, so leap years need no rule here.
 */
export const monthDays = (month: string) => Number(addDays(`${shiftMonth(month, 1)}-01`, -1).slice(8));

export const mondayOf = (day: Day): Day => addDays(day, -weekday(day));

/** 90 minutes are "1,5". */
export const hoursOf = (minutes: number, locale: Locale) => comma((Math.round(minutes / 6) / 10).toFixed(1), locale);

export const REPORT_PRESETS = ["today", "yesterday", "week", "month"] as const;
export type ReportPreset = (typeof REPORT_PRESETS)[number];

/**
 * Counted back from today with today included: 6 back gives 7 days, 29 back gives 30.
 */
const DAYS_BACK: Record<ReportPreset, [from: number, to: number]> = {
  today: [0, 0],
  yesterday: [1, 1],
  week: [6, 0],
  month: [29, 0],
};

export function presetDays(preset: ReportPreset, today: Day): { from: Day; to: Day } {
  const [from, to] = DAYS_BACK[preset];
  return { from: addDays(today, -from), to: addDays(today, -to) };
}
