/*
 * Turns a stored group into the texts of its form and back into fields to save. Empty texts have a
 * meaning of their own: no discount is 0, no accrual is null, the programme's share.
 */
import type { TillLoyaltyGroup, TillLoyaltyGroupFields } from "../../core/api/ownTill/tillSalesRules";
import type { Locale } from "../../core/i18n/locale";
import { formatPercent, readName } from "../kit/tillFormats";
import { readShare } from "./programForm";

export type GuestGroupDraft = { name: string; discount: string; accrual: string };

export const guestGroupDraft = (group: TillLoyaltyGroup | null, locale: Locale): GuestGroupDraft => ({
  name: group?.name ?? "",
  discount: group ? formatPercent(group.discount_bp, locale) : "",
  accrual: group?.accrual_bp == null ? "" : formatPercent(group.accrual_bp, locale),
});

/** A group must differ from the programme: by a discount, or by an accrual of its own, which may be 0. */
export function readGuestGroup(draft: GuestGroupDraft): TillLoyaltyGroupFields | null {
  const name = readName(draft.name);
  const discount_bp = draft.discount.trim() === "" ? 0 : readShare(draft.discount);
  if (name === null || discount_bp === null) return null;
  // A discount of "10" alone gives 1000 with a null accrual, while "" or "0" with no accrual would
  // change nothing and is refused.
  if (draft.accrual.trim() === "") return discount_bp === 0 ? null : { name, discount_bp, accrual_bp: null };
  const accrual_bp = readShare(draft.accrual);
  return accrual_bp === null ? null : { name, discount_bp, accrual_bp };
}
