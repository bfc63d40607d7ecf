/*
 * Holds the limits an operation must reach, per rule, to become a finding.
 */
import type { ControlFinding, ControlRule } from "../../../client/core/api/reports/control";

/**
 * Turns whole tenge into minor units: 3000 becomes 300000.
 */
const tenge = (amount: number) => ({ amount_minor: amount * 100 });

export const THRESHOLDS: Record<ControlRule, ControlFinding["threshold"]> = {
  kitchen_cancel: tenge(3000),
  order_voided: { ...tenge(3000), minutes: 20 },
  unpaid: tenge(3000),
  discount: { ...tenge(3000), percent_bp: 1000 },
  precheck_less: tenge(1000),
  payment_cancelled: tenge(5000),
  refund: tenge(1500),
  cash_difference: tenge(1000),
  cash_out: tenge(80_000),
  external: tenge(3000),
  waiter_changed: tenge(5000),
  tip_cancelled: tenge(2000),
};
