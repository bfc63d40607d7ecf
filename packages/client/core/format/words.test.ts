/*
 * Checks the choice of Russian plural forms and the day labels with their Kazakh cases.
 */
import { dayMonthLabel, ruPlural } from "./words";

test("Russian nouns follow the last two digits", () => {
  // Each key is also the word passed for that form. 111 and 112 take "many" in spite of their last
  // digit, 101 and 104 follow it.
  const forms = { one: [1, 21, 101], few: [2, 4, 22, 104], many: [0, 5, 11, 12, 14, 111, 112, 100] };
  for (const [form, counts] of Object.entries(forms)) {
    expect(counts.map((count) => ruPlural(count, "one", "few", "many"))).toEqual(counts.map(() => form));
  }
});

// A case given with English changes nothing, and month 13 returns the day as it came.
test.each([
  ["2024-03-05", "ru", undefined, "5 марта"],
  ["2024-12-31", "en", "dative", "31 December"],
  ["2024-03-05", "kk", undefined, "5 наурыз"],
  ["2024-03-05", "kk", "dative", "5 наурызға"],
  ["2024-01-31", "kk", "ablative", "31 қаңтардан"],
  ["2024-13-01", "kk", undefined, "2024-13-01"],
] as const)("%s in %s (%s) is %j", (day, locale, kazakh, label) => {
  expect(dayMonthLabel(day, locale, kazakh)).toBe(label);
});
