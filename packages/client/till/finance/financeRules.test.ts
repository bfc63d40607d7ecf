/*
 * Checks how typed text becomes the bodies that are sent, and how sums and days are shown. The
 * amount cases run one draft through both the operation reader and the balance reader, because the
 * two disagree on zero and on a minus sign. The other cases pin the limits of a period, the day a
 * new record starts with and the no-break spaces in money.
 */
import {
  defaultDay,
  fieldsOf,
  newOp,
  newTransfer,
  openingOf,
  readOwnDays,
  signedMoney,
  transferOf,
} from "./financeRules";

// Undefined stands for a draft that was refused with null. The largest sum, 1 000 000 000 tenge,
// is still accepted and gives 100 000 000 000 minor units.
test.each([
  ["1 000 000 000", 100_000_000_000, 100_000_000_000],
  ["007", 700, 700],
  ["0", undefined, 0],
  ["-0", undefined, 0],
  [" −2 500", undefined, -250_000],
  ["--5", undefined, undefined],
  ["1000000001", undefined, undefined],
  ["12,50", undefined, undefined],
])("%j as an operation and as a balance", (amount, ofOperation, ofOpening) => {
  const draft = { ...newOp("2026-03-18"), amount };
  expect(fieldsOf(draft)?.amount_minor).toBe(ofOperation);
  expect(openingOf(draft, { opening: null })?.amount_minor).toBe(ofOpening);
});

test("an income names its kind, and a blank comment isn't sent", () => {
  const fields = fieldsOf({ category: "other_income", account: "bank", amount: "5", day: "1.2.2026", note: "  " });
  // Comparing text rather than objects shows that an undefined note leaves no key behind.
  expect(JSON.stringify(fields)).toBe(
    '{"kind":"income","category":"other_income","amount_minor":500,"day":"2026-02-01","account":"bank"}',
  );
});

test("a transfer needs two accounts", () => {
  const draft = { ...newTransfer("2026-03-18"), amount: "5", note: " В банк " };
  expect(transferOf(draft)).toMatchObject({ from_account: "cash", to_account: "bank", note: "В банк" });
  expect(transferOf({ ...draft, to: "cash" })).toBeNull();
});

// Both ends count: 1 January to 2 April 2026 is 31 + 28 + 31 + 2 = 92 days, the longest period
// allowed.
test.each([
  ["02.04.2026", true],
  ["03.04.2026", false],
  ["1.1.2026", true],
  ["31.12.2025", false],
  ["31.02.2026", false],
])("from New Year to %s is a period: %s", (to, valid) => {
  expect(readOwnDays({ from: "01.01.2026", to }) !== null).toBe(valid);
});

test.each([
  ["2026-02-10", "2026-02-10"],
  ["2026-03-18", "2026-02-28"],
  ["2026-01-05", "2026-02-28"],
])("on %s a new record of February is dated %s", (today, day) => {
  expect(defaultDay({ first: "2026-02-01", last: "2026-02-28" }, today)).toBe(day);
});

test.each([
  [-0, "", "0 ₸"],
  [0, "+", "0 ₸"],
  [-350_000, "+", "−3 500 ₸"],
  [350_000, "+", "+3 500 ₸"],
  [350_000, "", "3 500 ₸"],
] as const)("%i with %j", (minor, plus, text) => {
  expect(signedMoney(minor, plus)).toBe(text.replaceAll(" ", "\u00a0"));
});
