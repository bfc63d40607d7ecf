import type { Clock } from "./common";

export type TaxMode = "simplified" | "vat";
export type TillSettings = {
  service_bp: number;
  day_cutoff: Clock;
  tax_mode: TaxMode;
  vat_bp: number; // service 0 to 3000, VAT 0 to 10000
  auto_send: boolean;
  fiscal_provider: FiscalProvider;
  version: number; // auto_send: new items go to the kitchen by themselves
};
export type FiscalProvider = "none" | "test" | FiscalCloud;
export type FiscalCloud = "rekassa" | "webkassa";
export type TillSummary = { settings: TillSettings | null; fiscal_providers?: FiscalProvider[]; devices: number }; // null: never saved; missing = none
