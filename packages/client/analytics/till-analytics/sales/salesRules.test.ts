/*
 * Pins down the English wording and the small sorting and scaling rules of the till's sales page
 * and its reports. Each test overlays a few fields on a complete base record, so a row of a table
 * shows just the facts that decide its outcome. The expected strings come from the real English
 * copy, which means that a change of wording there fails here too. Instants are written in UTC and
 * expected in Almaty time, five hours ahead.
 */
import type { TillComparison } from "../../../core/api/reports/analytics";
import type { ResolvedPeriod, SalesPoint } from "../../../core/api/reports/salesAnalytics";
import { vorodazeAnalyticsCopy } from "../../kit/copy/analyticsCopy";
import { vorodazeAnalyticsTillCopy } from "../../kit/copy/analyticsTillCopy";
import { cardOf } from "../cards/cardOf";
import {
  checkPlace,
  dishLines,
  heatLevel,
  type ReportCheck,
  type ReportDish,
  sortedDishes,
  stationLine,
} from "./reports/reportRules";
import { pointFigure, type SalesMetric, salesComparison, slowText } from "./salesWording";
import { seriesPoints } from "./seriesPoints";
import { cashPhrase, latestShifts, type ReportShift, shiftTexts } from "./shiftWording";

/**
 * Stands in for the frame: the functions tested here read the copy, the words and the locale from
 * it, and some take `words` alone.
 */
const texts = { copy: vorodazeAnalyticsCopy.en, words: vorodazeAnalyticsTillCopy.en, locale: "en" } as const;
const { words } = texts;

/**
 * 18 March 2026 is a Wednesday, and the compared day is the one a week earlier. With `compare` at
 * "weekday" the phrase is built from `first_day`, so the previous days matter only to rows that
 * switch to a span.
 */
const WEDNESDAY: ResolvedPeriod = {
  kind: "day",
  first_day: "2026-03-18",
  last_day: "2026-03-18",
  today: "2026-03-18",
  includes_today: true,
  starts_at: "2026-03-18T01:00:00Z",
  compare: "weekday",
  previous_first_day: "2026-03-11",
  previous_last_day: "2026-03-11",
};
/**
 * Laid over WEDNESDAY, it turns the basis into the span "4 to 10 March"; `includes_today: false`
 * takes away "by this time".
 */
const WEEK = {
  compare: "span",
  includes_today: false,
  previous_first_day: "2026-03-04",
  previous_last_day: "2026-03-10",
} as const;

// A direction without a percent, or a "same" without a basis, falls back to "No comparison". The
// row built with JSON.parse gets a reason past the type checker that the client has no words for,
// as a newer server might send.
test.each<[Partial<TillComparison>, Partial<ResolvedPeriod>, string, string]>([
  [{ kind: "up", percent: 12 }, {}, "up", "12% more than last Wednesday by this time"],
  [{ kind: "down", percent: 7 }, WEEK, "down", "7% less than 4 to 10 March"],
  [{ kind: "same" }, { includes_today: false }, "same", "the same as last Wednesday"],
  [{ kind: "up" }, {}, "none", "No comparison"],
  [{ kind: "same" }, { compare: null, previous_last_day: null }, "none", "No comparison"],
  [{ reason: "shift" }, {}, "none", "A shift is not compared with anything"],
  [{ reason: "not_counted", since: "2026-03-12" }, {}, "none", "No comparison yet: the till works since 12 March"],
  [{ reason: "not_counted" }, {}, "none", "No comparison yet: the till was not working then"],
  [JSON.parse('{"reason": "holiday"}'), {}, "none", "No comparison"],
])("the comparison %j of %j", (comparison, period, kind, text) => {
  expect(salesComparison(texts, { kind: "none", percent: null, ...comparison }, { ...WEDNESDAY, ...period })).toEqual({
    kind,
    text,
  });
});

/**
 * 04:00 UTC is 09:00 in Almaty. Sales of 0 mean an hour that was counted and sold nothing, unlike
 * null or undefined sales, which mean that there are no figures.
 */
const POINT: SalesPoint = { at: "2026-03-18T04:00:00Z", sales_minor: 0, checks: 0, average_minor: null, guests: 0 };
const barsOf = (kind: "hours" | "days", metric: SalesMetric, points: SalesPoint[]) =>
  seriesPoints(texts, { kind, points }, (point) => pointFigure(texts, metric, point));

// An average of null still gives a bar of value 0, said as "no data", while missing sales give a
// null value and a reason. Hour 0 must survive as midnight and not count as absent, and 1 250 050
// minor units are 12 500.50, shown as 12 501.
test.each<[SalesMetric, Partial<SalesPoint>, object]>([
  ["revenue", {}, { value: 0, said: "09:00: no sales", axis: "9" }],
  ["checks", {}, { value: 0, said: "09:00: 0" }],
  ["average", {}, { value: 0, said: "09:00: no data" }],
  ["average", { hour: 0, average_minor: 1_250_050 }, { value: 1_250_050, said: "00:00: 12\u00a0501\u00a0₸" }],
  ["checks", { sales_minor: undefined }, { value: null, missing: "ahead", said: "09:00: not yet" }],
  ["guests", { sales_minor: null, counted: false }, { value: null, missing: "uncounted", said: "09:00: no data" }],
])("a bar of %s with %j", (metric, point, bar) => {
  expect(barsOf("hours", metric, [{ ...POINT, ...point }])).toMatchObject([bar]);
});

test("a bar of a day names its weekday, and says when the day is still going", () => {
  expect(barsOf("days", "checks", [{ ...POINT, checks: 14, live: true }])).toMatchObject([
    { said: "Wednesday, 18 March: 14, the day is still going", axis: "Wed 18" },
  ]);
});

// The quantity decides first: the last day sold is mentioned only for a dish with no portions, and
// null there means no sale in the three months looked at.
test.each([
  [1, null, "1 portion in the period"],
  [0, "2026-02-02", "not sold, last sold on 2 February"],
  [0, null, "not sold, not sold in 3 months"],
])("a slow dish of %i portions, last sold on %s", (quantity, last_sold_day, text) => {
  expect(slowText(texts, { item_id: "", name: "", stopped: false, quantity, last_sold_day })).toBe(text);
});

/**
 * Opened at 19:30 UTC on 17 March, which is already 00:30 on the 18th in Almaty, so the title must
 * say 18 March.
 */
const SHIFT: ReportShift = {
  id: "",
  number: 7,
  opened_at: "2026-03-17T19:30:00Z",
  closed_at: null,
  opened_by: null,
  cash_difference_minor: null,
  sales_minor: 0,
};
const CLOSED = { closed_at: "2026-03-18T12:30:00Z" };

// An open shift gives null even with a difference of 0 at hand. In a closed one null means not
// counted and 0 means matched, so the two must not be merged. The sign is a true minus, not a
// hyphen, and 1500 minor units read as 15.
test.each<[Partial<ReportShift>, string, string | null]>([
  [{ cash_difference_minor: 0 }, "00:30, open", null],
  [{ ...CLOSED, opened_by: { name: "Aidos" } }, "00:30-17:30 · Aidos", "the cash was not counted"],
  [{ ...CLOSED, cash_difference_minor: 0 }, "00:30-17:30", "the cash matched"],
  [{ ...CLOSED, cash_difference_minor: -1500 }, "00:30-17:30", "cash difference −15\u00a0₸"],
  [{ ...CLOSED, cash_difference_minor: 1500 }, "00:30-17:30", "cash difference +15\u00a0₸"],
])("a shift with %j", (facts, sub, cash) => {
  const shift = { ...SHIFT, ...facts };
  expect([shiftTexts(words, shift), cashPhrase(words, shift)]).toEqual([{ title: "Shift 7 · 18 March", sub }, cash]);
});

// The numbers go in oldest first, so the test fails both if the order is left as it came and if
// the cut is made before the sort, which would drop shift 9 instead of shift 1.
test("of nine shifts the newest eight are offered", () => {
  const nine = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => ({
    ...SHIFT,
    number,
    opened_at: `2026-03-0${number}T04:00:00Z`,
  }));
  expect(latestShifts(nine).map(({ number }) => number)).toEqual([9, 8, 7, 6, 5, 4, 3, 2]);
});

const DISH: ReportDish = {
  item_id: "",
  name: "",
  quantity: 1,
  revenue_minor: 100,
  refunded: 0,
  profit_minor: null,
  food_cost_percent: null,
};

// An unknown profit is not treated as 0: it stands below a real 0 and above -500.
test("by profit, a dish without one stands after the gains and before the losses", () => {
  const dishes = [-500, null, 0, 700].map((profit_minor) => ({ ...DISH, profit_minor }));
  expect(sortedDishes(dishes, "profit").map(({ profit_minor }) => profit_minor)).toEqual([700, 0, null, -500]);
});

// `slice(1)` skips the dish's first line, which is not under test. The last argument tells whether
// other dishes have a tech card; with false, the missing one goes unmentioned. A profit of 0 is a
// known figure and gets its own line.
test("a missing tech card is mentioned only where other dishes have one", () => {
  expect(dishLines(words, DISH, false).slice(1)).toEqual([]);
  expect(dishLines(words, { ...DISH, refunded: 2 }, true).slice(1)).toEqual([
    "no tech card: profit is not counted",
    "refunds: 2",
  ]);
  expect(dishLines(words, { ...DISH, profit_minor: 0, food_cost_percent: 100 }, true)[1]).toBe(
    "profit 0\u00a0₸ · food cost 100%",
  );
});

const CHECK: ReportCheck = {
  check_id: "",
  closed_at: null,
  kind: "hall",
  table: null,
  aggregator: null,
  waiter: null,
  guests: 1,
  methods: [],
  tavo: false,
  refunded_minor: 0,
  discount_minor: 0,
  total_minor: 0,
  items: [],
};

// The aggregator wins over the table, a hall check without a table has an empty place, and a kind
// unknown to the client reads as delivery.
test.each<[Partial<ReportCheck>, string]>([
  [{}, ""],
  [{ table: "Terrace 2" }, "Terrace 2"],
  [{ table: "Terrace 2", aggregator: "Couriers" }, "Couriers"],
  [{ kind: "takeaway" }, "takeaway"],
  [JSON.parse('{"kind": "drone"}'), "delivery"],
])("the place of a check with %j", (facts, place) => {
  expect(checkPlace(words, { ...CHECK, ...facts })).toBe(place);
});

// A bar gets its own explanation instead of "not measured yet". For a kitchen the median decides
// whether anything was measured, so a lone p90 of 20 is not shown; 20.25 is rounded to 20.3.
test.each([
  ["bar", null, null, "2 tickets · not measured: a bar's ticket is ready once printed"],
  ["kitchen", null, 20, "2 tickets · not measured yet"],
  ["kitchen", 12, null, "2 tickets"],
  ["kitchen", 12, 20.25, "2 tickets · 9 of 10 tickets are faster than 20.3 min"],
] as const)("a %s with the times %s and %s", (kind, median_minutes, p90_minutes, sub) => {
  expect(stationLine(texts, { station_id: "", name: "", tickets: 2, kind, median_minutes, p90_minutes }).sub).toBe(sub);
});

// Any sales at all must be visible: 0.08 of 8 is one percent, yet gets level 1, and only 0 gets
// level 0. A maximum of 0 or undefined must still give a level within the scale.
test.each([
  [8, 8, 5],
  [0.08, 8, 1],
  [0, 8, 0],
  [0.5, 0, 3],
  [3, undefined, 5],
])("%s checks an hour of at most %s are level %i", (value, max, level) => {
  expect(heatLevel(value, max)).toBe(level);
});

// "receipts" is a report and not a kind of card, and an empty id points at nothing, so both give
// null.
test("an address names a card only by a kind and an id", () => {
  expect([cardOf("supplier", "7"), cardOf("receipts", "7"), cardOf("dish", "")]).toEqual([
    { kind: "supplier", id: "7" },
    null,
    null,
  ]);
});
