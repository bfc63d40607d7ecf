/*
 * Checks the words of journal entries: the exact time, text and meta for chosen cases, and that
 * every known action has words in each language. The entries pass through JSON, which drops
 * undefined members, so entryTexts meets missing members and not just nulls.
 */
import { JOURNAL_ACTIONS } from "../journalCodes";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import { entryTexts } from "./entryTexts";

/** As from the wire, with every member left out that has no value. */
const entry = (facts: object) => JSON.parse(JSON.stringify({ id: "e", at: "2026-03-01T09:05:00Z", ...facts }));

// The first case has a check but no table and therefore names the shift; the second has both, so
// the shift is left out. A reason without words appears as its code, even one like "constructor"
// that every object inherits, and so does an action without words.
test.each([
  [
    { action: "item_cancelled", item: "Tea", quantity: 2, check: 4, shift: 7 },
    "Sent item cancelled: Tea × 2",
    "shift #7",
  ],
  [
    {
      action: "item_cancelled",
      item: "Tea",
      quantity: 1,
      reason: "no_product",
      table: { name: "12" },
      check: 4,
      shift: 7,
    },
    "Sent item cancelled: Tea × 1 — out of stock",
    "Table 12, check 4",
  ],
  [
    {
      action: "check_unpaid",
      reason: "on_the_house",
      amount_minor: 50_000,
      staff: { name: "Dana" },
      approved_by: { name: "Saule" },
    },
    "Closed without payment: on the house, 500 ₸",
    "by Dana · approved by Saule",
  ],
  [
    { action: "work_edited", name: "Dana", reason: "constructor", in_vorodaze: true },
    "Timesheet: times corrected — Dana: constructor",
    "in Tavo Vorodaze",
  ],
  [{ action: "added_since", device: { name: "Bar" } }, "added_since", "device “Bar”"],
])("%j", (facts, text, meta) => {
  // 09:05 UTC is 14:05 in Almaty.
  expect(entryTexts({ c: tillSetupCopy.en, locale: "en" }, entry(facts))).toEqual({ time: "01.03, 14:05", text, meta });
});

test.each(["ru", "kk", "en"] as const)("every action has its words in %s", (locale) => {
  // entryTexts falls back to the code, so a text equal to its action means that the words are
  // missing. Only the action is given, so the words must also cope without any facts.
  const untold = JOURNAL_ACTIONS.filter(
    (action) => entryTexts({ c: tillSetupCopy[locale], locale }, entry({ action })).text === action,
  );
  expect(untold).toEqual([]);
});
