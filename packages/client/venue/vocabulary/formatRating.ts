/*
 * Writes a rating with exactly one decimal, in the manner of the given language.
 */
import { comma } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";

export function formatRating(value: number, locale: Locale): string {
  // 4.25 becomes 42.5, then 43, then "4.3"; `toFixed` keeps the zero of "4.0".
  return comma((Math.round(value * 10) / 10).toFixed(1), locale);
}
