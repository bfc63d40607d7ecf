/*
 * Checks that unfinished work in the till stops the user from leaving, whether by a link, the
 * browser's history or closing the tab. The app's own question is answered by staying or leaving,
 * and the address and the typed text show the result. The browser's question is covered by a
 * synthetic beforeunload event and by a listener for dialogs. The second test cuts the connection
 * and finally reads the sandbox's writes to see which work went out.
 */
import type { Page } from "@playwright/test";
import { ru as pay } from "../../../till/pay/copy/ru";
import { button } from "../controls";
import { expect, signIn, test } from "../fixture";
import { setReachable, writesTo } from "../network";
import { openTill, tillOn } from "./openTill";

const NAME = "Томирис Аманова";

/** The browser would ask before a reload or a closed tab. */
const asksBeforeEnd = (page: Page) =>
  page.evaluate(() => !window.dispatchEvent(new Event("beforeunload", { cancelable: true })));

test("every way out of a till tab asks while something is unsaved", async ({ page }) => {
  // Whoever signs in comes by another page than the cabinet's.
  await signIn(page, "aliya@tamyz.example", "/");
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await button(page, /^Касса/).click();
  // Going to the bookings and back puts history on both sides of the till, so back and forward are
  // each a way out.
  await page.getByTestId("vorodaze-nav-bookings").click();
  await page.goBack();
  const till = tillOn(page);
  await till.tab("staff");
  await till.press("Добавить сотрудника");
  await till.fill({ Имя: "Дана" });
  await expect.poll(() => asksBeforeEnd(page)).toBe(true);

  for (const step of [() => page.goBack(), () => page.goForward()]) {
    await step();
    await button(page, "Остаться").click();
    await expect(page).toHaveURL(/\/till/);
    await expect(till.field("Имя")).toHaveValue("Дана");
  }

  // Leaving is now agreed to. The steps back then pass the till and the restaurant page in order,
  // so the refused attempts have not disturbed the history.
  await page.goForward();
  await button(page, "Уйти без сохранения").click();
  await expect(page).toHaveURL(/\/bookings/);
  await page.goBack();
  await expect(page).toHaveURL(/\/till/);
  await page.goBack();
  await expect(page).toHaveURL(/\/restaurant/);
});

test("a press that waits for a connection holds its page until it is taken back; unpairing a device goes out anyway", async ({
  page,
  sandbox,
}) => {
  const till = await openTill(page, "pay");
  // The bookings and the devices are opened while there is a connection, because both are needed
  // later without one.
  await page.getByTestId("vorodaze-nav-bookings").click();
  await expect(page.getByTestId(/^booking-row-/).first()).toBeVisible();
  await page.goBack();
  await till.tab("devices");
  await expect(till.button(/^Отключить: /).first()).toBeVisible();
  await till.tab("pay");
  await till.press(pay.addAdjustmentFor(NAME));
  await till.fill({ [pay.amount]: "3000", Причина: "За банкет" });
  await setReachable(page, false);
  await till.press("Сохранить");
  for (const way of [till.button("‹ Раньше"), page.getByTestId("vorodaze-nav-bookings")]) {
    await way.click();
    await button(page, "Остаться").click();
  }
  // Taking the press back drops the waiting save for good: no adjustment is written even after the
  // connection returns.
  await till.press("Отмена");
  await expect(till.button(pay.addAdjustmentFor(NAME))).toBeFocused();

  await till.tab("devices");
  await till
    .button(/^Отключить: /)
    .first()
    .click();
  // This request waits for the connection too, but does not keep the user on the page.
  await till.press("Да, отключить");
  await page.getByTestId("vorodaze-nav-bookings").click();
  await expect(page).toHaveURL(/\/bookings/);
  const questions: string[] = [];
  page.on("dialog", (question) => {
    questions.push(question.type());
    return question.dismiss();
  });
  await page
    .getByTestId(/^booking-row-/)
    .first()
    .click();
  // A phone link does not end the page, so the browser must not ask here.
  await page.getByRole("link", { name: /\+7/ }).click();
  expect(questions).toEqual([]);
  await page.clock.runFor(1_000);
  // A real close does raise the question. The listener dismisses it, so the page stays open and
  // can still send the unpairing, once.
  await page.close({ runBeforeUnload: true });
  await expect.poll(() => questions).toEqual(["beforeunload"]);

  await setReachable(page, true);
  await expect.poll(() => writesTo(sandbox, "/revoke")).toHaveLength(1);
  await expect.poll(() => asksBeforeEnd(page)).toBe(false);
  expect(await writesTo(sandbox, "/adjustments")).toEqual([]);
});
