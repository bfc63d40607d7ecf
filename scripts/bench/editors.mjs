/*
 * Measures the menu editor with 400 dishes, filled once on the server before any page opens. On a
 * desktop page it counts the cards drawn by typing in the dish sheet; then, on a slowed processor
 * and in both widths, it times a search letter, opening a dish and closing it. Each timing arms a
 * listener in the page, causes the event and reads the promise left on `window`. Rounds depend on
 * being undone: the search is emptied and the sheet closed before the next one.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { drawings, watchDrawings } from "./drawings.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000009";
const ROUNDS = 7;
const VIEWPORTS = [
  { width: 390, height: 800 },
  { width: 1280, height: 800 },
];

async function openMenu(browser, url, options, script) {
  const { page, close } = await openPage(browser, { baseURL: url, ...options });
  // Added before the sign-in loads the first document, since the counting hook must be there
  // before React starts.
  if (script) await page.addInitScript(script);
  await signIn(page, "marat@meiram.example", `/b2b/menu?placeId=${PLACE}`);
  await page
    .getByTestId(/^dish-edit-/)
    .first()
    .waitFor();
  await page.waitForLoadState("networkidle");
  return { page, close };
}

/** From the event to the frame after the one in which `selector` is found, or is gone, in milliseconds. */
async function timeEffect(page, event, selector, present, cause) {
  await page.evaluate(
    ([event, selector, present]) => {
      window.__effect = new Promise((resolve) => {
        const start = ({ timeStamp }) => {
          const look = () => {
            // Works both ways: with `present` true it waits for the element to appear, with false
            // for it to go.
            if (Boolean(document.querySelector(selector)) !== present) return requestAnimationFrame(look);
            requestAnimationFrame(() => resolve(performance.now() - timeStamp));
          };
          // The listener runs before the page's own handlers, so the first look is put off to the
          // next frame.
          requestAnimationFrame(look);
        };
        addEventListener(event, start, { capture: true, once: true });
      });
    },
    [event, selector, present],
  );
  // Called once the listener is in place. Its event is the one measured, because the listener
  // hears a single event and is then removed.
  await cause();
  return page.evaluate(() => window.__effect);
}

async function benchTyping(browser, url) {
  const { page, close } = await openMenu(browser, url, { viewport: VIEWPORTS[1] }, watchDrawings);
  await page
    .getByTestId(/^dish-edit-/)
    .first()
    .click();
  await page.getByTestId("dish-name").click();
  await page.waitForTimeout(1_000);
  // Drops what opening the sheet has drawn, so that the next call returns the two letters'
  // drawings only.
  await drawings(page);
  await page.getByTestId("dish-name").pressSequentially("ая");
  // The menu's cards stand under dish ids with this beginning; other list keys are left out.
  const cards = Object.keys((await drawings(page)).keys).filter((key) => key.startsWith("d15a0000"));
  if (cards.length === 0) throw new Error("The edited dish's own card was not drawn");
  // The edited dish's own card may be drawn, so it is taken off the count.
  report("editors: other cards drawn by letters in the dish sheet", cards.length - 1, 0);
  await close();
}

async function benchEffects(browser, url, viewport) {
  const { page, close } = await openMenu(browser, url, { slow: true, viewport });
  const [search, edit] = [page.getByTestId("menu-search"), page.getByTestId(/^dish-edit-/).first()];
  // `edit` looks for the first button anew at each use. The selector is fixed here instead, so it
  // keeps meaning the dish that stood first at the start, also while the search shows others.
  const firstCard = `[data-testid="${await edit.getAttribute("data-testid")}"]`;
  const sheet = "[data-testid=dish-sheet]";
  const times = { "a letter in the search": [], "opening a dish": [], "closing it": [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    // The first dish has no such letter, so the search puts other cards in its place.
    times["a letter in the search"].push(await timeEffect(page, "keydown", firstCard, false, () => search.press("5")));
    // Brings the first dish back, both for the click that follows and for the next round's search.
    await search.fill("");
    times["opening a dish"].push(await timeEffect(page, "click", sheet, true, () => edit.click()));
    // The price differs in each round, from 5000 to 5006, so closing the sheet comes after a real
    // change every time.
    await page.getByTestId("dish-price").fill(String(5000 + round));
    times["closing it"].push(
      await timeEffect(page, "click", sheet, false, () => page.getByTestId("dish-done").click()),
    );
  }
  for (const [name, measured] of Object.entries(times)) {
    report(`editors: ${name}, ${viewport.width} wide`, Math.round(median(measured)), 200, " ms");
  }
  await close();
}

/** A menu of 400 dishes in 25 sections. */
export async function benchEditors(browser, url) {
  const body = JSON.stringify({ place_id: PLACE, sections: 25, dishes: 16 });
  // The venue is filled before the first page opens, and a refusal stops the bench instead of
  // letting it measure a short menu.
  const filled = await fetch(`${url}/sandbox/acts/fill-menu`, { method: "POST", body });
  if (!filled.ok) throw new Error(`fill-menu: ${await filled.text()}`);
  await benchTyping(browser, url);
  for (const viewport of VIEWPORTS) await benchEffects(browser, url, viewport);
}
