/*
 * Puts pay records into the lines of text that the payslip shows. Sums arrive in minor units, are
 * formatted first and then handed to the phrases of the chosen locale, so the order of words is
 * left to the copy.
 */
import type { TillPayAdjustment, TillPayTerms } from "../../core/api/ownTill/tillStaff";
import { joined } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import type { Locale } from "../../core/i18n/locale";
import { formatPercent, minorText } from "../kit/tillFormats";
import { dayText } from "../kit/tillTime";
import type { Payee } from "./payRules";
import { tillSetupPayCopy } from "./tillSetupPayCopy";

export function termsLine({ valid_from, base, base_minor, percent, percent_bp }: TillPayTerms, locale: Locale) {
  const t = tillSetupPayCopy[locale];
  const amount = minorText(base_minor);
  const share = formatPercent(percent_bp, locale);
  const rates = { hour: t.hour(amount), shift: t.shift(amount), month: t.month(amount) };
  const shares = { sales: t.sales(share), revenue: t.revenue(share) };
  // A "none" gives false, which is left out. An hourly rate with a percent of sales reads "1 500 ₸
  // в час + 2,5 % личных продаж"; with neither, the text is empty and the wording for no terms
  // takes its place.
  const terms = joined(
    [base !== "none" && labelOf(rates, base), percent !== "none" && labelOf(shares, percent)],
    " + ",
  );
  return t.since(terms || t.noTerms, dayText(valid_from));
}

/** What the pay is made of; parts that bring nothing are left out. */
export function earningLines(payee: Payee, locale: Locale): string[] {
  const t = tillSetupPayCopy[locale];
  // Returns a list of one line or of none, so that spreading it below leaves no gap for a zero.
  const line = (minor: number, write: (money: string) => string) => (minor ? [write(minorText(minor))] : []);
  // The sales and revenue lines name both the sum counted from and the share earned. The share
  // decides, so sales that earned nothing give no line.
  return [
    ...line(payee.base_minor, t.base),
    ...line(payee.sales_pay_minor, (share) => t.salesLine(minorText(payee.sales_minor), share)),
    ...line(payee.revenue_pay_minor, (share) => t.revenueLine(minorText(payee.revenue_minor), share)),
    ...line(payee.tips_cashless_minor, t.tipsCashless),
    ...line(payee.tips_cash_minor, t.tipsCash),
  ];
}

export function adjustmentLine({ kind, amount_minor, day, ground, reason }: TillPayAdjustment, locale: Locale) {
  const t = tillSetupPayCopy[locale];
  const [amount, date] = [minorText(amount_minor), dayText(day)];
  if (kind === "bonus") return t.bonus(amount, date, reason);
  // A deduction may be stored without a ground; it then gets its own wording, such as "Deduction
  // (no ground given) 1 ₸" for 100 minor units.
  return ground ? t.deduction(amount, date, labelOf(t.grounds, ground), reason) : t.fine(amount, date, reason);
}
