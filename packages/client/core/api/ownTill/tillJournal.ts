/*
 * The till's journal as one flat record: an entry has the same fields whatever its action, with
 * null where a field does not apply. The action is not linked to the fields by type, so a reader
 * checks for null even where a value is expected.
 */
import type { Instant, Named } from "../common";

export type TillReason = "guest_changed_mind" | "waiter_error" | "no_product" | "guest_left" | "on_the_house";
export type TillJournalAction =
  | "device_paired"
  | "device_revoked"
  | "pin_set"
  | "pin_locked"
  | "shift_opened"
  | "shift_closed"
  | "waiter_changed"
  | "item_cancelled"
  | "precheck_repeated"
  | "check_unpaid"
  | "discount_applied"
  | "service_removed"
  | "payment_cancelled"
  | "cash_corrected"
  | "cash_difference"
  | "check_refunded"
  | "promos_removed"
  | "work_added"
  | "work_edited"
  | "work_deleted"
  | "pay_terms_set"
  | "pay_bonus_added"
  | "pay_fine_added"
  | "pay_bonus_removed"
  | "pay_fine_removed"
  | "pay_deduction_added"
  | "pay_deduction_removed"
  | "tip_cancelled"
  | "drawer_opened"
  | "settings_copied"
  | "device_terminal_set"
  | "kiosk_payment_returned"
  | "training_on"
  | "training_off"
  | "pin_own_set"
  | "consent_marked"
  | "consent_unmarked"
  | "staff_deidentified";
export type TillJournalEntry = {
  id: string;
  at: Instant;
  action: TillJournalAction;
  in_vorodaze: boolean; // done in the cabinet
  staff: Named | null;
  approved_by: Named | null;
  device: Named | null;
  table: Named | null;
  check: number | null;
  shift: number | null;
  item: string | null;
  quantity: number | null;
  /**
   * Compare with the TillReason codes first and show anything else as written.
   */
  reason: string | null; // a TillReason or words
  name: string | null; // whom or what the action is about
  amount_minor: number | null;
  percent_bp: number | null;
  /**
   * Counted less expected gives the difference: 4800000 against 5000000 is 200000 short, or 2000
   * tenge.
   */
  expected_minor: number | null;
  counted_minor: number | null;
};
