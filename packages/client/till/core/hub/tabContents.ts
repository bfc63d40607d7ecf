/*
 * Says which component fills each tab of the till's setup. The values are components, not
 * elements, so nothing renders until the user of the table picks one by its tab. Every tab is
 * offered the same props, and one that needs fewer simply declares fewer, as the API tab does with
 * `ctx` alone.
 */
import type { ComponentType } from "react";
import { TillSetupAddons } from "../../catalogue/addOns/TillSetupAddons";
import { TillSetupDelivery } from "../../catalogue/delivery/TillSetupDelivery";
import { TillSetupJournal } from "../../catalogue/journal/TillSetupJournal";
import { TillSetupLoyalty } from "../../catalogue/loyalty/TillSetupLoyalty";
import { TillSetupMenu } from "../../catalogue/menu/TillSetupMenu";
import { TillSetupPayments } from "../../catalogue/payments/TillSetupPayments";
import { TillSetupPromos } from "../../catalogue/promotions/TillSetupPromos";
import { TillSetupReports } from "../../catalogue/reports/TillSetupReports";
import { TillSetupStock } from "../../catalogue/stock/TillSetupStock";
import { TillSetupFinance } from "../../staff/finance/TillSetupFinance";
import { TillSetupPay } from "../../staff/pay/TillSetupPay";
import { TillSetupStaff } from "../../staff/people/TillSetupStaff";
import { TillSetupSchedule } from "../../staff/schedule/TillSetupSchedule";
import { TillSetupWork } from "../../staff/work/TillSetupWork";
import { TillSetupApi } from "../api/TillSetupApi";
import type { EditingTabProps, TillLinks } from "../context";
import { TillSetupDevices } from "../devices/TillSetupDevices";
import { TillSetupFloor } from "../floor/TillSetupFloor";
import { TillSetupSettings } from "../settings/TillSetupSettings";
import type { TillTab } from "./tillTabs";

/**
 * `Record<TillTab, …>` makes a tab without a component a type error, as is a key that is no tab.
 * Take care with similar names: `pay` opens `TillSetupPay` from the staff folder, while the
 * payments component sits under `service`. In the shared texts, `pay` holds the payments copy
 * instead.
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
