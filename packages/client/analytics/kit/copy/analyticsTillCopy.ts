import type { Locale } from "../../../core/i18n/locale";
import { salesPagesEn } from "./salesPagesEn";
import { salesPagesKk } from "./salesPagesKk";
import { salesPagesRu } from "./salesPagesRu";
import { stockEn } from "./stockEn";
import { stockKk } from "./stockKk";
import { stockRu } from "./stockRu";
import { tillEn } from "./tillEn";
import { tillKk } from "./tillKk";
import { tillRu } from "./tillRu";

const ru = { ...tillRu, ...salesPagesRu, ...stockRu };

export type AnalyticsTillCopy = typeof ru;

/** The words of the pages that the till feeds, put together from one file to an area and language. */
export const vorodazeAnalyticsTillCopy: Record<Locale, AnalyticsTillCopy> = {
  ru,
  kk: { ...tillKk, ...salesPagesKk, ...stockKk },
  en: { ...tillEn, ...salesPagesEn, ...stockEn },
};
