/*
 * Describes stock on hand, price rises, supplier lists, food cost and the order to send to
 * suppliers. The overview answer gives short lists and totals, and the separate reports give the
 * full rows. Quantities ending in _milli are thousandths of the product's unit, and amounts ending
 * in _minor are minor units of money, so both stay whole numbers.
 */
import type { Day, Instant, Unit } from "../common";
import type { TillWriteOffReason } from "../ownTill/tillStock";
import type { AnalyticsAccess, AnalyticsHead } from "./analytics";

export type StockLeft = { state: "out" | "low" | "ok" | "idle"; days_left: number | null; below_min: boolean };
export type ProductStock = StockLeft & {
  item_id: string;
  name: string;
  unit: Unit;
  /**
   * For example, 1500 is 1.5 of the unit, and at a per_day_milli of 500 it lasts 3 days. The daily
   * use can be null, so test it before dividing.
   */
  left_milli: number;
  per_day_milli: number | null;
}; // average of 14 days
export type PriceRise = {
  item_id: string;
  name: string;
  unit: Unit;
  from_minor: number;
  to_minor: number;
  percent: number;
  day: Day;
  /**
   * Food cost is the cost as a share of the dish price. If a dish priced at 1000 goes from a cost
   * of 300 to 360, it moves from 30 to 36 percent, and a price of 1200 brings it back to 30.
   */
  dishes: {
    item_id: string;
    name: string;
    before_percent: number;
    after_percent: number;
    suggested_minor: number;
    price_minor: number;
  }[]; // food cost; price that brings it back
};
export type StockAnswer = AnalyticsHead & {
  order: { products: number; suppliers: number; amount_minor?: number | null; days: number } | null;
  usage_days?: number;
  low: ProductStock[];
  products?: number;
  prices: PriceRise[];
  can_set_price: boolean; // usage_days missing = 14
  reports?: {
    products: { value_minor: number };
    suppliers: { suppliers: number; last_receipt_day: Day | null };
    cost: { high: number; written_off_minor: number };
  } | null;
};
export type ProductsReport = AnalyticsHead & { value_minor?: number; usage_days?: number; products: ProductStock[] };
export type SuppliersReport = AnalyticsHead & {
  suppliers: {
    id: string;
    name: string;
    phone: string | null;
    active: boolean;
    products: number;
    last_receipt_day: Day | null;
    last_receipt_minor: number | null;
    to_order_minor: number | null;
  }[];
};
export type CostReport = AnalyticsHead & {
  dishes: { item_id: string; name: string; cost_minor: number; price_minor: number; food_cost_percent: number }[];
  uncosted: number;
  first_day: Day | null;
  last_day: Day | null;
  write_offs: { reason: TillWriteOffReason; amount_minor: number }[];
  written_off_minor?: number;
};
export type SupplierContact = { id: string; name: string; phone: string | null };
export type StockOrder = {
  access: AnalyticsAccess;
  amount_minor: number | null;
  products: number;
  warehouse_id: string | null; // takes deliveries
  suppliers: {
    supplier: SupplierContact | null;
    amount_minor: number;
    sent_at: Instant | null;
    text: string; // null: never received; the message, in lang
    lines: {
      item_id: string;
      name: string;
      unit: Unit;
      quantity_milli: number;
      price_minor: number | null;
      amount_minor: number | null;
    }[];
  }[];
};
export type OrderDays = 3 | 7 | 14;
/**
 * Taken from StockOrder by index, so a change to the nested shape there reaches this type and the
 * line type below without a second edit.
 */
export type SupplierOrder = StockOrder["suppliers"][number];
export type SupplierOrderLine = SupplierOrder["lines"][number];
