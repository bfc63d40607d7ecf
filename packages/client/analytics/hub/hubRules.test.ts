/*
 * Pins down the hub's pure rules without rendering anything: dates of the files, goals, pins,
 * invitations, recent queries and where a match leads. Tables of cases feed most of the checks,
 * and server records are built from just the fields a case needs. Wording is compared with the
 * English copy, so a change to those texts can fail a test although the rule still holds.
 */
import type { ReportFigureKey, ReportFound, ReportGoal } from "../../core/api/reports/reportsHub";
import { vorodazeReportsCopy } from "./copy/reportsCopy";
import { monthOptions } from "./files/monthOptions";
import { readInvitee } from "./files/useAccountantInvite";
import { vorodazeToday } from "./hubRules";
import { findTarget } from "./search/findTarget";
import { withRecent } from "./search/useSearch";
import { goalText, readGoal, togglePin } from "./settings/settingsRules";

const { en } = vorodazeReportsCopy;
/**
 * The round trip through JSON leaves what a server could really send, dropping undefined fields,
 * and the cast lets a case give a partial record.
 */
const wire = <T>(record: object): T => JSON.parse(JSON.stringify(record));

// The day turns at 06:00. At 05:59 on 1 March it is still 28 February, so the running month ends
// on the 27th; a minute later it is 1 March, and February is offered once, as a whole month.
test.each([
  ["2026-03-01T05:59", ["February, up to 27 February 2026-02-01 2026-02-27", "January 2026-01-01 2026-01-31"]],
  ["2026-03-01T06:00", ["February 2026-02-01 2026-02-28"]],
  ["2026-01-02T12:00", ["January, up to 1 January 2026-01-01 2026-01-01", "December 2025-12-01 2025-12-31"]],
])("at %s in Almaty the files offered are %j", (moment, offered) => {
  // The fixed +05:00 offset makes the moment the same whatever time zone the test machine is in.
  const options = monthOptions(en.file, vorodazeToday(Date.parse(`${moment}:00+05:00`)));
  expect(options.map(({ label, span }) => `${label} ${span.from} ${span.to}`)).toEqual(offered);
});

// Goals are kept in hundredths, so 150 000 becomes 15_000_000. Spaces, plain or non-breaking, and
// the currency sign are accepted; a comma or a dot is not, nor are twenty digits.
test("a goal is whole tenge above zero, however it is grouped", () => {
  expect(["150 000 ₸", "150\u00a0000"].map(readGoal)).toEqual([15_000_000, 15_000_000]);
  for (const typed of ["", "0", "-5", "1,5", "150.000", "1e5", "0x10", "9".repeat(20)])
    expect(readGoal(typed)).toBeNull();
});

test.each([
  [{ percent: null }, null],
  [
    { percent: 0, need_today_minor: 200 },
    "Monthly goal: 0%, 0 ₸ sold. Today still needs 2 ₸. From now on about 3 ₸ a day, 1 day with today.",
  ],
  [{ percent: 9, days_left: null }, "Monthly goal: 9%, 0 ₸ sold. Today's part of the goal is done."],
  [
    { percent: 130, reached: true, need_today_minor: 200 },
    "Monthly goal: 130%, 0 ₸ sold. The monthly goal is reached.",
  ],
])("the goal %j reads %j", (more, text) => {
  // Amounts are in minor units: per_day_minor 300 reads as 3 ₸. In the last case reached wins,
  // although need_today_minor is still 200.
  const goal = wire<ReportGoal>({ goal_minor: 100, per_day_minor: 300, days_left: 1, ...more });
  expect(goalText(en.goal, goal)?.replaceAll("\u00a0", " ") ?? null).toBe(text);
});

// Taking away the last pin returns the list unchanged, while a fourth pin is refused with null.
test("one to three figures stay pinned, in the order chosen", () => {
  const three: ReportFigureKey[] = ["guests", "checks", "average"];
  expect(togglePin(["guests"], "guests")).toEqual(["guests"]);
  expect(togglePin(["guests", "checks"], "average")).toEqual(three);
  expect(togglePin(three, "refunds")).toBeNull();
});

test("an invitation needs a name and an address with one @ and a dot inside its domain", () => {
  expect(readInvitee({ name: " Ольга ", email: " Olga@A.kz " })).toEqual({ name: "Ольга", email: "olga@a.kz" });
  expect(readInvitee({ name: " ", email: "a@b.kz" })).toBe("wrongName");
  for (const email of ["a@b", "a@.b", "a@b.", "a@b@c.kz", "a b@c.kz"])
    expect(readInvitee({ name: "A", email })).toBe("wrongEmail");
});

// After "f" the list is f, e, d, c, b, with "a" pushed out; the second "c" then moves to the front
// instead of appearing twice.
test("five recent queries are kept, the latest first and none twice", () => {
  expect([..."abcdefc"].reduce(withRecent, [])).toEqual([..."cfedb"]);
});

const period = { first_day: "2026-02-01", last_day: "2026-02-28", month: true };
const span = { from: "2026-02-01", to: "2026-02-28", month: true };

// A waiter's card keeps the period and a product's card drops it. "constructor" must not be found
// as an inherited object property, and an unknown kind must give null instead of throwing.
test.each([
  [{ kind: "waiter", id: "w", period }, "till", { kind: "card", card: "staff", id: "w", span }],
  [{ kind: "product", id: "p", period }, "till", { kind: "card", card: "product", id: "p" }],
  [{ kind: "period", period }, "accountant", { kind: "tab", tab: "sales", span }],
  [{ kind: "period", period }, "venue", { kind: "tab", tab: "guests", span }],
  [{ kind: "screen", screen: "receipts" }, "till", { kind: "tab", tab: "sales", view: "receipts" }],
  [{ kind: "screen", screen: "constructor" }, "till", null],
  [{ kind: "newer" }, "till", null],
])("the match %j leads somebody with %s to %j", (found, right, target) => {
  const venue = { can: (capability: string) => capability === right, reportsOnly: right === "accountant" };
  expect(findTarget(wire<ReportFound>(found), venue)).toEqual(target);
});
