/*
 * Checks the Home page for different roles, venues and screen widths, and how its blocks behave
 * when answers fail, are late or grow old. Two clocks are in play: the browser's, moved with
 * `fastForward`, which sets off the polling, and the sandbox's, moved with `advance-clock`, which
 * decides what time and day the answers speak of. Tests move one or both, depending on which the
 * page should follow. Faults armed before sign-in hit the first load; those armed later hit a poll
 * or a click.
 */
import { EIGHTH_PLACE, FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { checksOf } from "../../../../sandbox/till/history/historyOf";
import { salesOf } from "../../../../sandbox/till/history/salesOf";
import { money } from "../../../analytics/kit/formats";
import { expect, expectSound, signIn, signInByForm, test } from "../fixture";
import { loseAnswer } from "../network";

const OWNER = "aliya@tamyz.example";
const NINTH_PLACE = "a1c30000-5b1e-4c7a-9d20-000000000009";
const ANALYTICS = `/api/v1/b2b/places/${FIRST_PLACE}/analytics`;

test("an owner signs in to the venue's day, and every block leads to its section", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signInByForm(page, OWNER);
  await expect(page).toHaveURL(/\/b2b\/home/);
  // The expected revenue is worked out from the sandbox's checks for that single day, with both
  // ends of the range on 18 March, and formatted by the client's own `money`, so it follows the
  // demo data.
  const { net_minor } = salesOf(checksOf(sandbox.world, FIRST_PLACE, { from: "2026-03-18", to: "2026-03-18" }));
  await expect(page.getByTestId("home-till-revenue")).toHaveText(money(net_minor));
  await expect(page.getByTestId("home-waiting")).toContainText("ждут ответа");
  await expect(page.getByTestId("home-order")).toBeVisible();
  await expect(page.getByTestId(/^home-(columns|booked-list|till-row)$/)).toHaveCount(0);
  await expectSound(page);

  const leads = {
    "home-answer": /\/b2b\/bookings/,
    "home-tavo-open": /\/b2b\/analytics.*tab=guests/,
    "home-till-open": /tab=sales/,
    "home-control": /tab=control/,
    "home-stop": /\/b2b\/menu/,
    "home-stock": /tab=stock/,
    "home-reviews": /\/b2b\/reviews/,
    "home-task-price": /tab=stock/,
    "home-two-factor-on": /\/b2b\/security/,
  };
  // Each round reloads Home, because the click has left it. The two-factor reminder is dismissed
  // only after the loop, since the loop still needs its button.
  for (const [id, address] of Object.entries(leads)) {
    await page.getByTestId(id).click();
    await expect(page).toHaveURL(address);
    await page.goto("/b2b/home");
  }

  await page.getByTestId("home-two-factor-later").click();
  await expect(page.getByTestId("home-two-factor")).toBeHidden();
});

test("how long a guest has waited does not depend on the device's clock", async ({ page }) => {
  await signIn(page, OWNER);
  const longest = page.getByTestId("home-longest");
  const waited = await longest.innerText();
  // Moves only the browser's clock by twenty minutes. The sandbox's time stays put, so a waiting
  // time counted from the device would grow after the reload, while the right one stays the same.
  await page.clock.fastForward(20 * 60_000);
  await page.reload();
  await expect(longest).toHaveText(waited);
});

test("a task is marked and undone, and a failed mark leaves it as it was", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, OWNER);
  const mark = page.getByTestId("home-task-slow-mark");
  const row = page.getByTestId("home-task-slow");
  await expect(page.getByTestId("home-columns")).toBeVisible();
  const open = await row.innerText();
  await mark.click();
  await expect(row).not.toHaveText(open, { useInnerText: true });
  await expectSound(page);

  // Takes the address of the mark from the request just sent, so that the faults below hit this
  // very task.
  const marking = (await sandbox.requests()).find(({ path }) => path.endsWith("/done"));
  await sandbox.fault({ path: marking?.path ?? "", times: 1, status: 500 });
  // The task is already marked, so this click tries to undo it and fails. The row must stay
  // marked, and the next click, with the fault spent, restores the original text.
  await mark.click();
  await expect(page.getByTestId("home-rows").getByRole("alert")).toBeVisible();
  await expect(row).not.toHaveText(open, { useInnerText: true });
  await mark.click();
  await expect(row).toHaveText(open, { useInnerText: true });

  // Unlike the 500 above, the row must end up marked with no alert when only the answer is lost.
  await loseAnswer(page, `**${marking?.path}`);
  await mark.click();
  await expect(row).not.toHaveText(open, { useInnerText: true });
  await expect(page.getByTestId("home-rows").getByRole("alert")).toHaveCount(0);
});

test("without the own till Home lists today's tables and tells the owner what is missing", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await sandbox.act("booking", { place_id: NINTH_PLACE, status: "confirmed", guest_name: "Аружан", guests_count: 4 });
  await signIn(page, "marat@meiram.example", `/b2b/home?placeId=${EIGHTH_PLACE}`);
  const row = page.getByTestId("home-till-row");
  await expect(row).toContainText("нужна проверка");
  // The till row is plain text while this venue's till awaits a check; at the other venue below it
  // can be clicked and leads to the till.
  await expect(row).not.toHaveRole("button");
  await expect(page.getByTestId(/^home-(columns|till|stock)$/)).toHaveCount(0);
  await expectSound(page);

  await page.goto(`/b2b/home?placeId=${NINTH_PLACE}`);
  await expect(page.getByTestId("home-booked-list")).toHaveText("19:30Аружан, 4 гостя");
  await expect(page.getByTestId("home-waiting")).toHaveText("Заявок без ответа нет");
  await expectSound(page);
  await row.click();
  await expect(page).toHaveURL(/\/b2b\/till/);
});

test("a manager has Home without the owner's rows; a hostess has none", async ({ page }) => {
  await signIn(page, "erlan@tamyz.example");
  await expect(page.getByTestId("home-till")).toBeVisible();
  await expect(page.getByTestId("home-stock")).toBeVisible();
  await expect(page.getByTestId(/^home-(control|two-factor)$/)).toHaveCount(0);

  // Ends the manager's session so that the hostess signs in afresh in the same browser.
  await page.context().clearCookies();
  await signIn(page, "dana@tamyz.example");
  await expect(page).toHaveURL(/\/b2b\/bookings/);
  await page.goto("/b2b/home");
  await expect(page).toHaveURL(/\/b2b\/bookings\?placeId=/);
});

test("with the reports switched off, Home's address leads to the same venue's bookings", async ({ page, sandbox }) => {
  await sandbox.act("features", { analytics: false });
  await signIn(page, OWNER, `/b2b/home?placeId=${SECOND_PLACE}`);
  await expect(page).toHaveURL(`/b2b/bookings?placeId=${SECOND_PLACE}`);
});

test("a slow or failed answer holds back its own row only, and Refresh asks for all of them again", async ({
  page,
  sandbox,
}) => {
  // Three different troubles for the first load: stock hangs for two minutes, while today and
  // tasks fail once. The retry therefore gets today's figures, and the reviews must not wait for
  // stock.
  await sandbox.fault({ path: `${ANALYTICS}/stock`, times: 1, delay_ms: 120_000 });
  await sandbox.fault({ path: `${ANALYTICS}/today`, times: 1, status: 500 });
  await sandbox.fault({ path: `${ANALYTICS}/tasks`, times: 1, status: 500 });
  await signIn(page, OWNER);
  await page.getByTestId("analytics-retry").click();
  await expect(page.getByTestId("home-till")).toBeVisible();
  await expect(page.getByTestId("home-reviews")).toBeVisible();
  // Waits until the tasks were really asked for; otherwise their absence could just mean that the
  // request had not gone out yet.
  await expect.poll(async () => (await sandbox.requests()).some(({ path }) => path.endsWith("/tasks"))).toBe(true);
  await expect(page.getByTestId(/^home-(stock|task-)/)).toHaveCount(0);

  await page.getByTestId("home-refresh").click();
  await expect(page.getByTestId("home-task-price")).toBeVisible();

  await sandbox.fault({ path: `${ANALYTICS}/today`, times: 1, status: 500 });
  // One minute sets off the next poll, which fails. The figures already shown stay under a stale
  // notice, and the promise of automatic updates disappears until a poll succeeds.
  await page.clock.fastForward(60_000);
  await expect(page.getByTestId("analytics-stale")).toBeVisible();
  await expect(page.getByTestId("home-till")).toBeVisible();
  await expect(page.getByText("обновляется само")).toBeHidden();
  // The browser moves by a minute but the sandbox by an hour, so the jump to 16:0x shows that the
  // label takes its time from the answer. The last digit is left out because the exact minute may
  // vary.
  await sandbox.act("advance-clock", { ms: 3600_000 });
  await page.clock.fastForward(60_000);
  await expect(page.getByTestId("home-updated")).toContainText("16:0");
  await expect(page.getByText("обновляется само")).toBeVisible();
});

test("left open overnight, Home never shows last night's money as today's", async ({ page, sandbox }) => {
  await signIn(page, OWNER);
  await expect(page.getByTestId("home-till")).toBeVisible();
  const night = 10 * 3600_000;
  await sandbox.act("advance-clock", { ms: night });
  const failing = `**${ANALYTICS}/today`;
  // Set before the browser's clock moves, so the first poll after the night fails. Unlike a
  // failure within the same day, the old revenue must vanish and an error take its place.
  await page.route(failing, (route) => route.fulfill({ status: 500 }));
  await page.clock.fastForward(night);
  await expect(page.getByTestId("analytics-error")).toBeVisible();
  await expect(page.getByTestId("home-till")).toBeHidden();
  await page.unroute(failing);
  await page.getByTestId("analytics-retry").click();
  // Ten hours on from shortly after 15:00 is just past 01:00 the next day, so the label proves
  // that the retry brought the new day's answer.
  await expect(page.getByTestId("home-updated")).toContainText("01:0");
});
