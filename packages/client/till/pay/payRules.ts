/*
 * Converts between stored pay data and the text typed in pay forms, and holds the date and limit
 * rules around them. A draft keeps amounts, shares and days as text; `termsBody` and
 * `adjustmentBody` read it back and answer null as soon as one field can't be read, so a body is
 * either complete or absent. `overHalf` compares deductions with accrued pay, and `tipsOverHalf`
 * uses it twice, without and with the typed sum.
 */
import type { Day } from "../../core/api/common";
import type {
  NewTillPayAdjustment,
  TillPayAdjustment,
  TillPaySheet,
  TillPayTerms,
} from "../../core/api/ownTill/tillStaff";
import type { Locale } from "../../core/i18n/locale";
import { type Days, wholeMonth } from "../kit/sheet/days";
import { readReason } from "../kit/sheet/readReason";
import { formatPercent, parsePercent, readSum } from "../kit/tillFormats";
import { dayText, readDay } from "../kit/tillTime";

export type Payee = TillPaySheet["staff"][number];
export type MonthPart = "whole" | "first" | "second";

/**
 * The halves meet between the 15th and the 16th, so for month "2024-02" the second part runs from
 * "2024-02-16" to the last day given by `wholeMonth`.
 */
export function payDays(month: string, part: MonthPart): Days {
  const { first, last } = wholeMonth(month);
  return { first: part === "second" ? `${month}-16` : first, last: part === "first" ? `${month}-15` : last };
}

export type TermsDraft = Pick<TillPayTerms, "base" | "percent"> & { amount: string; share: string; from: string };

/** The latest terms, to apply from `first` on. */
export function termsDraft(latest: TillPayTerms | undefined, first: Day, locale: Locale): TermsDraft {
  // Without earlier terms both kinds fall back to "none", which leaves the amount and share texts
  // blank instead of showing a zero.
  const { base = "none", base_minor = 0, percent = "none", percent_bp = 0 } = latest ?? {};
  return {
    base,
    amount: base === "none" ? "" : String(base_minor / 100),
    percent,
    share: percent === "none" ? "" : formatPercent(percent_bp, locale),
    from: dayText(first),
  };
}

export function termsBody({ base, amount, percent, share, from }: TermsDraft): TillPayTerms | null {
  const valid_from = readDay(from);
  // `||` turns a sum of 0 into null as well as an unreadable one, so a base other than "none"
  // needs a real amount. The 0 set for "none" passes because the check below compares with null.
  const base_minor = base === "none" ? 0 : readSum(amount) || null;
  // The range is in hundredths of a percent: 1 is 0.01% and 10,000 is 100%.
  const percent_bp = percent === "none" ? 0 : parsePercent(share, 1, 10_000);
  return valid_from && base_minor !== null && percent_bp !== null
    ? { valid_from, base, base_minor, percent, percent_bp }
    : null;
}

/** All terms, oldest first, once `saved` has been stored. */
export const termsAfter = (terms: TillPayTerms[], saved: TillPayTerms): TillPayTerms[] => [
  ...terms.filter(({ valid_from }) => valid_from < saved.valid_from),
  saved,
  ...terms.filter(({ valid_from }) => valid_from > saved.valid_from),
];

export const GROUNDS = ["advance", "damage", "other", "court"] as const;
export const needsConsent = (ground: TillPayAdjustment["ground"]) => ground === "damage" || ground === "other";

export type AdjustmentDraft = Omit<NewTillPayAdjustment, "amount_minor"> & { amount: string };

export function adjustmentBody(draft: AdjustmentDraft): NewTillPayAdjustment | null {
  const { id, staff_id, kind } = draft;
  const [day, amount_minor, reason] = [readDay(draft.day), readSum(draft.amount), readReason(draft.reason)];
  // A ground left in the draft from before the kind became "bonus" is dropped here, which also
  // makes `consent` false.
  const ground = kind === "bonus" ? null : draft.ground;
  // What is sent follows from the ground, not from the tick. With "advance" or "court" it is false
  // even if the box was ticked; with "damage" or "other" an unticked box stops the body below.
  const consent = needsConsent(ground);
  if (!day || !amount_minor || !reason || (kind === "deduction" && !ground) || (consent && !draft.consent)) return null;
  return { id, staff_id, day, kind, amount_minor, reason, ground, consent };
}

type Balance = Pick<Payee, "deduction_minor" | "accrued_minor">;

export function overHalf({ deduction_minor, accrued_minor }: Balance, more = 0): boolean {
  const deducted = deduction_minor + more;
  // Doubling the deductions avoids a fraction, and exactly half is still allowed: with 10,000
  // accrued, 5,000 is not over and 5,001 is. The first test keeps a payee without deductions from
  // counting as over when the accrued pay is negative.
  return deducted > 0 && 2 * deducted > accrued_minor;
}

/** This deduction is the one that passes half of the pay. */
export const tipsOverHalf = (payee: Balance, { kind, amount }: Pick<AdjustmentDraft, "kind" | "amount">) =>
  kind === "deduction" && !overHalf(payee) && overHalf(payee, readSum(amount) ?? 0);
