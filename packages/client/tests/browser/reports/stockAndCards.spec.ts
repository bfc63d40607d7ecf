/*
 * Drives the analytics pages in a browser against the sandbox: the stock tab with its reports,
 * price changes and deliveries, and the cards of dishes, staff, products and suppliers that names
 * and the search lead to. Each test signs in at an address and then works through test ids that
 * share one prefix. Three tests read a till or menu page first, change something from the reports
 * and come back, so they fail if that page still shows its earlier answer. Expected names, sums
 * and dates come from the sandbox's demo data and must change along with it.
 */
import type { Page } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { tillMenu } from "../../../../sandbox/till/catalogue/tillMenu";
import { dishId } from "../../../../sandbox/venue/content/demoMenus";
import { expect, expectSound, signIn, test } from "../fixture";

const OWNER = "aliya@tamyz.example";
const REPORTS = "/b2b/analytics";
const STOCK = `${REPORTS}?tab=stock`;
const KEBAB = dishId(21);
const DISH = `${REPORTS}?tab=sales&view=dish&id=${KEBAB}`;
/**
 * Both ends count, so this is seven days. One step earlier gives 4 to 10 March, which the staff
 * card's address is checked for below.
 */
const WEEK = "from=2026-03-11&to=2026-03-17";

const by = (page: Page, id: string) => page.getByTestId(`analytics-${id}`);
const title = (page: Page) => page.getByRole("heading", { level: 1 });
/**
 * The same name may stand on several buttons of a page. Playwright refuses to click a locator with
 * more than one match, hence the first.
 */
const openCard = (page: Page, name: string) =>
  page
    .getByRole("button", { name: `${name}: открыть карточку` })
    .first()
    .click();

/**
 * Goes by the cabinet's own link instead of page.goto, which would load the app afresh and drop
 * what it had already read. The tests about pages "read before" depend on that.
 */
async function backToReports(page: Page, tab: string) {
  await page.getByTestId("vorodaze-nav-analytics").click();
  await by(page, `tab-${tab}`).click();
}

test("the stock tab opens its three reports and takes the focus back", async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await signIn(page, OWNER, STOCK);
  await expect(by(page, "order-line")).toHaveText("4 продукта у 2 поставщиков");
  await expectSound(page);
  // The opener and the report are named apart because the first report is opened from another
  // button. Coming back from it still puts the focus on report-products, not on stock-all.
  for (const [opener, report, text] of [
    ["stock-all", "products", "Продуктов на складе на "],
    ["report-suppliers", "suppliers", "заказать: 121 800 ₸"],
    ["report-cost", "cost", "Всего списано: 11 000 ₸"],
  ] as const) {
    await by(page, opener).click();
    await expect(by(page, "report-page")).toContainText(text);
    await expectSound(page);
    await by(page, "back").click();
    await expect(by(page, `report-${report}`)).toBeFocused();
  }
});

test("a price set from the stock stands in the till's menu, which was read before", async ({ page, sandbox }) => {
  // A locator is looked up anew at each use, so this one serves both before the trip to the
  // reports and after it.
  const row = page.getByTestId("till-dish").filter({ hasText: "Шашлык из баранины" });
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, OWNER, "/b2b/till");
  await page.getByTestId("till-tab-menu").click();
  await expect(row).toContainText("3 400");
  await backToReports(page, "stock");

  // One conflict only: the first confirmation is refused, and the second, pressed with nothing
  // else changed, goes through.
  await sandbox.fault({ path: `/api/v1/b2b/places/${FIRST_PLACE}/till/menu/items/${KEBAB}`, times: 1, status: 409 });
  await by(page, `price-${KEBAB}`).click();
  // The two shares fit one unchanged cost: 38% of 3 400 is about 1 292, and 1 292 of 4 200 is
  // about 31%.
  await expect(by(page, "price")).toContainText("с 38% к 31%");
  await by(page, "price-confirm").click();
  await expect(by(page, "price-failed")).toContainText("Кто-то изменил это раньше вас");
  await expectSound(page);
  await by(page, "price-confirm").click();
  await expect(by(page, "prices")).not.toContainText("Шашлык из баранины");
  await expect(by(page, "price-done")).toContainText("теперь стоит 4 200 ₸");
  await by(page, "price-ok").click();
  // The sandbox is asked as well as the screen. It keeps prices in hundredths, so 4 200 ₸ is 420
  // 000.
  expect(tillMenu(sandbox.world, FIRST_PLACE).items.find(({ item_id }) => item_id === KEBAB)?.price_minor).toBe(
    420_000,
  );

  await page.goBack();
  await page.getByTestId("till-tab-menu").click();
  await expect(row).toContainText("4 200");
});

test("a delivery raises the balance in the till's stock, which was read before", async ({ page }) => {
  await signIn(page, OWNER, "/b2b/till");
  await page.getByTestId("till-tab-stock").click();
  // The word boundary keeps a larger balance such as 14,643 from matching. The delivery adds 22
  // kg, so 4,643 becomes 26,643.
  await expect(page.getByText(/\b4,643/).first()).toBeVisible();
  await backToReports(page, "stock");
  for (const id of ["order-open", "order-arrived-1", "receive-confirm", "receive-ok", "sheet-close"]) {
    // The page's clock has to move between presses, or the next one would count as a double tap.
    await page.clock.runFor(500);
    await by(page, id).click();
  }
  await page.goBack();
  await page.getByTestId("till-tab-stock").click();
  await expect(page.getByText(/26,643/).first()).toBeVisible();
});

test("a dish stopped on its card is stopped in the menu editor, which was read before", async ({ page }) => {
  const onSale = page.getByRole("switch", { name: "Сорпа с бараниной" });
  await signIn(page, OWNER, "/b2b/menu");
  await expect(onSale).toBeChecked();
  await backToReports(page, "stock");
  await openCard(page, "Сорпа с бараниной");
  await by(page, "dish-stop").click();
  await by(page, "stop-confirm").click();
  await expect(by(page, "dish-stopped")).toBeVisible();
  await expect(by(page, "dish-stop")).toBeHidden();
  await by(page, "stop-ok").click();
  await page.getByTestId("vorodaze-nav-menu").click();
  await expect(onSale).not.toBeChecked();
});

test("names lead from card to card, and the period goes along", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER, `${DISH}&${WEEK}`);
  await expect(by(page, "dish-sold")).toContainText("76 порций");
  await expect(by(page, "dish-peak")).toHaveText("Чаще всего с 19:00 до 22:00");
  await page.getByRole("button", { name: /^Суббота, 14 марта/ }).click();
  await expect(by(page, "dish-chart-point")).toContainText("14 марта");
  await expectSound(page);
  await by(page, "period-earlier").click();
  // The chosen day belonged to the week just left, so no date may remain chosen after the step
  // back.
  await expect(by(page, "dish-chart-point")).not.toContainText("марта");

  await openCard(page, "Алишер Юсупов");
  await expect(page).toHaveURL(/view=staff.*from=2026-03-04&to=2026-03-10/);
  await expect(by(page, "staff-shift-1")).toContainText("Смена");
  await expectSound(page);
  await page.keyboard.press("Escape");

  await openCard(page, "Баранина");
  await expect(by(page, "product-card")).toContainText("Пока хватает");
  // Unlike the staff card, the product card has no period in its address.
  await expect(page).not.toHaveURL(/from=/);
  await page.getByRole("button", { name: /^14 марта: / }).click();
  await expect(by(page, "product-usage")).toContainText("14 марта: ");
  await expectSound(page);

  await openCard(page, "Мясной двор «Жайляу»");
  await expect(by(page, "supplier-order-1")).toContainText("22 кг");
  await expectSound(page);
  // After a reload only the address can tell which card was open.
  await page.reload();
  await expect(title(page)).toHaveText("Мясной двор «Жайляу»");
});

test("the search opens each kind of card", async ({ page }) => {
  await signIn(page, OWNER, `${REPORTS}?view=find`);
  for (const [text, card] of [
    ["Люля", "dish"],
    ["Алишер", "staff"],
    ["Томаты", "product"],
    ["Жайляу", "supplier"],
  ] as const) {
    await page.getByTestId("reports-find-input").fill(text);
    await expect(page.getByTestId("reports-find-top")).toContainText(text);
    await page.getByTestId("reports-find-open").click();
    await by(page, `${card}-card`).waitFor();
    await expect(title(page)).toContainText(text);
    // Back has to lead to the search again, since the next round types into the same field.
    await by(page, "back").click();
  }
});

test("the accountant reads the stock and the cards, without names of staff or anything to change", async ({ page }) => {
  await signIn(page, "olga@tamyz.example", STOCK);
  // Waiting for the prices comes first: a count of zero would also hold on a page that has not
  // loaded yet. The waits before the later checks for hidden things serve the same end.
  await expect(by(page, "prices")).toContainText("цена 4 200 ₸ вернёт");
  await expect(page.getByRole("button", { name: /^(Поставить|Заказать)/ })).toHaveCount(0);
  await openCard(page, "Конина");
  await by(page, "product-order").waitFor();
  await expect(by(page, "product-order-open")).toBeHidden();
  await openCard(page, "Мясной двор «Жайляу»");
  await by(page, "supplier-items").waitFor();
  await expect(by(page, "supplier-order")).toBeHidden();
  await page.goto(DISH);
  await by(page, "dish-recipe").waitFor();
  await expect(by(page, "dish-sellers").or(by(page, "dish-stop"))).toHaveCount(0);
});

test("without the stock, its pages say so and ask for nothing", async ({ page, sandbox }) => {
  await sandbox.act("features", { stock: false });
  await signIn(page, OWNER, `${STOCK}&view=cost`);
  await by(page, "stock-off").waitFor();
  // The product id is made up. The notice about the stock being off must come before any attempt
  // to look it up.
  await page.goto(`${STOCK}&view=product&id=old`);
  await by(page, "stock-off").waitFor();
  await expectSound(page);
  // The sandbox's request log proves that the pages did not ask and then hide a refusal.
  expect((await sandbox.requests()).filter(({ path }) => path.includes("/analytics/stock"))).toEqual([]);
});
