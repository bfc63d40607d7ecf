/*
 * Checks that instants turn into Almaty days and times, and deadlines into the last whole day
 * before them.
 */
import { almatyDay, almatyTime, answerBy } from "./almatyTime";

// At UTC+5, 19:30Z on 31 December is 00:30 next day, so day and year both change.
test("an instant is shown by Almaty's day and clock", () => {
  expect([almatyDay("2026-12-31T19:30:00Z"), almatyTime("2026-12-31T19:30:00Z")]).toEqual(["2027-01-01", "00:30"]);
});

// Midnight and 18:00 on the 20th both give the 19th; 1 December steps back into November.
test.each([
  ["2026-11-20T00:00:00+05:00", "en", "by the end of 19 November"],
  ["2026-11-20T18:00:00+05:00", "ru", "до 19 ноября включительно"],
  ["2026-12-01T00:00:00+05:00", "kk", "30 қарашаны қоса алғанда"],
] as const)("an answer due at %s is asked for, in %s, %s", (deadline, locale, by) => {
  expect(answerBy(deadline, locale)).toBe(by);
});
