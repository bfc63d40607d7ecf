import type { Page } from "@playwright/test";
import type { VorodazeBooking } from "../../core/api/bookings";
import { type BrowserSandbox, expect } from "./fixture";

/** Goes there inside the application, so that what it has cached stays. */
export async function openFromHub(page: Page, row: string) {
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await page.getByRole("button", { name: row }).first().click();
}

/** The dialog that confirms a new request; on a phone's width. */
export async function confirmDialog(page: Page, sandbox: BrowserSandbox, fields: object) {
  const { code } = await sandbox.act<VorodazeBooking>("booking", fields);
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByTestId("vorodaze-nav-bookings").click();
  const accept = page.getByTestId(`booking-accept-${code}`);
  await expect(async () => {
    await page.clock.runFor(8_000);
    await expect(accept).toBeVisible({ timeout: 2_000 });
  }).toPass();
  await accept.click();
  return page.getByTestId("table-assignment");
}
