import type { Day, Instant, Lang, Uuid } from "../common";

export type TillRole = "waiter" | "cashier" | "manager" | "cook" | "courier";
export type TillStaffMember = {
  id: Uuid;
  name: string;
  role: TillRole;
  active: boolean;
  version: number;
  pin_set: boolean;
  pin_own: boolean; // a temporary code was replaced by an own PIN
  training?: boolean;
  training_runs: number;
  last_training: {
    scenario: "order_and_pay" | "move_table" | "stop_list" | "kitchen" | "refund_dish" | "close_shift";
    mistakes: number;
    finished_at: Instant;
  } | null;
  consent: { marked_by?: string | null; marked_at: Instant } | null; // written consent received
};
export type TillStaffList = { staff: TillStaffMember[]; own_pin: boolean }; // own_pin: managers give temporary codes, not PINs
export type NewTillStaffMember = { id: Uuid; name: string; role: TillRole; active: true; training: boolean };
export type TillStaffUpdate = {
  name: string;
  role: TillRole;
  active: boolean;
  expected_version: number;
  training?: boolean;
};
export type TillStaffPin = { pin: string };
export type TillStaffConsentMark = { received: boolean };
export type StaffTerms = {
  state: "notice" | "grace" | "required";
  grace_until: Day | null; // with "grace", that day included
  can_accept: boolean; // the owner
  accepted: { accepted_at: Instant; accepted_name: string } | null;
  employer: { name: string; reg_number: string; kind: string } | null; // kind "too": a company; else a sole trader
};

export type TillShiftPlan = {
  id: Uuid;
  version: number;
  day: Day;
  starts_at: Instant;
  ends_at: Instant;
  minutes: number;
};
export type TillShiftWeek = {
  first_day: Day; // a Monday
  staff: { id: string; name: string; role: TillRole; active: boolean; minutes: number; plans: TillShiftPlan[] }[];
};
export type TillWeekCopy = { schedule: TillShiftWeek; copied: number; skipped: number };
export type TillWorkPeriod = {
  id: Uuid;
  version: number;
  started_at: Instant;
  ended_at: Instant | null; // null: still at work
  minutes: number;
  stale: boolean; // left open, needs an end
  reason?: string | null;
};
export type TillWorkWeek = {
  first_day: Day;
  staff: {
    id: string;
    name: string;
    role: TillRole;
    days: number;
    minutes: number;
    planned_minutes: number;
    periods: TillWorkPeriod[];
  }[];
};

export type TillPayTerms = {
  valid_from: Day;
  base: "none" | "hour" | "shift" | "month";
  base_minor: number; // 0 exactly with "none"
  percent: "none" | "sales" | "revenue"; // own sales; revenue of the shifts worked
  percent_bp: number;
};
export type TillPayAdjustment = {
  id: Uuid;
  kind: "bonus" | "deduction";
  amount_minor: number;
  day: Day;
  reason: string;
  ground: "advance" | "damage" | "other" | "court" | null; // null with "bonus"
};
export type NewTillPayAdjustment = TillPayAdjustment & { staff_id: string; consent: boolean }; // consent true only with "damage" and "other"
export type TillPaySheet = {
  total_minor: number;
  staff: {
    id: string;
    name: string;
    role: TillRole;
    active: boolean;
    terms: TillPayTerms[]; // oldest first
    minutes: number;
    days: number; // shifts worked
    open_periods: number; // still open, not counted
    base_minor: number;
    sales_minor: number;
    sales_pay_minor: number;
    revenue_minor: number;
    revenue_pay_minor: number;
    tips_cashless_minor: number;
    tips_cash_minor: number; // not in the total
    adjustments: TillPayAdjustment[];
    deduction_minor: number;
    accrued_minor: number;
    total_minor: number;
  }[];
};
export type TillPeriodExport = { first_day: Day; last_day: Day; lang: Lang };
