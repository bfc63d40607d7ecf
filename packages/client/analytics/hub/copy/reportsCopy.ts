/*
 * Gathers the report texts by locale; the English object sets the type that Russian and Kazakh
 * must satisfy.
 */
import type { Locale } from "../../../core/i18n/locale";
import { reportsEn } from "./reportsEn";
import { reportsKk } from "./reportsKk";
import { reportsRu } from "./reportsRu";

export type ReportsCopy = typeof reportsEn;

export const vorodazeReportsCopy: Record<Locale, ReportsCopy> = { ru: reportsRu, kk: reportsKk, en: reportsEn };

export const reportsWords = ({ locale }: { locale: Locale }): ReportsCopy => vorodazeReportsCopy[locale];
