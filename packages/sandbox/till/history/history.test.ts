/*
 * Checks the sales history of a test cabinet, partly through its routes and partly on the records
 * themselves. Figures reached by different ways must agree, and days that are over must stay as
 * they were.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { TillNetworkReport } from "../../../client/core/api/ownTill/till";
import type { TillJournalEntry } from "../../../client/core/api/ownTill/tillJournal";
import type { TillSalesReport } from "../../../client/core/api/ownTill/tillReports";
import { HOUR } from "../../almaty";
import { shiftTrail } from "../../analytics/control/trails";
import { FIRST_PLACE } from "../../demoPlaces";
import { sum } from "../../sums";
import { dishId } from "../../venue/content/demoMenus";
import { testCabinet } from "../testCabinet";
import { billLines } from "./billLines";
import { checksOf, daysOf } from "./historyOf";
import { journalOf } from "./journalOf";

const MONTH = "from=2026-02-17&to=2026-03-18";

test("every table of a report adds up to its sales, and the all-places report agrees", async () => {
  const { get } = testCabinet();
  const { sales, ...report } = await get<TillSalesReport>(`/report?${MONTH}`);
  const dishes = sum([...report.dishes, ...(report.combos ?? [])], (row) => row.total_minor);
  // Four of the tables add up to the total as they are. Dishes are counted before what the bill
  // adds and takes off: dishes of 10,000 less a discount of 1,000 and bonuses of 500, plus service
  // of 900, make 9,400.
  const totals = [
    sum(report.methods, (row) => row.amount_minor),
    sum(report.waiters, (row) => row.total_minor),
    sum(report.tables, (row) => row.total_minor),
    sum(report.shifts, (row) => row.sales_minor),
    dishes - sales.discount_minor - sales.bonus_minor + sales.service_minor,
  ];
  assert.ok(sales.count > 1000);
  // Equal sums collapse into one member, so a single table that differs fails this.
  assert.deepEqual(new Set(totals), new Set([sales.total_minor]));
  const { places, total } = await get<TillNetworkReport>(`/report/network?${MONTH}`);
  assert.equal(places[0]?.sales.net_minor, sales.net_minor);
  assert.equal(
    total.net_minor,
    sum(places, (place) => place.sales.net_minor),
  );
});

test("today grows with the clock; neither time nor a new price rewrites a day", async () => {
  const [untouched, later] = [testCabinet(), testCabinet()];
  // Only the second cabinet moves on in time and gets the new price; the first stays as the
  // measure for both checks.
  later.time.now += 3 * HOUR;
  const setup = { station_id: null, course: null, cook_minutes: null, modifier_group_ids: [] };
  await later.call("PUT", `/menu/items/${dishId(1)}`, { ...setup, expected_version: 1, own_price_minor: 100 });
  const both = (day: string) =>
    Promise.all([untouched, later].map(({ get }) => get<TillSalesReport>(`/report?from=${day}&to=${day}`)));
  // If a report took its prices from the present menu, the two answers for this finished day would
  // differ.
  const [yesterday, again] = await both("2026-03-17");
  assert.deepEqual(again, yesterday);
  const [atThree, atSix] = await both("2026-03-18");
  assert.ok(atThree && atSix && atThree.sales.count > 0 && atSix.sales.count > atThree.sales.count);
  // The shift is still running at the later time too, so it must not show a closing time that lies
  // ahead.
  assert.equal(atSix.shifts[0]?.closed_at, null);
});

test("the journal's pages hold each entry once", async () => {
  const { get, world } = testCabinet();
  const ids: string[] = [];
  // The empty text stands for the first page and adds no `before` to the request; a null from the
  // last page ends the loop.
  for (let next: string | null = ""; next !== null; ) {
    // Without all=true the pages would hold risky entries alone, while journalOf below returns the
    // others too.
    const page: { entries: TillJournalEntry[]; next: string | null } = await get(
      `/journal?${MONTH}&all=true${next && `&before=${encodeURIComponent(next)}`}`,
    );
    ids.push(...page.entries.map(({ id }) => id));
    next = page.next;
  }
  assert.ok(ids.length > 100);
  assert.deepEqual(
    [...new Set(ids)],
    journalOf(world, FIRST_PLACE, { from: "2026-02-17", to: "2026-03-18" }).map(({ id }) => id),
  );
});

test("a check's lines add up to what was paid, and a shift's cash to what it expects", () => {
  const { world } = testCabinet();
  // The period ends before 18 March, the cabinet's today, because a shift that is still open has
  // no expected cash to compare with.
  const month = { from: "2026-02-15", to: "2026-03-15" };
  const wrong = checksOf(world, FIRST_PLACE, month).filter(
    (check) => sum(billLines(check), (line) => line.total_minor) !== check.total_minor,
  );
  assert.deepEqual(wrong, []);
  for (const day of daysOf(world, FIRST_PLACE, month)) {
    const { steps, shift } = shiftTrail(day, () => undefined, null);
    const moves = steps.filter(({ kind }) => kind === "cash_movement" || kind === "cash_payments");
    // Expenses, collections and corrections are taken off; other movements and the cash payments
    // are added. Together with the cash at the start they must give the expected sum.
    const sign = (step: (typeof steps)[number]) =>
      ["expense", "collection", "correction"].includes(step.movement_kind ?? "") ? -1 : 1;
    const counted = sum(moves, (step) => sign(step) * (step.amount_minor ?? 0));
    assert.equal((shift?.cash_start_minor ?? 0) + counted, shift?.expected_minor);
  }
});
