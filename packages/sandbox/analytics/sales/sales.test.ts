/*
 * Checks that figures shown in several places agree, and that comparisons give the right reason
 * when there is nothing to compare. Each test opens its own cabinet and asks its routes as a
 * client would, then holds one answer against another or against figures counted straight from the
 * checks. The dates are fixed and rely on the cabinet's clock standing at 18 March 2026, after
 * 15:00 and before 16:00.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { TillSalesReport } from "../../../client/core/api/ownTill/tillReports";
import type { GuestAnalytics } from "../../../client/core/api/reports/analytics";
import type { ReportSearch } from "../../../client/core/api/reports/reportsHub";
import type {
  DishesReport,
  PaymentsReport,
  ReceiptsReportPage,
  SalesAnswer,
  ShiftsReport,
  WaitersReport,
} from "../../../client/core/api/reports/salesAnalytics";
import { FIRST_PLACE, SECOND_PLACE } from "../../demoPlaces";
import { sum } from "../../sums";
import { checksOf } from "../../till/history/historyOf";
import { salesOf } from "../../till/history/salesOf";
import { testCabinet } from "../../till/testCabinet";
import { change } from "../period";

const SALES = "/../analytics/sales";

test("the sales, their bars and their pages of checks agree with the till's own report", async () => {
  const { get } = testCabinet();
  // One day is today, one is past and the last is a span, so that both the chart by hours and the
  // chart by days are summed.
  for (const period of [
    "from=2026-03-18&to=2026-03-18",
    "from=2026-03-14&to=2026-03-14",
    "from=2026-03-11&to=2026-03-17",
  ]) {
    const { sales, refunds } = await get<TillSalesReport>(`/report?${period}`);
    const { totals, chart } = await get<SalesAnswer>(`${SALES}?${period}`);
    // The first total has refunds taken off, while the bars of the chart add up to the sales
    // before refunds.
    assert.deepEqual(
      totals.map(({ value }) => value),
      [sales.total_minor - refunds.total_minor, sales.count, sales.average_minor, sales.guests],
    );
    assert.equal(
      sum(chart?.points ?? [], (point) => point.sales_minor ?? 0),
      sales.total_minor,
    );

    const ids: string[] = [];
    // The first page is asked for without a cursor; each later one passes on `next` of the page
    // before, until that is null.
    for (let before: string | null = ""; before !== null; ) {
      const page: ReceiptsReportPage = await get(`${SALES}/reports/receipts?${period}&filter=all${before}`);
      ids.push(...(page.checks ?? []).map(({ check_id }) => check_id));
      before = page.next ? `&before=${page.next}` : null;
    }
    // The length shows that no check was left out, the set that none came twice on the border of
    // two pages.
    assert.deepEqual([ids.length, new Set(ids).size], [sales.count, sales.count]);
  }
});

test("the search and the guests' page name the same figures as the pages of the sales", async () => {
  const { get } = testCabinet();
  const period = "from=2026-03-11&to=2026-03-17";
  const found = async (kind: string, name: string | null, metric: string) => {
    // The Russian word added to the name means a week, which has to lead to the same seven days as
    // `period`.
    const { top, results } = await get<ReportSearch>(`/../analytics/search?q=${encodeURIComponent(`${name} неделя`)}`);
    const match = [top, ...(results ?? [])].find((each) => each?.kind === kind && each.name === name);
    return match?.figures?.find((figure) => figure.metric === metric)?.value;
  };
  const { categories } = await get<DishesReport>(`${SALES}/reports/dishes?${period}`);
  for (const { name, profit_minor } of categories ?? []) {
    assert.equal(await found("category", name, "profit"), profit_minor, name ?? undefined);
  }
  const { waiters } = await get<WaitersReport>(`${SALES}/reports/waiters?${period}`);
  for (const { name, revenue_minor } of waiters ?? []) {
    // A waiter without a name cannot be searched for, so that row is passed over.
    if (name) assert.equal(await found("waiter", name, "revenue"), revenue_minor, name);
  }
  const { tavo } = await get<PaymentsReport>(`${SALES}/reports/payments?${period}`);
  const { money } = await get<GuestAnalytics>(`/../analytics/guests?${period}`);
  assert.equal(tavo?.share_percent, money?.share_percent);
});

test("today is compared with the same weekday up to this hour, and its later hours have no figures", async () => {
  const { world, get } = testCabinet();
  const { totals, chart } = await get<SalesAnswer>(SALES);
  // The same Wednesday a week earlier, cut off at 15:00, since today's sales are compared with an
  // equally long part of that day.
  const before = checksOf(
    world,
    FIRST_PLACE,
    { from: "2026-03-11", to: "2026-03-11" },
    Date.parse("2026-03-11T15:00:00+05:00"),
  );
  assert.deepEqual(totals[0]?.comparison, change(totals[0]?.value ?? 0, salesOf(before).net_minor));
  // The hour from 15 has begun and has figures, if only zeros; 16 is the first that has not come.
  assert.equal(chart?.points.find(({ sales_minor }) => sales_minor === null)?.hour, 16);
});

test("nothing is compared with a shift, or with days before the till's first", async () => {
  const { get } = testCabinet();
  const { shifts } = await get<ShiftsReport>(`${SALES}/reports/shifts`, SECOND_PLACE);
  // Each case holds a query, the expected reason, and whether revenue still has a value. The
  // thirty days are counted themselves, but the days before them reach back past the till's first;
  // 10 January lies before it altogether, so even revenue is null.
  const cases = [
    [`shift=${shifts?.[0]?.id}`, "shift", true],
    ["from=2026-02-16&to=2026-03-17", "not_counted", true],
    ["from=2026-01-10&to=2026-01-10", "no_data", false],
  ] as const;
  for (const [period, reason, counted] of cases) {
    const [revenue] = (await get<SalesAnswer>(`${SALES}?${period}`, SECOND_PLACE)).totals;
    assert.deepEqual([revenue?.comparison.reason, revenue?.value !== null], [reason, counted]);
  }
});
