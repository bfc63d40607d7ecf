import { comma, grouped, round } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";

export const count = (n: number): string => grouped(round(n, "away"));

/** At most one decimal: "4,3", "7". */
export const decimal = (x: number, locale: Locale): string => comma(String(round(x * 10, "up") / 10), locale);

/** Thousandths of a unit, with at most two decimals below 10 and one from there. */
export function amount(milli: number, locale: Locale): string {
  const value = milli / 1000;
  return comma(String(Number(value.toFixed(Math.abs(value) < 10 ? 2 : 1))), locale);
}

/** Whole tenge; the sign never wraps away from its number. */
export const money = (minor: number): string => `${grouped(round(minor / 100, "up"))}\u00a0₸`;
