/*
 * Checks that the staff console stays out of the way: its code is not loaded by other pages, a
 * letter typed in one review's note does not draw the other cards, and an idle console neither
 * draws nor asks the server. It fills the queue, signs in, visits ordinary pages and only then
 * opens the console, because the first check needs a page that has not been there. Drawings come
 * from the hook installed before sign-in, requests from one list that a listener fills throughout.
 */
import { openPage, PASSWORD, report, signIn } from "./browser.mjs";
import { drawings, watchDrawings } from "./drawings.mjs";

const QUEUE = 50;
const MARK = "X-Manage-CSRF-Token"; // stands in the console's code only

const isCard = (key) => /^(review|reply):/.test(key);

async function openMode(page, session) {
  // A virtual authenticator answers the key prompts without a person. It has to exist before the
  // enrolment steps below ask for a key.
  await session.send("WebAuthn.enable");
  await session.send("WebAuthn.addVirtualAuthenticator", {
    options: { protocol: "ctap2", transport: "internal", hasUserVerification: true, isUserVerified: true },
  });
  await page.getByTestId("manage-entry").click();
  await page.getByTestId("manage-enroll-code").fill("ABCDE-FGH0J-KMNPQ-RSTVW");
  await page.getByTestId("manage-enroll-password").fill(PASSWORD);
  await page.getByTestId("manage-enroll-name").fill("Bench");
  await page.getByTestId("manage-enroll-continue").click();
  await page.getByTestId("manage-enroll-create").click();
  await page.getByTestId("manage-open-password").fill(PASSWORD);
  await page.getByTestId("manage-open-continue").click();
  await page.getByTestId("manage-open-key").click();
}

/** The staff console with a full queue of reviews. */
export async function benchConsole(browser, url) {
  const body = JSON.stringify({ waiting: true, text: "Вкусно и быстро, придём ещё." });
  for (let count = 0; count < QUEUE; count += 1) await fetch(`${url}/sandbox/acts/review`, { method: "POST", body });
  const { page, session, close } = await openPage(browser, { baseURL: url, viewport: { width: 1280, height: 800 } });
  await page.addInitScript(watchDrawings);
  await page.clock.install();
  const asked = [];
  page.on("request", (request) => asked.push(request.url()));
  // Fetches the scripts the page has asked for once more and counts those whose text contains the
  // marker.
  const withConsoleCode = async () => {
    const scripts = asked.filter((address) => address.endsWith(".js"));
    const texts = await Promise.all(scripts.map(async (address) => (await fetch(address)).text()));
    return texts.filter((text) => text.includes(MARK)).length;
  };

  await signIn(page, "support@tavo.example", "/b2b/bookings");
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await page.waitForTimeout(1_000);
  report("console: its scripts loaded by other pages", await withConsoleCode(), 0);
  await openMode(page, session);
  // Proves that the marker can be found at all; without this, the zero reported above would also
  // come from a marker that no longer occurs.
  if ((await withConsoleCode()) === 0) throw new Error("The console's code was not recognised");

  await page.getByTestId("manage-tab-reviews").click();
  // `nth` counts from zero, so this is the fiftieth button, and waiting for it also waits for the
  // full queue.
  await page
    .getByTestId(/^manage-review-reject-open-/)
    .nth(QUEUE - 1)
    .click();
  const note = page.getByTestId(/^manage-review-reject-.*-note$/);
  await note.focus();
  const drawnBy = async (run) => {
    await page.waitForTimeout(1_000);
    await drawings(page);
    // Emptied in place because the request listener and the filters below hold this same array.
    asked.length = 0;
    await run();
    await page.waitForTimeout(1_000);
    return Object.keys((await drawings(page)).keys);
  };
  const cards = (await drawnBy(() => note.press("a"))).filter(isCard);
  if (cards.length === 0) throw new Error("The typed letter was not drawn");
  // The card being typed in is drawn rightly, so one is taken off: one card drawn reports 0, three
  // report 2.
  report("console: other cards drawn by a letter in a note", cards.length - 1, 0);

  // Two minutes pass on the page's clock, so timers fire without the bench waiting that long.
  const idle = await drawnBy(() => page.clock.runFor(120_000));
  report("console: drawings in two idle minutes", idle.filter((key) => /^(manage|review|reply):/.test(key)).length, 0);
  report("console: requests in two idle minutes", asked.filter((address) => address.includes("/manage/")).length, 0);
  await close();
}
