import type { Page } from "@playwright/test";

function signal() {
  let resolve = () => {};
  const promise = new Promise<void>((given) => {
    resolve = given;
  });
  return { promise, resolve };
}

/** The next call is done at once, but its answer comes only when the returned function is called. */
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
