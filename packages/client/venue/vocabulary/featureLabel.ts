/*
 * Translates a feature of a place by the same route as the districts: key, aliases, label, and
 * failing that the readable text itself.
 */
import type { Locale } from "../../core/i18n/locale";
import { type Aliases, findLabel, type LabelTable, labelKey, type PlaceText, readableText } from "./placeLabels";

/**
 * Keys are a mix of English and Russian. The summer terrace has its own row, apart from the plain
 * one, under a Russian key.
 */
export const featureLabels: LabelTable = {
  terrace: ["Терраса", "Терраса", "Terrace"],
  veranda: ["Веранда", "Веранда", "Veranda"],
  "летняя терраса": ["Летняя терраса", "Жазғы терраса", "Summer terrace"],
  "летняя веранда": ["Летняя веранда", "Жазғы веранда", "Summer veranda"],
  "live music": ["Живая музыка", "Жанды музыка", "Live music"],
  parking: ["Парковка", "Тұрақ", "Parking"],
  wifi: ["Wi-Fi", "Wi-Fi", "Wi-Fi"],
  "kids area": ["Детская зона", "Балалар аймағы", "Kids' area"],
};

/**
 * An alias has to name a key exactly as the table spells it, hence "summer terrace" leading to a
 * Russian one.
 */
export const featureAliases: Aliases = {
  терраса: "terrace",
  "терраса бар": "terrace",
  веранда: "veranda",
  "summer terrace": "летняя терраса",
  "живая музыка": "live music",
  парковка: "parking",
  "wi-fi": "wifi",
  "детская зона": "kids area",
};

export function featureLabel(text: PlaceText, locale: Locale): string | null {
  return findLabel(featureLabels, labelKey(text), locale, featureAliases) ?? readableText(text);
}
