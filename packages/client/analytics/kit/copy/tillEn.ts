/*
 * Builds the English texts for the pages fed by the till: sales, the list of reports, money from
 * bookings and help. tillRu supplies the type, so the keys must match it and the parameters must
 * be compatible. vorodazeAnalyticsTillCopy spreads this object first, so its top-level keys share
 * one level with those of the sales pages and stock files, and a later key of the same name would
 * replace one from here. Small helpers make fragments that entries reuse, and a comparison is put
 * together in steps, from a base phrase to a labelled sentence.
 */
import { weekdayForms } from "../../../core/format/weekdayForms";
import { helpTopic } from "./helpTopic";
import { enDay, enPlural } from "./phrases";
import type { tillRu } from "./tillRu";

const week = weekdayForms.en;
/**
 * n decides between singular and plural while shown is the text that appears, so digit grouping or
 * rounding in shown does not disturb the grammar. Only exactly 1 gives "portion"; 0, 0.5 and 2
 * take "portions".
 */
const portions = (n: number, shown: string) => `${shown} ${enPlural(n, "portion")}`;
const checks = (n: number, shown: string) => `${shown} ${enPlural(n, "check")}`;
/**
 * The plural is passed in full, since the default would give "dishs". There is no shown argument,
 * so n is printed as it is.
 */
const dishes = (n: number) => `${n} ${enPlural(n, "dish", "dishes")}`;
/**
 * live stands for a period that is still going. The earlier period is then taken up to the same
 * hour, as the sales help explains, and the added words say so; a finished period keeps the base
 * alone.
 */
const soFar = (base: string, live: boolean) => (live ? `${base} by this time` : base);

export const tillEn: typeof tillRu = {
  portions,
  checks,
  times: (n, shown) => `${shown} ${enPlural(n, "time")}`,
  about: (amount) => `about ${amount}`,
  showAll: (n) => `Show all ${n}`,
  showMore: "Show more",
  done: "Got it",
  cancel: "Cancel",
  retry: "Try again",
  units: { kg: "kg", l: "l", pcs: "pcs" },
  period: {
    shifts: "Shifts",
    shiftsNone: "No shifts in the last days.",
    shiftsFailed: "The shifts did not load.",
    // The day is put into words here, so pass the day string and not a finished label.
    shiftName: (number, day) => `Shift ${number}, ${enDay(day)}`,
    // Expects a finished phrase, such as the result of enSpan, and not a pair of days.
    vs: (span) => `compared with ${span}`,
    arrows: "The arrows next to the period page days, weeks and months.",
    note: "A percentage is shown only when both periods are counted in full. The till's day begins at its own start hour.",
  },
  sales: {
    title: "Sales",
    revenue: "Revenue",
    labels: { revenue: "Revenue", checks: "Checks", average: "Average check", guests: "Guests" },
    show: (label, value) => `${label}: ${value}. Show on the chart`,
    // Says that the sum is already taken off, so the revenue shown with it must be net of refunds.
    // n of 1 gives "1 refund of", then the amount.
    refunds: (n, amount) => `${n} ${enPlural(n, "refund")} of ${amount}: taken off the revenue.`,
    discounts: (amount) => `Discounts in the period: ${amount}.`,
    best: "Sells best",
    bestNone: "No sales in the period.",
    allDishes: "All dishes",
    worst: "Sells worst",
    worstDays: (days) => `Worst in ${days} days`,
    // The week of work is stated only in words; the caller decides when the list is ready and this
    // text no longer applies.
    worstSoon: (day) => `Little data: the till works since ${enDay(day)}. The list comes after a week of work.`,
    worstNone: "Every dish sells.",
    // Zero has its own wording and shown is ignored for it. With 3 and "3" the result is "3
    // portions in the period".
    slow: (n, shown) => (n === 0 ? "not sold" : `${portions(n, shown)} in the period`),
    lastSold: (day) => `last sold on ${enDay(day)}`,
    neverSold: "not sold in 3 months",
    stopped: "on stop",
    stop: "Stop",
    // Adds the dish's name to the bare label, so that the stop buttons of several dishes differ.
    stopOf: (name) => `Stop: ${name}`,
    reports: "Reports",
    cmp: {
      // Returns a base phrase, not a sentence: it is meant for the base argument of up, down or
      // same, and span does the same for a ready phrase. On a live day 12 percent up becomes "12%
      // more than last", the weekday's name and "by this time".
      weekday: (weekday, live) => soFar(`last ${week.name(weekday)}`, live),
      span: soFar,
      // percent has no sign, as the choice between up and down already tells the direction.
      up: (percent, base) => `${percent}% more than ${base}`,
      down: (percent, base) => `${percent}% less than ${base}`,
      same: (base) => `the same as ${base}`,
      // The last step of a comparison: puts the measure's label before a finished text from this
      // group, as in "Checks: No comparison".
      of: (label, text) => `${label}: ${text}`,
      shift: "A shift is not compared with anything",
      since: (day) => `No comparison yet: the till works since ${enDay(day)}`,
      noBase: "No comparison yet: the till was not working then",
      zero: "It was 0 before: no percentage",
      noData: "No data for this period: the till was not working then",
      none: "No comparison",
    },
    chart: {
      hours: (label) => `${label} by hour`,
      days: (label) => `${label} by day`,
      tap: "Press a bar",
      // The hour comes as ready text, whereas dayPoint takes a weekday number and a day string and
      // words them itself.
      hourPoint: (hour, value) => `${hour}: ${value}`,
      dayPoint: (weekday, day, value) => `${week.name(weekday)}, ${enDay(day)}: ${value}`,
      notYet: "not yet",
      noSales: "no sales",
      liveDay: "the day is still going",
      legend: (day) => `Dashed: no data, the till works since ${enDay(day)}.`,
      legendPlain: "Dashed: no data.",
    },
  },
  reports: {
    dishes: {
      title: "Dishes and the menu",
      // Two numbers agree separately: 1 dish and 4 sections read "1 dish, 4 menu sections,
      // add-ons".
      sub: (n, sections) => `${dishes(n)}, ${sections} menu ${enPlural(sections, "section")}, add-ons`,
    },
    waiters: {
      title: "Waiters",
      sub: (name, amount) => `${name} sells best: ${amount}`,
      none: "No sales with a waiter",
    },
    payments: {
      title: "Payments and discounts",
      sub: (name, percent) => `${name}: ${percent}%`,
      none: "No payments in the period",
    },
    receipts: {
      title: "Checks and refunds",
      // Zero refunds is falsy and reads "no refunds". With 40 checks and 2 refunds the line is "40
      // checks, refunds: 2".
      sub: (n, shown, refunds) => `${checks(n, shown)}, ${refunds ? `refunds: ${refunds}` : "no refunds"}`,
    },
    shifts: {
      title: "Shifts",
      open: (number, time) => `Shift ${number} is open since ${time}`,
      count: (n) => `${n} ${enPlural(n, "shift")} in the period`,
      none: "No shifts in the period",
    },
    kitchen: {
      title: "Kitchen",
      sub: (station, minutes) => `${station}: usually ${minutes} min`,
      none: "The kitchen's time is not measured yet",
    },
    hours: {
      title: "Hours and tables",
      // weekday is a number put into words here, but hour is printed as it comes.
      sub: (weekday, hour) => `The peak is ${week.name(weekday)} at ${hour}`,
      few: "Little data: the till needs 4 weeks of work",
    },
    products: { title: "All products", sub: (amount) => `${amount} in stock` },
    suppliers: {
      title: "Suppliers",
      // n has no noun because the title already says "Suppliers". This form needs a delivery day;
      // noReceipt is for when there has been none.
      sub: (n, day) => `${n}, the last delivery on ${enDay(day)}`,
      noReceipt: (n) => `${n}, no deliveries yet`,
    },
    cost: { title: "Food cost and write-offs", sub: (n, amount) => `Over 40%: ${dishes(n)}. Written off ${amount}` },
  },
  money: {
    title: "Money from Tavo bookings",
    row: (paid, amount) => `${paid} of ${amount}`,
    none: "No paid checks from bookings yet",
    byRole: "Your role does not read the till's numbers",
    byTill: "Tavo POS will show it: the money is counted by paid checks",
    // checks cannot serve here, because "paid" stands between the number and the noun.
    paid: (n, shown) => `${shown} paid ${enPlural(n, "check")}`,
    average: (amount) => `average check ${amount}`,
    // The whole is the period's paid checks, not its bookings, so percent has to be worked out
    // against them.
    share: (percent) => `${percent}% of the period's paid checks`,
    paidNote: "The sum of the till's paid checks of guests seated by a Tavo booking.",
    // The number follows a colon, so 1 needs no singular. The sum is kept apart from revenue and
    // should not be added to it.
    preorders: (n, amount) => `Preorders: ${n} of ${amount}. It is not revenue until the check is paid.`,
    preordersNone: "No preorders in the period.",
    periodNote: "Checks are counted by the till's days, preorders by the day the request was sent.",
  },
  help: {
    sales: helpTopic(
      "Sales",
      [
        [
          "Revenue",
          "The till's paid checks with refunds taken off. A preorder does not count until its check is paid.",
        ],
        ["Checks", "How many times guests paid."],
        ["Average check", "The sum of paid checks divided by their number."],
        ["Guests", "The waiter notes the guests when opening a table. A takeaway counts as one guest."],
        ["Bars", "Paid checks by the hour or day they were closed. Refunds are not in the bars."],
        [
          "Comparison",
          "A day is compared with the same weekday, a period with the same length before it, a month with the month before. While the period is going, the earlier one is taken up to the same hour. A percentage is shown only when the till worked then and the value was not zero.",
        ],
        [
          "No data",
          "For Tavo POS a day without checks is a zero. «No data» stands only for days before its first shift.",
        ],
      ],
      "Press a number: the chart shows it by hour or by day. Press a bar to see its value.",
    ),
    stock: helpTopic(
      "Stock and the order",
      [
        [
          "Use",
          "What sales and cancellations after the kitchen wrote off in the last 14 days, on average for a day the till worked. Spoilage and other write-offs by documents are not in it.",
        ],
        ["Lasts N days", "What is left divided by the use of a day. With no use, no time is named."],
        [
          "The order",
          "Products that last 3 days or less or are below their minimum. The quantity: the use for the chosen time less what is left, no less than up to the minimum.",
        ],
        ["The sum", "At the price of the last receipt. A product never received is not in the sum."],
        [
          "The supplier",
          "Whoever the product last came from. At the till a supplier is named in a receipt, not on a product.",
        ],
      ],
      "Open the order, choose the time and send the text to the supplier in WhatsApp or Telegram.",
    ),
    prices: helpTopic(
      "Went up",
      [
        ["What is compared", "The prices of a product's two last receipts. The receipt is no older than 30 days."],
        [
          "A dish's food cost",
          "The share of the cost in the dish's price. Before and after count this product at its receipts' prices and the rest at the stock's average prices.",
        ],
        [
          "The price that brings it back",
          "The dish's price at which the food cost is what it was, rounded up to 100 ₸.",
        ],
        [
          "What the button changes",
          "The dish's price at this venue: at the till, in the menu of Tavo guests and in orders. We ask first.",
        ],
      ],
      "Decide yourself: raise the price, change the portion or leave it as it is.",
    ),
    money: helpTopic(
      "Money from Tavo bookings",
      [
        [
          "Paid checks",
          "The till's checks of guests seated by a Tavo booking. The same number as «By Tavo booking» in the till's report.",
        ],
        ["Share", "What part of all the period's paid checks this is."],
        [
          "Preorder",
          "The period's requests with a preorder, not declined and not cancelled, at the agreed sum. It is not revenue until the check is paid.",
        ],
      ],
      "Mark at the till that a table was seated by a Tavo booking: then its money comes here.",
    ),
  },
};
