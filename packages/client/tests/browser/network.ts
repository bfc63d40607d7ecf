import type { Page } from "@playwright/test";
import { type BrowserSandbox, expect } from "./fixture";

function signal() {
  let resolve = () => {};
  const promise = new Promise<void>((given) => {
    resolve = given;
  });
  return { promise, resolve };
}

/** Keeps the next call of this address on its way until the returned function is called. */
export async function holdNext(page: Page, url: string) {
  const released = signal();
  let held = false;
  // No `times`: when a page's last route ends, the calls that other routes still hold go on too.
  await page.route(url, async (route) => {
    if (!held) {
      held = true;
      await released.promise;
    }
    await route.fallback();
  });
  return released.resolve;
}

/** The next call is done at once, but its answer comes only with `release`. */
export async function holdAnswer(page: Page, address: string) {
  const done = signal();
  const released = signal();
  const delivered = signal();
  await page.route(
    ({ pathname }) => pathname === address,
    async (route) => {
      const response = await route.fetch();
      done.resolve();
      await released.promise;
      await route.fulfill({ response }).finally(delivered.resolve);
    },
    { times: 1 },
  );
  const release = () => {
    released.resolve();
    return delivered.promise;
  };
  return { done: done.promise, release };
}

/** The next call is done, and its answer lost. Not by the sandbox: the browser repeats a call whose connection breaks. */
export const loseAnswer = (page: Page, url: string) =>
  page.route(url, (route) => route.fetch().then(() => route.abort()), { times: 1 });

/** Lets the health probe find the backend gone, or back. */
export async function setReachable(page: Page, reachable: boolean) {
  await page.context().setOffline(!reachable);
  await expect(async () => {
    await page.clock.runFor(15_000);
    await expect(page.getByTestId("offline-banner-area")).toHaveCount(reachable ? 0 : 1, { timeout: 2_000 });
  }).toPass();
}

/** Another tab stands in front for so long. Answers only when the cabinet has noticed that it is back. */
export async function lookAway(page: Page, ms: number) {
  const show = (state: DocumentVisibilityState) =>
    page.evaluate((visibility) => {
      Object.defineProperty(document, "visibilityState", { configurable: true, get: () => visibility });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  await show("hidden");
  await page.clock.fastForward(ms);
  const probed = page.waitForResponse("**/health");
  await show("visible");
  await probed;
}

export async function writesTo(sandbox: BrowserSandbox, pathEnd: string) {
  return (await sandbox.requests()).filter(({ method, path }) => method !== "GET" && path.endsWith(pathEnd));
}
