import { resolve } from "node:path";
import { test as base, expect, type Page } from "@playwright/test";
import { PASSWORD, type Sandbox, withSandbox } from "../sandbox";

const WEB_ROOT = resolve(__dirname, "../../dist/web");

export type { Sandbox as BrowserSandbox } from "../sandbox";

/** Every test has a backend of its own, on the same clock as its pages, and fails on an uncaught error of a page. */
export const test = base.extend<{ sandbox: Sandbox }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names of the fixtures from this pattern
  sandbox: async ({}, use) => withSandbox(use, WEB_ROOT),
  baseURL: async ({ sandbox }, use) => use(sandbox.url),
  context: async ({ context, sandbox }, use) => {
    const uncaught: string[] = [];
    context.on("weberror", (failure) => uncaught.push(failure.error().stack ?? failure.error().message));
    await context.clock.install({ time: sandbox.world.clock() });
    await use(context);
    expect(uncaught, "uncaught errors of the page").toEqual([]);
  },
});

export { expectSound } from "./expectSound";
export { expect };

export const WIDTHS = [
  { width: 390, height: 844 },
  { width: 800, height: 1100 },
  { width: 1280, height: 800 },
];

/** Signs in through the API, with the second step where the account has one, and opens the address. */
export async function signIn(page: Page, email: string, path = "/") {
  const login = "/api/v1/portal/partner/login";
  const first = await page.request.post(login, { data: { email, password: PASSWORD } });
  const challenge = first.ok() ? null : (await first.json()).errors[0]?.challenge;
  const last = challenge
    ? await page.request.post(`${login}/two-factor`, { data: { challenge, code: "123456" } })
    : first;
  await expect(last).toBeOK();
  await page.goto(path);
}

export async function signInByForm(page: Page, email: string, path = "/") {
  await page.goto(path);
  await page.getByLabel("Email").fill(email);
  await page.getByLabel("Пароль", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Войти в панель" }).click();
}

/** The time on the page's own clock, which a test may have run ahead of the sandbox's. */
export const pageNow = (page: Page) => page.evaluate(() => Date.now());
