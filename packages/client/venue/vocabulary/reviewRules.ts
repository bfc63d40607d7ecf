/*
 * Prepares review details for display: the date, the author's name and the problems a text was
 * refused for. PROBLEM_KINDS sets both the permitted kinds and their order.
 */
import type { Instant, ProblemEntry } from "../../core/api/common";
import { dayMonthLabel } from "../../core/format/words";
import type { Locale } from "../../core/i18n/locale";
import { almatyBookingDate } from "../../vorodaze/signal/bookingDates";

export const PROBLEM_KINDS = ["phone", "link", "rude"] as const;
export type ProblemKind = (typeof PROBLEM_KINDS)[number];

/** Day and month in Almaty, with the year unless it is this one; empty for an instant that can't be read. */
export function reviewDate(at: Instant, locale: Locale, now = Date.now()): string {
  // Must come before the Almaty conversion, which would otherwise receive an unreadable instant.
  if (Number.isNaN(Date.parse(at))) return "";
  const day = almatyBookingDate(0, at);
  const year = day.slice(0, 4);
  const label = dayMonthLabel(day, locale);
  // Both years are taken in Almaty time, so they turn over together at its midnight.
  return almatyBookingDate(0, now).startsWith(year) ? label : `${label} ${year}`;
}

export function reviewAuthor(name: string | null | undefined, fallback: string): string {
  return name?.trim() || fallback;
}

/**
 * Two names give "a и b", three give "a, b и c", and none gives an empty text.
 */
export function joinProblems(kinds: readonly ProblemKind[], names: Record<ProblemKind, string>, and: string): string {
  const named = kinds.map((kind) => names[kind]);
  const last = named.pop() ?? "";
  return named.length > 0 ? `${named.join(", ")} ${and} ${last}` : last;
}

export function refusedProblems(errors: readonly ProblemEntry[] | null | undefined): ProblemKind[] {
  const named = (errors ?? []).flatMap(({ problems }) => (Array.isArray(problems) ? problems : []));
  // Filtering the known kinds removes repeats and unknown values at once.
  return PROBLEM_KINDS.filter((kind) => named.includes(kind));
}
