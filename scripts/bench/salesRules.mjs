/*
 * Counts how many list rows and dish chips are drawn again when one letter is typed into a new
 * record's form. One signed-in page serves all three tabs in turn.
 */
import { openPage, report, signIn } from "./browser.mjs";
import { longMenu } from "./dishes.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000001";

/** What a first letter in a new record's form draws of the lists around it, with a long menu. */
export async function benchSalesRules(browser, url) {
  const { page, close } = await openPage(browser, { baseURL: url, viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(120_000);
  // Init scripts run only in documents loaded later, so this comes before the sign-in.
  await page.addInitScript(watchDrawings);
  await page.route("**/till/menu", longMenu);
  await signIn(page, "aliya@tamyz.example", `/b2b/till?placeId=${PLACE}`);
  const labelled = (label) => page.getByRole("tabpanel").locator(`[aria-label="${label}"]`).first();

  // After the tab and the field to type in come the labels to press, in order.
  for (const [tab, field, ...presses] of [
    ["service", "Название в кассе", "Добавить способ оплаты"],
    ["promos", "Название", "Новая акция", "Блюда", "Блюдо 399"],
    ["loyalty", "Название группы", "Добавить группу"],
  ]) {
    await page.getByTestId(`till-tab-${tab}`).click();
    for (const label of presses) await labelled(label).click();
    // Focus comes before the counted run, so only the typing is inside it.
    await labelled(field).focus();
    const keys = await keysDrawnBy(page, () => page.keyboard.type("1"));
    const rows = keys.filter((key) => /^(dish-\d+|[\da-f-]{36})$/.test(key));
    report(`sales rules: rows and dish chips drawn by a letter, ${tab}`, rows.length, 0);
  }
  await close();
}
