/*
 * Builds the text for a stock document as a summary of the whole document and as a line for one
 * posted item. The summary puts the date, status, route and total together, while a posted line
 * reads differently for a count than for other kinds. Both work only from their arguments and hold
 * no state.
 */
import type { Unit } from "../../../core/api/common";
import type { TillDocKind, TillStockDoc, TillStockDocLine, TillWarehouse } from "../../../core/api/ownTill/tillStock";
import { joined } from "../../../core/format/joined";
import { labelOf } from "../../../core/format/labelOf";
import type { Words } from "../../kit/context";
import { MISSING, nameIn, unitText } from "../../kit/lines/stockTexts";
import { milliText, stockMoney } from "../../kit/tillFormats";
import { docDateText } from "./docDraft";

function route({ c }: Words, doc: TillStockDoc, warehouses: TillWarehouse[]): string {
  // Both names are looked up first, so a warehouse that is not found shows as MISSING in whichever
  // route is chosen below.
  const [from, to] = [doc.warehouse_id, doc.to_warehouse_id].map((id) => nameIn(warehouses, id) ?? MISSING);
  if (doc.incoming && doc.other_place) return `${c.stock.fromPlace(doc.other_place)} → ${to}`;
  if (doc.to_place_id && doc.other_place) return `${from} → ${doc.other_place}`;
  return doc.kind === "transfer" && doc.to_warehouse_id ? `${from} → ${to}` : `${from}`;
}

export function docSummary(words: Words, doc: TillStockDoc, warehouses: TillWarehouse[]): string {
  const { stock } = words.c;
  // A total of zero gives null, just like an absent one. The sign is dropped, so -5000 and 5000
  // read alike.
  const total = doc.total_minor ? stock.total(stockMoney(Math.abs(doc.total_minor))) : null;
  return joined([docDateText(doc.doc_date), labelOf(stock.statuses, doc.status), route(words, doc, warehouses), total]);
}

export function postedLine(
  words: Words,
  kind: TillDocKind,
  line: TillStockDocLine,
  itemUnit: Unit | undefined,
): string {
  const { stock } = words.c;
  const unit = unitText(words, itemUnit);
  const amount = (milli: number | undefined) => milliText(milli ?? 0, words.locale);
  // A count passes its difference and value on with their sign. The other kinds drop the sign of
  // the value, and leave out a price or value that is null but not one that is zero.
  if (kind === "count") {
    return joined([
      stock.expected(amount(line.expected_milli), unit),
      `${stock.countedOf(unit)}: ${amount(line.counted_milli)}`,
      stock.difference(amount(line.difference_milli), unit, stockMoney(line.value_minor ?? 0)),
    ]);
  }
  return joined([
    `${amount(line.quantity_milli)} ${unit}`,
    line.price_minor != null && stock.price(stockMoney(line.price_minor), unit),
    line.value_minor != null && stockMoney(Math.abs(line.value_minor)),
  ]);
}
