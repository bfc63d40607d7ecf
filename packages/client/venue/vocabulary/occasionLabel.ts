/*
 * Names the occasions of a visit in three languages. A text is matched by its code or by any of
 * its labels, so "Свидание" finds the date row and reads "Кездесу" in Kazakh. Unknown occasions
 * give null, and callers drop them.
 */
import type { Locale } from "../../core/i18n/locale";
import { findLabel, type LabelTable, labelKey, type PlaceText } from "./placeLabels";

/**
 * "vorodaze" repeats the texts of "business", so presentPlace shows a venue with both codes one
 * label.
 */
export const occasionLabels: LabelTable = {
  dinner: ["Ужин", "Кешкі ас", "Dinner"],
  coffee: ["Кофе", "Кофе", "Coffee"],
  bar: ["Бар", "Бар", "Bar"],
  special: ["Особый повод", "Ерекше жағдай", "Special occasion"],
  date: ["Свидание", "Кездесу", "Date"],
  friends: ["С друзьями", "Достармен", "With friends"],
  business: ["Деловая встреча", "Іскерлік кездесу", "Business meeting"],
  vorodaze: ["Деловая встреча", "Іскерлік кездесу", "Business meeting"],
  dance: ["Танцы", "Би", "Dancing"],
  food: ["Поесть", "Тамақтану", "Grab a bite"],
  karaoke: ["Караоке", "Караоке", "Karaoke"],
  family: ["С семьёй", "Отбасымен", "With family"],
  nature: ["На природе", "Табиғат аясында", "Outdoors"],
  breakfast: ["Завтрак", "Таңғы ас", "Breakfast"],
  brunch: ["Бранч", "Бранч", "Brunch"],
  lunch: ["Обед", "Түскі ас", "Lunch"],
  lounge: ["Лаунж", "Лаунж", "Lounge"],
  banquet: ["Банкет", "Банкет", "Banquet"],
};

export function occasionLabel(text: PlaceText, locale: Locale): string | null {
  return findLabel(occasionLabels, labelKey(text), locale);
}
