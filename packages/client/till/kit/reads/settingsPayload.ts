import type { TillSettings, TillSettingsFields, TillSettingsUpdate } from "../../../core/api/ownTill/till";

/** What a venue has until it saves its own. */
export const SETTINGS_DEFAULTS: TillSettingsFields = {
  service_bp: 0,
  day_cutoff: "06:00",
  tax_mode: "simplified",
  vat_bp: 1600,
  auto_send: false,
};

export type SettingsChanges = Partial<Omit<TillSettings, "version">>;
type Saved = TillSettings | null;

export function settingsFields(saved: Saved): TillSettingsFields {
  const { service_bp, day_cutoff, tax_mode, vat_bp, auto_send } = saved ?? SETTINGS_DEFAULTS;
  return { service_bp, day_cutoff, tax_mode, vat_bp, auto_send };
}

export const savedProvider = (saved: Saved | undefined) => saved?.fiscal_provider ?? "none";

/** The changes laid over the saved settings. The register is named only when it is another one. */
export const settingsPayload = (
  saved: Saved,
  { fiscal_provider, ...changes }: SettingsChanges,
): TillSettingsUpdate => ({
  ...settingsFields(saved),
  ...changes,
  ...(fiscal_provider && fiscal_provider !== savedProvider(saved) && { fiscal_provider }),
  expected_version: saved?.version ?? 0,
});
