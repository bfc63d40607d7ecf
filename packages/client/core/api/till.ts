import type { Clock } from "./common";

export type TaxMode = "simplified" | "vat";
export type TillSettings = {
  service_bp: number; // 0 to 3000
  day_cutoff: Clock;
  tax_mode: TaxMode;
  vat_bp: number; // 0 to 10000
  auto_send: boolean; // new items go to the kitchen by themselves
  fiscal_provider: FiscalProvider;
  version: number;
};
export type FiscalProvider = "none" | "test" | FiscalCloud;
export type FiscalCloud = "rekassa" | "webkassa";
export type TillSummary = { settings: TillSettings | null; fiscal_providers?: FiscalProvider[]; devices: number }; // null: never saved; missing = none
