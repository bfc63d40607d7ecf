/*
 * Answers the stock tab and its reports on products, suppliers and costs. All of them start from
 * the same stock, receipts and usage, and the tab's main answer calls the report functions and
 * shortens what they return, so its cards match the pages. The supplier report and the main answer
 * both use the usual number of days for an order, which keeps their amounts equal.
 */
import type { AnalyticsHead } from "../../../client/core/api/reports/analytics";
import type {
  CostReport,
  ProductStock,
  ProductsReport,
  StockAnswer,
  SuppliersReport,
} from "../../../client/core/api/reports/stockAnalytics";
import { addDays } from "../../../client/core/time/almaty";
import { capabilitiesOf } from "../../account/capabilities";
import type { PlaceCall } from "../../area";
import { groupBy, sum } from "../../sums";
import { tillToday } from "../../till/history/historyOf";
import { dishCosts, stockOf, stockView } from "../../till/stock/stockOf";
import { percentOf } from "../sales/figures";
import type { Venue } from "../sales/salesPeriod";
import { priceRises } from "./priceRises";
import { type ProductLeft, productsLeft, receiptsOf, usageDays } from "./productsLeft";
import { stockOrder, USUAL_ORDER_DAYS } from "./stockOrder";

/**
 * The answer without the fields of its head, which these functions leave to their caller.
 */
export type Body<Answer> = Omit<Answer, keyof AnalyticsHead>;

const HIGH_FOOD_COST = 40;
const WRITE_OFF_DAYS = 30;
/**
 * The place in this list is the rank for sorting, so a state missing from it would get -1 and come
 * first.
 */
const URGENCY = ["out", "low", "ok", "idle"];

/** What runs out first comes first. */
export const byUrgency = (a: ProductStock, b: ProductStock): number =>
  URGENCY.indexOf(a.state) - URGENCY.indexOf(b.state) ||
  (a.days_left ?? Number.MAX_VALUE) - (b.days_left ?? Number.MAX_VALUE);

/**
 * Takes off the three fields that serve the orders, leaving what the client's type of a product
 * declares.
 */
const shown = ({ min_milli: _min, supplier_id: _supplier, price_minor: _price, ...product }: ProductLeft) => product;

export function productsReport({ world, place }: Venue): Required<Body<ProductsReport>> {
  return {
    value_minor: sum(stockView(world, place.id).items, ({ value_minor }) => Math.max(0, value_minor ?? 0)),
    usage_days: usageDays(world, place.id),
    products: productsLeft(world, place.id).map(shown).sort(byUrgency),
  };
}

export function suppliersReport(venue: Venue): Body<SuppliersReport> {
  const { world, place } = venue;
  const products = productsLeft(world, place.id);
  const receipts = receiptsOf(world, place.id);
  const ordered = stockOrder(venue).suppliers;
  const suppliers = stockOf(world, place.id).suppliers.map(({ id, name, phone, active }) => {
    // Receipts come oldest first, so the search from the end finds the latest.
    const last = receipts.findLast(({ supplier_id }) => supplier_id === id);
    return {
      id,
      name,
      phone,
      active,
      products: products.filter(({ supplier_id }) => supplier_id === id).length,
      last_receipt_day: last?.doc_date ?? null,
      last_receipt_minor: last?.total_minor ?? null,
      to_order_minor: ordered.find(({ supplier }) => supplier?.id === id)?.amount_minor ?? null,
    };
  });
  return { suppliers };
}

export function costReport({ world, place }: Venue): Required<Body<CostReport>> {
  const costs = dishCosts(world, place.id);
  const last_day = tillToday(world, place.id);
  // Both ends are included, hence the 1: thirty days up to 30 March start on 1 March.
  const first_day = addDays(last_day, 1 - WRITE_OFF_DAYS);
  const docs = stockOf(world, place.id).docs.filter(
    ({ kind, status, doc_date }) => kind === "writeoff" && status === "posted" && doc_date >= first_day,
  );
  // Write-offs without a reason fall under "other". The sign of a total is dropped, so amounts add
  // up whichever way the document records them.
  const write_offs = [...groupBy(docs, ({ reason }) => reason ?? "other")]
    .map(([reason, own]) => ({ reason, amount_minor: sum(own, ({ total_minor }) => Math.abs(total_minor ?? 0)) }))
    .sort((a, b) => b.amount_minor - a.amount_minor);
  // A share needs both a cost and a price. `uncosted` counts the dishes without a cost; one that
  // has a cost but no price is in neither figure.
  return {
    dishes: costs
      .flatMap(({ item_id, name, cost_minor, price_minor }) =>
        cost_minor === null || !price_minor
          ? []
          : { item_id, name, cost_minor, price_minor, food_cost_percent: percentOf(cost_minor, price_minor) },
      )
      .sort((a, b) => b.food_cost_percent - a.food_cost_percent),
    uncosted: costs.filter(({ cost_minor }) => cost_minor === null).length,
    first_day,
    last_day,
    write_offs,
    written_off_minor: sum(write_offs, (each) => each.amount_minor),
  };
}

export function stockAnswer(call: PlaceCall): Body<StockAnswer> {
  const { world, place, account } = call;
  const { value_minor, usage_days, products } = productsReport(call);
  const { dishes, written_off_minor } = costReport(call);
  const order = stockOrder(call);
  // Days are ISO text, so sorting them as text puts the latest at the end; without receipts the
  // answer is null.
  const days = receiptsOf(world, place.id).map(({ doc_date }) => doc_date);
  return {
    order: {
      products: order.products,
      suppliers: order.suppliers.filter(({ supplier }) => supplier).length,
      amount_minor: order.amount_minor,
      days: USUAL_ORDER_DAYS,
    },
    usage_days,
    low: products.filter(({ state }) => state === "out" || state === "low"),
    products: products.length,
    prices: priceRises(world, place.id),
    can_set_price: capabilitiesOf(account).includes("till"),
    reports: {
      products: { value_minor },
      suppliers: { suppliers: stockOf(world, place.id).suppliers.length, last_receipt_day: days.sort().at(-1) ?? null },
      cost: { high: dishes.filter((dish) => dish.food_cost_percent > HIGH_FOOD_COST).length, written_off_minor },
    },
  };
}
