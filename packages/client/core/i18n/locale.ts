/**
 * Adding a code here widens the type, and the Record tables then demand its entry.
 */
export const LOCALES = ["ru", "kk", "en"] as const;

export type Locale = (typeof LOCALES)[number];

export const LOCALE_LABELS: Record<Locale, string> = { ru: "RU", kk: "ҚАЗ", en: "EN" };

export function isLocale(value: unknown): value is Locale {
  return LOCALES.some((locale) => locale === value);
}
