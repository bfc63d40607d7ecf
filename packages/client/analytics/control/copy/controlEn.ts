/*
 * Supplies the English wording for till findings: headings, threshold notes, full sentences,
 * advice and the minute-by-minute trail. Five tables keyed by ControlRule are built first and then
 * gathered into controlEn, which is later merged with the switch texts. No amount is calculated
 * here: amounts arrive as finished strings, and the functions only choose words, plurals and
 * optional parts. Days arrive as strings and pass through date or dayName, which fix the language
 * to English. Picking between a counted text and its separate empty text, such as week and
 * weekNone, is left to the caller.
 */
import type { ControlRule } from "../../../core/api/reports/control";
import { labelOf } from "../../../core/format/labelOf";
import { weekdayForms } from "../../../core/format/weekdayForms";
import { dayMonthLabel } from "../../../core/format/words";
import { capital } from "../../kit/copy/phrases";
import type { OrderValues, WhatValues } from "./findingValues";

/**
 * A rule added to ControlRule stops this file compiling until each table typed with ByRule has an
 * entry for it, so a finding cannot reach the screen without its wording.
 */
type ByRule<T> = Record<ControlRule, T>;
/** `second` is a discount's percent, or the minutes of a removed order. */
type ThresholdText = (amount: string, second: string) => string;

/**
 * Binds the locale once, so the texts below cannot mix in another language's month names.
 */
const date = (day: string) => dayMonthLabel(day, "en");
/**
 * The weekday and the day are separate arguments and are not checked against each other, so the
 * caller must pass a pair that belongs together.
 */
const dayName = (weekday: number, day: string) => `${weekdayForms.en.name(weekday)}, ${date(day)}`;
/**
 * Only exactly 1 takes the singular: 1 gives "1 finding", 0 gives "0 findings". Callers that want
 * "no findings" for zero must test for it first, as dayLabel does.
 */
const enFound = (n: number) => `${n} ${n === 1 ? "finding" : "findings"}`;

/**
 * Used twice: exported as labels in controlEn, and looked up by what.cash_out. The labels are
 * lower case because they also stand inside a line.
 */
const movements = { deposit: "deposit", expense: "expense", collection: "collection", correction: "cash correction" };

const rules: ByRule<string> = {
  kitchen_cancel: "Cancelled after the kitchen",
  order_voided: "Order removed whole",
  unpaid: "Check without payment",
  discount: "Manual discount",
  precheck_less: "Paid less than the pre-check",
  payment_cancelled: "Payment cancelled",
  refund: "Refund",
  cash_difference: "Cash did not match",
  cash_out: "Cash out of the till",
  external: "Paid at another till",
  waiter_changed: "Waiter replaced",
  tip_cancelled: "Tip cancelled",
};

/**
 * The short form of the threshold. Both arguments can be passed for any rule; entries that need no
 * second value simply declare one parameter, which TypeScript accepts for ThresholdText.
 */
const limit: ByRule<ThresholdText> = {
  kitchen_cancel: (amount) => `Threshold: ${amount} for one cancel`,
  // Here the second argument is minutes. Both conditions have to hold, which is why they are
  // joined with "and".
  order_voided: (amount, minutes) => `Threshold: ${amount} entered and the table open ${minutes} min`,
  unpaid: (amount) => `Threshold: a check of ${amount}`,
  // The amount is the first argument although the percent is printed first. With "5 000" and "20"
  // the text is "Threshold: a discount of 20 % and 5 000". Both are strings, so swapping them
  // would still compile.
  discount: (amount, percent) => `Threshold: a discount of ${percent} % and ${amount}`,
  precheck_less: (amount) => `Threshold: a difference of ${amount}`,
  payment_cancelled: (amount) => `Threshold: a payment of ${amount}`,
  // The two conditions are alternatives. The other-day one has no number, so a refund below the
  // amount can still match this wording.
  refund: (amount) => `Threshold: a refund of ${amount} or a check of another day`,
  cash_difference: (amount) => `Threshold: ${amount} either way`,
  cash_out: (amount) => `Threshold: ${amount}`,
  external: (amount) => `Threshold: a check of ${amount}`,
  waiter_changed: (amount) => `Threshold: an order of ${amount}`,
  tip_cancelled: (amount) => `Threshold: a tip of ${amount}`,
};

/**
 * The long form of the same thresholds as limit, taking the same arguments. The wording is
 * inclusive ("or more", "at least"), so a value equal to the threshold is described as a finding;
 * a change to one table has to be carried into the other.
 */
const why: ByRule<ThresholdText> = {
  kitchen_cancel: (amount) =>
    `A cancel after the kitchen goes to the feed when one cancel comes to ${amount} or more: the quantity at the dish's price with its options.`,
  order_voided: (amount, minutes) =>
    `A removed order goes to the feed when ${amount} or more had been entered and the table stood open ${minutes} minutes or more. Orders that the close of a shift removed do not count.`,
  unpaid: (amount) => `A check without payment goes to the feed when it comes to ${amount} or more.`,
  discount: (amount, percent) =>
    `A discount of the venue's list goes to the feed when it is ${percent} % or more and ${amount} or more on one check. Promotions and «Guest card» discounts do not count.`,
  precheck_less: (amount) =>
    `A check goes to the feed when it was closed for at least ${amount} less than its last pre-check.`,
  payment_cancelled: (amount) => `A cancelled payment goes to the feed when it is ${amount} or more.`,
  refund: (amount) =>
    `A refund goes to the feed when it is ${amount} or more, or when a check of another business day was refunded.`,
  // "Either way" covers both a surplus and a shortage, so the amount is meant without a sign.
  cash_difference: (amount) =>
    `A shift goes to the feed when the cash at its close differed by at least ${amount} either way.`,
  cash_out: (amount) => `An expense, a collection or a cash correction goes to the feed when it is ${amount} or more.`,
  external: (amount) =>
    `A check «Paid at another till» goes to the feed when it is ${amount} or more and Tavo POS takes payments here itself.`,
  waiter_changed: (amount) => `A replaced waiter goes to the feed when the order holds ${amount} or more.`,
  tip_cancelled: (amount) => `A cancelled tip goes to the feed when it is ${amount} or more.`,
};

/**
 * Every entry receives the same WhatValues object and takes out only the fields it prints. Most of
 * those fields are optional, hence the empty-string defaults and the conditional parts, which keep
 * the word "undefined" out of a sentence.
 */
const what: ByRule<(values: WhatValues) => string> = {
  // The count picks "was" or "were", and the quoted list disappears when dishes is missing or
  // empty. With n 2, dishes "Soup, Tea" and sum "4 000" it reads "2 dishes were cancelled after
  // going to the kitchen («Soup, Tea»), for 4 000."
  kitchen_cancel: ({ n, dishes, sum }) =>
    `${n} ${n === 1 ? "dish was" : "dishes were"} cancelled after going to the kitchen${dishes ? ` («${dishes}»)` : ""}, for ${sum}.`,
  // In this entry n holds minutes, not dishes; passing a dish count would give a believable but
  // false sentence.
  order_voided: ({ sum, n }) => `An order was removed whole: ${sum} had been entered, the table stood open ${n} min.`,
  unpaid: ({ sum }) => `A check for ${sum} was closed without payment.`,
  discount: ({ discount = "", pct = "", sum }) => `The discount «${discount}», ${pct} %, was set on a check: ${sum}.`,
  precheck_less: ({ sum, printed = "", paid = "" }) =>
    `A check was closed for ${sum} less than its last pre-check: pre-check ${printed}, paid ${paid}.`,
  // The brackets belong to the conditional part, so a missing or empty method leaves no empty pair
  // behind.
  payment_cancelled: ({ sum, method }) => `A payment of ${sum}${method ? ` (${method})` : ""} was cancelled.`,
  refund: ({ sum, full }) => `${sum} was refunded: ${full ? "the whole check" : "part of the check"}.`,
  // The direction comes from over alone, so sum has to be the difference without a sign. Counted
  // "48 000", expected "50 000", sum "2 000" and over false end in "2 000 less"; nothing here
  // compares the figures with the flag.
  cash_difference: ({ counted = "", expected = "", over, sum }) =>
    `At the shift's close ${counted} was counted where ${expected} was expected: ${sum} ${over ? "more" : "less"}.`,
  // The label opens the sentence, so it goes through capital. A missing kind is worded as an
  // expense; kind "correction" looks up "cash correction".
  cash_out: ({ kind = "expense", sum }) => `${capital(labelOf(movements, kind))} from the till: ${sum}.`,
  external: ({ sum }) =>
    `A check for ${sum} was closed as «Paid at another till». Tavo POS takes payments here itself.`,
  waiter_changed: ({ sum }) => `The waiter of an open order for ${sum} was replaced.`,
  tip_cancelled: ({ sum }) => `A tip of ${sum} was cancelled.`,
};

/**
 * Advice in reading order. The lists hold two or three entries depending on the rule, so a reader
 * has to loop over them and not index a fixed number.
 */
const steps: ByRule<string[]> = {
  kitchen_cancel: [
    "Open the check and see when the dishes were cancelled",
    "Ask the kitchen whether they were cooked and where they went",
    "See whether it happens again tomorrow",
  ],
  order_voided: [
    "Open the order's history: what was entered and how long the table stood open",
    "Ask whether the guests left",
  ],
  unpaid: [
    "Open the check: why it was closed without payment",
    "If it was a treat, decide how many such checks a week are acceptable",
  ],
  discount: [
    "Open the check: who got the discount and what for",
    "Decide who it is for",
    "Tell the team what you decided",
  ],
  precheck_less: [
    "Open the check: what changed between the pre-check and the payment",
    "Ask whether the guest got a new pre-check",
    "Reconcile the shift's cash",
  ],
  payment_cancelled: ["Open the check: how it was paid after the cancel", "Compare with the Kaspi or bank statement"],
  refund: ["Read the reason in the cashier's words", "Check that the money went back the way it was paid"],
  cash_difference: [
    "See whether a cash payment was entered as a card or Kaspi",
    "Count the drawer together at the next close",
    "Reconcile the cash taken out during the shift",
  ],
  cash_out: ["Read the reason in the cashier's words", "Find the receipt of the expense"],
  external: ["Find out where it was actually paid", "Find that till's receipt"],
  waiter_changed: ["Find out who replaced the waiter and why", "See who got the tip"],
  tip_cancelled: ["Read the reason", "Find out whom it was meant for"],
};

/**
 * Plain strings and functions stand side by side, and callers use them through the ControlCopy
 * union of three locales. Turning a string into a function here, or adding a key, needs the same
 * change in the Russian and Kazakh copies before shared code can use it. The keys switchOn and
 * switchOff must stay free, because the merge would overwrite them.
 */
export const controlEn = {
  title: "Control",
  single: "over the threshold",
  // The text is quoted as given; turning a key such as "guest_left" into its wording from reasons
  // has to happen before the call.
  reason: (text: string) => `Reason from the till's list: «${text}»`,
  words: (text: string) => `The cashier's words: «${text}»`,
  noConsent: "an employee without a consent mark",
  named: (name: string, role: string) => `${name} (${role})`,
  rules,
  reasons: {
    guest_changed_mind: "Guest changed their mind",
    waiter_error: "Waiter's mistake",
    no_product: "Out of stock",
    guest_left: "Guest left",
    on_the_house: "On the house",
  },
  roles: { waiter: "waiter", cashier: "cashier", manager: "manager", cook: "cook", courier: "courier" },
  movements,
  card: {
    pin: (name: string) => `PIN: ${name}`,
    approved: (name: string) => `confirmed: ${name}`,
    waiter: (name: string) => `waiter: ${name}`,
    dishes: (amount: string, n: number) => `${amount} · ${n} ${n === 1 ? "dish" : "dishes"}`,
    // The word carries the direction, so over and under both take an amount without a sign.
    over: (amount: string) => `${amount} more than expected`,
    under: (amount: string) => `${amount} less than expected`,
    // Reads like under but compares with the pre-check, not with the expected cash, so the two are
    // not interchangeable.
    less: (amount: string) => `${amount} less than the pre-check`,
    percent: (amount: string, percent: string) => `${amount} · ${percent} %`,
    // Minutes are a number here, while limit and why take them as text.
    minutes: (amount: string, minutes: number) => `${amount} · table open ${minutes} min`,
  },
  limit,
  why,
  what,
  steps,
  person: {
    pressed: (name: string) => `Under the PIN: ${name}`,
    approved: (name: string) => `Confirmed with the manager's PIN: ${name}`,
    waiter: (name: string) => `The order's waiter: ${name}`,
    from: (name: string) => `Waiter before: ${name}`,
    to: (name: string) => `Waiter after: ${name}`,
    tipFor: (name: string) => `Tip for: ${name}`,
    closed: (name: string) => `Shift closed under the PIN: ${name}`,
  },
  way: {
    table: (table: string) => `table ${table}`,
    // The table is printed as given, without the word that way.table adds. With table "table 5"
    // and time "19:40" the result is "Check: table 5, 19:40".
    check: ({ table = "", time }: OrderValues) => `Check: ${table}, ${time}`,
    // Only a missing number is left blank; the ?? operator would still print 0.
    takeaway: ({ number, time }: OrderValues) => `Check: takeaway №${number ?? ""}, ${time}`,
    delivery: ({ number, time }: OrderValues) => `Check: delivery №${number ?? ""}, ${time}`,
    shift: (number: number) => `Shift ${number}`,
  },
  feed: {
    today: (day: string) => `Today, ${date(day)}`,
    day: dayName,
    count: enFound,
    on: (amount: string) => `for ${amount}`,
    none: "No findings over the threshold",
    // Meant for a week with findings: 3 and "12 000" give "7 days: 3 findings for 12 000". A count
    // of 0 would print "0 findings", and weekNone is the text for that case.
    week: (n: number, amount: string) => `7 days: ${enFound(n)} for ${amount}`,
    weekNone: "No findings in 7 days",
    thresholdOnly:
      "For now «Control» shows only operations over their threshold. A comparison with the venue's usual level comes later.",
    live: (clock: string) => `Today is counted as it goes, up to ${clock}. The shift's cash shows after it closes.`,
    days: "Days of the week",
    earlier: "A week earlier",
    later: "A week later",
    short: weekdayForms.en.short,
    // Undefined and 0 both read "no findings", so this label does not tell an uncounted day from a
    // calm one. With n 2 and chosen true the part after the date is "2 findings, chosen".
    dayLabel: (weekday: number, day: string, n: number | undefined, chosen: boolean) =>
      `${dayName(weekday, day)}: ${n ? enFound(n) : "no findings"}${chosen ? ", chosen" : ""}`,
    calm: "All calm: no operation over its threshold.",
    closed: "The till did not work that day.",
    before: "Tavo POS was not working yet.",
    off: "«Control» was off that day: operations were not counted.",
    rowFound: (n: number, amount: string) => `${enFound(n)} for ${amount}`,
    payments:
      "Payments go through another till: refunds, cancelled payments, «Paid at another till» and cash out of the till are not checked.",
    marked: (n: number) => `Marked by you: ${n}`,
    markedSub: "«Checked»: undo here",
    switchedOn: (name: string, day: string) => `«Control» switched on: ${name}, ${date(day)}`,
    terms: "Conditions of «Control»",
    loading: "Loading the findings",
  },
  page: {
    back: "Back",
    what: "What happened",
    compare: "Comparison",
    why: "Why it is shown",
    steps: "Worth checking",
    trail: { order: "Check", shift: "Shift" },
    whyTail: "This is arithmetic on the till's journal, not anyone's opinion. The till knows the PIN, not the person.",
    check: "Checked",
    undo: "Undo",
    // Without a name, or with an empty one, the separating dot is dropped too and the line ends at
    // the date.
    checkedOn: (day: string, by?: string) => `Checked on ${date(day)}${by ? ` · ${by}` : ""}`,
    honest: "A finding is not an accusation: it is a reason to open the check and ask.",
    ownerOnly: "Only the owner can mark it.",
    offline: "Marking needs the internet.",
    done: "Marked «Checked». The next operation like it will show again.",
    returned: "The finding is back in the feed.",
    failed: "It was not marked. Try again.",
    writeOff: { yes: "The products were written off.", no: "The products were not written off." },
    // The cooked quantity comes first and the total second. Both are plain numbers and are not
    // compared, so a swapped call would compile and print nonsense.
    cooked: (cooked: number, total: number) => `The kitchen had cooked ${cooked} of ${total} by the cancel.`,
    otherDay: (day: string) => `A check of ${date(day)}: a check of another business day.`,
    missing: "There is no such finding: it is older than a year or under its threshold now.",
  },
  trail: {
    eyebrow: {
      // The eyebrow keys order and shift are the same two as in page.trail, so one value can pick
      // from both.
      order: (weekday: number, day: string) => `Check · ${dayName(weekday, day)}`,
      shift: (weekday: number, day: string) => `Shift · ${dayName(weekday, day)}`,
    },
    stats: {
      waiter: "Waiter",
      guests: "Guests",
      open: "Table open",
      total: "Total",
      pay: "Payment",
      openedBy: "Opened",
      start: "In the drawer at the start",
      expected: "Expected",
      counted: "Counted",
      diff: "Difference",
    },
    minutes: (minutes: number) => `${minutes} min`,
    stillOpen: (minutes: number) => `${minutes} min, still open`,
    unpaid: "without payment",
    external: "at another till",
    notPaid: "not paid yet",
    steps: "By the minute",
    lead: "The tablet's time. The step of the finding is framed and marked «in the finding».",
    step: {
      opened: "Order opened",
      // The list arrives already joined into one string; this function adds only the lead-in.
      items_added: (list: string) => `Added: ${list}`,
      sent: (number: number) => `To the kitchen, send ${number}`,
      item_removed: (list: string) => `Removed before the kitchen: ${list}`,
      item_cancelled: (list: string) => `Cancelled after the kitchen: ${list}`,
      precheck: (number: number) => `Pre-check ${number}`,
      discount_set: (name: string, percent: string) => `Discount «${name}», ${percent} %`,
      service_set: "Service charge removed",
      table_moved: (table: string) => `Table changed: ${table}`,
      waiter_changed: "Waiter replaced",
      // The method is printed as given, so it must already be wording fit for the reader, and the
      // same holds for a cancelled payment.
      payment_taken: (method: string) => `Payment: ${method}`,
      payment_cancelled: (method: string) => `Payment cancelled: ${method}`,
      check_closed: {
        paid: "Check closed",
        unpaid: "Check closed without payment",
        external: "Check closed: paid at another till",
      },
      refunded: "Refund",
      closed: "Order closed",
      voided: "Order removed",
      tip_cancelled: "Tip cancelled",
      shift_opened: "Shift opened",
      drawer_opened: "Drawer opened without a sale",
      // Unlike what.cash_out, this does not look the movement up, so the caller passes the label
      // from movements and not its key.
      cash_movement: (movement: string) => `Cash: ${movement}`,
      cash_payments: (n: number) => `Cash payments in the shift: ${n}`,
      // Counted comes before expected. Both are strings, so a reversed call would compile and turn
      // a shortage into a surplus.
      cash_counted: (counted: string, expected: string) => `Count: ${counted} counted, ${expected} expected`,
      shift_closed: "Shift closed",
    },
    pressed: (name: string) => `under the PIN: ${name}`,
    approved: (name: string) => `confirmed: ${name}`,
    flag: "in the finding",
    late: "came late",
    lateNote: "The tablet was offline: the step's time is the tablet's.",
    between: "between the pre-check and the payment",
    inCheck: "What is in the check",
    total: "Total",
    noLines: "No items in the check.",
    privacy: "The guest's name and phone are not here: the till does not record them. The page is read only.",
  },
  marked: {
    title: "Marked by you",
    lead: "Findings of the year marked «Checked». «Undo» puts a finding back in the feed.",
    none: "No marks.",
    // The rule is a finished heading, not a ControlRule key: passing rules.refund gives "Refund"
    // followed by a dot and the date.
    row: (rule: string, day: string) => `${rule} · ${date(day)}`,
    checked: (day: string) => `checked on ${date(day)}`,
    undo: "Undo",
    open: "Open the finding",
  },
  manager: {
    title: "The owner opens this section",
    text: "Here are findings about staff, including operations a manager's PIN confirmed. The restaurant's owner sees this section.",
    tab: "the owner opens it",
  },
  home: {
    title: (n: number) => `Needs attention: ${n}`,
    // Null, undefined and an empty string all drop the comma together with the amount.
    sub: (amount?: string | null) => (amount ? `Till control, ${amount}` : "Till control"),
    none: "No findings",
    noneSub: "No operation over its threshold today",
    yesterday: (n: number) => `Needed attention yesterday: ${n}`,
    off: "Till control is off",
    offSub: "The owner switches it on in «Reports → Control»",
    opens: "Open «Control»",
  },
};
