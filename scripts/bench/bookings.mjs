/*
 * Measures how the bookings inbox behaves in a real browser when its venue holds 500 bookings. The
 * venue is filled once through a sandbox act, and the fill must come first, because opening the
 * inbox waits until its filter shows the full count. Three benches then run in turn, each opening
 * pages of its own: cards drawn by polls, time from a press to its effect, and the longest task
 * during scrolling. Their figures go to `report`, which compares them with a limit. The polls
 * bench changes one booking on the server, and that change is still there for the two after it.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { drawings, watchDrawings } from "./drawings.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000003"; // has no bookings of its own
const COUNT = 500;
const PRESSES = 9;
const SCROLL_MS = 4_000; // fits between two polls
const CARD = 20; // components at the least; the view around a card is drawn with the list
const PHONE = { width: 390, height: 800 };
const DESKTOP = { width: 1280, height: 800 };

/**
 * Throws with the act's name, status and body text when the server refuses, so that no bench goes
 * on with a venue that was not filled or changed.
 */
async function act(url, name, body) {
  const headers = { "Content-Type": "application/json" };
  const answer = await fetch(`${url}/sandbox/acts/${name}`, { method: "POST", headers, body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(`${name}: ${answer.status} ${await answer.text()}`);
}

/** The inbox with all bookings loaded, at its top. */
async function openInbox(browser, url, options, prepare = async () => {}) {
  const { page, close } = await openPage(browser, { baseURL: url, ...options });
  // Runs before the sign-in because an init script only reaches documents that are loaded after it
  // was added.
  await prepare(page);
  await signIn(page, "marat@meiram.example", `/b2b/bookings?placeId=${PLACE}`);
  const more = page.getByTestId("bookings-more");
  // The filter's label carries the count in brackets, so "(500)" is the sign that the last page
  // has come. A click that finds the button gone fails after two seconds and is ignored, and the
  // label is read again.
  const all = page.getByTestId("bookings-filter-all");
  await more.waitFor();
  // The button is gone as soon as the last page has come.
  while (!(await all.innerText()).includes(`(${COUNT})`)) await more.click({ timeout: 2_000 }).catch(() => {});
  // Leaves the list on the pending bookings; a caller that needs the long list calls `showAll`.
  await page.getByTestId("bookings-filter-pending").click();
  return { page, close, showAll: () => all.click() };
}

/** Waits until a poll has ended, so that `run` has the time until the next one for itself. */
async function betweenPolls(page, run) {
  const isRead = (request) => request.url().includes("/bookings");
  // One poll may send several requests. A finished one ends the poll only if no other starts
  // within 1.5 seconds: the wait then times out, `catch` turns that into null and the loop stops.
  do await page.waitForEvent("requestfinished", { predicate: isRead, timeout: 60_000 });
  while (await page.waitForRequest(isRead, { timeout: 1_500 }).catch(() => null));
  let disturbed = false;
  const onRequest = (request) => {
    disturbed ||= isRead(request);
  };
  page.on("request", onRequest);
  const result = await run();
  page.off("request", onRequest);
  // A read that began during `run` spoils its result, so the whole wait and `run` are repeated.
  // `run` must therefore bear being called more than once.
  return disturbed ? betweenPolls(page, run) : result;
}

/** From the press to the frame that shows its effect, in milliseconds. */
async function timePress(page, button, effect) {
  // Done before the listener is set, so that scrolling is no part of the measured time.
  await button.scrollIntoViewIfNeeded();
  await page.evaluate((selector) => {
    // The promise is kept on `window` and not returned, since `evaluate` would otherwise wait for
    // a press that has not been made yet. The last `evaluate` picks it up after the click.
    window.__effect = new Promise((resolve) => {
      const onPress = ({ timeStamp }) => {
        const look = () => {
          if (!document.querySelector(selector)) return requestAnimationFrame(look);
          requestAnimationFrame(() => resolve(performance.now() - timeStamp));
        };
        // The first look happens in the capture phase, before the button's own handlers. An effect
        // left over from an earlier press would be found here at once and give a time far too
        // short.
        look();
      };
      addEventListener("click", onPress, { capture: true, once: true });
    });
  }, effect);
  await button.click();
  return page.evaluate(() => window.__effect);
}

async function benchPresses(browser, url) {
  const { page, close } = await openInbox(browser, url, { slow: true, viewport: PHONE });
  // `effect` is the selector that proves the press worked, `leave` the label of the button that
  // closes it. The decline pattern allows no further hyphen: `booking-decline-AB12` matches,
  // `booking-decline-send-AB12` does not, so the sending button is never taken for the first one.
  const actions = [
    {
      name: "decline",
      button: /^booking-decline-[^-]+$/,
      effect: "[data-testid^=booking-decline-send]",
      leave: "Отмена",
    },
    { name: "confirm", button: /^booking-accept-/, effect: "[data-testid=table-assignment]", leave: "Закрыть" },
  ];
  for (const { name, button, effect, leave } of actions) {
    const times = [];
    for (let press = 0; press < PRESSES; press += 1) {
      times.push(await timePress(page, page.getByTestId(button).first(), effect));
      // The effect has to go before the next press, or the next timing would find it already in
      // place.
      await page.getByRole("button", { name: leave }).first().click();
    }
    report(`bookings: a press on "${name}" shows its effect`, Math.round(median(times)), 200, " ms");
  }
  await close();
}

/** The longest task while somebody scrolls down and up again. */
async function scroll(page) {
  await page.evaluate(() => {
    window.__tasks = [];
    window.__observer = new PerformanceObserver((list) => {
      window.__tasks.push(...list.getEntries().map(({ duration }) => duration));
    });
    // The browser lists only tasks longer than 50 ms here. With none listed the result is 0, and
    // any listed one is above the limit of 50 that the caller reports against.
    window.__observer.observe({ type: "longtask" });
  });
  // Wheel events go to whatever lies under the pointer, so it is first put over the list; 195 is
  // the middle of the phone's width.
  await page.mouse.move(195, 600);
  const start = Date.now();
  // Direction follows the time passed and not the number of steps: two seconds down, two seconds
  // up, however slowly the page answers.
  for (let time = 0; time < SCROLL_MS; time = Date.now() - start) {
    await page.mouse.wheel(0, time < SCROLL_MS / 2 ? 300 : -300);
    await page.waitForTimeout(16);
  }
  return page.evaluate(() => {
    window.__observer.disconnect();
    return Math.max(0, ...window.__tasks);
  });
}

async function benchScrolling(browser, url) {
  for (const viewport of [PHONE, DESKTOP]) {
    const { page, close, showAll } = await openInbox(browser, url, { slow: true, viewport });
    await showAll();
    const task = await betweenPolls(page, () => scroll(page));
    report(`bookings: longest task while scrolling, ${viewport.width} wide`, task, 50, " ms");
    await close();
  }
}

async function benchPolls(browser, url) {
  const { page, close } = await openInbox(browser, url, { viewport: PHONE }, async (page) => {
    await page.addInitScript(watchDrawings);
    await page.clock.install();
  });
  const stored = (await (await fetch(`${url}/sandbox/bookings`)).json()).map(({ booking }) => booking);
  /** The codes of the bookings whose cards were drawn by a poll of all pages. */
  const poll = async () => {
    // Throws away what was counted so far, so the second call returns this poll's drawings alone.
    await drawings(page);
    await page.clock.runFor(8_000);
    // The page's clock is moved by hand, but the server's answers need real time to arrive and be
    // drawn.
    await page.waitForTimeout(2_000);
    const { keys } = await drawings(page);
    return stored.filter(({ id }) => keys[id] >= CARD).map(({ code }) => code);
  };
  // The result is dropped: drawings left over from opening the page fall into this poll and not
  // into the measured one.
  await poll();
  report("bookings: cards drawn by a poll without news", (await poll()).length, 0);

  const [shown] = await page.getByTestId(/^booking-card-/).all();
  const testId = await shown.getAttribute("data-testid");
  const changed = stored.find(({ code }) => testId.endsWith(code));
  // Changed on the server only, so the page can learn of it through its next poll.
  await act(url, "guest", { booking_id: changed.id, action: "approach" });
  const drawn = await poll();
  // Without this check a poll that drew nothing would report 0 and pass the limit of 1.
  if (!drawn.includes(changed.code)) throw new Error("The changed booking was not drawn");
  report("bookings: cards drawn by a poll with one changed booking", drawn.length, 1);
  await close();
}

/** The inbox of a busy venue. */
export async function benchBookings(browser, url) {
  await act(url, "fill", { place_id: PLACE, count: COUNT, open: 40 });
  await benchPolls(browser, url);
  await benchPresses(browser, url);
  await benchScrolling(browser, url);
}
