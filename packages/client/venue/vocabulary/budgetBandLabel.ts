import type { Locale } from "../../core/i18n/locale";

export const budgetBands = {
  ru: ["до 8 000 ₸", "8 000–15 000 ₸", "15 000–25 000 ₸", "от 25 000 ₸"],
  kk: ["8 000 ₸ дейін", "8 000–15 000 ₸", "15 000–25 000 ₸", "25 000 ₸ бастап"],
  en: ["up to 8 000 ₸", "8 000–15 000 ₸", "15 000–25 000 ₸", "25 000 ₸ and up"],
} as const;

/** Bands go from 1 to 4; anything else reads as the first. */
export function budgetBandLabel(band: number, locale: Locale): string {
  return budgetBands[locale][band - 1] ?? budgetBands[locale][0];
}
