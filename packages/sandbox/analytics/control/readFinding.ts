/*
 * Reads a whole finding from a request body, so that a test can put one in without any history
 * behind it. The shared readers at the top cover the optional numbers, texts and people that recur
 * in the record.
 */
import { flag, listOf, oneOf, optional, record, text, whole } from "../../read";

const figure = optional(whole());
const words = optional(text());
const person = optional(
  record({
    state: oneOf("named", "no_consent"),
    name: words,
    role: optional(oneOf("waiter", "cashier", "manager", "cook", "courier")),
  }),
);

/**
 * There is no checked field, because marks are kept apart and joined by id when findings are
 * listed. The threshold is read from the body instead of being looked up by rule, and a new rule
 * has to be added to the list here as well.
 */
export const readFinding = record({
  id: text(),
  rule: oneOf(
    ...(["kitchen_cancel", "order_voided", "unpaid", "discount", "precheck_less", "payment_cancelled"] as const),
    ...(["refund", "cash_difference", "cash_out", "external", "waiter_changed", "tip_cancelled"] as const),
  ),
  amount_minor: whole(),
  quantity: figure,
  threshold: record({ amount_minor: figure, minutes: figure, percent_bp: figure }),
  detail: record({
    dishes: optional(listOf(text())),
    write_off: optional(flag),
    cooked: figure,
    minutes_open: figure,
    percent_bp: figure,
    discount_name: words,
    printed_minor: figure,
    paid_minor: figure,
    method_name: words,
    full: optional(flag),
    counted_minor: figure,
    expected_minor: figure,
    movement_kind: optional(oneOf("deposit", "expense", "collection", "correction")),
    check_day: words,
  }),
  pressed: person,
  approved: person,
  waiter: person,
  target: person,
  reason: words,
  words,
  trail: record({
    kind: oneOf("order", "shift"),
    id: text(),
    shift_number: figure,
    order_kind: optional(oneOf("hall", "takeaway", "delivery")),
    table: words,
    number: figure,
    opened_at: words,
  }),
});
