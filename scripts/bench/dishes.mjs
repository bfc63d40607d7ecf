/*
 * Measures the till's menu tab with 400 dishes, which are made by rewriting the server's answer on
 * its way to the page. One page counts the rows drawn when a form opens and when a letter is typed
 * in it; a second, slowed page times opening a form and typing in the search. The counting hook is
 * left out of the timed page, so its work does not add to the times.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";
import { timeTo } from "./timeTo.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000001";
const DISHES = 400;
const TRIES = 5;

/** The first venue's menu, its dishes repeated under new names. The sandbox's own stays as it is for the other benches. */
export async function longMenu(route) {
  // Dishes are taken in a circle: with 7 in the real menu, `dish-9` is a copy of the one at index
  // 2. Every 20 share a section, so index 45 falls into section 2 and 400 dishes make 20 sections.
  const menu = await (await route.fetch()).json();
  const items = Array.from({ length: DISHES }, (_, index) => ({
    ...menu.items[index % menu.items.length],
    item_id: `dish-${index}`,
    name: `Блюдо ${index}`,
    section: `Раздел ${Math.floor(index / 20)}`,
  }));
  await route.fulfill({ json: { ...menu, items } });
}

async function openDishes(browser, url, { slow, watched }) {
  const { page, close } = await openPage(browser, { baseURL: url, slow, viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(120_000);
  if (watched) await page.addInitScript(watchDrawings);
  // Set before the sign-in, which leads straight to the till and its first menu request.
  await page.route("**/till/menu", longMenu);
  await signIn(page, "aliya@tamyz.example", `/b2b/till?placeId=${PLACE}`);
  await page.getByTestId("till-tab-menu").click();
  const labelled = (label) => page.locator(`[aria-label="${label}"]`);
  // The last dish proves that the whole list is there. It may lie far below the view, so being
  // attached is enough.
  await labelled(`Изменить: Блюдо ${DISHES - 1}`).waitFor({ state: "attached" });
  return { page, close, labelled };
}

async function benchDrawings(browser, url) {
  const { page, close, labelled } = await openDishes(browser, url, { watched: true });
  // `dish-2` is the row whose form is open, so its own drawings are not counted.
  const otherRowsDrawn = async (run) =>
    (await keysDrawnBy(page, run)).filter((key) => key.startsWith("dish-") && key !== "dish-2").length;
  const opening = await otherRowsDrawn(() => labelled("Изменить: Блюдо 2").click());
  report("dishes: other rows drawn when a form opens", opening, 0);
  await labelled("Время приготовления, мин").focus();
  report("dishes: other rows drawn by a letter in a form", await otherRowsDrawn(() => page.keyboard.type("1")), 0);
  await close();
}

async function benchTimes(browser, url) {
  const { page, close, labelled } = await openDishes(browser, url, { slow: true });
  const openings = [];
  for (let n = 1; n <= TRIES; n += 1) {
    // Opens dishes 70, 140 and so on to 350, spread over the list and all below 400.
    const link = labelled(`Изменить: Блюдо ${n * 70}`);
    await link.scrollIntoViewIfNeeded();
    openings.push(await timeTo(page, "click", '[aria-label="Время приготовления, мин"]', () => link.click()));
    // Closes the form, or the next timing would find its field at once.
    await labelled("Отменить").click();
  }
  report("dishes: a dish's form opens", Math.round(median(openings)), 150, " ms");

  await labelled("Найти блюдо").focus();
  const letters = [];
  let typed = "";
  for (const letter of "до 12") {
    typed += letter;
    letters.push(await timeTo(page, "input", `input[value="${typed}"]`, () => page.keyboard.type(letter)));
  }
  // The slowest letter is judged, not the median, so a single slow one is enough to miss the
  // limit.
  report("dishes: a letter stands in the search", Math.round(Math.max(...letters)), 200, " ms");
  await close();
}

/** The till's menu of a large restaurant. */
export async function benchDishes(browser, url) {
  await benchDrawings(browser, url);
  await benchTimes(browser, url);
}
