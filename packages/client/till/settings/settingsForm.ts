/*
 * Converts between the stored settings and the values of the form, where the cutoff and the VAT
 * rate are free text. settingsDraft goes one way, readSettings goes back, and settingsChanged
 * compares the two. The functions are pure, and the saved settings may be null, which
 * settingsFields and savedProvider take care of. The list of registers on offer is worked out here
 * too.
 */
import type { FiscalCloud, FiscalProvider, TaxMode, TillSettings, TillSummary } from "../../core/api/ownTill/till";
import type { Locale } from "../../core/i18n/locale";
import { type SettingsChanges, savedProvider, settingsFields } from "../kit/reads/settingsPayload";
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

/** What is offered, and at the end the saved choice if it no longer is. */
export const registerList = ({ fiscal_providers, settings }: TillSummary): FiscalProvider[] => [
  ...new Set([...(fiscal_providers ?? ["none" as const]), savedProvider(settings)]),
];

/**
 * Picks the key of the note from which cloud registers are listed: both, one of them, or neither.
 */
export function cloudNoteKey(registers: readonly FiscalProvider[]) {
  if (registers.includes("rekassa")) return registers.includes("webkassa") ? "cloudNoteBoth" : "cloudNoteRekassa";
  return registers.includes("webkassa") ? "cloudNoteWebkassa" : "cloudNote";
}

export function settingsDraft(saved: TillSettings | null, locale: Locale): SettingsValues {
  const { auto_send, day_cutoff, tax_mode, vat_bp } = settingsFields(saved);
  return {
    autoSend: auto_send,
    cutoff: day_cutoff,
    taxMode: tax_mode,
    vat: formatPercent(vat_bp, locale),
    provider: savedProvider(saved),
  };
}

/**
 * The result is in hundredths of a percent, so 10 000 is 100 %. "12,5" reads as 1250; "100,01" is
 * out of range and gives null.
 */
export const readVat = ({ vat }: SettingsValues) => parsePercent(vat, 0, 10_000);

/** Null while a field is wrong. A rate that doesn't apply is left as it is stored. */
export function readSettings(values: SettingsValues): SettingsChanges | null {
  const [day_cutoff, vat_bp] = [readCutoff(values.cutoff), readVat(values)];
  // Under the other tax mode the VAT text is ignored, even if unreadable, because its field is
  // hidden and the user couldn't correct it.
  const paysVat = values.taxMode === "vat";
  // Compares with null and not by truthiness, because a rate of 0 is valid.
  if (day_cutoff === null || (paysVat && vat_bp === null)) return null;
  return {
    auto_send: values.autoSend,
    day_cutoff,
    tax_mode: values.taxMode,
    ...(vat_bp !== null && paysVat && { vat_bp }),
    fiscal_provider: values.provider,
  };
}

/**
 * Compares parsed values, not text, so "6:00" is no edit when that time is already stored. An
 * unreadable cutoff reads as null and does count as a change, which makes a broken field dirty
 * although readSettings refuses it.
 */
export function settingsChanged(values: SettingsValues, saved: TillSettings | null): boolean {
  const current = settingsFields(saved);
  return (
    values.autoSend !== current.auto_send ||
    readCutoff(values.cutoff) !== current.day_cutoff ||
    values.taxMode !== current.tax_mode ||
    (values.taxMode === "vat" && readVat(values) !== current.vat_bp) ||
    values.provider !== savedProvider(saved)
  );
}
