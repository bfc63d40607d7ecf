/*
 * Checks the two rules that work on dates: where the week arrows lead and which day is shown. The
 * dates are fixed, so the results do not depend on the day of the run.
 */
import type { ControlDay } from "../../../core/api/reports/control";
import { addDays } from "../../../core/time/almaty";
import { shownDay, weekSteps } from "./feedRules";

const today = "2026-03-18";
/**
 * Seven days ending with `last`, newest first as in a feed: 2026-03-18 gives 18 down to 12 March.
 */
const weekTo = (last: string) =>
  Array.from(
    { length: 7 },
    (_, back): ControlDay => ({ day: addDays(last, -back), state: "calm", count: 0, amount_minor: 0, live: false }),
  );

// The last row starts before counting began: a week on from 2026-01-01 is still too early, so the
// later arrow jumps to 2026-03-01.
test.each([
  [null, "2026-01-01", { day: "2026-03-11" }, null],
  [null, null, null, null],
  [null, "2026-03-12", null, null],
  ["2026-03-11", "2026-01-01", { day: "2026-03-04" }, { day: null }],
  ["2026-03-04", "2026-03-01", null, { day: "2026-03-11" }],
  ["2026-01-01", "2026-03-01", null, { day: "2026-03-01" }],
])("from the week up to %s, counted since %s, the arrows lead to %j and %j", (day, oldest_day, earlier, later) => {
  expect(weekSteps({ today, day, oldest_day, days: weekTo(day ?? today) })).toEqual({ earlier, later });
});

test("a chosen day that is not listed gives way to the answer's day, then to the newest", () => {
  // The list runs from 12 to 18 March, so 13 March is found and 1 March is not.
  const feed = { today, day: "2026-03-17", oldest_day: null, days: weekTo(today) };
  expect(shownDay(feed, "2026-03-13")?.day).toBe("2026-03-13");
  expect(shownDay(feed, "2026-03-01")?.day).toBe("2026-03-17");
  expect(shownDay({ ...feed, day: null }, null)?.day).toBe(today);
  expect(shownDay({ ...feed, days: undefined }, today)).toBeUndefined();
});
