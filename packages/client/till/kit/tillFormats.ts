import { comma, grouped, percentText, readScaled, readWholeTenge, round } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import { formatTenge } from "../../venue/vocabulary/formatTenge";

export { milliText, percentText as formatPercent } from "../../core/format/numbers";

export const isBlank = (text: string) => text.trim() === "";

// Sums are typed in whole tenge and kept in tiyn.
export const readOwnPrice = (text: string) => readWholeTenge(text, 7, 1_000_000);
export const readTenge = (text: string) => (isBlank(text) ? 0 : readOwnPrice(text));
export const readSum = (text: string) => readWholeTenge(text, 8, 10_000_000);

/** In whole tenge. */
export const minorText = (minor: number) => formatTenge(round(minor / 100, "up"));
export const stockMoney = minorText;

/** For a line that wraps: the sign stays with its number. */
export const keepingSums = (line: string) => line.replace(/ (?=[₸%])/g, "\u00a0");

/** Shows tiyn where there are any. */
export function priceText(minor: number, locale: Locale): string;
export function priceText(minor: number | null | undefined, locale: Locale): string | null;
export function priceText(minor: number | null | undefined, locale: Locale): string | null {
  if (minor == null) return null;
  const rest = Math.abs(minor) % 100;
  if (rest === 0) return minorText(minor);
  const tenge = grouped(Math.trunc(Math.abs(minor) / 100));
  return `${minor < 0 ? "-" : ""}${comma(`${tenge}.${String(rest).padStart(2, "0")}`, locale)} ₸`;
}

const within = (value: number | null, lowest: number, highest: number) =>
  value !== null && value >= lowest && value <= highest ? value : null;

/** Basis points, as are the limits. */
export const parsePercent = (text: string, lowest: number, highest: number) =>
  within(readScaled(text, 3, 2), lowest, highest);

export const parseLossBp = (text: string) => (isBlank(text) ? 0 : within(readScaled(text, 2, 2), 0, 9000));

export const lossPercentText = (bp: number | null | undefined, locale: Locale) => (bp ? percentText(bp, locale) : "");

export const parseMilli = (text: string, zeroAllowed = false) =>
  within(readScaled(text, 9, 3), zeroAllowed ? 0 : 1, Number.POSITIVE_INFINITY);

export const NAME_LENGTH = 40;

/** A name of 1 to 40 characters, without the blanks around it. */
export const readName = (text: string) => (isBlank(text) || text.trim().length > NAME_LENGTH ? null : text.trim());
