/*
 * Maps each locale to its console texts, shaped after the English ones.
 */
import type { Locale } from "../../core/i18n/locale";
import { en } from "./en";
import { kk } from "./kk";
import { ru } from "./ru";

export type ManageTexts = typeof en;

export const manageCopy: Record<Locale, ManageTexts> = { ru, kk, en };
