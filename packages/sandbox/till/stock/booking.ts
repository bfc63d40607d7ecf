/*
 * Turns documents into stock moves and takes them back. Booking fills in the values of the lines,
 * appends signed moves and marks the document as posted; undoing it appends opposite moves and
 * leaves the old ones in place. Neither checks the status beforehand, so callers must do that.
 */
import type { TillStockDoc, TillStockDocLine, TillStockMove } from "../../../client/core/api/ownTill/tillStock";
import { instant } from "../../instant";
import { sum } from "../../sums";
import { type Prices, worth } from "./costs";
import type { Stock } from "./records";

type Goods = Pick<TillStockMove, "warehouse_id" | "quantity_milli" | "value_minor"> & { item_id: string };

export function addMove(stock: Stock, doc: TillStockDoc, source: TillStockMove["source"], at: number, goods: Goods) {
  const { item_id, warehouse_id, quantity_milli, value_minor } = goods;
  // The id takes the length of the list before the push, so it stays unique while moves are only
  // appended.
  stock.moves.push({
    id: `${doc.id}:${stock.moves.length}`,
    created_at: instant(at),
    source,
    doc_id: doc.id,
    doc_kind: doc.kind,
    doc_number: doc.number,
    item_id,
    warehouse_id,
    quantity_milli,
    value_minor,
  });
}

/** Posts a document in its own stock. `onBooks`: what its warehouse holds of an item. */
export function book(stock: Stock, doc: TillStockDoc, at: number, prices: Prices, onBooks: (id: string) => number) {
  const move = (item_id: string, warehouse_id: string, quantity_milli: number, value_minor: number) =>
    addMove(stock, doc, doc.kind, at, { item_id, warehouse_id, quantity_milli, value_minor });

  doc.lines = doc.lines.map((line): TillStockDocLine => {
    // The price on the line wins, then the known price; with neither, the value comes to 0.
    const { item_id, quantity_milli = 0, counted_milli = 0, price_minor = prices.get(item_id) } = line;
    if (doc.kind === "count") {
      const expected_milli = onBooks(item_id);
      const difference_milli = counted_milli - expected_milli;
      const value_minor = worth(difference_milli, price_minor);
      // A count books just the difference: 750 expected and 600 counted gives a move of -150, and
      // no difference gives no move.
      if (difference_milli !== 0) move(item_id, doc.warehouse_id, difference_milli, value_minor);
      return { ...line, expected_milli, difference_milli, value_minor };
    }
    const sign = doc.kind === "receipt" ? 1 : -1;
    const value = worth(quantity_milli, price_minor);
    move(item_id, doc.warehouse_id, sign * quantity_milli, sign * value);
    // For a target in another place, only the outgoing half is booked here.
    if (doc.to_warehouse_id && !doc.to_place_id) move(item_id, doc.to_warehouse_id, quantity_milli, value);
    return { ...line, value_minor: sign * value };
  });
  doc.total_minor = sum(doc.lines, (line) => line.value_minor ?? 0);
  doc.status = "posted";
}

export function unbook(stock: Stock, doc: TillStockDoc, at: number) {
  // Filter makes a new list, so the reversals appended inside the loop are not visited themselves.
  for (const move of stock.moves.filter(({ doc_id }) => doc_id === doc.id)) {
    addMove(stock, doc, "reversal", at, {
      ...move,
      quantity_milli: -move.quantity_milli,
      value_minor: -move.value_minor,
    });
  }
  doc.status = "reversed";
}

/**
 * Relies on documents being stored in order of number; an empty list starts at 1.
 */
export const nextNumber = ({ docs }: Stock) => (docs.at(-1)?.number ?? 0) + 1;

export const DRAFT = {
  status: "draft",
  version: 1,
  supplier_id: null,
  reason: null,
  note: null,
  to_warehouse_id: null,
  to_place_id: null,
  other_place: null,
  incoming: false,
  total_minor: null,
} as const;
