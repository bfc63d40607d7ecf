/*
 * Small formatters for the console: times and days by the almaty clock, counts, place names and
 * lists of labels.
 */
import { dotted } from "../core/format/joined";
import { labelOf } from "../core/format/labelOf";
import { grouped } from "../core/format/numbers";
import { shortDayLabel } from "../core/format/shortDayLabel";
import type { Locale } from "../core/i18n/locale";
import { almaty } from "../core/time/almaty";

export const formatTime = (moment: string, _locale: Locale): string => almaty(moment).clock;

export function formatMoment(moment: string, locale: Locale): string {
  return `${shortDayLabel(almaty(moment).day, locale)}, ${formatTime(moment, locale)}`;
}

/** Up to three decimals; Kazakh is written as Russian. */
export function formatCount(count: number, locale: Locale): string {
  // 1234.5678 is rounded to 1234.568 and split into "1234" and "568", giving 1,234.568 in English
  // and a comma before the decimals elsewhere. The sign is taken off first and put back in front
  // of the grouped digits.
  const [whole, rest] = String(Math.round(Math.abs(count) * 1000) / 1000).split(".");
  const digits = (count < 0 ? "-" : "") + grouped(Number(whole));
  const parts = [locale === "en" ? digits.replace(/\u00a0/g, ",") : digits, rest];
  // A whole number has no second part, and the filter drops it, so 2 stays "2". The string "0" is
  // truthy and is kept.
  return parts.filter(Boolean).join(locale === "en" ? "." : ",");
}

type Placed = { name?: string | null; place_name: string; branch_title?: string | null };

/**
 * The fallback to place_name is for a null or absent name; an empty one is kept.
 */
export const placeLine = ({ name, place_name, branch_title }: Placed): string =>
  dotted(name ?? place_name, branch_title);

export const labelsOf = (labels: Readonly<Record<string, string>>, codes: readonly string[]): string =>
  codes.map((code) => labelOf(labels, code)).join(", ");
