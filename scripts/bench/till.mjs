/*
 * Measures the till's hub on a phone-sized screen. One page, with a clock the script controls,
 * counts what is drawn by a letter, a countdown tick and a poll; a second, slow page times the
 * switch between visited tabs. Both read the list of tabs from the page itself, so the
 * measurements follow whichever tabs it shows.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { drawings, watchDrawings } from "./drawings.mjs";

const PHONE = { width: 390, height: 800 };
const COUNTDOWN = 4; // the countdown, its note, that note's text and the text's language

const total = (keys) => Object.values(keys).reduce((sum, count) => sum + count, 0);

/**
 * Waiting for "hidden" also succeeds when the panel has no progress bar at all.
 */
async function showTab(page, tab) {
  await page.getByTestId(`till-tab-${tab}`).click();
  await page.getByRole("tabpanel").getByRole("progressbar").first().waitFor({ state: "hidden" });
}

/**
 * `prepare` runs before the sign-in because init scripts and the fake clock must be there when the
 * till loads.
 */
async function openTill(browser, url, options, prepare = async () => {}) {
  const { page, close } = await openPage(browser, { baseURL: url, viewport: PHONE, ...options });
  await prepare(page);
  await signIn(page, "aliya@tamyz.example", "/b2b/till");
  await page.getByTestId("till-tab-settings").waitFor();
  const ids = await page.getByTestId(/^till-tab-/).evaluateAll((tabs) => tabs.map(({ dataset }) => dataset.testid));
  return { page, close, tabs: ids.map((id) => id.replace("till-tab-", "")) };
}

/** What is drawn while `run` runs; the page's clock stands still meanwhile, unless `run` moves it. */
async function drawnBy(page, run) {
  await page.waitForTimeout(1_500);
  // The clock can only be paused at a moment still to come, so 500 ms are left for the call to
  // arrive.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 500);
  await page.waitForTimeout(1_000);
  await page.clock.runFor(1);
  // This reading is dropped; the one taken after `run` is returned.
  await drawings(page);
  await run();
  await page.waitForTimeout(1_000);
  await page.clock.runFor(1);
  const { keys } = await drawings(page);
  await page.clock.resume();
  return keys;
}

async function benchDrawings(browser, url) {
  const { page, close, tabs } = await openTill(browser, url, {}, async (page) => {
    await page.addInitScript(watchDrawings);
    await page.clock.install();
  });
  // The letter that makes the form dirty, which the hub is told of.
  const letter = async () => {
    // Filling in 06:00 stays outside the count, so each measured change is from 06:00 to 06:01,
    // even when an earlier call left 06:01 behind.
    await showTab(page, "settings");
    const cutoff = page.getByLabel("Конец рабочего дня");
    await cutoff.fill("06:00");
    return drawnBy(page, () => cutoff.fill("06:01"));
  };
  // The first count is dropped. The second is the baseline and must be taken before the loop below
  // visits the other tabs.
  await letter();
  const alone = await letter();
  for (const tab of tabs) await showTab(page, tab);
  // The first tab is there from the start, so it is counted by its own key.
  const elsewhere = total(await letter()) - total(alone) + (alone.floor ?? 0);
  report(`till: drawn by a letter in the other ${tabs.length - 1} tabs`, elsewhere, 0);

  await showTab(page, "devices");
  await page.getByRole("button", { name: "Получить код" }).click();
  // The code without its space is the key under which the countdown's drawings are looked up.
  const code = (await page.getByTestId("till-pairing-code").innerText()).replace(" ", "");
  report(
    "till: drawn by a tick of the countdown",
    (await drawnBy(page, () => page.clock.runFor(1_000)))[code],
    COUNTDOWN,
  );
  // The wait starts before the clock moves, or the poll's answer could come unnoticed.
  const polled = page.waitForResponse((answer) => answer.url().endsWith("/till/devices"));
  const keys = await drawnBy(page, () => page.clock.runFor(5_000));
  await polled;
  report("till: drawn beside the countdown by a poll without news", total(keys) - keys[code], 0);
  await close();
}

/** From the press to the frame that shows the tab, in milliseconds. */
async function timeTab(page, tab) {
  await page.getByTestId(`till-tab-${tab}`).scrollIntoViewIfNeeded();
  await page.evaluate((selector) => {
    // The promise is kept on `window` and not returned, since evaluate would wait for it and the
    // press would never come.
    window.__shown = new Promise((resolve) => {
      const onPress = ({ timeStamp }) => {
        const look = () => {
          if (!document.querySelector(selector)) return requestAnimationFrame(look);
          requestAnimationFrame(() => resolve(performance.now() - timeStamp));
        };
        // This first look runs in the capture phase, before the tab's own handler. A tab that is
        // already selected would resolve without any switch.
        look();
      };
      addEventListener("click", onPress, { capture: true, once: true });
    });
  }, `[data-testid=till-tab-${tab}][aria-selected=true]`);
  await page.getByTestId(`till-tab-${tab}`).click();
  return page.evaluate(() => window.__shown);
}

async function benchTabs(browser, url) {
  const { page, close, tabs } = await openTill(browser, url, { slow: true });
  // Each tab is opened once beforehand, so the timed presses leave out first loads.
  for (const tab of tabs) await showTab(page, tab);
  const times = new Map(tabs.map((tab) => [tab, []]));
  for (let round = 0; round < 3; round += 1) {
    for (const tab of tabs) times.get(tab).push(await timeTab(page, tab));
  }
  // Takes the tab with the largest median: of 80, 120 and 95 ms, 120 is reported.
  const [tab, time] = [...times].map(([tab, each]) => [tab, median(each)]).sort((a, b) => b[1] - a[1])[0];
  report(`till: a press shows the slowest visited tab (${tab})`, Math.round(time), 150, " ms");
  await close();
}

/** The hub of the first venue's till with all its tabs visited. */
export async function benchTill(browser, url) {
  await benchDrawings(browser, url);
  await benchTabs(browser, url);
}
