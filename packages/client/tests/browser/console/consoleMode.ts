/*
 * Gives the console tests their common steps, from plugging in a virtual passkey device to reading
 * what the page has sent. `openConsole` chains them in the order they depend on: device, sign-in,
 * enrolment, opening the mode, choosing a tab. Tests that need to step in between call the parts
 * themselves.
 */
import type { Page } from "@playwright/test";
import { ENROLLMENT_CODE } from "../../../../sandbox/demoAccounts";
import { PASSWORD } from "../../sandbox";
import { type BrowserSandbox, expect, signIn } from "../fixture";

export const STAFF = "support@tavo.example";
export const MANAGE = "/api/v1/b2b/manage";

/** A device with passkeys. A browser has one built in at most: a second one is a "usb" key. */
export async function addAuthenticator(page: Page, transport: "internal" | "usb" = "internal") {
  // The DevTools protocol is available in Chromium only. The returned functions keep this session
  // and the device's id, so they act on this device alone.
  const cdp = await page.context().newCDPSession(page);
  await cdp.send("WebAuthn.enable");
  const { authenticatorId } = await cdp.send("WebAuthn.addVirtualAuthenticator", {
    options: { protocol: "ctap2", transport, hasResidentKey: true, hasUserVerification: true, isUserVerified: true },
  });
  return {
    /** Whether its owner passes its check. */
    verifies: (isUserVerified: boolean) => cdp.send("WebAuthn.setUserVerified", { authenticatorId, isUserVerified }),
    unplug: () => cdp.send("WebAuthn.removeVirtualAuthenticator", { authenticatorId }),
  };
}

/**
 * Stops before the passkey is created, so that a test can stage a failure first; the caller clicks
 * "manage-enroll-create". The blanks around the name are deliberate input: the tests expect
 * "MacBook" without them.
 */
export async function beginEnrollment(page: Page, code = ENROLLMENT_CODE) {
  await page.getByTestId("manage-enroll-code").fill(code);
  await page.getByTestId("manage-enroll-password").fill(PASSWORD);
  await page.getByTestId("manage-enroll-name").fill(" MacBook ");
  await page.getByTestId("manage-enroll-continue").click();
}

/**
 * Needs an enrolled key and its device plugged in. The closing check keeps callers from using tabs
 * before the mode is open.
 */
export async function openMode(page: Page) {
  await page.getByTestId("manage-open-password").fill(PASSWORD);
  await page.getByTestId("manage-open-continue").click();
  await page.getByTestId("manage-open-key").click();
  await expect(page.getByTestId("manage-open")).toBeVisible();
}

export const openTab = (page: Page, tab: string) => page.getByTestId(`manage-tab-${tab}`).click();

export async function openConsole(page: Page, tab = "content") {
  const device = await addAuthenticator(page);
  await signIn(page, STAFF, "/b2b/manage");
  await beginEnrollment(page);
  await page.getByTestId("manage-enroll-create").click();
  await openMode(page);
  await openTab(page, tab);
  return device;
}

export const chip = (page: Page, key: string) => page.getByTestId(`manage-chip-${key}`).click();
export const notice = (page: Page) => page.getByTestId("manage-notice");

/** A risky action: cancelled once, which must change nothing, and then confirmed. */
export async function confirm(page: Page, testID: string, values?: string) {
  const action = page.getByTestId(testID);
  await action.click();
  await page.getByTestId(`${testID}-confirm`).getByRole("button", { name: "Отмена" }).click();
  await expect(action).toBeFocused();
  await action.click();
  if (values) await expect(page.getByTestId(`${testID}-values`)).toHaveText(values);
  // Does not wait for the outcome; the caller checks that.
  await page.getByTestId(`${testID}-key`).click();
}

/** The bodies of the writes to this path, without their confirmations. */
export async function sentTo(sandbox: BrowserSandbox, ending: string): Promise<object[]> {
  const writes = (await sandbox.requests()).filter(({ method, path }) => method === "POST" && path.endsWith(ending));
  // An empty body is read as an empty object. The confirmation becomes undefined, which `toEqual`
  // treats like a missing field, so tests need not know its contents.
  return writes.map(({ body }) => ({ ...JSON.parse(body || "{}"), confirmation: undefined }));
}
