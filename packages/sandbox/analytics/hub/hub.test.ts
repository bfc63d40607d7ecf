/*
 * Tests the parts of the reports that keep or interpret something: the taking apart of a search
 * query, the saved goal and pins, and the task of ordering from suppliers. The last two go through
 * the routes of a test cabinet, and the order test also changes the stock in the same world
 * directly, to stand for orders sent at chosen times.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { ReportSettings, ReportTasks } from "../../../client/core/api/reports/reportsHub";
import type { StockOrder } from "../../../client/core/api/reports/stockAnalytics";
import { DAY } from "../../almaty";
import { FIRST_PLACE } from "../../demoPlaces";
import { stockOf } from "../../till/stock/stockOf";
import { testCabinet } from "../../till/testCabinet";
import { takeApart } from "./searchWords";

test("a query is taken apart into a period, a sum and words, in any order and language", () => {
  // Each case holds the query, then the period, the sum in hundredths and the words left over.
  // Today is Wednesday, 18 March 2026, and dates without a year look back: saturday is the 14th,
  // December is last year's, and 20.03 falls in 2025 because this year's hasn't come yet.
  const cases: [string, string | null, number | null, string[]][] = [
    ["плов вчера", "2026-03-17 2026-03-17", null, ["плов"]],
    ["saturday", "2026-03-14 2026-03-14", null, []],
    ["5 наурыз", "2026-03-05 2026-03-05", null, []],
    ["декабрь", "2025-12-01 2025-12-31", null, []],
    ["20.03", "2025-03-20 2025-03-20", null, []],
    ["чек 18 600", null, 1_860_000, []],
  ];
  for (const [query, ...expected] of cases) {
    const { period, sum_minor, words } = takeApart(query, "2026-03-18");
    // The query serves as the message, so a failure shows which case it was.
    assert.deepEqual([period && `${period.first_day} ${period.last_day}`, sum_minor, words], expected, query);
  }
});

test("the goal and the pins are saved one without the other", async () => {
  const { call } = testCabinet();
  const save = async (body: object) => (await call<ReportSettings>("PUT", "/../analytics/settings", body)).answer;
  await save({ goal_minor: 2_000_000_000 });
  // This save names the pins alone; the goal set before must still be there.
  const { goal, pins } = await save({ pins: ["refunds"] });
  assert.deepEqual([goal.goal_minor, goal.days_left, pins], [2_000_000_000, 14, ["refunds"]]);
  // One percent of the goal is 20_000_000, and the percentage is rounded down.
  assert.equal(goal.percent, Math.floor((goal.sold_minor ?? 0) / 20_000_000));
  // An explicit null takes the goal away, unlike a field that is left out, and the pins stay.
  assert.deepEqual((await save({ goal_minor: null })).pins, ["refunds"]);
});

test("the order task is done once every supplier has the order of today, and undoing it takes all marks off", async () => {
  const { world, call, get } = testCabinet();
  const order = async () => (await get<ReportTasks>("/../analytics/tasks")).tasks.find(({ kind }) => kind === "order");
  const { orders_sent } = stockOf(world, FIRST_PLACE);
  const { suppliers } = await get<StockOrder>("/../analytics/stock/order?days=7&lang=ru");
  // One supplier is held back, so that the task hangs on it alone. Rows without a supplier give no
  // id.
  const [first = "", ...others] = suppliers.flatMap(({ supplier }) => supplier?.id ?? []);
  for (const id of others) orders_sent.set(id, world.clock());
  assert.equal((await order())?.done, false);
  // An order sent a day ago doesn't count for today.
  orders_sent.set(first, world.clock() - DAY);
  assert.equal((await order())?.done, false);
  orders_sent.set(first, world.clock());
  // Nobody ticked the task off: it's done because of the orders themselves, and done_by says so.
  assert.deepEqual([(await order())?.done_by, (await order())?.order?.sent_suppliers], ["sent", others.length + 1]);
  await call("DELETE", "/../analytics/tasks/order/done");
  // Undoing has to empty orders_sent too, or the task would at once count as done again.
  assert.deepEqual([(await order())?.done, orders_sent.size], [false, 0]);
});
