/*
 * Turns the stored occasion of a booking into a label in the reader's language by way of a fixed
 * table.
 */
import type { Locale } from "../../core/i18n/locale";

// The guests' application stores an occasion as its Russian text.
const bookingOccasions = new Map([
  ["Романтический ужин", { kk: "Романтикалық кешкі ас", en: "Romantic dinner" }],
  ["День рождения 🎂", { kk: "Туған күн 🎂", en: "Birthday 🎂" }],
  ["Деловая встреча", { kk: "Іскерлік кездесу", en: "Business meeting" }],
  ["Встреча с друзьями", { kk: "Достармен кездесу", en: "Meeting friends" }],
  ["Семейный ужин", { kk: "Отбасылық кешкі ас", en: "Family dinner" }],
]);

/**
 * The lookup needs the exact text, emoji included; an occasion that the table lacks is shown as
 * stored.
 */
export function bookingOccasionLabel(occasion: string, locale: Locale): string {
  return locale === "ru" ? occasion : (bookingOccasions.get(occasion)?.[locale] ?? occasion);
}
