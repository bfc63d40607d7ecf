/*
 * Holds the rules for editing a payment method as text: the starting draft, the name that goes
 * with a kind, the fee range and the test for changes. A null method stands for a new one.
 * `methodFields` and `methodChanged` both read the fee through `readFee`, so they agree on what
 * the text means.
 */
import type { TillPaymentKind, TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import type { Locale } from "../../core/i18n/locale";
import { hasFee } from "../kit/tillConstants";
import { formatPercent, parsePercent, readName } from "../kit/tillFormats";

export type MethodDraft = { kind: TillPaymentKind; name: string; fee: string; active: boolean };
type Stored = TillPaymentMethod | null;

export const methodDraft = (method: Stored, locale: Locale): MethodDraft =>
  method
    ? { kind: method.kind, name: method.name, fee: formatPercent(method.fee_bp, locale), active: method.active }
    : { kind: "custom", name: "", fee: "0", active: true };

/** The name follows the kind until the user has given one of their own. */
export function withKind(
  draft: MethodDraft,
  kind: TillPaymentKind,
  names: Partial<Record<TillPaymentKind, string>>,
): MethodDraft {
  // Compared with the default name of the old kind: "Cash" becomes "Card" on a switch from cash to
  // bank card, but "Drawer" stays. A kind without a default name gives an empty one.
  const follows = draft.name.trim() === "" || draft.name === names[draft.kind];
  return { ...draft, kind, name: follows ? (names[kind] ?? "") : draft.name };
}

/**
 * Up to 50% is accepted. For a kind without a fee the text is ignored, so leftover unreadable
 * input doesn't block saving.
 */
export const readFee = ({ kind, fee }: MethodDraft) => (hasFee(kind) ? parsePercent(fee, 0, 5000) : 0);

/**
 * False for a new method and for one that is already off.
 */
export const isLastActive = (method: Stored, methods: readonly TillPaymentMethod[]) =>
  method?.active === true && !methods.some(({ id, active }) => active && id !== method.id);

export function methodFields(draft: MethodDraft) {
  const [name, fee_bp] = [readName(draft.name), readFee(draft)];
  return name === null || fee_bp === null ? null : { kind: draft.kind, name, fee_bp, active: draft.active };
}

export function methodChanged(draft: MethodDraft, method: Stored): boolean {
  const { kind, name, fee, active } = draft;
  // These values must match the new draft in `methodDraft`, or an untouched form would count as
  // changed.
  if (!method) return kind !== "custom" || name.trim() !== "" || fee.trim() !== "0" || !active;
  return kind !== method.kind || name !== method.name || readFee(draft) !== method.fee_bp || active !== method.active;
}
