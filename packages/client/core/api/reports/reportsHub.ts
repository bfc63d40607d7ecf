/*
 * Describes what the reports hub shows and changes: a monthly sales goal with pinned figures, a
 * list of tasks, and search results. Tasks and results are both told apart by kind, with their
 * details in optional parts beside it. The compiler does not tie a kind to its part, so a reader
 * checks that the part is there as well as the kind.
 */
import type { Day, Instant, Unit } from "../common";
import type { AnalyticsAccess } from "./analytics";

export type ReportFigureKey = "checks" | "average" | "guests" | "per_guest" | "refunds" | "discounts";
export type ReportGoal = {
  access: AnalyticsAccess;
  goal_minor: number | null;
  today?: Day;
  month?: Day; // month: its first day
  last_month_minor: number | null;
  /**
   * The pair is ordered: after a month of 1000000 it holds 1000000 and then 1100000.
   */
  suggested_minor: [number, number] | null; // as last month; 10 % more
  percent: number | null;
  sold_minor: number | null;
  reached: boolean; // percent null without a goal
  need_today_minor: number | null;
  per_day_minor: number | null;
  days_left: number | null; // today included
};
export type ReportSettings = {
  goal: ReportGoal;
  pins: ReportFigureKey[];
  pin_choices: ReportFigureKey[];
  can_edit: boolean;
}; // 1 to 3 pins
/**
 * Each variant needs only its own field, so a new goal can be sent without repeating the pins. The
 * goal field must be present even when it is null.
 */
export type ReportSettingsChange = { goal_minor: number | null } | { pins: ReportFigureKey[] };
export type ReportTask = {
  id: string;
  kind: "price" | "slow" | "order";
  done: boolean;
  done_by?: "sent" | "hand"; // the order task is addressed as "order"
  price?: { name: string; percent: number; dish_name: string; before_percent: number; after_percent: number };
  slow?: { name: string; quantity: number };
  order?: { sent_at?: Instant; sent_suppliers: number };
};
export type ReportTasks = { tasks: ReportTask[]; can_mark: boolean };
export type ReportFound = {
  kind: "check" | "dish" | "category" | "product" | "waiter" | "supplier" | "period" | "screen";
  id: string;
  name: string;
  sub?: string;
  access?: AnalyticsAccess;
  /**
   * The day range comes already resolved, next to the word it was matched to, so a reader can open
   * the report without working out dates.
   */
  period?: {
    first_day: Day;
    last_day: Day;
    month: boolean;
    word: "today" | "yesterday" | "weekday" | "week" | "days30" | "month";
  };
  screen?:
    | "order"
    | "accountant"
    | "forecast"
    | "reviews"
    | "stock"
    | "sales"
    | "guests"
    | "goal"
    | "settings"
    | "control"
    | "receipts";
  /**
   * A null value is a metric without a figure and is not the same as 0.
   */
  figures?: {
    metric:
      | "sold"
      | "revenue"
      | "profit"
      | "share"
      | "checks"
      | "average"
      | "guests"
      | "left"
      | "days_left"
      | "to_order"
      | "impressions"
      | "requests";
    value: number | null;
    unit?: Unit;
  }[];
  check?: {
    closed_at?: Instant;
    table?: string;
    aggregator?: string;
    items: { name: string; quantity: number; total_minor: number }[];
    total_minor: number;
    refunded_minor?: number;
    methods: string[];
  };
};
export type ReportSearch = { q: string; top?: ReportFound; results?: ReportFound[] }; // no top: nothing matched
