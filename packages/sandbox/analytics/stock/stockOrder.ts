/*
 * Makes up the orders for products that run low, one for each supplier, with a message ready to
 * send. Products come with their pace of use and last supplier; those with nothing to order are
 * dropped, the rest are grouped, priced and written out. The order is reckoned anew on each call,
 * and the stock is read but not changed.
 */
import type { Lang } from "../../../client/core/api/common";
import type { StockOrder, SupplierOrder, SupplierOrderLine } from "../../../client/core/api/reports/stockAnalytics";
import { milliText } from "../../../client/core/format/numbers";
import { instant } from "../../instant";
import { groupBy, sum } from "../../sums";
import { worth } from "../../till/stock/costs";
import { placeTitle } from "../../till/stock/docs";
import { stockOf } from "../../till/stock/stockOf";
import type { Venue } from "../sales/salesPeriod";
import { type ProductLeft, productsLeft, toOrder } from "./productsLeft";

/** What the tab, its reports and the cards reckon with. */
export const USUAL_ORDER_DAYS = 7;

/**
 * The keys `kg`, `l` and `pcs` are looked up by the unit of a product, so a new unit needs a word
 * in each language.
 */
const MESSAGES = {
  ru: { head: (venue: string) => `Здравствуйте! Заказ для «${venue}»:`, foot: "Спасибо!", kg: "кг", l: "л", pcs: "шт" },
  kk: {
    head: (venue: string) => `Сәлеметсіз бе! «${venue}» тапсырысы:`,
    foot: "Рақмет!",
    kg: "кг",
    l: "л",
    pcs: "дана",
  },
  en: { head: (venue: string) => `Hello! An order for «${venue}»:`, foot: "Thank you!", kg: "kg", l: "l", pcs: "pcs" },
};

/**
 * Null both for products without a supplier and for an id that is no longer among the suppliers.
 */
export function contactOf({ world, place }: Venue, supplierId: string | null): SupplierOrder["supplier"] {
  const supplier = stockOf(world, place.id).suppliers.find(({ id }) => id === supplierId);
  return supplier ? { id: supplier.id, name: supplier.name, phone: supplier.phone } : null;
}

export function orderLine(product: ProductLeft, days: number): SupplierOrderLine {
  const { item_id, name, unit, price_minor } = product;
  // At 1500 thousandths a day for 7 days, 10 500 are wanted; with 2200 left, 8300 are missing,
  // which is rounded up to 9000, or 9 whole units.
  const quantity_milli = toOrder(product, days);
  // Without a known price the amount is null, not zero, so that the line does not look free of
  // charge.
  const amount_minor = price_minor === null ? null : worth(quantity_milli, price_minor);
  return { item_id, name, unit, quantity_milli, price_minor, amount_minor };
}

/** What runs low, by the supplier it last came from: the dearest order first, what was never received last. */
export function stockOrder(venue: Venue, days = USUAL_ORDER_DAYS, lang: Lang = "ru"): Omit<StockOrder, "access"> {
  const { world, place } = venue;
  const { warehouses, orders_sent } = stockOf(world, place.id);
  const words = MESSAGES[lang];
  // Just products in the state "low" or "out" get a quantity above zero, and then at least one
  // whole unit.
  const due = productsLeft(world, place.id).filter((product) => toOrder(product, days) > 0);
  const suppliers = [...groupBy(due, ({ supplier_id }) => supplier_id)]
    .map(([supplierId, products]): SupplierOrder => {
      const lines = products.map((product) => orderLine(product, days));
      const sent = supplierId === null ? undefined : orders_sent.get(supplierId);
      const wanted = lines.map((line) => `${line.name} — ${milliText(line.quantity_milli, lang)} ${words[line.unit]}`);
      return {
        supplier: contactOf(venue, supplierId),
        amount_minor: sum(lines, (line) => line.amount_minor ?? 0),
        sent_at: sent === undefined ? null : instant(sent),
        text: [words.head(placeTitle(place)), ...wanted, words.foot].join("\n"),
        lines,
      };
    })
    .sort((a, b) => Number(!a.supplier) - Number(!b.supplier) || b.amount_minor - a.amount_minor);
  const amount_minor = sum(suppliers, (group) => group.amount_minor);
  return { amount_minor, products: due.length, warehouse_id: warehouses[0].id, suppliers };
}
