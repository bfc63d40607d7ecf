/*
 * The texts are loaded with the module, so a lookup needs neither waiting nor state.
 */
import { commonTexts } from "./commonTexts";
import type { Locale } from "./locale";
import type { CommonTexts } from "./ru";

const textOf = (locale: Locale, key: keyof CommonTexts): string => commonTexts[locale][key];

export function useCommonTexts(): typeof textOf {
  return textOf;
}
