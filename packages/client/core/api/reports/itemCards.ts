/*
 * Shapes the detail cards of the reports, one each for a dish, a staff member, a product and a
 * supplier. Each builds on a shared report head, and many parts are nullable, so a card can arrive
 * with only some of its blocks filled. The dish and staff cards share one chart format, while the
 * product and supplier cards share the stock state from StockLeft. Blocks with an access field of
 * their own can be closed separately from the rest of the card.
 */
import type { Day, Instant, Unit } from "../common";
import type { AnalyticsAccess, AnalyticsHead } from "./analytics";
import type { MenuClass, SalesHead } from "./salesAnalytics";
import type { StockLeft, SupplierContact } from "./stockAnalytics";

/**
 * Both hour and day are optional, whichever kind the series has, while at is present on each point
 * and can be relied on for order.
 */
export type CardPoint = {
  at: Instant;
  hour?: number;
  day?: Day;
  /**
   * Null means no figure and should stay a gap in the chart; 0 is a real value.
   */
  revenue_minor: number | null;
  quantity?: number;
  checks?: number;
  counted?: boolean;
  live?: boolean;
};
export type CardSeries = { kind: "hours" | "days"; points: CardPoint[] };
export type DishCard = SalesHead & {
  name: string | null;
  category: string | null;
  price_minor: number | null;
  stopped: boolean;
  in_menu: boolean | null;
  quantity?: number | null;
  revenue_minor?: number | null;
  refunded?: number | null;
  menu_ready?: boolean | null;
  menu_class: MenuClass | null; // as in DishesReport
  profit_minor: number | null;
  food_cost_percent: number | null;
  cost_minor: number | null; // null: no tech card
  chart: CardSeries | null;
  hours: { peak_from: number | null; peak_to: number | null; hours: { hour: number; quantity: number }[] } | null;
  recipe: {
    access: AnalyticsAccess;
    lines: {
      item_id: string;
      name: string;
      unit: Unit;
      /**
       * Thousandths of unit: 150 with kilograms is 0.15 kg.
       */
      per_portion_milli: number;
      state?: StockLeft["state"];
      days_left: number | null;
    }[];
  } | null;
  sellers: {
    access: AnalyticsAccess;
    /**
     * With a nullable staff_id, several lines could share null, so it does not serve as a unique
     * key.
     */
    lines: { staff_id: string | null; name: string | null; revenue_minor: number; quantity: number }[];
  } | null;
  together: {
    access: AnalyticsAccess;
    ready: boolean;
    pairs: { item_id: string; name: string; of_ten: number }[];
    checks: number;
    counted_days: number | null;
  } | null;
};
export type StaffCard = SalesHead & {
  name: string | null;
  revenue_minor?: number | null;
  checks?: number | null;
  average_minor?: number | null;
  tips_minor?: number | null;
  cancels?: number | null;
  chart: CardSeries | null;
  dishes: { item_id: string; name: string; revenue_minor: number; quantity: number }[];
  shifts: {
    shift_id: string;
    number: number;
    opened_at: Instant;
    closed_at: Instant | null;
    checks: number;
    revenue_minor: number;
  }[];
};
export type ProductCard = AnalyticsHead & {
  /**
   * The whole product may be null while the head is present, so narrow it before reading any stock
   * field.
   */
  product:
    | (StockLeft & {
        name: string;
        unit: Unit;
        price_minor: number | null;
        left_milli: number;
        per_day_milli: number | null;
        supplier: SupplierContact | null;
      })
    | null;
  order: { quantity_milli: number; unit: Unit; amount_minor: number | null } | null;
  order_days: number | null;
  usage: { day: Day; used_milli: number | null; counted: boolean }[];
  dishes: { item_id: string; name: string; per_portion_milli: number }[];
};
export type SupplierCard = AnalyticsHead & {
  supplier: { name: string; phone: string | null; active: boolean } | null;
  order_days: number | null;
  order: {
    /**
     * A line's amount may be null although the order's total is a plain number, so the total alone
     * does not show that a line had no amount.
     */
    lines: { item_id: string; name: string; unit: Unit; quantity_milli: number; amount_minor: number | null }[];
    amount_minor: number;
    sent_at: Instant | null;
  } | null;
  products: (StockLeft & { item_id: string; name: string })[];
  receipts: {
    doc_id: string;
    day: Day;
    amount_minor: number;
    /**
     * Receipt lines carry no item id, and name and unit may be null, so they cannot be matched
     * reliably with products.
     */
    lines: { name: string | null; unit: Unit | null; quantity_milli: number }[];
  }[];
};
