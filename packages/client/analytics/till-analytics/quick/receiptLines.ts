import type { Unit } from "../../../core/api/common";
import type { StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { milliText, readTiyn } from "../../../core/format/numbers";
import type { Receipt } from "../quickActionsClient";

/** A line as it stands in the form's fields. */
export type FormLine = { item_id: string; name: string; unit: Unit; quantity: string; price: string };

/** Of the ordered lines that have a price. */
export const formLines = (lines: SupplierOrder["lines"]): FormLine[] =>
  lines.flatMap(({ item_id, name, unit, quantity_milli, price_minor }) =>
    price_minor == null
      ? []
      : { item_id, name, unit, quantity: milliText(quantity_milli, "ru"), price: milliText(price_minor * 10, "ru") },
  );

function readNumber(text: string): number {
  const typed = text.trim();
  return /^\d+([.,]\d{1,3})?$/.test(typed) ? Number(typed.replace(",", ".")) : Number.NaN;
}

/** What did not come (no quantity, or 0) is left out; null when any other line is wrong. */
export function receiptLines(lines: readonly FormLine[]): Receipt["lines"] | null {
  const read = lines
    .filter(({ quantity }) => quantity.trim() !== "" && readNumber(quantity) !== 0)
    .map(({ item_id, quantity, price }) => ({
      item_id,
      quantity_milli: Math.round(readNumber(quantity) * 1000),
      price_minor: readTiyn(price, 9) ?? 0,
    }));
  return read.every(({ quantity_milli, price_minor }) => quantity_milli > 0 && price_minor > 0) ? read : null;
}

export const receiptTotal = (lines: Receipt["lines"]): number =>
  lines.reduce((total, line) => total + Math.round((line.quantity_milli * line.price_minor) / 1000), 0);

/** Whether somebody has taken some of these goods in since the form opened with `ordered`. */
export function lessIsDue(ordered: SupplierOrder["lines"], now: StockOrder, lines: Receipt["lines"]): boolean {
  // Of all suppliers: what another one brought has moved to him.
  const due = new Map(now.suppliers.flatMap(({ lines }) => lines).map((line) => [line.item_id, line.quantity_milli]));
  const sent = new Set(lines.map(({ item_id }) => item_id));
  return ordered.some(({ item_id, quantity_milli }) => sent.has(item_id) && (due.get(item_id) ?? 0) < quantity_milli);
}
