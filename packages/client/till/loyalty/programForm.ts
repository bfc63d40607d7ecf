/*
 * Converts the programme between its record and the texts of its form. Shares are kept as whole
 * hundredths of a percent, so "100" is 10 000. One bad field makes readProgram return null, and
 * then nothing of the draft can be saved.
 */
import type { TillLoyaltyProgram } from "../../core/api/ownTill/tillSalesRules";
import { readWhole } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import { formatPercent, parsePercent } from "../kit/tillFormats";
import type { ProgramFields } from "./loyaltyClient";

export const PROGRAM_NAME_LENGTH = 60;

export type ProgramValues = { active: boolean } & Record<"name" | "accrual" | "cap" | "lapse" | "gift", string>;

/**
 * Both null and 0 become an empty field, which is read back as null.
 */
export const programValues = (program: TillLoyaltyProgram, locale: Locale): ProgramValues => ({
  name: program.name,
  active: program.active,
  accrual: formatPercent(program.accrual_bp, locale),
  cap: formatPercent(program.redeem_cap_bp, locale),
  lapse: String(program.lapse_days || ""),
  gift: String(program.birthday_bonus || ""),
});

/**
 * Both ends are allowed; "100,5" would be 10 050 and is refused.
 */
export const readShare = (text: string) => parsePercent(text, 0, 10_000);

/**
 * Empty is a valid null, so a failure needs another value. `||` also turns 0 into "invalid": "0"
 * is refused, "3650" passes for the lapse and "3651" does not.
 */
const readCount = (text: string, max: number) => (text.trim() === "" ? null : readWhole(text, 6, max) || "invalid");

export function readProgram(values: ProgramValues): ProgramFields | null {
  const name = values.name.trim();
  const [accrual_bp, redeem_cap_bp] = [readShare(values.accrual), readShare(values.cap)];
  const lapse_days = readCount(values.lapse, 3650);
  const birthday_bonus = readCount(values.gift, 100_000);
  if (name === "" || name.length > PROGRAM_NAME_LENGTH || accrual_bp === null || redeem_cap_bp === null) return null;
  if (lapse_days === "invalid" || birthday_bonus === "invalid") return null;
  return { name, active: values.active, accrual_bp, redeem_cap_bp, lapse_days, birthday_bonus };
}
