/*
 * Checks which typed days and times make a valid shift, and how a planned shift reads as one line.
 */
import { planFields, planLine } from "./planDraft";

test.each([
  [["2026-03-21"], " 7:30", { start: "07:30", end: "06:00" }],
  [["2026-03-21"], "7:3", undefined],
  [["2026-03-21"], "24:00", undefined],
  [["2026-03-21"], "07.30", undefined],
  [[], "07:30", undefined],
])("a shift on %j from %j", (days, start, hours) => {
  expect(planFields({ days, start, end: "6:00" })?.hours).toEqual(hours);
});

test("a night shift stands on the day it starts", () => {
  // 17:00 UTC is 22:00 here, and 495 minutes are 8.25 hours, shown as 8,3.
  const times = { starts_at: "2026-03-21T17:00:00Z", ends_at: "2026-03-22T01:15:00Z", minutes: 495 };
  expect(planLine({ id: "1", version: 1, day: "2026-03-21", ...times }, "kk")).toBe("Сн 21.03 · 22:00–06:15 · 8,3 сағ");
});
