/*
 * Measures the guests' analytics over 92 days, the period its pages are opened with. One page,
 * with the counting hook and a clock moved by hand, checks that choosing a bar or getting the same
 * answer again draws no rows or tiles. A second, slowed page without the hook times how soon a
 * pressed bar shows as chosen. Both take their days from `daysAgo`, so the address and the bars'
 * test ids agree.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";

const DAY_MS = 86_400_000;
/**
 * Five hours are added before the UTC date is cut out, which gives the day at UTC+5. At 20:00 UTC
 * it is already 01:00 there, so `daysAgo(0)` is the next UTC date.
 */
const daysAgo = (days) => new Date(Date.now() + 5 * 3_600_000 - days * DAY_MS).toISOString().slice(0, 10);

async function openLongest(browser, url, { slow, watched }) {
  const { page, close } = await openPage(browser, { baseURL: url, slow, viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(120_000);
  if (watched) await page.addInitScript(watchDrawings);
  if (watched) await page.clock.install();
  await signIn(page, "aliya@tamyz.example", "/b2b/bookings");
  await page.getByTestId("vorodaze-page").waitFor();
  // Both ends belong to the period: from 92 days ago to yesterday makes 92 bars.
  await page.goto(`/b2b/analytics?from=${daysAgo(92)}&to=${daysAgo(1)}`);
  const bar = (days) => page.getByTestId(`analytics-way-bars-${daysAgo(days)}`);
  await bar(1).waitFor();
  return { page, close, bar };
}

/** Rows, tiles, weekday bars and day bars stand under keys of their own. */
const ROW_OR_TILE = /^(impressions|opened|menu|contact|requests|when|company|demand|similar|votes|answers|[1-7])$/;
const DAY_BAR = /^\d{4}-\d\d-\d\d$/;

async function benchDrawings(browser, url) {
  const { page, close, bar } = await openLongest(browser, url, { watched: true });
  const chosen = await keysDrawnBy(page, () => bar(40).click());
  report("reports: rows and tiles drawn by choosing a bar", chosen.filter((key) => ROW_OR_TILE.test(key)).length, 0);

  // A connection that comes back has every stale answer read again.
  const reach = async (reachable) => {
    await page.context().setOffline(!reachable);
    // The page's clock passes 65 seconds at once, and the banner then shows whether the page has
    // noticed the change.
    await page.clock.runFor(65_000);
    await page.getByTestId("offline-banner-area").waitFor({ state: reachable ? "detached" : "attached" });
  };
  await reach(false);
  // The wait for the answer is set up before the connection returns, so the first one is not
  // missed.
  const again = await keysDrawnBy(page, () => Promise.all([page.waitForResponse(/analytics\/guests/), reach(true)]));
  // Day bars count here too, unlike above, where the chosen bar itself has to change.
  const redrawn = again.filter((key) => ROW_OR_TILE.test(key) || DAY_BAR.test(key));
  report("reports: rows, tiles and bars drawn by an answer without news", redrawn.length, 0);
  await close();
}

async function benchTimes(browser, url) {
  const { page, close, bar } = await openLongest(browser, url, { slow: true });
  const times = [];
  for (const days of [5, 25, 45, 65, 85]) {
    await page.waitForTimeout(1_000);
    // Watches the bar itself: it starts at the click's timestamp, looks once a frame until
    // `aria-pressed` is "true", and adds one frame for it to be painted.
    await bar(days).evaluate((element) => {
      window.__effect = new Promise((resolve) => {
        const look = (since) =>
          requestAnimationFrame(() => {
            if (element.ariaPressed !== "true") return look(since);
            requestAnimationFrame(() => resolve(performance.now() - since));
          });
        addEventListener("click", ({ timeStamp }) => look(timeStamp), { capture: true, once: true });
      });
    });
    await bar(days).click();
    times.push(await page.evaluate(() => window.__effect));
  }
  report("reports: a chosen bar of 92 shows", Math.round(median(times)), 200, " ms");
  await close();
}

/** The guests over the longest period. */
export async function benchReports(browser, url) {
  await benchDrawings(browser, url);
  await benchTimes(browser, url);
}
