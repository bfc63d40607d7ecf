/*
 * Describes the control report on till operations. A feed groups findings by business day, each
 * finding names the rule that raised it and refers to an order or a shift, and the trail of that
 * order or shift lists the steps that led there. People appear through ControlPerson throughout
 * the findings and trails, so missing consent is handled the same way in both. A mark records that
 * a finding was checked, and the switch tells whether the control is on and who may change that.
 */
import type { Day, Instant } from "../common";
import type { TillRole } from "../ownTill/tillStaff";
import type { AnalyticsHead, ControlState } from "./analytics";

export type ControlRule =
  | "kitchen_cancel"
  | "order_voided"
  | "unpaid"
  | "discount"
  | "precheck_less"
  | "payment_cancelled"
  | "refund"
  | "cash_difference"
  | "cash_out"
  | "external"
  | "waiter_changed"
  | "tip_cancelled";
export type CashMovement = "deposit" | "expense" | "collection" | "correction";
/**
 * The compiler does not link name to state, so check state first and do not rely on name being
 * present even with "named".
 */
export type ControlPerson = { state: "named" | "no_consent"; name?: string; role?: TillRole }; // "no_consent": the name is never shown
export type ControlTrailRef = {
  kind: "order" | "shift";
  id: string;
  shift_number?: number;
  order_kind?: "hall" | "takeaway" | "delivery";
  table?: string;
  number?: number;
  opened_at?: Instant;
};
/**
 * Rules measure different things, so each limit is optional. percent_bp is in basis points: 1500
 * is 15%.
 */
export type ControlThreshold = { amount_minor?: number; minutes?: number; percent_bp?: number };
export type ControlFinding = {
  id: string;
  rule: ControlRule;
  amount_minor: number;
  quantity?: number; // quantity: dishes of "kitchen_cancel"
  threshold: ControlThreshold;
  /**
   * The fields are not tied to rule by the type, so code for one rule must still test that its
   * fields are there. Compare with undefined, since a counted_minor of 0 is a real count.
   */
  detail: {
    dishes?: string[];
    write_off?: boolean;
    cooked?: number;
    minutes_open?: number;
    percent_bp?: number;
    discount_name?: string;
    printed_minor?: number;
    paid_minor?: number;
    method_name?: string;
    full?: boolean;
    counted_minor?: number;
    expected_minor?: number;
    movement_kind?: CashMovement;
    check_day?: Day; // check_day: when the check is of another business day
  };
  pressed?: ControlPerson;
  approved?: ControlPerson;
  waiter?: ControlPerson;
  target?: ControlPerson; // under the PIN; confirmed; order's waiter; new waiter or tip's receiver
  reason?: string;
  words?: string;
  trail: ControlTrailRef; // reason: a TillReason, other codes are shown as they come
  /**
   * Null until someone has checked the finding; by may be missing even afterwards.
   */
  checked: { at: Instant; by?: string } | null;
};
export type ControlFindingAnswer = { finding: ControlFinding; can_mark: boolean };
export type ControlMark = { finding_id: string; rule: ControlRule; day: Day; checked: { at: Instant } };
export type ControlSwitch = {
  state: ControlState;
  can_switch_on: boolean;
  can_switch_off: boolean;
  switched_on: { name: string; at: Instant } | null;
};
/**
 * The count and amount stand on their own, so a day can be summed up without findings. A missing
 * list does not mean that nothing was found; state and count tell that.
 */
export type ControlDay = {
  day: Day;
  state: "found" | "calm" | "before" | "off" | "closed";
  count: number;
  amount_minor: number;
  live: boolean;
  findings?: ControlFinding[];
};
export type ControlFeed = AnalyticsHead & {
  switch: ControlSwitch | null;
  today: Day;
  day: Day | null;
  oldest_day: Day | null;
  as_of: Instant | null; // business days; day: the one asked for
  week: { count: number; amount_minor: number };
  days?: ControlDay[]; // newest first
  payments?: boolean;
  marked?: number; // payments false: taken at another till
};
export type ControlStepKind =
  | "opened"
  | "items_added"
  | "sent"
  | "item_removed"
  | "item_cancelled"
  | "precheck"
  | "discount_set"
  | "service_set"
  | "table_moved"
  | "waiter_changed"
  | "payment_taken"
  | "payment_cancelled"
  | "check_closed"
  | "refunded"
  | "closed"
  | "voided"
  | "tip_cancelled"
  | "shift_opened"
  | "drawer_opened"
  | "cash_movement"
  | "cash_payments"
  | "cash_counted"
  | "shift_closed";
/**
 * A flat record for all step kinds: only kind, at and the three flags are certain, and the rest
 * depends on the step.
 */
export type ControlTrailStep = {
  kind: ControlStepKind;
  at: Instant;
  amount_minor?: number;
  dishes?: string[];
  number?: number;
  discount_name?: string;
  percent_bp?: number;
  table?: string;
  method_name?: string;
  status?: "paid" | "unpaid" | "external";
  movement_kind?: CashMovement;
  quantity?: number;
  counted_minor?: number;
  expected_minor?: number;
  pressed?: ControlPerson;
  approved?: ControlPerson;
  target?: ControlPerson;
  reason?: string;
  words?: string;
  write_off?: boolean;
  /**
   * These flags are independent of each other, so one step may carry several at once.
   */
  in_finding: boolean;
  between: boolean;
  late: boolean; // between pre-check and payment; sent late by an offline tablet
};
/**
 * Both order and shift are optional and nothing in the type excludes one by the other, so test for
 * the part before reading it.
 */
export type ControlTrail = {
  id: string;
  day: Day;
  steps: ControlTrailStep[];
  lines?: { name: string; quantity: number; total_minor: number }[];
  order?: {
    kind: "hall" | "takeaway" | "delivery";
    table?: string;
    number?: number;
    opened_at: Instant;
    closed_at?: Instant | null;
    waiter?: ControlPerson;
    guests: number;
    minutes_open: number;
    total_minor: number | null;
    unpaid: boolean;
    external: boolean;
    methods?: string[];
  };
  /**
   * The expected and counted sums and their difference may each be null, as for a drawer not yet
   * counted; do not show null as a difference of 0.
   */
  shift?: {
    number: number;
    opened_by?: ControlPerson;
    cash_start_minor: number;
    expected_minor: number | null;
    counted_minor: number | null;
    difference_minor: number | null;
  };
};
/**
 * The literal type true means that a body without the staff consents, or with false, does not
 * compile.
 */
export type ControlSwitchBody = { version: number; staff_consents: true };
