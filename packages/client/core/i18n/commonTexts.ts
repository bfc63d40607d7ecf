/*
 * Joins the three languages; the Record type demands a complete set per locale.
 */
import { en } from "./en";
import { kk } from "./kk";
import type { Locale } from "./locale";
import { type CommonTexts, ru } from "./ru";

export const commonTexts: Record<Locale, CommonTexts> = { ru, kk, en };
