/*
 * Merges both sets of texts for each locale; where they share a key, the POS text wins, being
 * spread last.
 */
import type { Locale } from "../i18n/locale";
import { type PortalTexts, portalCopy } from "./portalCopy";
import { type PosOperationsTexts, posOperationsCopy } from "./posOperationsCopy";

export const portalAndPosCopy: Record<Locale, PortalTexts & PosOperationsTexts> = {
  ru: { ...portalCopy.ru, ...posOperationsCopy.ru },
  kk: { ...portalCopy.kk, ...posOperationsCopy.kk },
  en: { ...portalCopy.en, ...posOperationsCopy.en },
};
