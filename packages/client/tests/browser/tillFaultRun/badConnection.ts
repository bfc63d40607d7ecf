import type { Page } from "@playwright/test";

export type Harm = "none" | "lost before" | "lost after" | "503";

/** Runs in the page: counts the calls whose answers have not been read to their end. */
function countCalls() {
  const original = window.fetch;
  const calls = { open: 0 };
  Object.assign(window, { calls });
  window.fetch = (...call) => {
    calls.open += 1;
    const answer = original(...call);
    answer
      .then((response) => response.clone().arrayBuffer())
      .catch(() => {})
      .finally(() => {
        calls.open -= 1;
      });
    return answer;
  };
}

/** Spoils the till's calls on their way. The sandbox's own faults need a path, and these hold ids yet to be made. */
export async function badConnection(page: Page) {
  const coming = { writes: [] as Harm[], failingReads: 0 };
  await page.addInitScript(countCalls);
  await page.route("**/api/v1/b2b/places/*/till/**", async (route) => {
    const reads = route.request().method() === "GET";
    if (reads && coming.failingReads > 0) {
      coming.failingReads -= 1;
      return route.abort();
    }
    const harm = (reads ? null : coming.writes.shift()) ?? "none";
    if (harm === "none") return route.continue();
    if (harm === "503") return route.fulfill({ status: 503 });
    if (harm === "lost after") await route.fetch();
    return route.abort();
  });

  /** Until no call has run for some frames: the page then shows all that it knows. */
  const quiet = () =>
    page.evaluate(async () => {
      for (let calm = 0; calm < 4; calm = Reflect.get(window, "calls").open === 0 ? calm + 1 : 0) {
        await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      }
    });
  return { coming, quiet };
}
