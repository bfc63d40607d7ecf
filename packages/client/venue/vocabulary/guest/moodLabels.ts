/*
 * Turns a venue's noise level and vibe into words for the reader's locale. Both go through
 * labelKey and findLabel, so case, underscores and extra spaces don't matter, and a label in any
 * of the three languages finds its row.
 */
import type { Locale } from "../../../core/i18n/locale";
import { cleanPlaceText, findLabel, type LabelTable, labelKey, type PlaceText } from "../placeLabels";

export const noiseLabels: LabelTable = {
  low: ["Тихо", "Тыныш", "Quiet"],
  medium: ["Умеренный шум", "Орташа шу", "Moderate noise"],
  high: ["Шумно", "Шулы", "Noisy"],
};

/**
 * Keys are whole Russian phrases in the form labelKey produces, so a new key must be lower case
 * with single spaces.
 */
export const vibeLabels: LabelTable = {
  "быстро и без формальностей": ["Быстро и без формальностей", "Жылдам әрі еркін", "Quick and casual"],
  "вечер, музыка и напитки": ["Вечер, музыка и напитки", "Кеш, музыка және сусындар", "Evenings, music and drinks"],
  "для ужина и встреч": ["Для ужина и встреч", "Кешкі ас пен кездесулерге", "For dinners and get-togethers"],
  "кофе и спокойные встречи": ["Кофе и спокойные встречи", "Кофе және жайлы кездесулер", "Coffee and quiet catch-ups"],
  "повседневное место": ["Повседневное место", "Күнделікті орын", "Everyday spot"],
};

export function noiseLabel(text: PlaceText, locale: Locale): string | null {
  return findLabel(noiseLabels, labelKey(text), locale);
}

/**
 * An unlisted vibe is shown as written, whereas an unlisted noise level gives null.
 */
export function vibeLabel(text: PlaceText, locale: Locale): string | null {
  return findLabel(vibeLabels, labelKey(text), locale) ?? cleanPlaceText(text);
}
