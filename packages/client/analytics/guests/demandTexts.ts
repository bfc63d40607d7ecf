/*
 * Puts demand figures into words: shareLabel turns a raw key into a name according to its kind,
 * and demandAnswer uses it for a one-line answer about the first occasion.
 */
import type { DemandNearby } from "../../core/api/reports/analytics";
import type { Locale } from "../../core/i18n/locale";
import { budgetBandLabel } from "../../venue/vocabulary/budgetBandLabel";
import { cuisineName, isCuisine } from "../../venue/vocabulary/cuisines";
import { occasionLabel } from "../../venue/vocabulary/occasionLabel";
import { demandNearbyCopy } from "./demandNearbyCopy";

export type ShareKind = "occasions" | "bands" | "cuisines";

export function shareLabel(kind: ShareKind, key: string, locale: Locale): string {
  if (kind === "occasions") return occasionLabel(key, locale) ?? key;
  // Band keys arrive as strings and are looked up by number.
  if (kind === "bands") return budgetBandLabel(Number(key), locale);
  return isCuisine(key) ? cuisineName(key, locale, "full") : key;
}

export function demandAnswer({ locale }: { locale: Locale }, { enough, occasions }: DemandNearby): string {
  const texts = demandNearbyCopy[locale];
  // Nothing is sorted here: the first entry is taken as the most wanted, so the list must come in
  // that order. An empty or absent list gives the "few" text, even with `enough` set.
  const first = occasions?.[0];
  return enough && first ? texts.answer(shareLabel("occasions", first.key, locale), first.percent) : texts.few;
}
