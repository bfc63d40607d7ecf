/*
 * Prepares the cuisines for a strip of tiles from the counts of places. The two leading ones are
 * offered even with no places, the rest only if they have some.
 */
import type { CuisineCounts } from "../../../core/api/catalogue";
import type { CuisineCode } from "../../../core/api/content";
import type { Locale } from "../../../core/i18n/locale";
import { CUISINES, cuisineName } from "../cuisines";

/**
 * Null or undefined means that there are no counts to go by, which is not the same as a count of
 * zero.
 */
type Counts = CuisineCounts | null | undefined;

/** Always offered, and first. */
export const LEADING_CUISINES: readonly CuisineCode[] = ["kazakh", "uyghur"];

/** The two long Russian names may break in a narrow tile. */
export function cuisineRailName(code: CuisineCode, locale: Locale): string {
  // The soft hyphen is invisible unless the line breaks there.
  return cuisineName(code, locale).replace(/^(Центрально|Средиземно)/, "$1\u00ad");
}

/**
 * Null without counts; 0 if there are counts but this cuisine is not among them.
 */
export function cuisinePlaces(counts: Counts, code: CuisineCode): number | null {
  return counts ? (counts.cuisines?.find(({ cuisine }) => cuisine === code)?.places ?? 0) : null;
}

export function cuisinesWithPlaces(counts: Counts) {
  // Kazakh gets 0, Uyghur 1 and all others 2, so the others are ordered by places and, on a tie,
  // by their position in CUISINES.
  const rank = (code: CuisineCode) =>
    LEADING_CUISINES.includes(code) ? LEADING_CUISINES.indexOf(code) : LEADING_CUISINES.length;
  // `filter` makes a new array, so the sort leaves the caller's counts in their order.
  return (counts?.cuisines ?? [])
    .filter(({ places }) => places > 0)
    .sort(
      (a, b) =>
        rank(a.cuisine) - rank(b.cuisine) ||
        b.places - a.places ||
        CUISINES.indexOf(a.cuisine) - CUISINES.indexOf(b.cuisine),
    );
}

export function offeredCuisines(counts: Counts) {
  if (!counts) return [];
  // The leading pair is put in by hand to keep it at zero places, then removed from the sorted
  // rest so that it doesn't appear twice.
  return [
    ...LEADING_CUISINES.map((cuisine) => ({ cuisine, places: cuisinePlaces(counts, cuisine) ?? 0 })),
    ...cuisinesWithPlaces(counts).filter(({ cuisine }) => !LEADING_CUISINES.includes(cuisine)),
  ];
}
