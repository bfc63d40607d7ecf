/*
 * Gives the English wording of the till journal: its labels, cancellation reasons and one line for
 * each kind of action. An action's function takes the entry's facts and returns the finished
 * sentence. A missing fact arrives as an empty string, so `fact && …` yields nothing and its
 * separator vanishes along with it. Only the type of the Russian texts is imported, and it forces
 * every action worded there to be worded here.
 */
import type { ru } from "./ru";

/**
 * The destructured facts get their types from this annotation, which is why `ActionFacts` isn't
 * named below.
 */
export const en: typeof ru = {
  lead: "What was done at the till: cancellations, discounts, closings without payment, refunds and a manager's PIN approvals. Newest first.",
  filterLabel: "Which actions to show",
  risky: "Risky only",
  all: "All actions",
  empty: "No entries in this period.",
  more: "Show more",
  by: (name) => `by ${name}`,
  approvedBy: (name) => `approved by ${name}`,
  inVorodaze: "in Tavo Vorodaze",
  device: (name) => `device “${name}”`,
  shift: (n) => `shift #${n}`,
  // Takes the table as ready text and the check as a number: ("Table 4", 12) gives "Table 4, check
  // 12".
  check: (table, n) => `${table}, check ${n}`,
  cancelReasons: {
    guest_changed_mind: "the guest changed their mind",
    waiter_error: "waiter's mistake",
    no_product: "out of stock",
  },
  actions: {
    device_paired: ({ name }) => `Device “${name}” paired`,
    device_revoked: ({ name }) => `Device “${name}” unpaired`,
    pin_set: ({ name }) => `PIN set: ${name}`,
    pin_locked: ({ name }) => `PIN locked after wrong attempts: ${name}`,
    shift_opened: () => "Shift opened",
    shift_closed: () => "Shift closed",
    waiter_changed: ({ name }) => `Waiter changed: now ${name}`,
    // `reason` is printed as received and not looked up in `cancelReasons`, so a code must be
    // turned into words before the call. Without a reason, two soups read "Sent item cancelled:
    // Soup × 2".
    item_cancelled: ({ item, quantity, reason }) =>
      `Sent item cancelled: ${item} × ${quantity}${reason && ` — ${reason}`}`,
    precheck_repeated: ({ amount }) => `Pre-check again${amount && `: ${amount}`}`,
    // The two tails are independent: with no reason and the amount "500 ₸" the line is "Closed
    // without payment, 500 ₸".
    check_unpaid: ({ reason, amount }) => `Closed without payment${reason && `: ${reason}`}${amount && `, ${amount}`}`,
    discount_applied: ({ percent, name }) => `Discount “${name}” ${percent}%`,
    service_removed: () => "Service removed",
    // The name comes before the amount, and either may be missing; with both empty only "Payment
    // cancelled" remains.
    payment_cancelled: ({ amount, name }) => `Payment cancelled${name && ` “${name}”`}${amount && `: ${amount}`}`,
    // The amount has no guard here, so an empty one would leave the line ending in a colon.
    cash_corrected: ({ amount }) => `Cash corrected: ${amount}`,
    cash_difference: ({ expected, counted }) => `Cash counted: expected ${expected}, counted ${counted}`,
    check_refunded: ({ amount }) => `Refund ${amount}`,
    promos_removed: () => "Promotions taken off a check",
    work_added: ({ reason, name }) => `Timesheet: a period added — ${name}${reason && `: ${reason}`}`,
    work_edited: ({ reason, name }) => `Timesheet: times corrected — ${name}${reason && `: ${reason}`}`,
    work_deleted: ({ reason, name }) => `Timesheet: a period removed — ${name}${reason && `: ${reason}`}`,
    pay_terms_set: ({ name }) => `Pay: new terms · ${name}`,
    pay_bonus_added: ({ reason, amount, name }) => `Pay: a bonus of ${amount} · ${name}${reason && `: ${reason}`}`,
    // Differs from `pay_deduction_added` only by the words "no ground given", so the two keys must
    // not be swapped.
    pay_fine_added: ({ reason, amount, name }) =>
      `Pay: a deduction of ${amount} (no ground given) · ${name}${reason && `: ${reason}`}`,
    pay_bonus_removed: ({ reason, amount, name }) =>
      `Pay: a bonus of ${amount} removed · ${name}${reason && `: ${reason}`}`,
    pay_fine_removed: ({ reason, amount, name }) =>
      `Pay: a deduction of ${amount} (no ground given) removed · ${name}${reason && `: ${reason}`}`,
    pay_deduction_added: ({ reason, amount, name }) =>
      `Pay: a deduction of ${amount} · ${name}${reason && `: ${reason}`}`,
    pay_deduction_removed: ({ reason, amount, name }) =>
      `Pay: a deduction of ${amount} removed · ${name}${reason && `: ${reason}`}`,
    tip_cancelled: ({ reason, amount, name }) => `A tip of ${amount} cancelled — ${name}${reason && `: ${reason}`}`,
    drawer_opened: () => "Cash drawer opened without a sale",
    settings_copied: ({ name }) => `Settings copied from «${name}»`,
    device_terminal_set: ({ name }) => `Kaspi terminal changed: device “${name}”`,
    // `name` carries the order number in this action, not a person or a device.
    kiosk_payment_returned: ({ amount, name }) =>
      `Kiosk payment given back on the terminal: order No. ${name}${amount && `, ${amount}`}`,
    training_on: ({ name }) => `Training mode on: ${name}`,
    training_off: ({ name }) => `Training mode off: ${name}`,
    pin_own_set: ({ name }) => `Own PIN set at the till: ${name}`,
    consent_marked: ({ name }) => `Consent received: ${name}`,
    consent_unmarked: ({ name }) => `Consent mark removed: ${name}`,
    staff_deidentified: ({ name }) => `Name de-identified a year after switching off: ${name}`,
  },
};
