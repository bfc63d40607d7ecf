/*
 * Picks the first supported language: "pt-BR", "en-US" gives "en". The date format's locale counts
 * only when no device language is known.
 */
import { deviceLanguages } from "./deviceLanguages";
import { isLocale, type Locale } from "./locale";

function dateFormatLanguage(): string[] {
  try {
    return [Intl.DateTimeFormat().resolvedOptions().locale];
  } catch {
    return [];
  }
}

const firstKnown = (tags: readonly string[]) => tags.map((tag) => tag.toLowerCase().split(/[-_]/)[0]).find(isLocale);

export function deviceLocale(): Locale {
  return firstKnown(deviceLanguages()) ?? firstKnown(dateFormatLanguage()) ?? "ru";
}
