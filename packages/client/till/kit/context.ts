import type { Locale } from "../../core/i18n/locale";
import type { TillTexts } from "./copy/tillSetupCopy";

/** What the hub hands to every tab. It is made anew only when one of its fields changes. */
export type TillSetupContext = {
  placeId: string;
  managerId: string;
  token: string;
  c: TillTexts;
  locale: Locale;
  /** there is room for two columns */
  wide: boolean;
  stock: boolean;
  promos: boolean;
  guestOrders: boolean;
  delivery: boolean;
  loyalty: boolean;
  work: boolean;
  kiosk: boolean;
  kaspiTerminal: boolean;
  training: boolean;
};

/** What it takes to put a record into words. */
export type Words = Pick<TillSetupContext, "c" | "locale">;

export type TabProps = { ctx: TillSetupContext };

/** `report` says whether the tab holds unsaved changes: the leave guard asks then. */
export type EditingTabProps = TabProps & { report: (dirty: boolean) => void };

/** The ways from a tab to other pages; one is missing where the account can't go there. */
export type TillLinks = { openTables: () => void; openMenu?: () => void; venueTitle?: boolean };
