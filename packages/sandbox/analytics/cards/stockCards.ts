/*
 * Builds the two stock cards of the analytics area, one for a product and one for a supplier. Both
 * start from stock data worked out for the venue's place, pick what matches the asked id, and
 * refuse with 404 when that product or supplier is not found. The suggested order on either card
 * is figured with USUAL_ORDER_DAYS or comes from the shared stock order, and the day count is sent
 * along with it. The cards only read the world, so they can be asked for in any order.
 */
import type { ProductCard, SupplierCard } from "../../../client/core/api/reports/itemCards";
import { eachDay } from "../../days";
import { Refusal } from "../../Refusal";
import { tillMenu } from "../../till/catalogue/tillMenu";
import { firstDayOf, tillToday } from "../../till/history/historyOf";
import { usageOf } from "../../till/stock/balances";
import { pricesOf, usesOf } from "../../till/stock/costs";
import { stockOf } from "../../till/stock/stockOf";
import { lastDays } from "../period";
import type { Venue } from "../sales/salesPeriod";
import { productsLeft, receiptsOf, USAGE_DAYS } from "../stock/productsLeft";
import { contactOf, orderLine, stockOrder, USUAL_ORDER_DAYS } from "../stock/stockOrder";
import { type Body, byUrgency } from "../stock/stockReports";

/**
 * Counted from the end of the receipts list and then reversed, so the last receipt in the list
 * comes first on the card.
 */
const LAST_DELIVERIES = 5;

export function productCard(venue: Venue, itemId: string): Body<ProductCard> {
  const { world, place } = venue;
  const found = productsLeft(world, place.id).find(({ item_id }) => item_id === itemId);
  if (!found) throw new Refusal(404, "NOT_FOUND", "No such product.");
  // These three are taken out so that the spread below leaves them off the card; the supplier goes
  // back in as contact details.
  const { item_id: _id, min_milli: _min, supplier_id, ...product } = found;
  const { quantity_milli, unit, amount_minor } = orderLine(found, USUAL_ORDER_DAYS);
  const stock = stockOf(world, place.id);
  const prices = pricesOf(stock);
  const since = firstDayOf(world, place.id);
  return {
    product: { ...product, supplier: contactOf(venue, supplier_id) },
    order: quantity_milli > 0 ? { quantity_milli, unit, amount_minor } : null,
    order_days: USUAL_ORDER_DAYS,
    usage: eachDay(lastDays(USAGE_DAYS, tillToday(world, place.id))).map((day) => {
      // A day before the history begins has no known usage and gives null, while a counted day
      // without usage gives 0. With no history at all, since is null and every day is uncounted.
      const counted = since !== null && day >= since;
      const used = usageOf(world, place.id, { from: day, to: day }).get(itemId) ?? 0;
      return { day, used_milli: counted ? used : null, counted };
    }),
    dishes: tillMenu(world, place.id).items.flatMap(({ item_id, name }) =>
      usesOf(stock.items, stock.recipes.get(item_id)?.lines ?? [], prices)
        .filter((use) => use.item_id === itemId)
        .map((use) => ({ item_id, name, per_portion_milli: use.quantity_milli })),
    ),
  };
}

export function supplierCard(venue: Venue, supplierId: string): Body<SupplierCard> {
  const { world, place } = venue;
  const { suppliers, items } = stockOf(world, place.id);
  const found = suppliers.find(({ id }) => id === supplierId);
  if (!found) throw new Refusal(404, "NOT_FOUND", "No such supplier.");
  // A group may have no supplier, hence the optional access. When no group matches, the card's
  // order is null.
  const group = stockOrder(venue).suppliers.find(({ supplier }) => supplier?.id === supplierId);
  return {
    supplier: { name: found.name, phone: found.phone, active: found.active },
    order: group ? { lines: group.lines, amount_minor: group.amount_minor, sent_at: group.sent_at } : null,
    order_days: USUAL_ORDER_DAYS,
    products: productsLeft(world, place.id)
      .filter(({ supplier_id }) => supplier_id === supplierId)
      .sort(byUrgency)
      .map(({ item_id, name, state, days_left, below_min }) => ({ item_id, name, state, days_left, below_min })),
    receipts: receiptsOf(world, place.id)
      .filter(({ supplier_id }) => supplier_id === supplierId)
      .slice(-LAST_DELIVERIES)
      .reverse()
      .map(({ id, doc_date, total_minor, lines }) => ({
        doc_id: id,
        day: doc_date,
        amount_minor: total_minor ?? 0,
        lines: lines.map(({ item_id, quantity_milli }) => {
          // A receipt line whose item is not among the stock items keeps its place, with null for
          // name and unit.
          const item = items.find((each) => each.id === item_id);
          return { name: item?.name ?? null, unit: item?.unit ?? null, quantity_milli: quantity_milli ?? 0 };
        }),
      })),
  };
}
