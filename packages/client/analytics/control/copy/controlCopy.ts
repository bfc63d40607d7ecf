/*
 * Joins the finding texts and the switch texts of a locale into one object and hands it out by
 * locale.
 */
import type { Locale } from "../../../core/i18n/locale";
import { controlEn } from "./controlEn";
import { controlKk } from "./controlKk";
import { controlRu } from "./controlRu";
import { switchCopy } from "./switchCopy";

export { CONTROL_TERMS_VERSION } from "./controlTerms";

/**
 * The switch texts are spread last, so they would replace a same-named key.
 */
export const vorodazeControlCopy = {
  ru: { ...controlRu, ...switchCopy.ru },
  kk: { ...controlKk, ...switchCopy.kk },
  en: { ...controlEn, ...switchCopy.en },
};

export type ControlCopy = (typeof vorodazeControlCopy)[Locale];

export const controlWordsOf = (locale: Locale): ControlCopy => vorodazeControlCopy[locale];
