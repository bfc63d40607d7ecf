/*
 * Pins down the date rules behind the period picker: where a day ends, which addresses are read,
 * how spans step, compare and are named, and when a new day's figures are asked for. Today or the
 * current time is passed in by each test that needs it, so the results don't depend on the
 * device's clock.
 */
import { ApiError } from "../../../core/http/ApiError";
import { vorodazeAnalyticsCopy as copy } from "../copy/analyticsCopy";
import { dayRanOut, mayAskAgain } from "./dayRanOut";
import { almatyDay, canStep, monthBefore, readSpan, spanOptions, stepSpan } from "./periods";
import { spanName } from "./spanName";

const span = (from: string, to: string) => ({ from: `2026-${from}`, to: `2026-${to}` });
/**
 * The flag marks a span to be compared with the month before.
 */
const month = (from: string, to: string) => ({ ...span(from, to), month: true }) as const;

// Almaty is at UTC+5, so 18:59:59Z is 23:59:59 there.
test("the day turns at midnight in Almaty", () => {
  expect(almatyDay("2026-03-31T18:59:59Z")).toBe("2026-03-31");
  expect(almatyDay("2026-03-31T19:00:00Z")).toBe("2026-04-01");
});

// Refused are an unpadded month, a date that doesn't exist, a reversed pair, an end after today
// and a span of 93 days; 92 days pass. The month flag survives only for days that start on the 1st
// and stay in one month.
test.each([
  ["2026-2-01", "2026-03-01", null],
  ["2026-02-29", "2026-03-01", null],
  ["2026-03-02", "2026-03-01", null],
  ["2026-04-01", "2026-04-03", null],
  ["2025-12-31", "2026-04-02", null],
  ["2026-01-01", "2026-04-02", span("01-01", "04-02")],
  ["2026-03-01", "2026-03-31", month("03-01", "03-31")],
  ["2026-03-02", "2026-03-31", span("03-02", "03-31")],
  ["2026-03-01", "2026-04-01", span("03-01", "04-01")],
])("an address from %s to %s that asks for the month before", (from, to, read) => {
  expect(readSpan(from, to, "2026-04-02", true)).toEqual(read);
});

// Whole months step to whole months, whatever their length: 28 days of February become 31 of
// March. Seven days step by seven and lose the month flag on leaving the month. null means there
// is no step.
test.each([
  [month("02-01", "02-28"), 1, "2026-03-31", month("03-01", "03-31")],
  [span("04-01", "04-30"), -1, "2026-05-10", span("03-01", "03-31")],
  [month("03-01", "03-07"), -1, "2026-03-08", span("02-22", "02-28")],
  [month("03-01", "03-14"), -1, "2026-03-15", null],
  [span("03-09", "03-09"), 1, "2026-03-10", span("03-10", "03-10")],
] as const)("%j stepped by %d", (from, direction, today, to) => {
  expect(stepSpan(from, direction, today)).toEqual(to);
});

// The next week is 10 to 16 March, allowed once its last day is today. The one before is 24
// February to 2 March, allowed if at least its last day has figures. An unknown first day blocks
// only the way back.
test.each([
  [1, "2026-03-16", null, true],
  [1, "2026-03-15", null, false],
  [-1, "2026-03-16", "2026-03-02", true],
  [-1, "2026-03-16", "2026-03-03", false],
  [-1, "2026-03-16", null, false],
] as const)("a week steps by %d on %s, counted since %s: %s", (direction, today, since, allowed) => {
  expect(canStep(span("03-03", "03-09"), direction, today, since)).toBe(allowed);
});

test("this month is offered from its third day", () => {
  const offered = (today: string) => spanOptions(today).some(([key]) => key === "thisMonth");
  expect(["2026-03-01", "2026-03-02", "2026-03-03"].map(offered)).toEqual([false, false, true]);
});

// 30 March has no match in February, so the end is cut to the 28th. A span that ends with its
// month is compared with the whole month before, so 28 February leads to 31 January.
test.each([
  [span("03-01", "03-30"), span("02-01", "02-28")],
  [span("03-01", "03-15"), span("02-01", "02-15")],
  [span("02-01", "02-28"), span("01-01", "01-31")],
  [span("01-01", "01-10"), { from: "2025-12-01", to: "2025-12-10" }],
])("%j is compared with %j", (days, before) => {
  expect(monthBefore(days)).toEqual(before);
});

// The names come in the order Russian, Kazakh, English. Seven days are named by their last one,
// and a range within one month names that month once.
test.each([
  [span("04-01", "04-30"), "Апрель", "Сәуір", "April"],
  [span("05-08", "05-08"), "Пятница, 8 мая", "8 мамыр, жұма", "Friday, 8 May"],
  [span("03-09", "03-15"), "7 дней по 15 марта", "15 наурызға дейінгі 7 күн", "7 days to 15 March"],
  [span("03-02", "03-05"), "Со 2 по 5 марта", "2-5 наурыз", "2 to 5 March"],
  [span("02-28", "03-05"), "С 28 февраля по 5 марта", "28 ақпаннан 5 наурызға дейін", "28 February to 5 March"],
])("%j is called %s", (days, ...names) => {
  expect([copy.ru, copy.kk, copy.en].map((texts) => spanName(texts, days, "2026-05-10"))).toEqual(names);
});

const MINUTE = 60_000;

// The answer was made at 23:50 in Almaty. Nine minutes later it is 23:59, eleven minutes later
// 00:01 of the next day; the device's clock supplies just the difference.
test("on a device that believes in 1970 a day ends at the server's midnight", () => {
  const read = { data: { generated_at: "2026-03-18T23:50:00+05:00" }, dataUpdatedAt: 0 };
  expect([9, 11].map((minutes) => dayRanOut(read, minutes * MINUTE))).toEqual([false, true]);
});

// It is minute 11 in each case. A failure at 10.5 is 30 seconds old, one at 10 exactly the 60
// needed. A 403 counts as a refusal and a paused read isn't idle, so neither is repeated.
test.each([
  ["within a minute of a failure", 10.5, "idle", 500, false],
  ["a minute after it", 10, "idle", 500, true],
  ["a minute after a refusal", 10, "idle", 403, false],
  ["while a read waits for the connection", 0, "paused", 500, false],
] as const)("whether the new day is asked for again %s", (_, failed, fetchStatus, status, again) => {
  const error = new ApiError(status);
  expect(mayAskAgain({ fetchStatus, error, errorUpdatedAt: failed * MINUTE }, 11 * MINUTE)).toBe(again);
});
