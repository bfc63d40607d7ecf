import { getLocales } from "expo-localization";
import { isLocale, type Locale } from "./locale";

function dateFormatLocale(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().locale;
  } catch {
    return "";
  }
}

export function deviceLocale(): Locale {
  const tags = [...getLocales().map((locale) => locale.languageTag), dateFormatLocale()];
  const languages = tags.map((tag) => tag.toLowerCase().split(/[-_]/)[0]);
  return languages.find(isLocale) ?? "ru";
}
