/*
 * Measures the control tab of the analytics page on a slowed processor: the time to show a chosen
 * day's findings, the time for a letter to stand in the search field, and the finding cards drawn
 * by a poll without news. Control is switched on through the page first, since the days to fill
 * are read from the week row that appears then. At the end the sandbox is reset, as the findings
 * were made in it.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";

const FEED = "/b2b/analytics?placeId=a1c30000-5b1e-4c7a-9d20-000000000001&tab=control";
const PER_DAY = 10;

const act = (url, name, body) => fetch(`${url}/sandbox/acts/${name}`, { method: "POST", body: JSON.stringify(body) });

/** From the event that `run` causes to the frame that shows the element, in milliseconds. */
async function timeUntil(page, event, selector, run) {
  await page.evaluate(
    ([name, wanted]) => {
      // Stored on `window` and read by the second `evaluate`, because the event comes only with
      // `run`. The clock starts at the event's own timestamp, and the first look comes a frame
      // later, once the page's handlers have run.
      window.__effect = new Promise((resolve) => {
        const look = (since) =>
          requestAnimationFrame(() =>
            document.querySelector(wanted) ? resolve(performance.now() - since) : look(since),
          );
        addEventListener(name, ({ timeStamp }) => look(timeStamp), { capture: true, once: true });
      });
    },
    [event, selector],
  );
  await run();
  return page.evaluate(() => window.__effect);
}

async function fillDay(url, day) {
  const pressed = { state: "named", name: "Айдана Мукашева" };
  const finding = { rule: "refund", amount_minor: 500_000, threshold: {}, detail: {}, pressed };
  // The day and index make each id unique, and the shared `bench-` start is how the finding cards
  // are told from other list keys later.
  for (let index = 0; index < PER_DAY; index += 1) {
    await act(url, "finding", { ...finding, day, id: `bench-${day}-${index}`, trail: { kind: "shift", id: day } });
  }
}

export async function benchControl(browser, url) {
  const { page, close } = await openPage(browser, { baseURL: url, slow: true, viewport: { width: 390, height: 844 } });
  await page.addInitScript(watchDrawings);
  await signIn(page, "aliya@tamyz.example", "/b2b/bookings");
  await page.goto(FEED);
  await page.getByTestId("control-confirm").click();
  await page.getByTestId("control-switch-on").click();
  const radios = page.getByTestId("control-week-row").getByRole("radio");
  await radios.first().waitFor();
  // The last ten characters of the test id are the day, written as year, month and day with
  // hyphens.
  const days = await radios.evaluateAll((all) => all.map(({ dataset }) => dataset.testid.slice(-10)));
  for (const day of days) await fillDay(url, day);
  // The findings were added behind the page's back, so it has to load them anew.
  await page.reload();

  const choices = [];
  for (const day of days) {
    const choose = () => page.getByTestId(`control-day-${day}`).click();
    // The selector names the day, so findings of the day shown before cannot end the wait early.
    choices.push(await timeUntil(page, "click", `[data-testid=control-open-bench-${day}-0]`, choose));
  }
  report("control: choosing a day shows its findings", Math.round(median(choices)), 200, " ms");

  await page.getByTestId("reports-find").click();
  const field = page.getByTestId("reports-find-input");
  const letters = [];
  let typed = "";
  // `typed` grows with the field: after the second letter the wait is for an input whose value is
  // "ch".
  for (const letter of "check1860") {
    typed += letter;
    letters.push(await timeUntil(page, "keydown", `input[value="${typed}"]`, () => field.press(letter)));
  }
  report("control: a letter stands in the search field", Math.round(median(letters)), 200, " ms");

  // Installed before the page is opened again, so that the poll's timers run on the clock that is
  // moved below.
  await page.clock.install();
  await page.goto(FEED);
  await page.getByTestId("control-findings").waitFor();
  // The wait for the answer starts before the clock moves; the other way round, a quick answer
  // could be missed.
  const keys = await keysDrawnBy(page, () =>
    Promise.all([page.waitForResponse(/\/control\/feed/), page.clock.runFor(60_000)]),
  );
  const cards = keys.filter((key) => key.startsWith("bench-"));
  report("control: finding cards drawn by a poll without news", cards.length, 0);

  await close();
  await fetch(`${url}/sandbox/reset`, { method: "POST" });
}
