import { resolve } from "node:path";
import { test as base, expect, type Page } from "@playwright/test";
import { controls, PASSWORD, type Sandbox, startSandbox } from "../sandbox";

const WEB_ROOT = resolve(__dirname, "../../dist/web");

/** Every test has a backend of its own. BASE_URL takes a running one instead, such as `npm run dev`'s. */
export const test = base.extend<{ sandbox: Omit<Sandbox, "stop"> }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names of the fixtures from this pattern
  sandbox: async ({}, use) => {
    if (process.env.BASE_URL) {
      await fetch(`${process.env.BASE_URL}/sandbox/reset`, { method: "POST" });
      return use(controls(process.env.BASE_URL));
    }
    const sandbox = await startSandbox(WEB_ROOT);
    await use(sandbox);
    sandbox.stop();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.url),
  context: async ({ context }, use) => {
    // Hot reload would draw the page anew in the middle of a test.
    if (process.env.BASE_URL) await context.routeWebSocket(/\/(hot|message)\b/, () => {});
    await use(context);
  },
});

export { expect };

export const WIDTHS = [
  { width: 390, height: 844 },
  { width: 800, height: 1100 },
  { width: 1280, height: 800 },
];

export async function signIn(page: Page, email: string, path = "/") {
  await page.goto(path);
  await page.getByLabel("Email").fill(email);
  await page.getByLabel("Пароль", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Войти в панель" }).click();
}
