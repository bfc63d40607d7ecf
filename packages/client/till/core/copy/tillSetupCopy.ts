/*
 * Joins the texts of the till's setup into one object per language. The entry and common texts lie
 * at the top level and each tab's texts under a key of their own. Spreads come first, so a tab's
 * key would win over a common text of the same name.
 */
import type { Locale } from "../../../core/i18n/locale";
import { addonsCopy } from "../../catalogue/addOns/addonsCopy";
import { journalCopy } from "../../catalogue/journal/journalCopy";
import { menuCopy } from "../../catalogue/menu/menuCopy";
import { paymentsCopy } from "../../catalogue/payments/paymentsCopy";
import { promosCopy } from "../../catalogue/promotions/promosCopy";
import { reportsCopy } from "../../catalogue/reports/reportsCopy";
import { stockCopy } from "../../catalogue/stock/stockCopy";
import { staffCopy } from "../../staff/people/staffCopy";
import { devicesCopy } from "../devices/devicesCopy";
import { floorCopy } from "../floor/floorCopy";
import { settingsCopy } from "../settings/settingsCopy";
import { commonCopy } from "./commonCopy";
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
 * Derived from the function, so a new share of texts reaches the type by itself.
 */
export type TillTexts = ReturnType<typeof texts>;

/**
 * Built once on import; `Record<Locale, …>` demands an entry for each language.
 */
export const tillSetupCopy: Record<Locale, TillTexts> = { ru: texts("ru"), kk: texts("kk"), en: texts("en") };
