/*
 * Pins the exact texts built from findings, people and trails, mostly in English, with Kazakh and
 * Russian where their grammar matters and some checks run over all locales. Findings are passed
 * through JSON, which lets a test use codes the types do not allow and drops undefined members.
 * The shared base record holds only a rule and 500 000 minor units, so the recurring 5 000 ₸ comes
 * from there.
 */
import type { ControlFinding, ControlPerson, ControlTrailRef } from "../../../core/api/reports/control";
import { LOCALES } from "../../../core/i18n/locale";
import { CONTROL_TERMS_VERSION, vorodazeControlCopy } from "../copy/controlCopy";
import {
  amountLine,
  factLines,
  limitLine,
  peopleLines,
  personName,
  ruleTitle,
  trailName,
  whatLine,
  whoLine,
  whyLine,
} from "./wording";

const { en, ru, kk } = vorodazeControlCopy;
/**
 * Expected texts are typed with ordinary spaces, so no-break spaces in the produced text are
 * turned into those before comparing.
 */
const plain = (text: string) => text.replaceAll("\u00a0", " ");
/** As it comes over the wire, where codes and members may be other than the types say. */
const wire = (rule: string, more: object = {}): ControlFinding =>
  JSON.parse(JSON.stringify({ rule, amount_minor: 500_000, ...more }));
const named = (name: string): ControlPerson => ({ state: "named", name });

// A row holds the rule, the fields added to the base record, the short line of the card and the
// full sentence. 1250 basis points read as 12,5 %. The two cash rows differ only in which figure
// is greater, and that alone turns "more" into "less". The code "constructor" is also a member
// that plain objects inherit: a plain index into the copy would find a function there, so the row
// checks that such a code ends as the bare sum.
test.each<[string, object, string, string]>([
  [
    "kitchen_cancel",
    { quantity: 1 },
    "5 000 ₸ · 1 dish",
    "1 dish was cancelled after going to the kitchen, for 5 000 ₸.",
  ],
  [
    "kitchen_cancel",
    { quantity: 2, detail: { dishes: ["A", "B"] } },
    "5 000 ₸ · 2 dishes",
    "2 dishes were cancelled after going to the kitchen («A, B»), for 5 000 ₸.",
  ],
  [
    "order_voided",
    { quantity: 3, detail: { minutes_open: 41 } },
    "5 000 ₸ · table open 41 min",
    "An order was removed whole: 5 000 ₸ had been entered, the table stood open 41 min.",
  ],
  [
    "discount",
    { detail: { discount_name: "Staff", percent_bp: 1250 } },
    "5 000 ₸ · 12,5 %",
    "The discount «Staff», 12,5 %, was set on a check: 5 000 ₸.",
  ],
  [
    "precheck_less",
    { detail: { printed_minor: 900_000, paid_minor: 400_000 } },
    "5 000 ₸ less than the pre-check",
    "A check was closed for 5 000 ₸ less than its last pre-check: pre-check 9 000 ₸, paid 4 000 ₸.",
  ],
  ["payment_cancelled", { detail: { method_name: null } }, "5 000 ₸", "A payment of 5 000 ₸ was cancelled."],
  ["refund", { detail: { full: true } }, "5 000 ₸", "5 000 ₸ was refunded: the whole check."],
  [
    "cash_difference",
    { detail: { counted_minor: 600_000, expected_minor: 100_000 } },
    "5 000 ₸ more than expected",
    "At the shift's close 6 000 ₸ was counted where 1 000 ₸ was expected: 5 000 ₸ more.",
  ],
  [
    "cash_difference",
    { detail: { counted_minor: 0, expected_minor: 500_000 } },
    "5 000 ₸ less than expected",
    "At the shift's close 0 ₸ was counted where 5 000 ₸ was expected: 5 000 ₸ less.",
  ],
  ["cash_out", { detail: { movement_kind: null } }, "5 000 ₸", "Expense from the till: 5 000 ₸."],
  ["cash_out", { detail: { movement_kind: "collection" } }, "5 000 ₸", "Collection from the till: 5 000 ₸."],
  ["constructor", {}, "5 000 ₸", "5 000 ₸"],
])("%s %j says what the record says", (rule, more, card, what) => {
  const finding = wire(rule, more);
  expect([amountLine(en, finding), whatLine(en, finding)].map(plain)).toEqual([card, what]);
});

// The bare record has no detail, quantity or people, so a fallback missing in the wording would
// surface as undefined, null or NaN. "newer" plays a code the copy does not hold.
test.each(LOCALES)("in %s every rule, known or not, is worded from a bare record and names its sums", (locale) => {
  const texts = vorodazeControlCopy[locale];
  for (const rule of [...Object.keys(texts.rules), "newer"]) {
    const finding = wire(rule, { threshold: { amount_minor: 70_000 } });
    const [what = "", limit, why] = [whatLine, limitLine, whyLine].map((line) => plain(line(texts, finding)));
    expect([ruleTitle(texts, finding.rule), what, limit, why].join()).not.toMatch(/undefined|null|NaN/);
    expect(what).toContain("5 000 ₸");
    // An unknown rule has no threshold sentence to check. For the known ones 70 000 minor units
    // must read as 700 ₸ in both lines.
    if (rule !== "newer") for (const line of [limit, why]) expect(line).toContain("700 ₸");
  }
});

// One threshold carries both minutes and a percent, so the rule alone decides which is told: 5
// basis points give 0,05 % and 100 minor units give 1 ₸. The Kazakh pattern also holds the
// endings, which differ between the sum and the minutes.
test("a discount's threshold takes its percent, a removed order's its minutes", () => {
  const threshold = { amount_minor: 100, minutes: 20, percent_bp: 5 };
  expect(plain(limitLine(en, wire("discount", { threshold })))).toBe("Threshold: a discount of 0,05 % and 1 ₸");
  expect(plain(limitLine(kk, wire("order_voided", { threshold })))).toMatch(/1 ₸-ден.* 20 мин-тан/);
});

// Consent outranks the name: no_consent hides a name and role that were sent, and an empty name
// counts the same. An unknown role is shown by its code, while under an unknown state the role is
// dropped even from the long form.
test.each<[object, string, string]>([
  [{ state: "no_consent", name: "Ann", role: "cook" }, en.noConsent, en.noConsent],
  [{ state: "named", name: "" }, en.noConsent, en.noConsent],
  [{ state: "named", name: "Ann", role: "cook" }, "Ann", "Ann (cook)"],
  [{ state: "named", name: "Ann", role: "barista" }, "Ann", "Ann (barista)"],
  [{ state: "newer", name: "Ann", role: "cook" }, "Ann", "Ann"],
])("%j is called %s, and %s in full", (given, short, long) => {
  const person: ControlPerson = JSON.parse(JSON.stringify(given));
  expect([personName(en, person), personName(en, person, true)]).toEqual([short, long]);
});

// Either a pressed or an approved person is enough to keep the waiter off the card; with nobody
// given the line is empty.
test("a card names the waiter only when no PIN is known", () => {
  const who = (people: object) => whoLine(en, wire("unpaid", people));
  expect(who({ pressed: named("P"), approved: named("A"), waiter: named("W") })).toBe("PIN: P · confirmed: A");
  expect([who({ waiter: named("W") }), who({})]).toEqual(["waiter: W", ""]);
});

// The same three people go into each row, so the differences come from the rule: two rules give
// the target a line, the other two leave it out, and a cash difference words the first person as
// the one who closed the shift.
test.each([
  ["unpaid", ["Under the PIN: P", "The order's waiter: W"]],
  ["cash_difference", ["Shift closed under the PIN: P", "The order's waiter: W"]],
  ["waiter_changed", ["Under the PIN: P", "Waiter before: W", "Waiter after: T"]],
  ["tip_cancelled", ["Under the PIN: P", "The order's waiter: W", "Tip for: T"]],
])("each person of %s stands in their own part", (rule, lines) => {
  expect(peopleLines(en, wire(rule, { pressed: named("P"), waiter: named("W"), target: named("T") }))).toEqual(lines);
});

// A write-off of false and a cooked count of 0 are facts, not gaps: a test for truthiness would
// lose both lines.
test("the kitchen's facts are told of a kitchen cancel only, also when they are no or zero", () => {
  const more = { quantity: 2, reason: "newer", detail: { write_off: false, cooked: 0 } };
  expect(factLines(en, wire("kitchen_cancel", more))).toEqual([
    "Reason from the till's list: «newer»",
    "The products were not written off.",
    "The kitchen had cooked 0 of 2 by the cancel.",
  ]);
  // Out of the same record a refund keeps just the reason line.
  expect(factLines(en, wire("refund", more))).toHaveLength(1);
});

// A table of digits alone gets the word for table, while "12A" stands as it came. 09:05 UTC is
// 14:05 in Almaty; without an opening time the text simply ends after its comma.
test.each<[Partial<ControlTrailRef>, string, string]>([
  [{ table: "12", opened_at: "2026-03-18T09:05:00Z" }, "Check: table 12, 14:05", "Чек: 12-үстел, 14:05"],
  [{ table: "12A" }, "Check: 12A, ", "Чек: 12A, "],
  [{ order_kind: "delivery", number: 7 }, "Check: delivery №7, ", "Чек: жеткізу №7, "],
  [{ kind: "shift", shift_number: 3 }, "Shift 3", "3-ауысым"],
])("the trail %j is named", (trail, ...names) => {
  expect([en, kk].map((texts) => trailName(texts, { kind: "order", id: "", ...trail }))).toEqual(names);
});

// 21 takes the singular and 104 the form for two to four, but 111 takes the plural, since numbers
// ending in 11 do not follow the rule for 1.
test("Russian counts take their three forms", () => {
  expect([21, 104, 111].map(ru.feed.count)).toEqual(["21 находка", "104 находки", "111 находок"]);
});

// The first run of digits in the second block is read as the version, so the terms of one language
// cannot move to another version than the constant without failing here.
test.each(LOCALES)("the terms in %s hold eight clauses under the version that is sent", (locale) => {
  const { text } = vorodazeControlCopy[locale].switchOn;
  expect(text.map(({ kind }) => kind)).toEqual(["title", "meta", "para", ...Array(8).fill("item")]);
  expect(text[1]?.text.match(/\d+/)?.[0]).toBe(String(CONTROL_TERMS_VERSION));
});
