/*
 * Turns a supplier into the text of its form and back into the fields to send, and tells whether
 * the form differs from what is stored.
 */
import type { TillSupplier, TillSupplierFields } from "../../core/api/ownTill/tillStock";
import { sameJson } from "../../core/sameJson";

export type SupplierDraft = { name: string; phone: string; note: string; active: boolean };

export const supplierDraft = (supplier: TillSupplier | null): SupplierDraft => ({
  name: supplier?.name ?? "",
  phone: supplier?.phone ?? "",
  note: supplier?.note ?? "",
  active: supplier?.active ?? true,
});

const cleaned = (phone: string) => phone.replace(/[\s()-]/g, "");

/**
 * The whole pattern is optional, so an empty phone is valid; `supplierFields` then sends it as
 * null.
 */
export const phoneValid = (phone: string) => /^(\+77\d{9})?$/.test(cleaned(phone));

export function supplierFields({ name, phone, note, active }: SupplierDraft): TillSupplierFields | null {
  if (name.trim() === "" || !phoneValid(phone)) return null;
  return { name: name.trim(), phone: cleaned(phone) || null, note: note.trim() || null, active };
}

/**
 * A new supplier counts as changed once it has a name; a phone or note alone doesn't count.
 */
export function supplierChanged(draft: SupplierDraft, supplier: TillSupplier | null): boolean {
  if (!supplier) return draft.name.trim() !== "";
  // Only the phone is normalised, so typed brackets in it are no change, but an extra space in the
  // name is.
  return !sameJson({ ...draft, phone: cleaned(draft.phone) }, supplierDraft(supplier));
}
