/*
 * Checks the day and clock arithmetic at its edges, and which typed or received texts are turned
 * away.
 */
import { addDays, almaty, businessDay, formatServingTime, isDay, readClock, readDay, weekday } from "./almaty";

// The clock is cut, not rounded: 18:59:59.999 UTC still shows 23:59. Unreadable text becomes NaN,
// on which toISOString throws the RangeError.
test("a day begins at 19:00 UTC, a business day at its cut-off", () => {
  expect(almaty("2026-01-04T18:59:59.999Z")).toEqual({ day: "2026-01-04", clock: "23:59" });
  expect(almaty(Date.UTC(2026, 0, 4, 19))).toEqual({ day: "2026-01-05", clock: "00:00" });
  expect(businessDay("2026-01-05T05:59:00+05:00", "06:00")).toBe("2026-01-04");
  expect(businessDay("2026-01-05T06:00:00+05:00", "06:00")).toBe("2026-01-05");
  expect(() => almaty("soon")).toThrow(RangeError);
});

// Sunday is 0 in getUTCDay, so (0 + 6) % 7 gives 6.
test("days are counted over months and years, and only real ones are read", () => {
  expect(addDays("2025-12-31", 1)).toBe("2026-01-01");
  expect(addDays("2024-03-01", -1)).toBe("2024-02-29");
  expect([weekday("2026-01-05"), weekday("2026-01-11")]).toEqual([0, 6]);
  expect(["2024-02-29", "2026-02-29", "2026-2-1", "2026-13-01"].map(isDay)).toEqual([true, false, false, false]);
  expect(["1.2.2026", "31.02.2026", "1.2.26"].map(readDay)).toEqual(["2026-02-01", null, null]);
});

// For "630" the loose pattern first tries 63 as hours, then steps back to 6 and 30. "24:00" fits
// each pattern but fails the range check.
test.each([
  ["06:30", "06:30", "06:30", "06:30"],
  [" 6:30 ", null, "06:30", "06:30"],
  ["630", null, null, "06:30"],
  ["6.30", null, null, "06:30"],
  ["24:00", null, null, null],
  ["6:5", null, null, null],
])("the typed time %j", (typed, strict, colon, loose) => {
  expect([readClock(typed, "strict"), readClock(typed, "colon"), readClock(typed, "loose")]).toEqual([
    strict,
    colon,
    loose,
  ]);
});

// "soonZ" passes the zone pattern and is stopped only by the NaN check.
test.each([
  ["2025-01-05T19:00:00Z", "06.01.2025, 00:00"],
  ["2025-01-05t14:30:00z", "05.01.2025, 19:30"],
  ["2025-01-05T23:10:00+05:00", "05.01.2025, 23:10"],
  ["2025-01-05T14:30:00", "—"],
  ["2025-01-05T14:30:00+0500", "—"],
  ["2025-01-05", "—"],
  ["soonZ", "—"],
  [null, "—"],
])("the serving time %j shows as %j", (at, shown) => {
  expect(formatServingTime(at, "ru")).toBe(shown);
});
