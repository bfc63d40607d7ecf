import type { Locale } from "../i18n/locale";

/** A whole number in groups of three: "1 234 567" with no-break spaces, in every language. */
export function grouped(n: number): string {
  return String(n).replace(/\B(?=(\d{3})+$)/g, "\u00a0");
}

/** To the nearest whole number; halves go "up" (-2.5 gives -2) or "away" from zero (-3). */
export function round(x: number, halves: "up" | "away"): number {
  const whole = halves === "away" && x < 0 ? -Math.round(-x) : Math.round(x);
  return whole === 0 ? 0 : whole; // never -0
}

export function comma(text: string, locale: Locale): string {
  return locale === "en" ? text : text.replace(".", ",");
}

/** A whole count of parts as a decimal without trailing zeros: (1250, 2) gives "12.5". */
function scaledText(value: number, places: number, locale: Locale): string {
  const digits = String(Math.abs(value)).padStart(places + 1, "0");
  const rest = digits.slice(-places).replace(/0+$/, "");
  const text = digits.slice(0, -places) + (rest && `.${rest}`);
  return comma(value < 0 ? `-${text}` : text, locale);
}

/** Thousandths of a unit: 1005 gives "1,005". */
export function milliText(milli: number, locale: Locale): string {
  return scaledText(milli, 3, locale);
}

/** Basis points, without the sign: 1250 gives "12,5". */
export function percentText(bp: number, locale: Locale): string {
  return scaledText(bp, 2, locale);
}

/** A typed whole number of at most `digits` digits; blanks between the digits don't count. */
export function readWhole(text: string, digits: number, max: number): number | null {
  const typed = text.replace(/\s/g, "");
  if (!/^\d+$/.test(typed) || typed.length > digits) return null;
  const value = Number(typed);
  return value <= max ? value : null;
}

/** A typed decimal in units of its last place: ("12,5", 3, 2) gives 1250. */
export function readScaled(text: string, digits: number, places: number): number | null {
  const [, whole, rest = ""] = /^(\d+)(?:[.,](\d+))?$/.exec(text.trim()) ?? [];
  if (!whole || whole.length > digits || rest.length > places) return null;
  return Number(whole + rest.padEnd(places, "0"));
}

/** A typed sum in tiyn. A pasted one may bring its blanks and its sign: "1 600,50 ₸". */
export function readTiyn(text: string, digits: number): number | null {
  return readScaled(text.replace(/[\s₸]/g, ""), digits, 2);
}

/** A typed sum of whole tenge, in tiyn: "1 600,00" is one, "1 600,50" is not. `max` is in tenge. */
export function readWholeTenge(text: string, digits: number, max: number): number | null {
  const minor = readTiyn(text, digits);
  return minor !== null && minor % 100 === 0 && minor <= max * 100 ? minor : null;
}
