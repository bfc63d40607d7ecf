/*
 * Picks the texts of the reports section by locale; the Russian object sets the type the others
 * must match.
 */
import type { Locale } from "../../../core/i18n/locale";
import { sectionEn } from "./sectionEn";
import { sectionKk } from "./sectionKk";
import { sectionRu } from "./sectionRu";

export type AnalyticsCopy = typeof sectionRu;

export const vorodazeAnalyticsCopy: Record<Locale, AnalyticsCopy> = { ru: sectionRu, kk: sectionKk, en: sectionEn };
