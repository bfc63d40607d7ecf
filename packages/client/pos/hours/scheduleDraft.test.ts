/*
 * Pins down how typed hours are read, which dates are refused and what body a schedule never saved
 * gives.
 */
import { draftFrom, payload, periods } from "./scheduleDraft";

test.each([
  [" ", ""],
  ["09:00-14:00,14:00-18:00", "09:00-14:00 14:00-18:00"],
  [" 18:00 – 02:00 ", "18:00-02:00"],
  ["16:00-23:00, 09:00-14:00", "16:00-23:00 09:00-14:00"],
  ["00:00-02:00, 22:00-03:00", "00:00-02:00 22:00-03:00"],
  ["00:00-24:00", "00:00-24:00"],
  ["09:00-13:00, 12:00-15:00", "overlap"],
  ["18:00-02:00, 22:00-23:00", "overlap"],
  ["01:00-02:00,03:00-04:00,05:00-06:00,07:00-08:00,09:00-10:00", "overlap"],
  ...["9:00-18:00", "24:00-02:00", "10:00-10:00", "09:00-12:00,", "09:00 to 12:00"].map((text) => [text, "period"]),
])("the hours %j read as %j", (text, expected) => {
  const read = periods(text);
  // Ranges are joined into one string to compare them in a single table with the error names;
  // their order shows that the typed order is kept.
  expect(typeof read === "string" ? read : read.map(({ start, end }) => `${start}-${end}`).join(" ")).toBe(expected);
});

/**
 * Seven empty days are valid, so in the tests below only the exceptions can cause a refusal.
 */
const unset = draftFrom({ version: 0 });

// An empty date, a 29 February outside a leap year, and a date given twice.
test.each([[[""]], [["2026-02-29"]], [["2026-03-08", "2026-03-08"]]])("the dates %j are refused", (dates) => {
  expect(payload({ ...unset, exceptions: dates.map((date) => ({ date, hours: "" })) })).toBe("date");
});

test("hours never saved are seven days off, and an exception without hours closes its date", () => {
  expect(payload({ ...unset, exceptions: [{ date: "2028-02-29", hours: "" }] })).toEqual({
    expected_version: 0,
    timezone: "Asia/Almaty",
    week: Array(7).fill({ periods: [] }),
    exceptions: [{ date: "2028-02-29", periods: [] }],
  });
});
