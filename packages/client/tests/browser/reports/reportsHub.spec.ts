/*
 * Checks what surrounds the reports in a browser: the search, the settings with goal, pins and the
 * accountant's invitation, and the making of files. Several tests steer the order of events:
 * holdAnswer is set before the request it should catch, its done is awaited before the newer
 * action, and release lets the old answer in afterwards, when it must change nothing. sentTo then
 * reads the sandbox log to prove which writes went out. Sandbox faults are used up by one request,
 * so a page can fail first and then recover within the same test.
 */
import type { Page } from "@playwright/test";
import { FIRST_PLACE, THIRD_PLACE } from "../../../../sandbox/demoPlaces";
import { PASSWORD } from "../../sandbox";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { holdAnswer, loseAnswer } from "../network";
import { openFromHub } from "../venueSetup";

const OWNER = "aliya@tamyz.example";
const REPORTS = `/b2b/analytics?placeId=${FIRST_PLACE}`;
const API = `/api/v1/b2b/places/${FIRST_PLACE}/analytics`;
const INVITES = "/api/v1/b2b/team/invites";

/**
 * Leaves out GET requests, because the settings address is both read and written and a test wants
 * the writes alone.
 */
const sentTo = async (sandbox: BrowserSandbox, address: string) =>
  (await sandbox.requests()).filter(({ path, method }) => path === address && method !== "GET");

/**
 * Fills the box in one go and confirms with Enter. The search page must already be open.
 */
async function search(page: Page, text: string) {
  await page.getByTestId("reports-find-input").fill(text);
  await page.getByTestId("reports-find-input").press("Enter");
}

test("the search finds a dish, a waiter, a day and a check, and leads on", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER, REPORTS);
  await page.getByTestId("reports-find").click();
  const name = page.getByTestId("reports-find-top-name");
  // Typed key by key and without Enter, unlike the search helper, so the result has to come from
  // typing alone, trailing space included.
  await page.getByTestId("reports-find-input").pressSequentially("плов ");
  await expect(name).toHaveText("Плов с айвой и нутом");
  await expect(page.getByTestId("reports-find-figure-sold")).toContainText(/\d+ порци/);
  await expectSound(page);
  await search(page, "айдана");
  await expect(name).toHaveText("Айдана Мукашева");
  await search(page, "чек 18 600");
  await expect(name).toHaveText(/^Чек в \d\d:\d\d$/);
  await page.getByTestId("reports-find-result-1").click();
  // The label and the sum are separate elements whose texts join without a gap. The \s also
  // accepts a no-break space between the thousands.
  await expect(page.getByTestId("reports-find-check")).toContainText(/Оплачено18\s\d{3}/);
  await expectSound(page);
  // Closes the opened check so that the search box can be used again.
  await page.keyboard.press("Escape");
  await search(page, "трюфель");
  await expect(page.getByTestId("reports-find-none")).toContainText("«трюфель»");

  await page.getByTestId("reports-find-clear").click();
  await expect(page.getByTestId("reports-find-input")).toBeFocused();
  await expect(page).not.toHaveURL(/q=/);
  // «трюфель» was entered later but found nothing, so the check search stands first among the
  // recent ones.
  await expect(page.getByTestId("reports-find-recent-0")).toHaveText("чек 18 600");
  // This example searches for «суббота», and the Saturday before Wednesday 18 March is the 14th.
  // Opening the result carries that date to the sales tab, and going back must restore the typed
  // word.
  await page.getByTestId("reports-find-example-2").click();
  await expect(name).toContainText("14 марта");
  await page.getByTestId("reports-find-open").click();
  await expect(page).toHaveURL(/tab=sales.*from=2026-03-14/);
  await page.goBack();
  await expect(page.getByTestId("reports-find-input")).toHaveValue("суббота");

  await page.getByTestId("analytics-back").click();
  await expect(page.getByTestId("reports-find")).toBeVisible();
  // The clock reads this as minutes and seconds, so eleven minutes pass, not eleven hours. The
  // recent searches have to outlive that gap.
  await page.clock.fastForward("11:00");
  await page.getByTestId("reports-find").click();
  await expect(page.getByTestId("reports-find-recent-0")).toHaveText("суббота");
});

test("a search that can't be opened leaves the ways to the other pages", async ({ page, sandbox }) => {
  // The sections read fails once, so the search page can't open. The test wants the hub's own
  // button and tabs to remain usable, not a dead end.
  await sandbox.fault({ path: `${API}/sections`, times: 1, status: 500 });
  await signIn(page, OWNER, `${REPORTS}&view=find`);
  await expect(page.getByTestId("reports-find-input")).toBeHidden();
  await expect(page.getByTestId("reports-find")).toBeVisible();
  await page.getByTestId("analytics-tab-sales").click();
  await expect(page).toHaveURL(/tab=sales/);
});

test("a late answer never replaces a newer one, and the next person sees no recent searches", async ({ page }) => {
  await signIn(page, OWNER, `${REPORTS}&view=find`);
  // Set before the first search so that its answer is the one caught. The newer search then
  // finishes, and the name is checked both before and after the release: the first check proves
  // the newer answer came, the second that the older one did not replace it.
  const late = await holdAnswer(page, `${API}/search`);
  await search(page, "плов");
  await late.done;
  await search(page, "айдана");
  await expect(page.getByTestId("reports-find-top-name")).toHaveText("Айдана Мукашева");
  await late.release();
  await expectSound(page);
  await expect(page.getByTestId("reports-find-top-name")).toHaveText("Айдана Мукашева");
  await page.getByTestId("reports-find-clear").click();
  await expect(page.getByTestId("reports-find-recent-0")).toBeVisible();

  await page.getByRole("button", { name: "Выйти" }).click();
  await page.getByLabel("Email").fill("olga@tamyz.example");
  await page.getByLabel("Пароль", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Войти в панель" }).click();
  // The next person may land on the reports or straight on the search page, so either sign will
  // do. This wait must come first, because isVisible on the next line answers at once and would
  // miss a page still being drawn.
  await expect(page.getByTestId("reports-find").or(page.getByTestId("reports-find-empty"))).toBeVisible();
  if (await page.getByTestId("reports-find").isVisible()) await page.getByTestId("reports-find").click();
  // Seeing an example proves the search page is drawn; without it the zero count below could pass
  // on an empty screen.
  await expect(page.getByTestId("reports-find-example-0")).toBeVisible();
  await expect(page.getByTestId("reports-find-recent-0")).toHaveCount(0);
});

test("an owner sets and removes the goal and chooses pins; an older read does not undo a save", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await signIn(page, OWNER, REPORTS);
  await page.getByTestId("reports-settings").click();
  await expect(page.getByTestId("reports-settings-goal")).toContainText("не задана");
  await page.getByTestId("analytics-back").click();
  // Coming back after 31 seconds makes the page read the settings a second time. That read, begun
  // before any goal was saved, is the one held.
  await page.clock.fastForward(31_000);
  const older = await holdAnswer(page, `${API}/settings`);
  await page.getByTestId("reports-settings").click();
  await older.done;

  await page.getByTestId("reports-settings-goal").click();
  const state = page.getByTestId("reports-goal-state");
  // A fraction is refused in the form itself, while spaces and the currency sign in the next value
  // are accepted.
  await page.getByTestId("reports-goal-input").fill("1,5");
  await page.getByTestId("reports-goal-save").click();
  await expect(state).toHaveText("Введите сумму цифрами, больше нуля.");
  await page.getByTestId("reports-goal-input").fill("20 000 000 ₸");
  await page.getByTestId("reports-goal-save").click();
  await expect(state).toHaveText("Цель на месяц: 20 000 000 ₸.");
  // The old read still says there is no goal. It arrives after the save and must not wipe the
  // 20,000,000 from the page.
  await older.release();
  await expectSound(page);
  await expect(page.getByTestId("reports-settings-goal")).toContainText("20 000 000 ₸");
  await page.getByTestId("reports-goal-remove").click();
  await expect(state).toHaveText("Цель убрана.");
  await page.getByTestId("analytics-sheet-close").click();

  await page.getByTestId("reports-settings-pins").click();
  // Three pins are already chosen, so refunds is turned down as a fourth. Taking off checks frees
  // a place, and the same press then works.
  await page.getByTestId("reports-pin-refunds").click();
  await expect(page.getByTestId("reports-pins-note")).toContainText("не больше 3");
  await page.getByTestId("reports-pin-checks").click();
  await page.getByTestId("reports-pin-refunds").click();
  await expectSound(page);
  await page.getByTestId("reports-pins-save").click();
  await expect(page.getByTestId("reports-pins-sheet")).toHaveCount(0);
  await expect(page.getByTestId("reports-settings-pins")).toContainText("Средний чек, Гости, Возвраты");
  // The bodies are compared as raw text and in order. Sums travel in hundredths, so 20,000,000
  // becomes 2000000000, and null removes the goal. Three entries also show that the refused «1,5»
  // and the refused fourth pin sent nothing.
  expect((await sentTo(sandbox, `${API}/settings`)).map(({ body }) => body)).toEqual([
    '{"goal_minor":2000000000}',
    '{"goal_minor":null}',
    '{"pins":["average","guests","refunds"]}',
  ]);
});

test("the accountant downloads a month; the late file of another month and a foreign address open nothing", async ({
  page,
}) => {
  // Runs before the page's own scripts, so it has to be added ahead of signIn. With window.open
  // giving null, as when a popup is blocked, the file must still arrive as a download.
  await page.addInitScript(() => {
    window.open = () => null;
  });
  const downloads: string[] = [];
  page.on("download", (download) => downloads.push(download.suggestedFilename()));
  await signIn(page, "olga@tamyz.example", REPORTS);
  await expect(page.getByTestId("reports-read-only")).toBeVisible();
  await expect(page.getByTestId("reports-settings")).toHaveCount(0);
  await page.getByTestId("reports-send").click();
  await page.getByTestId("reports-send-month").click();
  const state = page.getByTestId("reports-file-state");

  const late = await holdAnswer(page, `${API}/exports`);
  await page.getByTestId("reports-file-make").click();
  await late.done;
  // The month changes while the first file is still being made. Its late answer belongs to the
  // earlier choice, so no state may appear for it.
  await page.getByTestId("reports-file-month-last").click();
  await late.release();
  await expectSound(page);
  await expect(state).toHaveCount(0);

  // Answers one request with an address that is not a file to fetch, and the form must report a
  // failure instead of opening it. The next press reaches the sandbox again.
  await page.route(`**${API}/exports`, (route) => route.fulfill({ json: { url: "javascript:alert(1)" } }), {
    times: 1,
  });
  await page.getByTestId("reports-file-make").click();
  await expect(state).toContainText("Не получилось подготовить файл");
  await page.getByTestId("reports-file-make").click();
  await expect(state).toContainText("Файл готов");
  // One name in the list proves that neither the late file nor the refused address was downloaded.
  // It is polled because the download event can follow the text.
  await expect.poll(() => downloads).toEqual(["reports-2026-02-01-2026-02-28.xlsx"]);
});

/**
 * Expects the settings page to be open. The address has outer spaces and capitals on purpose: the
 * team page later lists it trimmed and in lower case.
 */
async function invite(page: Page) {
  await page.getByTestId("reports-settings-accountant").click();
  await page.getByTestId("reports-accountant-name").fill("Жанар");
  await page.getByTestId("reports-accountant-email").fill(" Zhanar@Example.kz ");
  await page.getByTestId("reports-accountant-invite").click();
}

test("a second accountant is refused until the first is switched off; then the team page lists her", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await signIn(page, OWNER, `${REPORTS}&view=settings`);
  await openFromHub(page, "Команда");
  await expect(page.getByText("olga@tamyz.example")).toBeVisible();
  // Two steps back return to the settings page the test began on, where invite finds its first
  // row.
  await page.evaluate(() => history.go(-2));
  await invite(page);
  await expect(page.getByTestId("reports-accountant-state")).toContainText("уже есть бухгалтер");
  await expectSound(page);
  // Edits the sandbox's accounts directly while the form stays open. The next press sends the
  // values already typed, so the refusal must not have cleared or locked the form.
  for (const account of sandbox.world.accounts) if (account.venue_role === "accountant") account.is_active = false;
  await page.getByTestId("reports-accountant-invite").click();
  await expect(page.getByTestId("reports-accountant-link")).toContainText("/invite");

  await page.getByTestId("analytics-sheet-close").click();
  await openFromHub(page, "Команда");
  await expect(page.getByText("zhanar@example.kz")).toBeVisible();
});

test("an invitation whose answer was lost is sent again under its key and gives the link", async ({
  page,
  sandbox,
}) => {
  await signIn(page, "marat@meiram.example", `/b2b/analytics?placeId=${THIRD_PLACE}&view=settings`);
  // The first invitation gets no answer, so the page can't know whether it was accepted. A repeat
  // under the same key lets the server recognise it and hand back the link.
  await loseAnswer(page, `**${INVITES}`);
  await invite(page);
  await expect(page.getByTestId("reports-accountant-state")).toContainText("Не получилось пригласить");
  // Retyped in its trimmed, lower-case form. It is the same address as before, so the page must
  // keep the key and not start a new invitation.
  await page.getByTestId("reports-accountant-email").fill("zhanar@example.kz");
  await page.getByTestId("reports-accountant-invite").click();
  await expect(page.getByTestId("reports-accountant-link")).toContainText("/invite");
  await expectSound(page);
  expect(new Set((await sentTo(sandbox, INVITES)).map(({ headers }) => headers["idempotency-key"])).size).toBe(1);
});

test("the period form makes the file of the days on the sales tab", async ({ page, sandbox }) => {
  await signIn(page, OWNER, `${REPORTS}&tab=sales&from=2026-03-03&to=2026-03-12`);
  await expect(page.getByTestId("analytics-period")).toBeVisible();
  await page.getByTestId("reports-send").click();
  await page.getByTestId("reports-send-period").click();
  await expect(page.getByTestId("reports-file-sheet")).toContainText("Период: с 3 по 12 марта");
  await expect(page.getByTestId("reports-file-sheet")).not.toContainText(/месяц/i);
  await page.getByTestId("reports-file-make").click();
  await expect(page.getByTestId("reports-file-state")).toContainText("Файл готов");
  // Parsed before comparing, so the order of the fields doesn't matter, unlike in the settings
  // test. Both days are the ones from the address, ends included.
  expect((await sentTo(sandbox, `${API}/exports`)).map(({ body }) => JSON.parse(body))).toEqual([
    { first_day: "2026-03-03", last_day: "2026-03-12", lang: "ru" },
  ]);
});

test("a file can be made while the reports themselves have not loaded", async ({ page, sandbox }) => {
  await sandbox.fault({ path: `${API}/sections`, times: 1, status: 500 });
  await signIn(page, OWNER, `${REPORTS}&tab=sales`);
  await expect(page.getByTestId("analytics-error")).toBeVisible();
  await page.getByTestId("reports-send").click();
  await page.getByTestId("reports-send-period").click();
  // With no dates in the address the sales tab stands on today, and the form can name that day
  // without the failed sections read.
  await expect(page.getByTestId("reports-file-sheet")).toContainText("Период: сегодня, 18 марта");
});

test("a refused report names the role, and one refused for want of a session opens with it", async ({
  page,
  sandbox,
}) => {
  await sandbox.fault({ path: `${API}/guests`, times: 1, status: 403 });
  await signIn(page, OWNER, REPORTS);
  await expect(page.getByTestId("vorodaze-role-refusal")).toBeVisible();
  // The 401 is a single planned answer and the account was signed in before, so pressing the
  // button is enough: no password is typed again and the error goes away.
  await sandbox.fault({ path: `${API}/sections`, times: 1, status: 401 });
  await page.reload();
  await page.getByTestId("analytics-error").getByRole("button", { name: "Войти" }).click();
  await expect(page.getByTestId("analytics-error")).toHaveCount(0);
});
