/*
 * Converts a discount between its stored form and the text in its form. A null discount stands for
 * a new one.
 */
import type { TillDiscount } from "../../core/api/ownTill/tillSalesRules";
import type { Locale } from "../../core/i18n/locale";
import { formatPercent, parsePercent, readName } from "../kit/tillFormats";

export type DiscountDraft = { name: string; percent: string; active: boolean };

export const discountDraft = (discount: TillDiscount | null, locale: Locale): DiscountDraft =>
  discount
    ? { name: discount.name, percent: formatPercent(discount.percent_bp, locale), active: discount.active }
    : { name: "", percent: "", active: true };

/**
 * Accepts 1% to 100%: "12,5" gives 1250, while "0,99" and "100,01" give null.
 */
export const readDiscount = (text: string) => parsePercent(text, 100, 10_000);

export function discountFields(draft: DiscountDraft) {
  const [name, percent_bp] = [readName(draft.name), readDiscount(draft.percent)];
  return name === null || percent_bp === null ? null : { name, percent_bp, active: draft.active };
}

/**
 * A stored percent is compared after parsing, so its spelling doesn't matter. A new discount
 * counts as changed once it departs from the blank, active draft that `discountDraft` starts with.
 */
export const discountChanged = ({ name, percent, active }: DiscountDraft, discount: TillDiscount | null) =>
  discount
    ? name !== discount.name || readDiscount(percent) !== discount.percent_bp || active !== discount.active
    : name.trim() !== "" || percent.trim() !== "" || !active;
