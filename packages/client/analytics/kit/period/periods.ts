/*
 * Works out day spans for the reports: it checks a requested one, classifies it, steps it to a
 * neighbour, lists the ready choices and finds what a month is compared with. Days are zero-padded
 * text such as 2025-03-09, so comparing them as strings gives calendar order. Nothing stores a
 * span's kind: spanKind derives it anew from the dates and today, and stepSpan and canStep rest on
 * that answer.
 */
import type { Day } from "../../../core/api/common";
import { addDays, almaty, type Instant, isDay, weekday } from "../../../core/time/almaty";

export { addDays };

/** Both days are included. `month`: compared with the same days of the month before, not with the days just before. */
export type AnalyticsSpan = { from: Day; to: Day; month?: true };
/** What a page of the till asks for; null is today. */
export type PeriodAsk = AnalyticsSpan | { shift: string } | null;
export type SpanKind = "day" | "month" | "week" | "days30" | "monthToDate" | "other";
export type SpanOption = "today" | "yesterday" | "week" | "days30" | "thisMonth" | "lastMonth";
export type Direction = -1 | 1;

export const MAX_SPAN_DAYS = 92;
const DAY_MS = 86_400_000;

export const almatyDay = (at: Instant = Date.now()): Day => almaty(at).day;
export const almatyClock = (at: Instant): string => almaty(at).clock;

/** 1 is Monday, 7 Sunday. */
export const weekdayOf = (day: Day): number => weekday(day) + 1;

/**
 * Both ends count, hence the 1: 1 to 7 March is 6 days apart and gives 7. Date-only text parses as
 * UTC, so the division comes out whole.
 */
export const spanDays = ({ from, to }: AnalyticsSpan): number => (Date.parse(to) - Date.parse(from)) / DAY_MS + 1;

export const sameSpan = (a: AnalyticsSpan, b: AnalyticsSpan): boolean => a.from === b.from && a.to === b.to;

const monthStart = (day: Day): Day => `${day.slice(0, 8)}01`;
/**
 * The 1st plus 31 days lands in the next month whatever the length: 1 February 2025 gives 4 March,
 * whose month start less a day is 28 February.
 */
const monthEnd = (day: Day): Day => addDays(monthStart(addDays(monthStart(day), 31)), -1);
const monthOf = (day: Day): AnalyticsSpan => ({ from: monthStart(day), to: monthEnd(day) });

/** The period that an address names; null when it makes no sense. */
export function readSpan(from: string | null, to: string | null, today: Day, month = false): AnalyticsSpan | null {
  if (!from || !to || !isDay(from) || !isDay(to) || from > to || to > today) return null;
  if (spanDays({ from, to }) > MAX_SPAN_DAYS) return null;
  // The month mark survives only when the span starts on the 1st of the month it ends in, which
  // monthBefore counts on.
  return month && from === monthStart(to) ? { from, to, month: true } : { from, to };
}

export const defaultSpan = (today: Day): AnalyticsSpan => ({ from: addDays(today, -30), to: addDays(today, -1) });

export function spanKind(span: AnalyticsSpan, today: Day): SpanKind {
  // The order decides where kinds overlap: 1 to 30 April is "month" though it has 30 days, and 1
  // to 7 March is "week" even when 7 March was yesterday.
  if (span.from === span.to) return "day";
  if (sameSpan(span, monthOf(span.from))) return "month";
  const days = spanDays(span);
  if (days === 7) return "week";
  if (days === 30) return "days30";
  return span.from === monthStart(span.to) && span.to === addDays(today, -1) ? "monthToDate" : "other";
}

/** The neighbouring period of the same kind. It may end after today: ask `canStep`. */
export function stepSpan(span: AnalyticsSpan, direction: Direction, today: Day): AnalyticsSpan | null {
  const kind = spanKind(span, today);
  if (kind === "monthToDate" || kind === "other") return null;
  if (kind === "month") {
    // Months differ in length, so the step goes one day over the edge and takes the whole month
    // found there.
    const next = monthOf(addDays(direction < 0 ? span.from : span.to, direction));
    return span.month ? { ...next, month: true } : next;
  }
  const days = spanDays(span) * direction;
  return { from: addDays(span.from, days), to: addDays(span.to, days) };
}

export function canStep(span: AnalyticsSpan, direction: Direction, today: Day, countedSince?: Day | null): boolean {
  const next = stepSpan(span, direction, today);
  if (!next) return false;
  if (direction > 0) return next.to <= today;
  // Going back needs a known first counted day, and a period that only partly reaches it still
  // qualifies.
  return countedSince ? next.to >= countedSince : false;
}

export function spanOptions(today: Day): [SpanOption, AnalyticsSpan][] {
  const yesterday = addDays(today, -1);
  const first = monthStart(today);
  const options: [SpanOption, AnalyticsSpan][] = [
    ["today", { from: today, to: today }],
    ["yesterday", { from: yesterday, to: yesterday }],
    ["week", { from: addDays(today, -7), to: yesterday }],
    ["days30", defaultSpan(today)],
    ["thisMonth", { from: first, to: yesterday, month: true }],
    ["lastMonth", { ...monthOf(addDays(first, -1)), month: true }],
  ];
  // On the 1st this month has no finished day, and on the 2nd it would equal yesterday, so the
  // choice appears from the 3rd.
  return options.filter(([key]) => key !== "thisMonth" || first < yesterday);
}

/** The days with which a month, or its beginning, is compared. */
export function monthBefore(span: AnalyticsSpan): AnalyticsSpan {
  // 1 to 15 March gives 1 to 15 February. 1 to 30 March gives all of February, as "02-30" sorts
  // after its last day, and a full April gives all 31 days of March.
  const before = monthOf(addDays(monthStart(span.from), -1));
  const sameDate = before.from.slice(0, 8) + span.to.slice(8);
  return span.to === monthEnd(span.from) || sameDate > before.to ? before : { from: before.from, to: sameDate };
}
