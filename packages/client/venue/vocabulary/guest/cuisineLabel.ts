import type { Locale } from "../../../core/i18n/locale";
import { cleanPlaceText, findLabel, labelKey, type PlaceText, readableText } from "../placeLabels";
import { cuisineAliases, cuisineLabels } from "./cuisineLabels";

/** `localised` is the catalogue's own Kazakh or English text: its pieces are shown even without a label. */
export function cuisineLabel(raw: PlaceText, locale: Locale, localised?: PlaceText): string | null {
  const own = locale === "ru" ? null : cleanPlaceText(localised);
  const labels = (own ?? cleanPlaceText(raw) ?? "").split(/[,;|]/).map((piece) => {
    const asWritten = own ? cleanPlaceText(piece) : readableText(piece);
    return findLabel(cuisineLabels, labelKey(piece), locale, cuisineAliases) ?? asWritten?.replaceAll("_", " ");
  });
  return [...new Set(labels)].filter(Boolean).join(", ") || null;
}
