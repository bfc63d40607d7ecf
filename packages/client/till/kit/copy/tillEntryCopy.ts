/*
 * Gives the till's title and two refusals, switched off and no rights, in each language.
 */
import type { Locale } from "../../../core/i18n/locale";

/**
 * The full `Record` makes a missing locale or a missing text a type error.
 */
export const tillEntryCopy: Record<Locale, Record<"title" | "off" | "noRights", string>> = {
  ru: {
    title: "Касса Tavo",
    off: "Касса Tavo в этой среде пока выключена.",
    noRights: "Кассу настраивают администратор и менеджер места.",
  },
  kk: {
    title: "Tavo кассасы",
    off: "Бұл ортада Tavo кассасы әзірге өшірулі.",
    noRights: "Кассаны әкімші мен мекеме менеджері баптайды.",
  },
  en: {
    title: "Tavo POS",
    off: "Tavo POS is switched off in this environment for now.",
    noRights: "The POS is set up by an admin or the venue's manager.",
  },
};
