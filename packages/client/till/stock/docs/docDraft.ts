/*
 * Converts stock documents between their stored form and the text a user types. docHead and
 * docLines fill the form, wireLines and docFields turn it back into what is sent, giving null
 * while something is invalid. holdsFields compares a stored document with fields that were sent.
 */
import type { Day } from "../../../core/api/common";
import type {
  TillDocKind,
  TillStockDoc,
  TillStockDocLine,
  TillStockDocUpdate,
  TillStockNetwork,
  TillWarehouse,
  TillWriteOffReason,
} from "../../../core/api/ownTill/tillStock";
import { readWholeTenge } from "../../../core/format/numbers";
import type { Locale } from "../../../core/i18n/locale";
import { dayText, readDay } from "../../../core/time/almaty";
import { milliText, parseMilli } from "../../kit/tillFormats";

export { dayText as docDateText, readDay as parseDocDate };

export type DocLine = {
  itemId: string;
  quantity: string;
  price: string;
  counted: string;
  /** The price that the draft came with: it may hold tiyn, which the field doesn't show. */
  storedPrice?: number;
};
export type DocHead = {
  kind: TillDocKind;
  date: string;
  warehouseId: string | null;
  targetId: string | null;
  supplierId: string | null;
  reason: TillWriteOffReason;
  note: string;
};
export type DocFields = Omit<TillStockDocUpdate, "expected_version">;

export const parsePrice = (text: string): number | null => readWholeTenge(text, 9, 999_999_999);

/**
 * Rounds to whole tenge: 12345 minor units become 123.45 and show as 123. An absent price gives
 * empty text, while a price of 0 shows as 0.
 */
const tengeText = (minor: number | null | undefined) => (minor == null ? "" : String(Math.round(minor / 100)));

export function docHead(
  doc: TillStockDoc | null,
  warehouses: TillWarehouse[],
  network: TillStockNetwork | undefined,
  today: Day,
): DocHead {
  const active = warehouses.filter((warehouse) => warehouse.active);
  // A stored document keeps its warehouse even if that is now inactive. A new one takes the active
  // main warehouse, then the first active one, then null.
  const warehouseId = doc?.warehouse_id ?? (active.find(({ main }) => main) ?? active[0])?.id ?? null;
  // Looks for another active warehouse first and turns to the network only when there is none.
  // With A as main and B active, a new document starts with A as source and B as target.
  const firstTarget = active.find(({ id }) => id !== warehouseId) ?? network?.places?.[0]?.warehouses?.[0];
  return {
    kind: doc?.kind ?? "receipt",
    date: dayText(doc?.doc_date ?? today),
    warehouseId,
    targetId: doc?.to_warehouse_id ?? firstTarget?.id ?? null,
    supplierId: doc?.supplier_id ?? null,
    reason: doc?.reason ?? "spoilage",
    note: doc?.note ?? "",
  };
}

export function docLines(doc: Pick<TillStockDoc, "lines"> | null, locale: Locale): DocLine[] {
  const amount = (milli: number | null | undefined) => (milli == null ? "" : milliText(milli, locale));
  return (doc?.lines ?? []).map((line) => ({
    itemId: line.item_id,
    quantity: amount(line.quantity_milli),
    price: tengeText(line.price_minor),
    counted: amount(line.counted_milli),
    storedPrice: line.price_minor,
  }));
}

function wireLine(
  kind: TillDocKind,
  { itemId: item_id, quantity, price, counted, storedPrice }: DocLine,
): TillStockDocLine | null {
  if (kind === "count") {
    const counted_milli = parseMilli(counted, true);
    return counted_milli === null ? null : { item_id, counted_milli };
  }
  const quantity_milli = parseMilli(quantity);
  if (quantity_milli === null) return null;
  if (kind !== "receipt") return { item_id, quantity_milli };
  // Untouched text sends the stored price back whole. A stored 12345 shows as 123, and parsing
  // that text would lose the 45, so saving a draft without edits would change its price.
  const price_minor = storedPrice != null && price === tengeText(storedPrice) ? storedPrice : parsePrice(price);
  return price_minor === null ? null : { item_id, quantity_milli, price_minor };
}

/** Only the fields of this kind; null when a line is invalid. */
export function wireLines(kind: TillDocKind, lines: DocLine[]): TillStockDocLine[] | null {
  // An invalid line becomes an empty array and vanishes in the flattening, so the lengths differ:
  // of 3 lines with 1 invalid, 2 remain and the result is null. An empty list gives an empty list,
  // not null.
  const valid = lines.flatMap((line) => wireLine(kind, line) ?? []);
  return valid.length === lines.length ? valid : null;
}

/** Null while the document is not ready. */
export function docFields(head: DocHead, typed: DocLine[]): DocFields | null {
  const { kind, warehouseId, targetId } = head;
  const doc_date = readDay(head.date);
  const lines = wireLines(kind, typed);
  // The length check also refuses a document without lines, which wireLines lets through.
  if (!doc_date || !lines?.length || !warehouseId) return null;
  if (kind === "transfer" && (!targetId || targetId === warehouseId)) return null;
  // Head may hold leftovers of another kind, such as its default reason, so each is sent as null
  // unless the kind uses it. A note of spaces is sent as null too.
  return {
    kind,
    doc_date,
    warehouse_id: warehouseId,
    to_warehouse_id: kind === "transfer" ? targetId : null,
    supplier_id: kind === "receipt" ? head.supplierId : null,
    reason: kind === "writeoff" ? head.reason : null,
    note: head.note.trim() || null,
    lines,
  };
}

/** Whether the stored document says what was sent, whatever posting has added to its lines. */
export function holdsFields(doc: TillStockDoc, { lines, ...head }: DocFields): boolean {
  // Checks only the members that were sent, so extra ones in the stored object don't matter. A
  // member missing there equals a sent null.
  const holds = (stored: object, sent: object) =>
    Object.entries(sent).every(([member, value]) => (Reflect.get(stored, member) ?? null) === value);
  const stored = doc.lines ?? [];
  // Lines are matched in any order, and the equal count rules out stored lines that were never
  // sent.
  return (
    holds(doc, head) &&
    stored.length === lines.length &&
    lines.every((line) => stored.some((each) => holds(each, line)))
  );
}
