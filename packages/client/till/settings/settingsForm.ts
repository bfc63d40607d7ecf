import type { FiscalCloud, FiscalProvider, TaxMode, TillSettings, TillSummary } from "../../core/api/ownTill/till";
import type { Locale } from "../../core/i18n/locale";
import { type SettingsChanges, settingsFields } from "../kit/reads/settingsPayload";
import { formatPercent, parsePercent } from "../kit/tillFormats";
import { readCutoff } from "../kit/tillTime";

export const CLOUD_PROVIDERS: readonly FiscalCloud[] = ["rekassa", "webkassa"];
export const TAX_MODES: readonly TaxMode[] = ["simplified", "vat"];

export type SettingsValues = {
  autoSend: boolean;
  cutoff: string;
  taxMode: TaxMode;
  vat: string;
  provider: FiscalProvider;
};

export const savedProvider = (saved: TillSettings | null | undefined) => saved?.fiscal_provider ?? "none";

/** What is offered, and at the end the saved choice if it no longer is. */
export const registerList = ({ fiscal_providers, settings }: TillSummary): FiscalProvider[] => [
  ...new Set([...(fiscal_providers ?? ["none" as const]), savedProvider(settings)]),
];

export function cloudNoteKey(registers: readonly FiscalProvider[]) {
  if (registers.includes("rekassa")) return registers.includes("webkassa") ? "cloudNoteBoth" : "cloudNoteRekassa";
  return registers.includes("webkassa") ? "cloudNoteWebkassa" : "cloudNote";
}

/** The edits laid over the saved settings. `changes` is null while a field is wrong. */
export function settingsForm(saved: TillSettings | null | undefined, edits: Partial<SettingsValues>, locale: Locale) {
  const current = settingsFields(saved);
  const values: SettingsValues = {
    autoSend: current.auto_send,
    cutoff: current.day_cutoff,
    taxMode: current.tax_mode,
    vat: formatPercent(current.vat_bp, locale),
    provider: savedProvider(saved),
    ...edits,
  };
  const cutoff = readCutoff(values.cutoff);
  const vat = values.taxMode === "vat" ? parsePercent(values.vat, 0, 10_000) : current.vat_bp;
  const otherProvider = values.provider !== savedProvider(saved);
  const changes: SettingsChanges | null =
    cutoff === null || vat === null
      ? null
      : {
          auto_send: values.autoSend,
          day_cutoff: cutoff,
          tax_mode: values.taxMode,
          vat_bp: vat,
          ...(otherProvider && { fiscal_provider: values.provider }),
        };
  const dirty =
    values.autoSend !== current.auto_send ||
    cutoff !== current.day_cutoff ||
    values.taxMode !== current.tax_mode ||
    vat !== current.vat_bp ||
    otherProvider;
  return { values, changes, dirty, cutoffInvalid: cutoff === null, vatInvalid: vat === null };
}
