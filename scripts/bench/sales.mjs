/*
 * Measures the sales tab in three benches, each in a page of its own: bars and lines drawn by a
 * poll with the same figures, loaded checks drawn by "Show more" or by opening one, and the time
 * to sort 500 dishes. The first and third rewrite the server's answers in the page's routes, which
 * must be set before the tab is opened. The second reads the real answers to learn which checks
 * are loaded.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";
import { timeTo } from "./timeTo.mjs";

const OWNER = "aliya@tamyz.example";
const DISHES = 500;
const CHECKS = 1_000;

const dayBefore = (days) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);
const TAB = "/b2b/analytics?tab=sales";
/**
 * Both ends belong to the period, so it spans 31 days and ends the day before yesterday.
 */
const MONTH = `${TAB}&from=${dayBefore(32)}&to=${dayBefore(2)}`;

async function openHome(browser, url, { slow, watched }) {
  const { page, close } = await openPage(browser, { baseURL: url, slow, viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(120_000);
  if (watched) await page.addInitScript(watchDrawings);
  await signIn(page, OWNER);
  return { page, close };
}

/** How many things that stand under such keys are drawn while `run` does its work. */
const drawnBy = async (page, keyed, run) => (await keysDrawnBy(page, run)).filter(keyed).length;

async function benchPoll(browser, url) {
  const { page, close } = await openHome(browser, url, { watched: true });
  await page.clock.install();
  let first;
  await page.route("**/analytics/sales", async (route) => {
    // The server is asked once. Later polls get the same figures with a new `generated_at`, so the
    // answer differs while nothing on the page has to.
    first ??= await (await route.fetch()).json();
    await route.fulfill({ json: { ...first, generated_at: new Date().toISOString() } });
  });
  await page.goto(TAB);
  await page.getByTestId("analytics-sales-chart").waitFor();
  // The keys that bars and lines stand under: a point's time, a dish's id, a report's name.
  // Drawings under other keys are not counted.
  const own = [
    ...first.chart.points.map(({ at }) => at),
    ...[...first.best, ...first.worst.dishes].map(({ item_id }) => item_id),
    ...Object.keys(first.reports),
  ];
  const poll = () => Promise.all([page.waitForResponse("**/analytics/sales"), page.clock.fastForward(60_000)]);
  report(
    "sales: bars and lines drawn by a poll with the same figures",
    await drawnBy(page, (key) => own.includes(key), poll),
    0,
  );
  await close();
}

async function benchChecks(browser, url) {
  const { page, close } = await openHome(browser, url, { watched: true });
  // Filled by the listener with the ids of every page of receipts, so it goes on growing during
  // the measurements.
  const loaded = [];
  page.on("response", async (response) => {
    if (response.url().includes("/reports/receipts"))
      loaded.push(...(await response.json()).checks.map(({ check_id }) => check_id));
  });
  await page.goto(`${MONTH}&view=receipts`);
  // Without a pointer: a row under it is drawn for its own hover and press.
  const press = (id) => page.getByTestId(id).dispatchEvent("click");
  await page.mouse.move(0, 0);
  const more = async (last) => {
    await press("analytics-receipts-more");
    await page.getByTestId(`analytics-check-${last}`).waitFor();
  };
  // Loads 50 checks at a time, waiting for the last of each page: 100, 150 and so on to 1,000,
  // which takes 19 presses.
  for (let last = 100; last <= CHECKS; last += 50) await more(last);
  const open = async () => {
    await press("analytics-check-500");
    await page.getByTestId("analytics-check-paid").waitFor();
  };
  // A copy made now, since "Show more" adds its own ids to `loaded` and those new rows have to be
  // drawn.
  const before = new Set(loaded);
  const isLoaded = (key) => before.has(key);
  report('sales: loaded checks drawn by "Show more"', await drawnBy(page, isLoaded, () => more(CHECKS + 50)), 0);
  report("sales: loaded checks drawn by opening one", await drawnBy(page, isLoaded, open), 0);
  await close();
}

async function benchSort(browser, url) {
  const { page, close } = await openHome(browser, url, { slow: true });
  // Each sort has another dish at its top: the first, the second, the third.
  const dishes = Array.from({ length: DISHES }, (_, index) => {
    // The other figures are remainders of 997 and so stay below 10,000. Dish 1, for example, gets
    // quantity 37, revenue 10,000 and profit 69, and leads only when sorted by revenue.
    const [quantity, revenue_minor, profit_minor] = [0, 1, 2].map((top) =>
      index === top ? 10_000 : (index * (37 + top * 16)) % 997,
    );
    return {
      item_id: `dish-${index}`,
      name: `Блюдо ${index}`,
      quantity,
      revenue_minor,
      profit_minor,
      food_cost_percent: 30,
      refunded: 0,
    };
  });
  // Only the dishes are replaced; the rest of the server's answer goes through as it came.
  await page.route("**/reports/dishes*", async (route) =>
    route.fulfill({ json: { ...(await (await route.fetch()).json()), dishes } }),
  );
  await page.goto(`${MONTH}&view=dishes`);
  const times = [];
  // No two neighbours are the same, so each press has to bring another dish to the top.
  for (const top of [1, 2, 0, 1, 2]) {
    const chip = page.getByTestId(`analytics-dishes-sort-${["sold", "revenue", "profit"][top]}`);
    await chip.waitFor();
    // The first row has to hold the expected dish. The second "dish-" belongs to the id: for `top`
    // 2 the link ends in `dish-dish-2`.
    const sorted = `[data-testid="analytics-dish-1"] [data-testid="analytics-card-link-dish-dish-${top}"]`;
    times.push(await timeTo(page, "click", sorted, () => chip.click()));
  }
  report(`sales: another sort of ${DISHES} dishes`, Math.round(median(times)), 200, " ms");
  await close();
}

export async function benchSales(browser, url) {
  await benchPoll(browser, url);
  await benchChecks(browser, url);
  await benchSort(browser, url);
}
