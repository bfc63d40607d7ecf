/*
 * Checks the helpers that turn report data into numbers, phrases, bar sizes and states, by calling
 * them directly without rendering. Where an expected text is read from the copy, the case pins
 * which phrase is chosen and not how it is worded.
 */
import type { AnalyticsAccess, GuestComparison, TillComparison } from "../../core/api/reports/analytics";
import { labelOf } from "../../core/format/labelOf";
import { ApiError } from "../../core/http/ApiError";
import { tavoComparison, tavoReason, tillComparison } from "./comparisons";
import { vorodazeAnalyticsCopy } from "./copy/analyticsCopy";
import { axisGroups, barHeight } from "./figures/barLayout";
import { amount, count, decimal, money } from "./formats";
import { closedGate } from "./states/closedGate";
import { staleOf } from "./states/failures";

const { ru, en } = vorodazeAnalyticsCopy;

test("numbers round as the reader expects, and never to minus zero", () => {
  // Halves go away from zero here, so -2.5 gives -3.
  expect([999, 1000, -2.5, -0.2].map(count)).toEqual(["999", "1\u00a0000", "-3", "0"]);
  // 4.25 is 42.5 tenths, which round up to 43 and read "4,3".
  expect([4.25, 7, -0.04, 12345.67].map((x) => decimal(x, "kk"))).toEqual(["4,3", "7", "0", "12345,7"]);
  // 9.999 is below 10 and so keeps two decimals, but rounds to "10.00", and the way back through a
  // number drops the zeros. In the same way -0.001 loses its sign.
  expect([125, 9995, 9999, 12345, -1].map((milli) => amount(milli, "en"))).toEqual(["0.13", "9.99", "10", "12.3", "0"]);
  // The input is in hundredths. -150 is -1.5, whose half goes up to -1, where `count` would give
  // -2.
  expect([1234567, 49, -150].map(money)).toEqual(["12\u00a0346\u00a0₸", "0\u00a0₸", "-1\u00a0₸"]);
});

// The columns are the input, the phrase and the reason. A `previous` of 0 is a real figure and
// must give "было 0"; only a missing one gives no phrase.
test.each<[Omit<GuestComparison, "percent"> & { percent?: number }, string | undefined, string | null]>([
  [{ kind: "down", percent: 12 }, "на 12% меньше", null],
  [{ kind: "up", reason: "today" }, undefined, null],
  [{ kind: "plain", previous: 0 }, "было 0", null],
  [{ kind: "plain" }, undefined, null],
  [{ kind: "none", reason: "not_counted" }, undefined, ru.guests.cmp.first],
  [{ kind: "none", reason: "not_counted", since: "2026-03-05" }, undefined, ru.guests.cmp.since("2026-03-05")],
])("guests compared as %j", (given, phrase, reason) => {
  // Rows may leave `percent` out; the spread comes second, so that a given one replaces the null.
  const comparison = { percent: null, ...given };
  expect([tavoComparison(ru, comparison)?.text, tavoReason(ru, comparison)]).toEqual([phrase, reason]);
});

// Without a percent the reason picks the text, and `none` without a reason has a text of its own.
test.each<[TillComparison, string]>([
  [{ kind: "up", percent: 12 }, "на 12% больше, чем в прошлую пятницу к этому часу"],
  [{ kind: "up", percent: null, reason: "zero_base" }, ru.till.zero],
  [{ kind: "none", percent: null, reason: "not_counted" }, ru.till.noBase],
  [{ kind: "none", percent: null }, ru.till.none],
])("the till compared as %j", (comparison, text) => {
  // The day passed in is a Friday, which is where the weekday in the first phrase comes from.
  expect(tillComparison(ru, comparison, "2026-03-20").text).toBe(text);
});

test("a small value keeps a visible bar, and a short last group has no label", () => {
  // 1 of 1000 would round to 0 percent and is lifted to 4.
  expect([1, 1000, 0, null].map((value) => barHeight(value, 1000))).toEqual([4, 100, 0, 0]);
  const labels = (length: number) =>
    axisGroups(Array.from({ length }, (_, n) => ({ key: `${n}`, value: 0, said: "", axis: `${n + 1}` }))).map(
      ({ label }) => label,
    );
  // 17 bars leave a last group of two, too short for a label; 18 leave three, which is just
  // enough.
  expect([labels(17), labels(18)]).toEqual([
    ["1", "6", "11", ""],
    ["1", "6", "11", "16"],
  ]);
});

// An empty object counts as loaded data. A server error and a lost connection both read "offline",
// while a 401 reads "failed".
test.each([
  [undefined, null, true, null],
  [{}, null, false, null],
  [{}, new ApiError(500), true, "offline"],
  [{}, new TypeError("lost"), false, "offline"],
  [{}, new ApiError(401), false, "failed"],
])("figures %j after %p, paused %s, are stale: %s", (data, error, isPaused, kind) => {
  expect(staleOf({ data, error, isPaused })).toBe(kind);
});

test("only a missing till is offered a way out, and only to those who may take it", () => {
  const manager = { tillAvailable: true, posAvailable: true, can: (capability: string) => capability === "till" };
  const waits = (till: AnalyticsAccess["till"]) => ({ open: false, reason: "till", till }) as const;
  // The page matters as much as the till: with "none", guests get null, while control gets a text
  // and an offer.
  expect(closedGate(en, manager, "guests", waits("none"))).toBeNull();
  expect(closedGate(en, manager, "sales", waits("live"))).toBeNull();
  expect(closedGate(en, manager, "control", waits("none"))).toMatchObject({
    text: en.gate.none.text,
    offersTill: true,
    offersPos: false,
  });
  expect(closedGate(en, manager, "control", waits("later"))).toMatchObject({
    text: en.gate.journal,
    offersTill: false,
  });
});

test("a code that no dictionary knows is shown as it came", () => {
  // Plain objects inherit `constructor`, so a lookup that ignored ownership would find a function
  // here instead of returning the code.
  expect(["kg", "oz", "constructor", null].map((code) => labelOf({ kg: "кг" }, code))).toEqual([
    "кг",
    "oz",
    "constructor",
    "",
  ]);
});
