/*
 * Fills a place's stock through the sandbox, then measures its tab in two separate pages. The
 * watched page counts the rows and lines drawn when a form opens or a letter is typed; the slow
 * page times the same kinds of action, so the watching script adds nothing to the times. Both open
 * through openStock, which answers the dish costs from a fixed list.
 */
import { median, openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";
import { timeTo } from "./timeTo.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000003"; // has a till and an empty stock
const ITEMS = 500;
const DISHES = 400;
const LINES = 100;
const TRIES = 5;

const dishes = Array.from({ length: DISHES }, (_, index) => ({
  item_id: `dish-${index}`,
  name: `Блюдо ${index}`,
  price_minor: 300_000,
  cost_minor: 90_000,
  food_cost_bp: 3000,
  unpriced: [],
}));

async function openStock(browser, url, { slow, watched }) {
  const { page, close } = await openPage(browser, { baseURL: url, slow, viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(120_000);
  // The watcher and the route must be in place before signIn loads the till, or its first requests
  // and drawings would pass them by.
  if (watched) await page.addInitScript(watchDrawings);
  await page.route("**/stock/costs", (route) => route.fulfill({ json: { dishes } }));
  await signIn(page, "marat@meiram.example", `/b2b/till?placeId=${PLACE}`);
  await page.getByTestId("till-tab-stock").click();
  // The highest number is awaited because text is matched by substring: no other dish name
  // contains "Блюдо 399", while "Блюдо 39" would also match 390 to 399.
  await page.getByText(`Блюдо ${DISHES - 1}`).waitFor();
  const labelled = (label) => page.locator(`[aria-label="${label}"]`);
  return { page, close, labelled };
}

async function benchDrawings(browser, url) {
  const { page, close, labelled } = await openStock(browser, url, { watched: true });
  /** Rows and lines stand under the ids of their records. */
  const recordsDrawnBy = async (run) =>
    (await keysDrawnBy(page, run)).filter((key) => /^(dish-\d+|[\da-f-]{36})$/.test(key)).length;
  const drawnByLetter = async (label) => {
    await labelled(label).focus();
    return recordsDrawnBy(() => page.keyboard.type("1"));
  };
  // The click itself is the counted run here, unlike in drawnByLetter, which focuses the field
  // first and counts only the typing.
  const opening = await recordsDrawnBy(() => labelled("Изменить: Продукт 250").click());
  report("stock: other rows drawn when an item's form opens", opening - 1, 0);
  // The form stands under the id of its own row; a line, and the document around it, under theirs.
  report("stock: other rows drawn by a letter in an item's form", (await drawnByLetter("Название")) - 1, 0);
  await labelled("Приход № 1").click();
  report(
    "stock: other lines drawn by a letter in a document",
    (await drawnByLetter("Количество, кг — Продукт 50")) - 2,
    0,
  );
  await close();
}

async function benchTimes(browser, url) {
  const { page, close, labelled } = await openStock(browser, url, { slow: true });
  const openings = [];
  for (let n = 1; n <= TRIES; n += 1) {
    // Gives items 90, 180, 270, 360 and 450. The highest number, TRIES * 90, has to stay within
    // ITEMS.
    const link = labelled(`Изменить: Продукт ${n * 90}`);
    await link.scrollIntoViewIfNeeded();
    openings.push(await timeTo(page, "click", `input[value="Продукт ${n * 90}"]`, () => link.click()));
  }
  report("stock: an item's form opens", Math.round(median(openings)), 150, " ms");

  await labelled("Новый полуфабрикат").click();
  await labelled("Добавить ингредиент").click();
  await labelled("Найти блюдо").focus();
  const letters = [];
  let typed = "";
  // Each wait is for the whole text so far: "к", "кт", "кт ", "кт 1", "кт 12". The letters
  // therefore go in one by one, each after the last has shown.
  for (const letter of "кт 12") {
    typed += letter;
    letters.push(await timeTo(page, "input", `input[value="${typed}"]`, () => page.keyboard.type(letter)));
  }
  // The slowest letter counts, not the median, so a single late one shows in the result.
  report("stock: a letter stands in the search for an ingredient", Math.round(Math.max(...letters)), 200, " ms");
  await close();
}

/** The stock of a large kitchen. */
export async function benchStock(browser, url) {
  const body = JSON.stringify({ place_id: PLACE, items: ITEMS, lines: LINES });
  await fetch(`${url}/sandbox/acts/fill-stock`, { method: "POST", body });
  await benchDrawings(browser, url);
  await benchTimes(browser, url);
}
