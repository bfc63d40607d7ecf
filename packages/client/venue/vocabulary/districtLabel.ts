/*
 * Translates the district of a place, which may be written in several ways, into the language of
 * the reader. The text is reduced to a key and looked up with the help of the aliases; a district
 * without a label is shown as readable text, or as null if there is none.
 */
import type { Locale } from "../../core/i18n/locale";
import { type Aliases, findLabel, type LabelTable, labelKey, type PlaceText, readableText } from "./placeLabels";

/**
 * Each row is Russian, Kazakh, English, in that order.
 */
export const districtLabels: LabelTable = {
  medeu: ["Медеуский район", "Медеу ауданы", "Medeu district"],
  bostandyk: ["Бостандыкский район", "Бостандық ауданы", "Bostandyk district"],
  almaly: ["Алмалинский район", "Алмалы ауданы", "Almaly district"],
  auezov: ["Ауэзовский район", "Әуезов ауданы", "Auezov district"],
  turksib: ["Турксибский район", "Түрксіб ауданы", "Turksib district"],
  zhetysu: ["Жетысуский район", "Жетісу ауданы", "Zhetysu district"],
  nauryzbay: ["Наурызбайский район", "Наурызбай ауданы", "Nauryzbay district"],
  alatau: ["Алатауский район", "Алатау ауданы", "Alatau district"],
};

/**
 * Values must be keys of `districtLabels`. Russian forms stand without "район", which is cut off
 * before the lookup; "ауданы" is not, so Kazakh names are listed with and without it.
 */
export const districtAliases: Aliases = {
  медеуский: "medeu",
  "медеу ауданы": "medeu",
  медеу: "medeu",
  medeusky: "medeu",
  бостандыкский: "bostandyk",
  "бостандық ауданы": "bostandyk",
  бостандық: "bostandyk",
  алмалинский: "almaly",
  "алмалы ауданы": "almaly",
  алмалы: "almaly",
  ауэзовский: "auezov",
  "әуезов ауданы": "auezov",
  әуезов: "auezov",
  турксибский: "turksib",
  "түрксіб ауданы": "turksib",
  түрксіб: "turksib",
  жетысуский: "zhetysu",
  "жетісу ауданы": "zhetysu",
  жетісу: "zhetysu",
  наурызбайский: "nauryzbay",
  "наурызбай ауданы": "nauryzbay",
  наурызбай: "nauryzbay",
  алатауский: "alatau",
  "алатау ауданы": "alatau",
  алатау: "alatau",
};

export function districtLabel(text: PlaceText, locale: Locale): string | null {
  // "медеуский район" becomes "медеуский", which the aliases lead to "medeu". Only a closing "
  // район" is cut.
  const key = labelKey(text).replace(/ район$/, "");
  return findLabel(districtLabels, key, locale, districtAliases) ?? readableText(text);
}
