import type { Locale } from "../../../core/i18n/locale";
import { devicesCopy } from "../devices/devicesCopy";
import { commonCopy } from "./commonCopy";
import { tillEntryCopy } from "./tillEntryCopy";

/** Each tab's folder holds its share. */
const texts = (locale: Locale) => ({
  ...tillEntryCopy[locale],
  ...commonCopy[locale],
  devices: devicesCopy[locale],
});

export type TillTexts = ReturnType<typeof texts>;

export const tillSetupCopy: Record<Locale, TillTexts> = { ru: texts("ru"), kk: texts("kk"), en: texts("en") };
