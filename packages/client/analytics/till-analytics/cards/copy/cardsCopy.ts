/*
 * Joins the shared card-kind wording with the cards' own for each language, the latter winning on
 * equal keys; the Russian copy sets the type for the others.
 */
import type { Locale } from "../../../../core/i18n/locale";
import { cardKindsCopy } from "../../../kit/copy/cardKindsCopy";
import { cardsEn } from "./cardsEn";
import { cardsKk } from "./cardsKk";
import { cardsRu } from "./cardsRu";

const ru = { ...cardKindsCopy.ru, ...cardsRu };

export const vorodazeAnalyticsCardsCopy: Record<Locale, typeof ru> = {
  ru,
  kk: { ...cardKindsCopy.kk, ...cardsKk },
  en: { ...cardKindsCopy.en, ...cardsEn },
};

export const cardsWords = ({ locale }: { locale: Locale }) => vorodazeAnalyticsCardsCopy[locale];
