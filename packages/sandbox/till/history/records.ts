import type { Day } from "../../../client/core/api/common";
import type { TillReason } from "../../../client/core/api/ownTill/tillJournal";
import type { TillAggregator } from "../../../client/core/api/ownTill/tillReports";
import type { TillPaymentKind } from "../../../client/core/api/ownTill/tillSalesRules";
import type { Use } from "../stock/records";

// Moments are milliseconds since 1970, money is tiyn, people are ids of the till's staff.

/** The days made so far, each in full: readers cut them at the clock. */
export type History = { first_day: Day; days: Map<Day, TillDay> };
export type TillDay = { shift: Shift; orders: Order[] };

/** One for each business day. */
export type Shift = {
  id: string;
  number: number;
  day: Day;
  opened_at: number;
  closed_at: number | null;
  /** Opens and closes the shift, and approves with a PIN. */
  manager_id: string;
  /** Takes the payments. */
  cashier_id: string;
  /** Everybody at work. */
  crew: string[];
  cash_start_minor: number;
  cash_movements: CashMovement[];
  /** When the drawer was opened without a sale. */
  drawer_opened: number[];
  /** Both null while the shift is open. */
  cash_expected_minor: number | null;
  cash_counted_minor: number | null;
};
/** Negative: out of the drawer. */
export type CashMovement = {
  kind: "deposit" | "expense" | "collection" | "correction";
  at: number;
  amount_minor: number;
  words: string;
};

/** One order is one check. */
export type Order = {
  id: string;
  /** Counted within its shift. */
  number: number;
  day: Day;
  shift_id: string;
  /** Only "paid" is a sale. "external": paid at another till; "voided": given up, with all its dishes in `cancels`. */
  status: "paid" | "external" | "unpaid" | "voided";
  /** With "unpaid" and "voided". */
  reason: TillReason | null;
  kind: "hall" | "takeaway" | "delivery";
  /** With "takeaway". */
  aggregator: TillAggregator | null;
  table: { id: string; name: string } | null;
  waiter_id: string | null;
  guests: number;
  /** Who entered it: the staff, a guest by the table's code, the kiosk. */
  source: "staff" | "table" | "kiosk";
  /** Guests seated by a booking of the service, with or without a pre-order. */
  tavo: "booking" | "preorder" | null;
  opened_at: number;
  sent_at: number;
  closed_at: number;
  lines: Line[];
  /** Dishes cancelled after they had gone to the kitchen; their products are written off. */
  cancels: Cancel[];
  discount: { name: string; percent_bp: number; at: number } | null;
  promotion: string | null;
  /** Of the discount or the promotion. */
  discount_minor: number;
  service_minor: number;
  service_removed: boolean;
  bonus_minor: number;
  /** Lines less discount and bonuses, plus service. */
  total_minor: number;
  prechecks: { at: number; total_minor: number }[];
  payments: Payment[];
  /** Without a method it was cash. */
  tip: { amount_minor: number; method: Method | null } | null;
  refund: Refund | null;
  waiter_changed: { at: number; from_id: string } | null;
  payment_cancelled: (Payment & { at: number }) | null;
  tip_cancelled: { at: number; amount_minor: number; words: string } | null;
};

export type Line = {
  item_id: string;
  name: string;
  section: string;
  combo: boolean;
  quantity: number;
  /** Of one portion, without add-ons. */
  price_minor: number;
  /** Taken with every portion. */
  options: { name: string; price_minor: number }[];
  /** All portions with their add-ons, before the check's discount. */
  total_minor: number;
  /** Of all portions; null without a recipe. */
  cost_minor: number | null;
  /** What one portion takes from the stock. */
  uses: Use[];
  station_id: string | null;
  /** The time allowed, and the time it took; null when the cook marked nothing. */
  cook_minutes: number | null;
  ready_minutes: number | null;
};
export type Cancel = { at: number; line: Line; reason: TillReason };
export type Method = { id: string; kind: TillPaymentKind; name: string };
export type Payment = { method: Method; amount_minor: number; fee_minor: number };
/** All portions of one line, given back by the method of the first payment. */
export type Refund = { at: number; line: Line; amount_minor: number; method: Method; reason: string };
