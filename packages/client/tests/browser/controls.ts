import type { Locator, Page } from "@playwright/test";
import { expect, pageNow } from "./fixture";

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole("button", { name, exact: true });

export const field = (within: Page | Locator, name: string) => within.getByRole("textbox", { name, exact: true });

/** Two presses before anything is drawn anew. */
export const pressTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

export async function chooseFile(
  page: Page,
  opener: Locator,
  file: { name: string; mimeType: string; buffer: Buffer },
) {
  const chooser = page.waitForEvent("filechooser");
  await opener.click();
  await (await chooser).setFiles(file);
}

/** Lets a paused clock go on in small steps: what the test does next comes within a moment of the page's time. */
export const stepUntil = (page: Page, check: () => Promise<void>) =>
  expect(async () => {
    await page.clock.runFor(20);
    await check();
  }).toPass({ intervals: [20] });

const takesPress = (control: Locator) =>
  control.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

/** Half a second after `pressed` has gone, a finger may still be on its way to it: `next` must not take that press. */
export async function expectNoStrayPress(page: Page, pressed: Locator, next: Locator) {
  await page.clock.pauseAt((await pageNow(page)) + 5_000);
  await pressed.click();
  await stepUntil(page, async () => {
    await expect(pressed).toBeHidden({ timeout: 1 });
    await expect(next).toBeVisible({ timeout: 1 });
  });
  await next.scrollIntoViewIfNeeded();
  await page.clock.runFor(500);
  expect(await takesPress(next)).toBe(false);
  await page.clock.resume();
  await expect.poll(() => takesPress(next)).toBe(true);
}
