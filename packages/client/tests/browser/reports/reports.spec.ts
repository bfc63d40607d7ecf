/*
 * Drives the analytics page in a browser against a sandbox server and checks that the chosen
 * period, the address, the figures and the keyboard focus agree. A test signs in, usually through
 * openReports with a query that picks the period or view, then presses things by test id. The
 * sandbox can be told to change its state, to fail a coming request, or to list what it was asked,
 * which is how reads proves what the page fetched. Expected names rest on a sandbox day of 18
 * March, a little after 15:00. Faults and switches are set before the step that should meet them.
 */
import type { Page } from "@playwright/test";
import { FIRST_PLACE, placeId } from "../../../../sandbox/demoPlaces";
import { button } from "../controls";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { setReachable } from "../network";

const OWNER = "aliya@tamyz.example";
const ANALYTICS = `/api/v1/b2b/places/${FIRST_PLACE}/analytics`;
const PHONE = { width: 390, height: 844 };

/**
 * The query is glued to the path as it stands, so a caller passes the leading question mark too,
 * as in ?tab=forecast. With none given the page picks its own period, which the first test shows
 * to be the 30 days ending yesterday.
 */
async function openReports(page: Page, query = "", email = OWNER) {
  await signIn(page, email, `/b2b/analytics${query}`);
}
/**
 * A string must match the whole accessible name, so callers give the full wording of the period
 * and not a part of it.
 */
const expectPeriod = (page: Page, name: string) =>
  expect(page.getByTestId("analytics-period")).toHaveAccessibleName(`Период: ${name}`);
/**
 * Compares the path alone, since the query is a separate field of a logged request. Reads of
 * different periods land in one list, and callers look at the last entry or count them.
 */
const reads = async (sandbox: BrowserSandbox, name: string) =>
  (await sandbox.requests()).filter(({ path }) => path === `${ANALYTICS}/${name}`);
/** Two presses in one instant would count as a double tap. */
async function press(page: Page, testID: string) {
  await page.clock.runFor(400);
  await page.getByTestId(testID).click();
}

test("every option of the period sheet, the arrows to their limits, and a tab's own period", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await openReports(page);
  await expectPeriod(page, "30 дней по 17 марта");
  await expect(page.getByTestId("analytics-way")).toBeVisible();
  await expectSound(page);
  // Ranges count both ends: 16 to 28 February is 13 days, and 17 more in March make 30. The month
  // options also ask for a comparison by month. Keep lastMonth at the end, because the arrow steps
  // below start from February.
  for (const [option, name, query] of [
    ["today", "Сегодня, 18 марта", "from=2026-03-18&to=2026-03-18"],
    ["yesterday", "Вчера, 17 марта", "from=2026-03-17&to=2026-03-17"],
    ["week", "7 дней по 17 марта", "from=2026-03-11&to=2026-03-17"],
    ["days30", "30 дней по 17 марта", "from=2026-02-16&to=2026-03-17"],
    ["thisMonth", "С 1 по 17 марта", "from=2026-03-01&to=2026-03-17&compare=month"],
    ["lastMonth", "Февраль", "from=2026-02-01&to=2026-02-28&compare=month"],
  ] as const) {
    await press(page, "analytics-period");
    await press(page, `analytics-period-${option}`);
    await expectPeriod(page, name);
    await expect(page.getByTestId("analytics-period")).toBeFocused();
    // Polled because the button's name may change before the request reaches the log.
    await expect.poll(async () => (await reads(sandbox, "guests")).at(-1)?.query).toContain(query);
  }

  await expect(page.getByTestId("analytics-period-later")).toBeDisabled();
  // Six steps back from February end at August 2025, where the arrow goes dead. The name carries a
  // year once the month lies outside the current one.
  for (const month of ["Январь", "Декабрь 2025", "Ноябрь 2025", "Октябрь 2025", "Сентябрь 2025", "Август 2025"]) {
    await press(page, "analytics-period-earlier");
    await expectPeriod(page, month);
  }
  await expect(page.getByTestId("analytics-period-earlier")).toBeDisabled();
  // The arrow just pressed is now disabled and can't keep the focus, so a keyboard user would lose
  // their place if the period button did not take it.
  await expect(page.getByTestId("analytics-period")).toBeFocused();

  // The forecast tab must not inherit the guests' dates in its address, yet going back has to find
  // August 2025 again. Guests is the default tab, so its address names no tab.
  await press(page, "analytics-tab-forecast");
  await expect(page.getByTestId("analytics-soon")).toBeVisible();
  await expect(page).not.toHaveURL(/from|cmp|undefined/);
  await press(page, "analytics-tab-guests");
  await expectPeriod(page, "Август 2025");
  await expect(page).not.toHaveURL(/tab=/);

  // The keyboard walks the options without choosing each on its way.
  await press(page, "analytics-period");
  await page.getByTestId("analytics-period-today").focus();
  await page.keyboard.press("ArrowDown");
  await expect(page.getByTestId("analytics-period-yesterday")).toBeFocused();
  await expectSound(page);
  await page.keyboard.press("Enter");
  await expectPeriod(page, "Вчера, 17 марта");
  await press(page, "analytics-period-later");
  await expectPeriod(page, "Сегодня, 18 марта");
  await expect(page.getByTestId("analytics-period-later")).toBeDisabled();
});

test("92 days in the address are a period whose bars the keyboard reaches; 93 are none", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  // Both ends count: 15 days of December, 31 of January, 28 of February and 18 of March make 92,
  // with one bar for each.
  await openReports(page, "?from=2025-12-17&to=2026-03-18&view=votes");
  const bars = page.getByTestId("analytics-way-bars").getByRole("button");
  await expect(bars).toHaveCount(92);
  await expect(page.getByTestId("analytics-topic-votes")).toBeVisible();
  await bars.first().focus();
  // The focus starts on the first bar, so 91 presses reach the 92nd. This holds as long as each
  // bar is a single tab stop.
  for (let step = 1; step < 92; step += 1) await page.keyboard.press("Tab");
  await page.keyboard.press("Space");
  await expect(bars.last()).toHaveAttribute("aria-pressed", "true");
  await expect(bars.last()).toHaveAccessibleName(/^Среда, 18 марта: \d+, день ещё идёт$/);
  await expect(page.getByTestId("analytics-way-day")).toContainText("Среда, 18 марта");

  // In place: nothing opens a page, and the chosen bar does not stand on the next chart.
  await press(page, "analytics-way-menu");
  await expect(page.getByTestId("analytics-way-day")).toContainText("Всего:");
  for (const topic of ["when", "demand", "answers", "money"]) {
    await press(page, topic === "money" ? "analytics-money-row" : `analytics-tile-${topic}`);
    await expect(page.getByTestId(`analytics-topic-${topic}`)).toBeVisible();
  }
  // The topics changed in place, so the address still names the view the page was opened with.
  await expect(page).toHaveURL(/view=votes/);
  await expectSound(page);

  // One day more makes 93, and the range is dropped whole instead of being cut to fit: the chart
  // falls back to 30 bars and the guests read goes out with no query. Waiting for the bars first
  // means that read is already in the log.
  await page.goto("/b2b/analytics?from=2025-12-16&to=2026-03-18");
  await expect(bars).toHaveCount(30);
  expect((await reads(sandbox, "guests")).at(-1)?.query).toBe("");
});

test("on a phone every figure opens its page, and the way back ends on what opened it", async ({ page }) => {
  await page.setViewportSize(PHONE);
  await openReports(page, "?from=2026-03-11&to=2026-03-17");
  // Pairs of what is pressed and what must then appear, both without their common prefix: way-menu
  // opens way-page-menu, tile-votes opens topic-votes.
  const metrics = ["impressions", "opened", "menu", "contact", "requests"].map((key) => [
    `way-${key}`,
    `way-page-${key}`,
  ]);
  const topics = ["when", "demand", "votes", "answers"].map((key) => [`tile-${key}`, `topic-${key}`]);
  for (const [opener, shown] of [...metrics, ...topics, ["money-row", "topic-money"]]) {
    await press(page, `analytics-${opener}`);
    await expect(page.getByTestId(`analytics-${shown}`)).toBeVisible();
    await expect(page).toHaveURL(/from=2026-03-11/);
    await expect(page.getByTestId("analytics-tabs")).toHaveCount(0);
    // The pages for when and demand have no period button; the other eight keep it.
    await expect(page.getByTestId("analytics-period")).toHaveCount(/when|demand/.test(`${shown}`) ? 0 : 1);
    if (!/opened|menu|contact|requests/.test(`${shown}`)) await expectSound(page);
    await press(page, "analytics-back");
    await expect(page.getByTestId(`analytics-${opener}`)).toBeFocused();
  }

  // Reached by its address; Escape closes the help first, then the page.
  await page.goto("/b2b/analytics?view=answers");
  await press(page, "analytics-help-answers");
  await expect(page.getByTestId("analytics-help")).toContainText("Время ответа");
  await expectSound(page);
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("analytics-help-answers")).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("analytics-way")).toBeVisible();
});

test("a closed tab says why", async ({ page, sandbox }) => {
  await openReports(page, "?tab=forecast");
  for (const [access, card, text] of [
    [{ reason: "role" }, "role-closed", "Раздел недоступен для вашей роли"],
    [{ reason: "till", till: "later" }, "gate", "iiko: прогноз после подключения"],
    [{ reason: "till", till: "check" }, "gate", "R-Keeper: нужна проверка"],
    [{ reason: "till", till: "none" }, "gate", "Прогноз считается по чекам кассы"],
  ] as const) {
    await sandbox.act("analytics-access", {
      place_id: FIRST_PLACE,
      tab: "forecast",
      access: { open: false, ...access },
    });
    // The access changed on the server behind an open page, and the reload makes the page ask for
    // it anew.
    await page.reload();
    await expect(page.getByTestId(`analytics-${card}`)).toContainText(text);
  }
  await expectSound(page);
  // The loop ended on the case with no till, so its gate is still on screen and holds the button
  // pressed here. Reordering the cases could take that button away.
  await press(page, "analytics-connect-till");
  await expect(page).toHaveURL(/b2b\/till/);

  await sandbox.act("features", { control: false });
  await page.goto("/b2b/analytics?tab=control");
  await expect(page.getByTestId("analytics-control-each")).toContainText("Находка не обвинение");
});

test("offline, figures at hand stay under a band, and another period never shows them", async ({ page, sandbox }) => {
  await page.setViewportSize(PHONE);
  await openReports(page);
  await expect(page.getByTestId("analytics-way")).toBeVisible();
  await setReachable(page, false);
  await page.clock.runFor(31_000);
  await press(page, "analytics-way-menu");
  await expect(page.getByTestId("analytics-stale")).toContainText(/Нет интернета, цифры на 15:0\d/);
  await expect(page.getByTestId("analytics-way-bars")).toBeVisible();

  // The earlier period was never read, so nothing is at hand for it. Leaving the old bars up would
  // put one period's figures under another's name.
  await press(page, "analytics-period-earlier");
  await expect(page.getByTestId("analytics-error")).toContainText("Нет интернета");
  await expect(page.getByTestId("analytics-way-bars")).toHaveCount(0);
  await expectSound(page);

  // Set before the network returns, so the page's own repeat of the read meets the 500 and the
  // message turns from no internet to a failed load. One request uses the fault up, which lets the
  // retry below succeed.
  await sandbox.fault({ path: `${ANALYTICS}/guests`, times: 1, status: 500 });
  await setReachable(page, true);
  await expect(page.getByTestId("analytics-error")).toContainText("Не получилось загрузить");
  await press(page, "analytics-retry");
  // The default range starts on 16 February, so the 30 days before it end on the 15th.
  await expect(page.getByTestId("analytics-way-bars-2026-02-15")).toBeVisible();
});

test("left open overnight, the reports stop calling yesterday today", async ({ page, sandbox }) => {
  await openReports(page, "?from=2026-03-18&to=2026-03-18");
  await expectPeriod(page, "Сегодня, 18 марта");
  // The sandbox clock and the page clock have to move together, or server and browser would
  // disagree about the day. From a little after 15:00, 8 hours lead to 23:00, still the same day,
  // and 1.5 more (5,400,000 ms) to about 00:30.
  const pass = async (hours: number) => {
    await sandbox.act("advance-clock", { ms: hours * 3_600_000 });
    await page.clock.fastForward(hours * 3_600_000);
  };
  await pass(8);
  await expectPeriod(page, "Сегодня, 18 марта");
  await pass(1.5);
  await expectPeriod(page, "Вчера, 18 марта");
  expect(await reads(sandbox, "sections")).toHaveLength(2);
});

test("a venue's first days have no invented figures, whatever the answer leaves out", async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.route("**/analytics/guests*", async (route) => {
    const text = await (await route.fetch()).text();
    // A reviver that returns undefined deletes the member, so null fields vanish from the answer
    // while 0, false and empty strings stay. The page has to read an absent field as it reads a
    // null one.
    await route.fulfill({ json: JSON.parse(text, (_, value) => value ?? undefined) });
  });
  await openReports(page, `?placeId=${placeId(3)}`, "marat@meiram.example");
  // The 30 days end on 17 March, and 12 counted days in a row reach back to the 6th, so the 5th is
  // the last day without data.
  await expect(page.getByTestId("analytics-way-bars-2026-03-05")).toHaveAccessibleName("Четверг, 5 марта: нет данных");
  await expect(page.getByTestId("analytics-way-chart")).toContainText("Посчитано дней: 12 из 30.");
  await expect(page.getByTestId("analytics-when-soon")).toContainText("осталось 16 дней.");
  await expectSound(page);

  await page.goto(`/b2b/analytics?placeId=${placeId(11)}&view=votes`);
  await expect(page.getByTestId("analytics-way-menu")).toHaveAccessibleName("Посмотрели меню: нет данных");
  await expect(page.getByTestId("analytics-votes-none")).toBeVisible();
  await expect(page.getByTestId("analytics-period-earlier")).toBeDisabled();
  await expectSound(page);
});

test("with the reports off, the owner reads the older page for 30 and 7 days", async ({ page, sandbox }) => {
  await page.setViewportSize(PHONE);
  await sandbox.act("features", { analytics: false });
  await signIn(page, OWNER, "/b2b/bookings");
  await press(page, "vorodaze-nav-analytics");
  await expect(page.getByRole("heading", { name: "16.02.2026 — 17.03.2026" })).toBeVisible();
  await expect(page.getByTestId("vorodaze-requests")).toContainText("16 февраля — 17 марта");
  // A locator is looked up anew at each use, so after the switch to 7 days the same constant finds
  // the bar in the new chart and shows that the choice was dropped.
  const lastDay = page.getByRole("button", { name: /^17\.03\.2026: \d+$/ });
  await lastDay.click();
  await expect(page.getByText(/^17\.03\.2026 — \d+$/)).toBeVisible();
  await expectSound(page);

  // Fails the requests block alone: the heading still moves to 7 days, and the block offers its
  // own retry.
  await sandbox.fault({ path: `/api/v1/b2b/places/${FIRST_PLACE}/requests-report`, times: 1, status: 500 });
  await page.clock.runFor(400);
  await button(page, "7 дней").click();
  await expect(page.getByRole("heading", { name: "11.03.2026 — 17.03.2026" })).toBeVisible();
  await expect(lastDay).toHaveAttribute("aria-pressed", "false");
  await page.clock.runFor(400);
  await page.getByTestId("vorodaze-requests").getByRole("button", { name: "Повторить" }).click();
  await expect(page.getByTestId("vorodaze-requests")).toContainText("11 марта — 17 марта");

  await signIn(page, "erlan@tamyz.example", "/b2b/analytics");
  await expect(page.getByTestId("vorodaze-role-refusal")).toBeVisible();
});
