/*
 * Assigns to each tab code the component that fills its panel, which TabPanel looks up by the
 * code. The imports are static, so the code of every tab arrives together with the setup page that
 * LazyTillSetup fetches.
 */
import type { ComponentType } from "react";
import { TillSetupAddons } from "../addOns/TillSetupAddons";
import { TillSetupApi } from "../api/TillSetupApi";
import { TillSetupDelivery } from "../delivery/TillSetupDelivery";
import { TillSetupDevices } from "../devices/TillSetupDevices";
import { TillSetupFinance } from "../finance/TillSetupFinance";
import { TillSetupFloor } from "../floor/TillSetupFloor";
import { TillSetupJournal } from "../journal/TillSetupJournal";
import type { EditingTabProps, TillLinks } from "../kit/context";
import { TillSetupLoyalty } from "../loyalty/TillSetupLoyalty";
import { TillSetupMenu } from "../menu/TillSetupMenu";
import { TillSetupPay } from "../pay/TillSetupPay";
import { TillSetupPayments } from "../payments/TillSetupPayments";
import { TillSetupPromos } from "../promotions/TillSetupPromos";
import { TillSetupReports } from "../reports/TillSetupReports";
import { TillSetupSchedule } from "../schedule/TillSetupSchedule";
import { TillSetupSettings } from "../settings/TillSetupSettings";
import { TillSetupStaff } from "../staff/TillSetupStaff";
import { TillSetupStock } from "../stock/TillSetupStock";
import { TillSetupWork } from "../work/TillSetupWork";
import type { TillTab } from "./tillTabs";

/**
 * The Record type demands an entry for every TillTab and rejects unknown ones, so a new code in
 * TILL_TABS doesn't compile until it has a component here. All components are given the same
 * props, and one that needs fewer, such as TillSetupJournal with its `ctx`, still fits. The order
 * here has no effect, as the bar follows TILL_TABS. Mind the two similar entries: `pay` is
 * TillSetupPay, while TillSetupPayments belongs to `service`.
 */
export const tabContents: Record<TillTab, ComponentType<EditingTabProps & TillLinks>> = {
  floor: TillSetupFloor,
  menu: TillSetupMenu,
  addons: TillSetupAddons,
  stock: TillSetupStock,
  staff: TillSetupStaff,
  schedule: TillSetupSchedule,
  work: TillSetupWork,
  pay: TillSetupPay,
  promos: TillSetupPromos,
  delivery: TillSetupDelivery,
  loyalty: TillSetupLoyalty,
  service: TillSetupPayments,
  devices: TillSetupDevices,
  reports: TillSetupReports,
  finance: TillSetupFinance,
  journal: TillSetupJournal,
  settings: TillSetupSettings,
  api: TillSetupApi,
};
