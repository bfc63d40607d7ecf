/*
 * Checks how `workTimes` turns typed clocks into stamps at +05:00, for new periods and for
 * corrected ones.
 */
import { draftOf, workTimes } from "./periodDraft";

const at = (date: number, clock: string) => `2026-03-${date}T${clock}:00+05:00`;

// An end that isn't later than the start moves to the next day, so 9:00 to 9:00 is a full day. A
// leading space, 24:00 and a missing end are refused.
test.each([
  ["9:05", "18:00", { started_at: at(22, "09:05"), ended_at: at(22, "18:00") }],
  ["23:00", "7:00", { started_at: at(22, "23:00"), ended_at: at(23, "07:00") }],
  ["09:00", "9:00", { started_at: at(22, "09:00"), ended_at: at(23, "09:00") }],
  [" 9:05", "18:00", null],
  ["9:05", "24:00", null],
  ["9:05", "", null],
])("a new period from %j to %j", (start, end, times) => {
  expect(workTimes({ period: null, day: "2026-03-22", start, end })).toEqual(times);
});

/**
 * Both moments fall in the minute 00:05 of 22 March at +05:00. Untouched clocks must return the
 * exact seconds, not 24 hours.
 */
const brief = { started_at: "2026-03-21T19:05:10Z", ended_at: "2026-03-21T19:05:40Z" };

// An end left blank is allowed here, unlike for a new period, and reopens the period with a null
// end.
test.each([
  [{}, brief],
  [
    { start: "01:00", end: "01:00" },
    { started_at: at(22, "01:00"), ended_at: at(23, "01:00") },
  ],
  [{ end: "08:00" }, { started_at: at(22, "00:05"), ended_at: at(22, "08:00") }],
  [{ end: " " }, { started_at: at(22, "00:05"), ended_at: null }],
])("half a minute of work, corrected with %j", (typed, times) => {
  expect(workTimes({ ...draftOf({ id: "1", version: 1, minutes: 0, stale: false, ...brief }), ...typed })).toEqual(
    times,
  );
});
