/*
 * Turns counts and day strings into short phrases in three languages. The span functions return a
 * single label when both ends are equal and shorten the first date when the month is shared.
 */
import { dayMonthLabel, type KazakhCase, ruPlural } from "../../../core/format/words";

export const capital = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/**
 * The default only adds an s, so irregular plurals must be passed. Zero and fractions take the
 * plural.
 */
export const enPlural = (n: number, one: string, other = `${one}s`): string => (n === 1 ? one : other);
export const enCount = (n: number, one: string, other?: string): string => `${n} ${enPlural(n, one, other)}`;
export const ruDays = (n: number): string => `${n} ${ruPlural(n, "день", "дня", "дней")}`;

export const ruDay = (day: string): string => dayMonthLabel(day, "ru");
export const kkDay = (day: string, form?: KazakhCase): string => dayMonthLabel(day, "kk", form);
export const enDay = (day: string): string => dayMonthLabel(day, "en");

/**
 * Needs YYYY-MM-DD: "05" becomes 5, without the leading zero.
 */
const date = (day: string) => Number(day.slice(8));
/**
 * Compares year and month together, so the same month of two years differs.
 */
const sameMonth = (from: string, to: string) => from.slice(0, 7) === to.slice(0, 7);

export function ruSpan(from: string, to: string): string {
  if (from === to) return ruDay(to);
  // Russian says "со" before the 2nd, but "с" before the 12th or 22nd, so the test is for exactly
  // 2.
  return `${date(from) === 2 ? "со" : "с"} ${sameMonth(from, to) ? date(from) : ruDay(from)} по ${ruDay(to)}`;
}

export function kkSpan(from: string, to: string): string {
  if (from === to) return kkDay(to);
  // "дейін" requires the dative before it, and the starting day takes the ablative.
  return sameMonth(from, to) ? `${date(from)}-${kkDay(to)}` : `${kkDay(from, "ablative")} ${kkDay(to, "dative")} дейін`;
}

export function enSpan(from: string, to: string): string {
  if (from === to) return enDay(to);
  return `${sameMonth(from, to) ? date(from) : enDay(from)} to ${enDay(to)}`;
}
