/*
 * Joins the texts of the tabs into one object per locale. The entry and common texts are spread at
 * the top, so they are read as `c.loadError`, while a tab's texts sit under its key, as in
 * `c.settings.save`. A common text named like a tab would be replaced by that tab's object.
 */
import type { Locale } from "../../../core/i18n/locale";
import { addonsCopy } from "./addonsCopy";
import { commonCopy } from "./commonCopy";
import { devicesCopy } from "./devicesCopy";
import { floorCopy } from "./floorCopy";
import { journalCopy } from "./journal/journalCopy";
import { menuCopy } from "./menu/menuCopy";
import { paymentsCopy } from "./paymentsCopy";
import { promosCopy } from "./promosCopy";
import { reportsCopy } from "./reports/reportsCopy";
import { settingsCopy } from "./settingsCopy";
import { staffCopy } from "./staffCopy";
import { stockCopy } from "./stock/stockCopy";
import { tillEntryCopy } from "./tillEntryCopy";

/** Each tab's folder holds its share. */
const texts = (locale: Locale) => ({
  ...tillEntryCopy[locale],
  ...commonCopy[locale],
  floor: floorCopy[locale],
  menu: menuCopy[locale],
  addons: addonsCopy[locale],
  stock: stockCopy[locale],
  promos: promosCopy[locale],
  pay: paymentsCopy[locale],
  devices: devicesCopy[locale],
  staff: staffCopy[locale],
  settings: settingsCopy[locale],
  reports: reportsCopy[locale],
  journal: journalCopy[locale],
});

/**
 * Inferred from `texts`, so a tab added there reaches the components without a second declaration.
 */
export type TillTexts = ReturnType<typeof texts>;

/**
 * Built once at load, so a locale gives the same object each time.
 */
export const tillSetupCopy: Record<Locale, TillTexts> = { ru: texts("ru"), kk: texts("kk"), en: texts("en") };
