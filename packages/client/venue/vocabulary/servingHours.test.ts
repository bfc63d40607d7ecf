/*
 * Covers how typed hours are read and how they then decide whether a section is being served.
 */
import { almatyClockAt, almatyTodayAt, openAt, sameHours } from "./servingClock";
import { readHours } from "./servingHours";

// Two blanks mean all day, but one blank is an error. Loose forms such as "900" and "11.30" are
// accepted, while equal times, "24:00" and a bare "9" are refused.
test.each([
  [" ", "", null],
  ["900", " 11.30", { opens: "09:00", closes: "11:30" }],
  ["22:00", "02:00", { opens: "22:00", closes: "02:00" }],
  ["9:00", "09:00", "invalid"],
  ["9:00", "", "invalid"],
  ["9:00", "24:00", "invalid"],
  ["9", "12:00", "invalid"],
])("hours typed as %j to %j", (opens, closes, hours) => {
  expect(readHours(opens, closes)).toEqual(hours);
});

test.each([
  ["08:00", "12:00", ["08:00", "11:59"], ["07:59", "12:00"]],
  ["22:00", "02:00", ["22:00", "00:00", "01:59"], ["02:00", "21:59"]],
])("a section served from %s to %s", (opens, closes, served, notServed) => {
  // Filtering both lists together catches a clock wrongly refused as well as one wrongly accepted.
  expect([...served, ...notServed].filter((clock) => openAt({ opens, closes }, clock))).toEqual(served);
});

test("no hours mean all day, however they are missing", () => {
  expect(openAt(null, "03:00")).toBe(true);
  expect(sameHours(null, undefined)).toBe(true);
  expect(sameHours(null, { opens: "08:00", closes: "12:00" })).toBe(false);
});

test("today is Almaty's, which begins at 19:00 UTC", () => {
  // 19:30 UTC on the 18th is 00:30 on the 19th in Almaty, so 08:00 that day is 03:00 UTC on the
  // 19th.
  const at = Date.parse("2026-03-18T19:30:00Z");
  expect(almatyClockAt(at)).toBe("00:30");
  expect(almatyTodayAt("08:00", at)).toBe("2026-03-19T03:00:00.000Z");
});
