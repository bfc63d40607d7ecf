/*
 * Turns a serving time, given as an instant or as a start plus minutes, into text with the name of
 * the time zone in brackets.
 */
import type { Instant } from "../../core/api/common";
import type { Locale } from "../../core/i18n/locale";
import { formatServingTime } from "../../core/time/almaty";
import { servingCopy } from "./servingCopy";

/** "05.01.2026, 19:30 (Алматы)" */
export const servingMoment = (at: Instant | null, locale: Locale): string =>
  `${formatServingTime(at, locale)} (${servingCopy[locale].timezone})`;

/**
 * `start` is in epoch milliseconds, so 30 minutes add 1,800,000 before the sum becomes an ISO
 * string; a NaN start makes `toISOString` throw.
 */
export const momentAfter = (start: number, minutes: number, locale: Locale): string =>
  servingMoment(new Date(start + minutes * 60_000).toISOString(), locale);
