/*
 * Turns a finding's record into the lines of its card and page, with the words taken from the copy
 * that is passed in. The rule picks the sentence, and the code here prepares the sums, percents
 * and names that go into it. Records may lack fields or hold codes the copy does not know, so
 * lines fall back to a zero, a bare sum or an empty text. People are named through personName,
 * which is where missing consent hides a name.
 */
import type { ControlFinding, ControlPerson, ControlRule, ControlTrailRef } from "../../../core/api/reports/control";
import { joined } from "../../../core/format/joined";
import { labelOf } from "../../../core/format/labelOf";
import { percentText } from "../../../core/format/numbers";
import { entryFor } from "../../kit/entryFor";
import { money } from "../../kit/formats";
import { almatyClock } from "../../kit/period/periods";
import type { ControlCopy } from "../copy/controlCopy";

/**
 * A missing sum reads as zero here, whereas givenSum keeps it undefined, which lets a sentence
 * tell an absent figure from a real 0 ₸.
 */
const sumOf = (minor: number | null | undefined) => money(minor ?? 0);
const givenSum = (minor: number | null | undefined) => (minor == null ? undefined : money(minor));
/**
 * Missing figures count as zero and equal ones are not over. Counted 600 000 against expected 100
 * 000 is over; 0 against 500 000 is not.
 */
const isOver = ({ detail }: ControlFinding) => (detail?.counted_minor ?? 0) > (detail?.expected_minor ?? 0);

/** With a decimal comma in every language. */
export const percentOf = (bp: number | null | undefined): string => percentText(bp ?? 0, "ru");

export const ruleTitle = (texts: ControlCopy, rule: ControlRule): string => labelOf(texts.rules, rule);

/**
 * Consent is checked first, so a name sent along with no_consent stays hidden. The role is added
 * only in the long form and only for the state "named"; an unknown state yields the name alone.
 */
export function personName(texts: ControlCopy, { state, name, role }: ControlPerson, long = false): string {
  if (state === "no_consent" || !name) return texts.noConsent;
  return long && state === "named" && role ? texts.named(name, labelOf(texts.roles, role)) : name;
}

/**
 * Rules with nothing to add, and codes that are not known here, share the default and give the
 * bare sum. A missing quantity or number of minutes is told as 0.
 */
export function amountLine({ card }: ControlCopy, finding: ControlFinding): string {
  const sum = sumOf(finding.amount_minor);
  switch (finding.rule) {
    case "kitchen_cancel":
      return card.dishes(sum, finding.quantity ?? 0);
    case "cash_difference":
      return isOver(finding) ? card.over(sum) : card.under(sum);
    case "precheck_less":
      return card.less(sum);
    case "discount":
      return card.percent(sum, percentOf(finding.detail?.percent_bp));
    case "order_voided":
      return card.minutes(sum, finding.detail?.minutes_open ?? 0);
    default:
      return sum;
  }
}

export function whoLine(texts: ControlCopy, { pressed, approved, waiter }: ControlFinding): string {
  const byPin = joined(
    [
      pressed && texts.card.pin(personName(texts, pressed)),
      approved && texts.card.approved(personName(texts, approved)),
    ],
    " · ",
  );
  // With neither PIN holder the joined text is empty, and only then does the waiter get a turn.
  return byPin || (waiter ? texts.card.waiter(personName(texts, waiter)) : "");
}

// Of a rule that is newer than this application only the code, the sum and the people are told.
function thresholdLine(lines: ControlCopy["limit"], { rule, threshold }: ControlFinding): string {
  // The sentence takes one second figure: the percent for a discount, otherwise the minutes, or an
  // empty text if there are none. A percent_bp of 5 becomes "0,05 %".
  const second = rule === "discount" ? percentOf(threshold?.percent_bp) : String(threshold?.minutes ?? "");
  // A rule without an entry in the copy gives an empty text, so callers get a string in either
  // case.
  return entryFor(lines, rule)?.(sumOf(threshold?.amount_minor), second) ?? "";
}

export const limitLine = (texts: ControlCopy, finding: ControlFinding): string => thresholdLine(texts.limit, finding);
export const whyLine = (texts: ControlCopy, finding: ControlFinding): string => thresholdLine(texts.why, finding);

export function whatLine(texts: ControlCopy, finding: ControlFinding): string {
  const { rule, detail } = finding;
  const sum = sumOf(finding.amount_minor);
  // The lookup goes through entryFor because a code may match an inherited member: "constructor"
  // must end as the bare sum, not as a call of Object's own function.
  const sentence = entryFor(texts.what, rule);
  if (!sentence) return sum;
  // The n of a removed order is its minutes, of other rules the quantity. Absent details go in as
  // undefined rather than null, and so does an empty list of dishes, whose joined text would be
  // "".
  return sentence({
    sum,
    n: (rule === "order_voided" ? detail?.minutes_open : finding.quantity) ?? 0,
    dishes: detail?.dishes?.join(", ") || undefined,
    printed: givenSum(detail?.printed_minor),
    paid: givenSum(detail?.paid_minor),
    counted: givenSum(detail?.counted_minor),
    expected: givenSum(detail?.expected_minor),
    over: isOver(finding),
    method: detail?.method_name ?? undefined,
    discount: detail?.discount_name ?? undefined,
    pct: detail?.percent_bp == null ? undefined : percentOf(detail.percent_bp),
    kind: detail?.movement_kind ?? undefined,
    full: detail?.full === true,
  });
}

/**
 * An absent person yields an empty array, which spreads into no line at all. The order is fixed:
 * pressed, approved, waiter, target. The target is told for waiter_changed and tip_cancelled
 * alone, where the waiter and the target of a change read as before and after.
 */
export function peopleLines(texts: ControlCopy, { rule, pressed, approved, waiter, target }: ControlFinding): string[] {
  const { person } = texts;
  const line = (say: (name: string) => string, who?: ControlPerson) => (who ? [say(personName(texts, who, true))] : []);
  return [
    ...line(rule === "cash_difference" ? person.closed : person.pressed, pressed),
    ...line(person.approved, approved),
    ...line(rule === "waiter_changed" ? person.from : person.waiter, waiter),
    ...(rule === "waiter_changed" ? line(person.to, target) : []),
    ...(rule === "tip_cancelled" ? line(person.tipFor, target) : []),
  ];
}

/** What the till and the cashier said about an operation. */
export function reasonLines(texts: ControlCopy, { reason, words }: Pick<ControlFinding, "reason" | "words">): string[] {
  // The reason is a code and goes through the copy's labels; the words are handed on as written.
  // Only these two fields are asked for, so a step of a trail can use it as well.
  return [...(reason ? [texts.reason(labelOf(texts.reasons, reason))] : []), ...(words ? [texts.words(words)] : [])];
}

/** The lines under the people of a finding's page. */
export function factLines(texts: ControlCopy, finding: ControlFinding): string[] {
  const { page } = texts;
  const { write_off, cooked, check_day } = finding.detail ?? {};
  const lines = reasonLines(texts, finding);
  if (finding.rule === "kitchen_cancel") {
    // Compared with null because false and 0 must still be told: cooked 0 with a quantity of 2
    // reads as 0 of 2.
    if (write_off != null) lines.push(write_off ? page.writeOff.yes : page.writeOff.no);
    if (cooked != null) lines.push(page.cooked(cooked, finding.quantity ?? 0));
  }
  // Outside the kitchen branch, so it applies to whichever rule carries a check day.
  if (check_day) lines.push(page.otherDay(check_day));
  return lines;
}

export function trailName({ way }: ControlCopy, trail: ControlTrailRef): string {
  if (trail.kind === "shift") return way.shift(trail.shift_number ?? 0);
  const { table, number, opened_at, order_kind } = trail;
  // Just these two kinds are used as keys into the copy; another or missing kind is called a
  // check.
  const name = order_kind === "takeaway" || order_kind === "delivery" ? way[order_kind] : way.check;
  return name({
    table: table && /^\d+$/.test(table) ? way.table(table) : (table ?? undefined),
    number,
    time: opened_at ? almatyClock(opened_at) : "",
  });
}
