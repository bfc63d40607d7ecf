/*
 * Shapes for a till's sales report, for one shift or a span of days, and for the request to export
 * it. The same sales are broken down by payment method, waiter, dish, table and shift, so these
 * lists are different views and their totals must not be added together.
 */
import type { Day, Instant, Lang, Named } from "../common";
import type { TillNetSales, TillSum } from "./till";

export type TillReportShift = { id: string; number: number; opened_at: Instant; closed_at: Instant | null };
export type TillAggregator = "wolt" | "glovo" | "yandex" | "other";
export type TillSalesReport = {
  /**
   * Both types have a count, which merges into one field; total_minor then stands beside net_minor
   * and the other parts.
   */
  sales: TillSum & TillNetSales;
  external: TillSum; // paid at another till
  refunds: TillSum;
  unpaid: TillSum & { reasons: { reason: "guest_left" | "on_the_house" | "waiter_error"; count: number }[] };
  /**
   * In basis points: 2500 means a quarter.
   */
  tavo: { total_minor: number; share_bp: number }; // sales that came through the service
  cost: { cost_minor: number; uncosted_minor: number; margin_minor: number; margin_bp: number } | null;
  methods: {
    name: string;
    count: number;
    amount_minor: number;
    fee_minor: number;
    refunded_minor: number;
    net_minor: number;
  }[];
  /**
   * Staff is null for checks without a named waiter, so a row can't be keyed by the name alone.
   */
  waiters: { staff: Named | null; checks: number; guests: number; total_minor: number; average_minor: number }[];
  tips: {
    cashless_minor: number;
    cash_minor: number;
    methods: { name: string; amount_minor: number }[];
    staff: { staff: Named | null; cashless_minor: number; cash_minor: number }[];
  } | null;
  dishes: { name: string; quantity: number; total_minor: number; refunded: number }[];
  options: { name: string; quantity: number; total_minor: number }[];
  combos?: { name: string; quantity: number; total_minor: number }[];
  promotions: { name: string; checks: number; discount_minor: number }[];
  tables: {
    table: Named | null;
    delivery: boolean;
    aggregator: TillAggregator | null;
    checks: number;
    guests: number;
    total_minor: number;
  }[];
  shifts: {
    number: number;
    opened_at: Instant;
    closed_at: Instant | null;
    sales_minor: number;
    cash_expected_minor: number | null;
    cash_counted_minor: number | null;
    cash_difference_minor: number | null;
  }[];
  receipts: { sales: TillSum; refunds: TillSum; pending: number; failed: number }; // fiscal receipts
  risky: {
    check_id: string;
    table: Named | null;
    check: number;
    prechecks: number;
    /**
     * Set against total_minor: a precheck of 1200000 and a check closed at 900000 differ by 3000
     * tenge. Null leaves nothing to compare.
     */
    precheck_total_minor: number | null;
    total_minor: number;
    waiter: Named | null;
    closed_at: Instant | null;
  }[];
};
/**
 * Needs either a shift or both days; one day alone does not compile.
 */
export type TillExportRequest = ({ shift_id: string } | { first_day: Day; last_day: Day }) & { lang: Lang };
