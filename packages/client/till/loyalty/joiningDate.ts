/*
 * Writes an instant as day, month and year, with slashes in English and dots otherwise, or a dash
 * if it can't be read.
 */
import type { Instant } from "../../core/api/common";
import type { Locale } from "../../core/i18n/locale";

/** The day on the device's own calendar. */
export function joiningDate(at: Instant, locale: Locale): string {
  const date = new Date(at);
  if (Number.isNaN(date.getTime())) return "—";
  return [date.getDate(), date.getMonth() + 1, date.getFullYear()]
    .map((part) => String(part).padStart(2, "0"))
    .join(locale === "en" ? "/" : ".");
}
