/*
 * Turns a raw catalogue venue into the texts a guest reads in one locale. Each field is cleaned of
 * placeholders or looked up in a label table, then falls back step by step from the localised text
 * to the base one. What remains unknown becomes null or is left out of a list, except the location
 * label, which ends in a fixed text, and the name, which is required.
 */
import type { Locale } from "../../../core/i18n/locale";
import { districtLabel } from "../districtLabel";
import { featureLabel } from "../featureLabel";
import { occasionLabel } from "../occasionLabel";
import { cleanPlaceText, type PlaceText } from "../placeLabels";
import { cuisineLabel } from "./cuisineLabel";
import { noiseLabel, vibeLabel } from "./moodLabels";
import { placeMissingLabels } from "./placeUiCopy";

type Translated = "name" | "branch_title" | "cuisine" | "vibe" | "hook";
/**
 * Builds keys such as name_en and hook_kk from the translated fields; district and noise_level
 * have one form, as their labels come from tables.
 */
type Texts = Partial<Record<Translated | `${Translated}_${"kk" | "en"}` | "district" | "noise_level", PlaceText>>;
type CataloguePlace = Texts & Partial<Record<"features" | "occasions", readonly string[] | null>>;

/**
 * Both "summer terrace" and "summer_terrace" are needed, because the lookup trims and lower-cases
 * but doesn't turn underscores into spaces.
 */
const TERRACES = [
  "terrace",
  "veranda",
  "summer terrace",
  "summer_terrace",
  "терраса",
  "летняя терраса",
  "веранда",
  "летняя веранда",
  "терраса бар",
  "жазғы терраса",
  "жазғы веранда",
];

export const PLACE_OCCASIONS = [
  "date",
  "friends",
  "business",
  "dance",
  "dinner",
  "coffee",
  "breakfast",
  "bar",
  "food",
  "family",
  "karaoke",
  "lounge",
  "nature",
  "banquet",
  "special",
] as const;

/**
 * Gives null outside English, so callers can chain the base text with ??.
 */
const english = (text: PlaceText, locale: Locale) => (locale === "en" ? cleanPlaceText(text) : null);

/**
 * The base name is returned untouched, without cleaning.
 */
export function placeName(place: Texts & { name: string }, locale: Locale): string {
  return english(place.name_en, locale) ?? place.name;
}

export function placeHoursText(
  hours: { raw?: unknown; raw_en?: unknown } | null | undefined,
  locale: Locale = "ru",
): string | null {
  // The hours arrive as unknown, so a non-string such as 5 counts as missing and can't reach trim.
  const text = (value: unknown) => (typeof value === "string" ? value : null);
  return english(text(hours?.raw_en), locale) ?? cleanPlaceText(text(hours?.raw));
}

export function placeBranchTitle(place: Texts, locale: Locale): string | null {
  return english(place.branch_title_en, locale) ?? cleanPlaceText(place.branch_title);
}

export function placeLocationLabel(district: PlaceText, otherwise: PlaceText, locale: Locale): string {
  return districtLabel(district, locale) ?? cleanPlaceText(otherwise) ?? placeMissingLabels[locale].district;
}

export function placeCuisineLabel(place: Texts, locale: Locale): string | null {
  // Russian also passes the English text, which cuisineLabel disregards for that locale.
  return cuisineLabel(place.cuisine, locale, locale === "kk" ? place.cuisine_kk : place.cuisine_en);
}

export function hasTerraceFeature(features: CataloguePlace["features"]): boolean {
  return (features ?? []).some((feature) => TERRACES.includes(feature.trim().toLowerCase()));
}

export function presentPlace(place: CataloguePlace, locale: Locale) {
  // flatMap drops texts without a label, and the Set merges codes that share one, keeping the
  // first position.
  const labels = (texts: CataloguePlace["features"], label: typeof featureLabel) => [
    ...new Set((texts ?? []).flatMap((text) => label(text, locale) ?? [])),
  ];
  // The || chains let an unusable translation, whether false or null, fall through to the base
  // text.
  return {
    cuisine: placeCuisineLabel(place, locale),
    district: districtLabel(place.district, locale),
    noise: noiseLabel(place.noise_level, locale),
    vibe: vibeLabel((locale === "kk" && cleanPlaceText(place.vibe_kk)) || place.vibe, locale),
    hook: (locale !== "ru" && cleanPlaceText(place[`hook_${locale}`])) || cleanPlaceText(place.hook),
    features: labels(place.features, featureLabel),
    occasions: labels(place.occasions, occasionLabel),
  };
}
