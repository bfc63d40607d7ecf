/*
 * Finds up to six places whose name contains the search text, ignoring case by the locale's rules;
 * a blank search finds none.
 */
import type { MyPlace } from "../../core/api/venues";
import type { Locale } from "../../core/i18n/locale";

const MOST_MATCHES = 6;

export function matchingPlaces(places: readonly MyPlace[], search: string, locale: Locale): MyPlace[] {
  const wanted = search.trim().toLocaleLowerCase(locale);
  if (!wanted) return [];
  return places.filter(({ name }) => name.toLocaleLowerCase(locale).includes(wanted)).slice(0, MOST_MATCHES);
}
