/*
 * Describes the answers of the sales reports. The overview answer and each detailed report extend
 * SalesHead, so they share the analytics head and, when it is sent, the period that was really
 * counted. Amounts are whole minor units, 100 tiyn to the tenge, and fields ending in _minor hold
 * them. Many parts may be missing or null, which a reader has to keep apart from a zero or an
 * empty list.
 */
import type { Day, Instant, Named } from "../common";
import type { TillSum } from "../ownTill/till";
import type { TillPaymentKind } from "../ownTill/tillSalesRules";
import type { AnalyticsAccess, AnalyticsHead, TillComparison } from "./analytics";

/**
 * The period as it was resolved for the answer, whatever was asked for. Its today is the till's
 * day, so compare days with that field and not with the date of the device.
 */
export type ResolvedPeriod = {
  kind: "day" | "span" | "shift";
  first_day: Day;
  last_day: Day;
  today: Day;
  includes_today: boolean;
  starts_at: Instant; // today: the till's
  /**
   * With null there is nothing to compare with, and the previous days can be null too, so test
   * them before showing a change.
   */
  compare: "weekday" | "span" | null;
  previous_first_day: Day | null;
  previous_last_day: Day | null;
  shift?: { number: number; opened_at: Instant } | null;
};
export type SalesHead = AnalyticsHead & { period?: ResolvedPeriod };
/**
 * Maps over the fields of T and makes each one optional and nullable, leaving only access certain.
 * For example, SalesSummary<{ shifts: number }> is { access; shifts?: number | null }, so a tile
 * has to cope with a summary that has no figures.
 */
export type SalesSummary<T> = { access: AnalyticsAccess } & { [K in keyof T]?: T[K] | null };
export type SalesAnswer = SalesHead & {
  counted_since: Day | null; // the till's first day
  /**
   * The unit of value depends on metric: 150000 is 1500 tenge as revenue or average, but a plain
   * number for checks and guests. Format it only after looking at metric.
   */
  totals: { metric: "revenue" | "checks" | "average" | "guests"; value: number | null; comparison: TillComparison }[]; // tiyn for revenue and average
  chart?: { kind: "hours" | "days"; points: SalesPoint[] } | null;
  refunds: number;
  refunds_minor: number | null;
  discount_minor: number | null;
  per_guest_minor: number | null;
  best: { item_id: string; name: string; quantity: number }[];
  /**
   * The list means something only together with ready: an empty dishes with ready false does not
   * say that everything sells well.
   */
  worst?: {
    access: AnalyticsAccess;
    first_day: Day | null;
    last_day: Day | null;
    ready: boolean;
    since: Day | null;
    dishes: { item_id: string; name: string; quantity: number; last_sold_day: Day | null; stopped: boolean }[];
  } | null;
  reports?: {
    // a record by report name, all seven present
    dishes: SalesSummary<{ dishes: number; categories: number }>;
    waiters: SalesSummary<{ name: string; revenue_minor: number }>;
    payments: SalesSummary<{ name: string; share_percent: number }>;
    receipts: SalesSummary<{ checks: number; refunds: number }>;
    shifts: SalesSummary<{ shifts: number; open_number: number; open_since: Instant }>;
    kitchen: SalesSummary<{ station: string; median_minutes: number }>;
    hours: SalesSummary<{ ready: boolean; weekday: number; hour: number }>;
  } | null;
};
/**
 * One point of the chart. Only at is present in every point, as hour and day are both optional. A
 * figure of 0 is a counted time without sales, while null has to stay a gap, or the chart would
 * show a drop that nobody measured.
 */
export type SalesPoint = {
  at: Instant;
  hour?: number;
  day?: Day;
  counted?: boolean;
  live?: boolean; // counted false: before the till counted; live: day still going
  sales_minor: number | null;
  checks: number | null;
  average_minor: number | null;
  guests: number | null; // null: no figure
};
export type MenuClass = "star" | "plow" | "puzzle" | "dog";
export type DishesReport = SalesHead & {
  dishes?: {
    item_id: string;
    name: string;
    quantity: number;
    revenue_minor: number;
    refunded: number;
    profit_minor: number | null;
    food_cost_percent: number | null;
    menu_class?: MenuClass | null;
  }[];
  categories?: {
    /**
     * Null is a possible name, so a list needs its own label for that row and cannot use the name
     * alone as a key.
     */
    name: string | null;
    quantity: number;
    revenue_minor: number;
    profit_minor: number | null;
    share_percent: number;
  }[];
  options?: { name: string; quantity: number; revenue_minor: number }[];
  menu_ready?: boolean | null; // missing: no menu classes at all; false: too few sales
  /**
   * Both quantities are given and the drop is left to the reader: quantity 12 with previous 20 is
   * 8 fewer, or 40 percent down.
   */
  falling: { item_id: string; name: string; quantity: number; previous: number }[] | null;
  uncosted: number;
  cost: { cost_minor: number; margin_minor: number; margin_percent: number | null } | null;
};
export type WaitersReport = SalesHead & {
  waiters?: {
    /**
     * Null for the row of sales without a waiter, so the id cannot serve as a key without a
     * fallback.
     */
    staff_id: string | null;
    name: string | null;
    revenue_minor: number;
    checks: number;
    average_minor: number;
    tips_minor: number;
    cancels: number;
  }[];
}; // null: sales without a waiter
export type PaymentsReport = SalesHead & {
  methods: {
    kind: TillPaymentKind;
    name: string;
    amount_minor: number;
    share_percent: number;
    count: number;
    fee_minor: number;
    refunded_minor: number;
  }[];
  /**
   * A second split of the sales, by type of order and not by way of payment. Adding its amounts to
   * those of methods would count the same money twice.
   */
  types: {
    kind: "hall" | "takeaway" | "aggregator" | "delivery";
    aggregator: string | null;
    checks: number;
    amount_minor: number;
    share_percent: number;
  }[];
  tavo: { checks: number; amount_minor: number; share_percent: number } | null; // guests seated by a booking of the service
  discount_minor?: number;
  service_minor?: number;
  bonus_minor?: number;
  promotions: { name: string; checks: number; discount_minor: number }[];
};
/**
 * One page of a longer list. When pages are joined, append checks from each page but keep the sums
 * and refunds of the first, since a later page may come without them.
 */
export type ReceiptsReportPage = SalesHead & {
  // sums and refunds are read from the first page
  paid?: TillSum | null;
  refunded?: TillSum | null;
  unpaid?: TillSum | null;
  external?: TillSum | null;
  next?: string | null;
  checks?: {
    check_id: string;
    closed_at: Instant | null;
    kind: "hall" | "takeaway" | "delivery";
    table: string | null;
    aggregator: string | null;
    waiter: string | null;
    guests: number;
    methods: string[];
    tavo: boolean;
    refunded_minor: number;
    discount_minor: number;
    total_minor: number;
    items: { name: string; quantity: number; total_minor: number }[];
  }[];
  refunds?: ReportRefund[];
};
export type ReportRefund = {
  check_id: string;
  at: Instant;
  items: { name: string; quantity: number }[];
  amount_minor: number;
  reason: string;
};
export type ShiftsReport = SalesHead & {
  shifts?: {
    id: string;
    number: number;
    opened_at: Instant;
    closed_at: Instant | null;
    opened_by: Named | null;
    /**
     * Signed or zero when known: 0 means that the cash matched, while null means that there is no
     * difference to show.
     */
    cash_difference_minor: number | null;
    sales_minor: number;
  }[];
};
export type KitchenReport = SalesHead & {
  tickets?: number;
  measured?: number;
  late?: number;
  stations: {
    station_id: string;
    name: string;
    kind: "kitchen" | "bar";
    tickets: number;
    /**
     * Half of the station's tickets took at most this long, and nine in ten at most p90_minutes. A
     * median of 8 with a p90 of 20 is a station that is usually quick but has a slow tail.
     */
    median_minutes: number | null;
    p90_minutes: number | null;
  }[];
  dishes: { name: string; tickets: number; median_minutes: number }[]; // the slowest
};
/**
 * A grid of weekdays by hours. The numbers in checks carry no hour of their own and are read
 * beside hours by position: with hours [10, 11], checks [2, 5] puts the 5 at 11. Reordering or
 * filtering one array without the other would shift the grid.
 */
export type HeatMap = {
  ready: boolean;
  days_left?: number;
  max?: number;
  hours: number[];
  rows: { weekday: number; checks: number[] }[]; // checks an hour, 4 weeks
  peak_weekday: number | null;
  peak_hour: number | null;
};
export type HoursReport = SalesHead & {
  heat: HeatMap | null;
  tables: {
    orders: number;
    sit_minutes: number | null;
    turns: number | null;
    tables: { table_id: string; name: string; checks: number; average_minor: number; revenue_minor: number }[];
  } | null;
};
export type ReceiptsFilter = "all" | "refunds" | "discounts";
