/*
 * Groups stock items by category and writes the lines of text for an item and for one of its
 * moves. Amounts go through milliText in the user's locale and sums through stockMoney. The
 * functions keep no state and leave the items they are given unchanged.
 */
import type { TillStockItem, TillStockMove, TillWarehouse } from "../../../core/api/ownTill/tillStock";
import { joined } from "../../../core/format/joined";
import type { Locale } from "../../../core/i18n/locale";
import type { Words } from "../../kit/context";
import { docTitle, nameIn, unitText } from "../../kit/lines/stockTexts";
import { milliText, stockMoney } from "../../kit/tillFormats";
import { nameOrder } from "../../kit/tillLists";
import { almatyTime } from "../../kit/tillTime";

/** Categories in the order of the alphabet, the empty one last. */
export function byCategory<T extends Pick<TillStockItem, "category">>(items: T[], locale: Locale) {
  const compare = nameOrder(locale);
  // A missing category and an empty one become the same key, so they share one group.
  const categories = [...new Set(items.map((item) => item.category ?? ""))];
  // For "" against "Meat" the first part gives 1 - 0 = 1, which puts the empty one later. Two
  // named categories give 0 and are left to compare.
  return categories
    .sort((a, b) => Number(a === "") - Number(b === "") || compare(a, b))
    .map((category) => ({ category, items: items.filter((item) => (item.category ?? "") === category) }));
}

export function itemLine(words: Words, item: TillStockItem): string {
  const { stock } = words.c;
  const unit = unitText(words, item.unit);
  const amount = (milli: number | null) => milliText(milli ?? 0, words.locale);
  // A cost of zero counts as no price, just like a missing one.
  const cost = item.unit_cost_minor ? stockMoney(item.unit_cost_minor) : null;
  const parts =
    item.kind === "semi"
      ? [`${stock.yield}: ${amount(item.yield_milli)} ${unit}`, cost ? stock.costUnit(cost, unit) : stock.noPrice]
      : [
          stock.quantity(amount(item.quantity_milli), unit),
          cost ? stock.price(cost, unit) : stock.noPrice,
          item.value_minor ? stock.worth(stockMoney(item.value_minor)) : null,
        ];
  return joined([...parts, item.used_in ? stock.usedIn(item.used_in) : null]);
}

export function moveLine(
  words: Words,
  move: TillStockMove,
  item: Pick<TillStockItem, "unit">,
  warehouses: TillWarehouse[],
): string {
  // The wider type admits a source that has no text, which then reads as undefined.
  const sources: Partial<Record<string, string>> = words.c.stock.sources;
  const source = sources[move.source];
  const title =
    move.doc_kind != null && move.doc_number != null ? docTitle(words, move.doc_kind, move.doc_number) : null;
  // The sign is written separately and the amount made absolute, so -1500 gives "−" before the
  // text for 1500, and zero gets no sign.
  const sign = move.quantity_milli > 0 ? "+" : move.quantity_milli < 0 ? "−" : "";
  // A reversal names its source before the document title, while other moves show the title alone,
  // or the source when there is no document. The warehouse is named only when there is more than
  // one.
  return joined([
    almatyTime(move.created_at),
    title && move.source === "reversal" ? `${source}: ${title}` : (title ?? source),
    warehouses.length > 1 && nameIn(warehouses, move.warehouse_id),
    `${sign}${milliText(Math.abs(move.quantity_milli), words.locale)} ${unitText(words, item.unit)}`,
    stockMoney(Math.abs(move.value_minor ?? 0)),
  ]);
}
