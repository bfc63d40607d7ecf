/*
 * Checks the sales tab and its reports in a browser against the sandbox's own till history.
 * Expected sums are not written down: sold takes the checks of a period from the sandbox world,
 * totals them, and the client's money function formats the result as the page should. asked counts
 * or inspects the requests made, and faults delay or fail one answer to show what stays on screen
 * meanwhile. The sandbox clock decides how much of today has been sold, so sold has to be called
 * after any clock change it should reflect.
 */
import type { Page } from "@playwright/test";
import { FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { checksOf } from "../../../../sandbox/till/history/historyOf";
import { salesOf } from "../../../../sandbox/till/history/salesOf";
import { money } from "../../../analytics/kit/formats";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { holdNext } from "../network";

const OWNER = "aliya@tamyz.example";
const TAB = "/b2b/analytics?tab=sales";
const WEEK = "from=2026-03-11&to=2026-03-17";
const SALES = `/api/v1/b2b/places/${FIRST_PLACE}/analytics/sales`;

/**
 * Narrows a test id to its visible elements, so a hidden element with the same id doesn't make the
 * locator ambiguous. When none is visible it matches nothing, which toBeHidden accepts.
 */
const shown = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });
/**
 * With one date given, to repeats from and the sum covers that single day. It reads the world at
 * the moment of the call, so the same day gives a larger sum later in the day.
 */
const sold = ({ world }: BrowserSandbox, from: string, to = from) =>
  salesOf(checksOf(world, FIRST_PLACE, { from, to }));
/**
 * Matches the whole path, so requests for the separate reports below the sales address are not
 * counted with the tab's own.
 */
const asked = async (sandbox: BrowserSandbox, path: string) =>
  (await sandbox.requests()).filter((call) => call.path === path);

test("the tab shows the till's day, draws the chosen figure and pages through days and shifts", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER, TAB);
  const revenue = shown(page, "analytics-sales-revenue");
  const point = shown(page, "analytics-sales-point");
  await expect(revenue).toHaveText(money(sold(sandbox, "2026-03-18").net_minor));
  await expect(shown(page, "analytics-sales-comparison")).toContainText("в прошлую среду к этому часу");
  await expect(shown(page, "analytics-period-later")).toBeDisabled();
  await expect(shown(page, "reports-goal-set")).toBeVisible();
  await expectSound(page);

  await page.getByRole("button", { name: /^20:00: / }).click();
  // It is about 15:00, so the 20:00 hour has not come. The pattern allows no digit after the hour:
  // words must stand there, not a zero.
  await expect(point).toHaveText(/^20:00: \D+$/);
  await shown(page, "analytics-sales-checks").click();
  await expect(point).toContainText("Чеки по часам");
  await expect(shown(page, "analytics-sales-comparison")).toContainText("Чеки: ");

  await shown(page, "analytics-period-earlier").click();
  await expect(revenue).toHaveText(money(sold(sandbox, "2026-03-17").net_minor));
  // The chosen figure outlives the change of day, whereas the goal belongs to today and is hidden.
  await expect(point).toContainText("Чеки по часам");
  await expect(shown(page, "reports-goal-set")).toBeHidden();
  await expect(shown(page, "analytics-period-earlier")).toBeFocused();
  await shown(page, "analytics-period-later").click();
  // Today is the tab's default, so coming back to it takes the date out of the address.
  await expect(page).not.toHaveURL(/from=/);

  // Set before the sheet opens, so the sheet is first drawn without its shifts.
  const answerShifts = await holdNext(page, `**${SALES}/reports/shifts*`);
  await shown(page, "analytics-period").click();
  const week = page.getByTestId("analytics-period-week");
  // Measured while the shifts are still awaited and again once they are listed. Equal boxes mean
  // the options don't move under a finger about to press. The second measuring is not retried, so
  // shift 101 has to be seen first.
  const stood = await week.boundingBox();
  answerShifts();
  await expect(page.getByTestId("analytics-period-shift-101")).toContainText("открыта");
  expect(await week.boundingBox()).toEqual(stood);
  await expectSound(page);
  await page.getByTestId("analytics-period-shift-99").click();
  await expect(shown(page, "analytics-period")).toContainText("Смена 99, 16 марта");
  // Shift 99 must come to the same sum as the whole of 16 March.
  await expect(revenue).toHaveText(money(sold(sandbox, "2026-03-16").net_minor));
  await expect(shown(page, "analytics-period-earlier")).toBeDisabled();
});

test("a dish that sells worst is stopped from the tab, and Home's stop list names it", async ({ page, sandbox }) => {
  await signIn(page, OWNER);
  await page.getByTestId("home-till-open").click();
  await page.getByRole("button", { name: /: Жент с орехами$/ }).click();
  // The tag doesn't wait for the answer that knows of it.
  await sandbox.fault({ path: SALES, times: 1, status: 500 });
  await page.getByTestId("analytics-stop-confirm").click();
  await page.getByTestId("analytics-stop-ok").click();
  await expect(page.getByTestId(/^analytics-stopped-/)).toHaveCount(1);
  await page.getByTestId("vorodaze-nav-home").click();
  await expect(page.getByTestId("home-stop")).toContainText("Жент с орехами");
});

test("after midnight the arrows still count from the till's day", async ({ page, sandbox }) => {
  // Ten hours from about 15:00 lead to about 01:00 on the 19th. The till still counts this as 18
  // March, while the guests' reports change their day at midnight.
  await sandbox.act("advance-clock", { ms: 10 * 3600_000 });
  await signIn(page, OWNER, TAB);
  await expect(shown(page, "analytics-period")).toContainText("Сегодня, 18 марта");
  // The answer for the 17th is held back for a minute, so the later arrow is pressed before it
  // comes. The step must still land on the till's today and not on the calendar's.
  await sandbox.fault({ path: SALES, times: 1, delay_ms: 60_000 });
  await shown(page, "analytics-period-earlier").click();
  await expect(shown(page, "analytics-period")).toContainText("Вчера, 17 марта");
  await shown(page, "analytics-period-later").click();
  await expect(page).not.toHaveURL(/from=/);
});

test("days before the till's first are not drawn as zeros", async ({ page }) => {
  // Seven days, of which 28 to 31 January lie before the till's first day. The week before would
  // lie wholly outside its history, which is why the earlier arrow is off.
  await signIn(page, OWNER, `${TAB}&placeId=${SECOND_PLACE}&from=2026-01-28&to=2026-02-03`);
  await expect(page.getByRole("button", { name: "Среда, 28 января: нет данных" })).toBeVisible();
  await expect(shown(page, "analytics-sales-chart")).toContainText("касса работает с 1 февраля");
  await expect(shown(page, "analytics-sales-worst-soon")).toBeVisible();
  await expect(shown(page, "analytics-period-earlier")).toBeDisabled();
});

test("today is read again every minute, stays under a band when that fails, and a refusal ends it", async ({
  page,
  sandbox,
}) => {
  await signIn(page, OWNER, TAB);
  const revenue = shown(page, "analytics-sales-revenue");
  await revenue.waitFor();
  // The sandbox moves to about 18:00 while the page clock stands still, so the page keeps the old
  // sum until its minute passes. The expected sum is taken after the move for the same reason.
  await sandbox.act("advance-clock", { ms: 3 * 3600_000 });
  const evening = money(sold(sandbox, "2026-03-18").net_minor);
  await page.clock.fastForward(60_000);
  await expect(revenue).toHaveText(evening);

  await sandbox.fault({ path: SALES, times: 1, status: 403 });
  await page.clock.fastForward(60_000);
  await expect(shown(page, "analytics-stale")).toContainText("18:00");
  await expect(revenue).toHaveText(evening);
  // Two more minutes go by without a request, since a refusal stops the repeating. The band's
  // button then asks by hand.
  await page.clock.fastForward(120_000);
  await shown(page, "analytics-stale").getByRole("button").click();
  await expect(shown(page, "analytics-stale")).toBeHidden();
  // The opening read, the first minute's, the refused one and the button's make four. Any read
  // during the two quiet minutes would show as a fifth.
  expect(await asked(sandbox, SALES)).toHaveLength(4);
});

test("each of the seven reports opens on the tab's period and gives the focus back to its row", async ({ page }) => {
  // Triples the time limit, as seven reports are opened, checked and closed in one test.
  test.slow();
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, OWNER, `${TAB}&${WEEK}`);
  // Pairs each report with a test id found on its own page, which proves that the right one
  // opened.
  const reports = {
    dishes: "analytics-dishes-cost",
    waiters: "analytics-waiter-1",
    payments: "analytics-payments-tavo",
    receipts: "analytics-check-50",
    shifts: "analytics-shift-100",
    kitchen: "analytics-station-1",
    hours: "analytics-heat-peak",
  };
  for (const [report, content] of Object.entries(reports)) {
    await shown(page, `analytics-report-${report}`).click();
    await expect(shown(page, content)).toBeVisible();
    await expect(shown(page, "analytics-period")).toContainText("7 дней по 17 марта");
    await expectSound(page);
    await shown(page, "analytics-back").click();
    await expect(shown(page, `analytics-report-${report}`)).toBeFocused();
  }

  await shown(page, "analytics-report-shifts").click();
  await shown(page, "analytics-shift-open-97").click();
  await expect(shown(page, "analytics-sales-comparison")).toContainText("Смену");
  await expect(shown(page, "analytics-period")).toContainText("Смена 97");
});

test("the dishes are sorted, shown in full and classed; without a stock there is no profit", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await signIn(page, OWNER, `${TAB}&${WEEK}`);
  await shown(page, "analytics-sales-all-dishes").click();
  // The number is the place in the list and not the dish: after sorting by profit another dish
  // stands first under the same id.
  await expect(shown(page, "analytics-dish-1")).toContainText("Чай с молоком");
  await shown(page, "analytics-dishes-sort-profit").click();
  await expect(shown(page, "analytics-dish-1")).toContainText("Бешбармак");
  // The short list stops before the eleventh row; the button below brings in the rest, down to a
  // dish without a recipe at row 38.
  await expect(shown(page, "analytics-dish-11")).toBeHidden();
  await shown(page, "analytics-dishes-all").click();
  await expect(shown(page, "analytics-dish-38")).toContainText("нет техкарты");
  for (const view of ["categories", "options", "menu"]) {
    await shown(page, `analytics-dishes-view-${view}`).click();
    await expect(shown(page, `analytics-dishes-${view}`)).toBeVisible();
  }
  await expect(shown(page, "analytics-menu-star")).toContainText("Бешбармак");
  await expectSound(page);
  await shown(page, "analytics-back").click();
  await expect(shown(page, "analytics-report-dishes")).toBeFocused();

  await sandbox.act("features", { stock: false });
  await page.goto(`${TAB}&view=dishes`);
  await expect(shown(page, "analytics-dishes-stock-off")).toBeVisible();
  // Without a stock there are no costs, so everything built on profit must be gone. The notice
  // awaited above shows the page is drawn before absence is counted.
  await expect(page.getByTestId(/^analytics-dishes-(view-menu|sort-profit|uncosted)$/)).toHaveCount(0);
});

test("the checks come page by page, outlast a failed page, and open with their refund", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER, `${TAB}&${WEEK}&view=receipts`);
  // The digits keep the opened check's own sheet, whose id has no number, out of the count.
  const checks = page.getByTestId(/^analytics-check-\d+$/);
  await expect(checks).toHaveCount(50);
  await sandbox.fault({ path: `${SALES}/reports/receipts`, times: 1, status: 500 });
  await shown(page, "analytics-receipts-more").click();
  await expect(shown(page, "analytics-stale")).toBeVisible();
  // The failed second page must not cost the reader the first 50 rows. The same button then asks
  // again and brings the count to 100.
  await expect(checks).toHaveCount(50);
  await shown(page, "analytics-receipts-more").click();
  await expect(checks).toHaveCount(100);
  await expect(shown(page, "analytics-stale")).toBeHidden();

  const refunded = checksOf(sandbox.world, FIRST_PLACE, { from: "2026-03-11", to: "2026-03-17" }).filter(
    ({ refund }) => refund,
  );
  await shown(page, "analytics-receipts-filter-refunds").click();
  await expect(checks).toHaveCount(refunded.length);
  await expect(shown(page, "analytics-receipts-filter-refunds")).toBeFocused();
  // The list runs from newest to oldest and the history the other way, so the last row on screen
  // is the first refunded check.
  await checks.last().click();
  // Worked in minor units before formatting: a check of 1,000,000 with 250,000 refunded would
  // leave 750,000.
  const left = (refunded[0]?.total_minor ?? 0) - (refunded[0]?.refund?.amount_minor ?? 0);
  await expect(page.getByTestId("analytics-check")).toContainText(`Осталось после возврата${money(left)}`);
  await expectSound(page);
  await page.keyboard.press("Escape");
  await expect(checks.last()).toBeFocused();

  // Another period keeps the filter, and never the last one's sums.
  await sandbox.fault({ path: `${SALES}/reports/receipts`, times: 1, delay_ms: 60_000 });
  await shown(page, "analytics-period-earlier").click();
  await expect(shown(page, "analytics-loading")).toBeVisible();
  await expect
    .poll(async () => (await asked(sandbox, `${SALES}/reports/receipts`)).at(-1)?.query)
    .toContain("from=2026-03-04&to=2026-03-10&filter=refunds");
});

test("the accountant lands on the sales, sees nobody's name and can change nothing", async ({ page }) => {
  await signIn(page, "olga@tamyz.example");
  await expect(shown(page, "analytics-sales-worst")).toBeVisible();
  // Counted after the sales are visible, so the absent parts are missing from a finished page and
  // not from one still loading.
  await expect(
    page.getByTestId(/^(analytics-report-waiters|analytics-stop-|reports-goal|vorodaze-nav-home)/),
  ).toHaveCount(0);
  await page.goto(`${TAB}&${WEEK}&view=receipts`);
  await expect(shown(page, "analytics-receipts-list")).toContainText("Стол 1");
  await expect(shown(page, "analytics-receipts-list")).not.toContainText("Алишер");
  await page.goto(`${TAB}&view=shifts`);
  // A digit straight after the word for an open shift leaves no room for the name of whoever
  // opened it.
  await expect(shown(page, "analytics-shift-101")).toContainText(/открыта\d/);
  // The row for this report is absent from the tab, so it is reached by its address, which must
  // answer with the refusal by role.
  await page.goto(`${TAB}&view=waiters`);
  await expect(shown(page, "analytics-report-page")).toContainText("роли");
  await page.goto("/b2b/home");
  await expect(page).toHaveURL(/\/b2b\/(bookings|analytics)/);
});
