/*
 * Works through the till's menu, add-ons and stock tabs: stations, add-on groups, combos, recipes
 * and prices. Labels come from the app's own Russian copy, while dish and station names are those
 * of the sandbox's demo data. Tests arrange or check the server's side through catalogueOf and
 * tillMenu, and set failures before the press or page load meant to meet them. Many of them also
 * check where the focus lands once a form closes.
 */
import type { Page } from "@playwright/test";
import { demoId, FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { tillMenu } from "../../../../sandbox/till/catalogue/tillMenu";
import { dishId } from "../../../../sandbox/venue/content/demoMenus";
import { addonsCopy } from "../../../till/kit/copy/addonsCopy";
import { commonCopy } from "../../../till/kit/copy/commonCopy";
import { menuCopy } from "../../../till/kit/copy/menu/menuCopy";
import { stockCopy } from "../../../till/kit/copy/stock/stockCopy";
import { tillSetupComboCopy } from "../../../till/kit/copy/tillSetupComboCopy";
import { tillSetupPricesCopy } from "../../../till/menu/prices/tillSetupPricesCopy";
import { button, field } from "../controls";
import { expect, expectSound, test } from "../fixture";
import { openTill, showTab, TILL } from "./openTill";

const c = commonCopy.ru;
const t = menuCopy.ru;
const addons = addonsCopy.ru;
const prices = tillSetupPricesCopy.ru;
const combo = tillSetupComboCopy.ru;
const stock = stockCopy.ru;

/**
 * The exact match keeps out dishes whose names merely contain this one.
 */
const rowOf = (page: Page, name: string) =>
  page.getByTestId("till-dish").filter({ has: page.getByText(name, { exact: true }) });

test("an untouched till gets a kitchen and a bar over a lost answer, then a printer, and a station is switched off", async ({
  page,
  sandbox,
}) => {
  const placeId = demoId("a1c30000", 4);
  const path = `/api/v1/b2b/places/${placeId}/till/stations`;
  await page.setViewportSize({ width: 390, height: 844 });
  await openTill(page, "menu", "marat@meiram.example", placeId);
  const card = page.getByTestId("till-stations");
  await expect(card).toContainText(t.stationsEmpty);
  await expect(button(page, t.sectionStationOf("Супы"))).toBeHidden();

  // The stations are created but the answer is lost, and the read that follows fails as well. The
  // card can only report that it couldn't load.
  await sandbox.fault({ method: "POST", path, times: 1, cut: "after" });
  await sandbox.fault({ method: "GET", path, times: 1, status: 503 });
  await button(card, t.addDefaults).click();
  await expect(card).toContainText(c.loadError);
  await button(card, c.retry).last().click();
  await button(card, c.editOf("Бар")).click();
  // Exactly two stations: the retry read what was there and did not create them a second time.
  expect(catalogueOf(sandbox.world, placeId).stations.map(({ name }) => name)).toEqual(["Кухня", "Бар"]);

  // A port typed by hand is refused. The bare address is accepted and later shown with :9100
  // added.
  await field(page, t.printer).fill("192.168.1.20:9100");
  await expect(card).toContainText(t.printerInvalid);
  await expect(button(card, c.save)).toBeDisabled();
  await field(page, t.printer).fill("192.168.1.20");
  await card.getByRole("checkbox", { name: t.stationActive }).click();
  await expectSound(page);
  await button(card, c.save).click();
  await expect(button(card, c.editOf("Бар"))).toBeFocused();
  await expect(card).toContainText(`${t.stationOff}Бар · ${t.printerLine("192.168.1.20:9100")}`);
});

test("an add-on group is made, put on a dish together with an own price, and stays there when switched off", async ({
  page,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await openTill(page, "addons");
  await button(page, addons.add).click();
  await field(page, addons.name).fill("Прожарка");
  await field(page, addons.option(1)).fill("С корочкой");
  await field(page, addons.priceOf(1)).fill("1 200");
  await button(page, addons.addOption).click();
  // The second option has no name yet, which is enough to block saving.
  await expect(button(page, c.save)).toBeDisabled();
  await field(page, addons.option(2)).fill("Обычная");
  await button(page, c.upOf("Обычная")).click();
  // Having moved from second place to first, the option can't go up any further, so the focus
  // passes to its other button.
  await expect(button(page, c.downOf("Обычная"))).toBeFocused();
  await field(page, addons.min).fill("1");
  await expect(page.getByText("Обязательно: 1 из 2")).toBeVisible();
  await expectSound(page);
  await button(page, c.save).click();
  // The s flag lets the dots run across line breaks, and \s also matches non-breaking spaces in
  // sums. The pattern fixes the order too: the new group between two existing ones, and the option
  // moved up ahead of the priced one.
  await expect(page.getByTestId("till-groups")).toContainText(
    /Молоко.*Прожарка.*обязательно\sОбычная, С корочкой \+1\s200\s₸.*Соус/s,
  );

  await showTab(page, "menu");
  const catchOfDay = rowOf(page, "Улов дня");
  await expect(catchOfDay).toContainText(t.unsellable.no_price);
  await button(page, c.editOf("Улов дня")).click();
  await page.getByRole("radio", { name: "Цех: Мангал" }).click();
  await button(page, t.courseOf(3)).click();
  await field(page, t.cookMinutes).fill("25");
  await button(page, "Прожарка").click();
  await page.getByRole("radio", { name: prices.own }).click();
  await field(page, prices.field).fill("6 500");
  await expectSound(page);
  await button(page, c.save).click();
  await expect(button(page, c.editOf("Улов дня"))).toBeFocused();
  // The dish has no price in the menu, so the till's own 6 500 is what makes it sellable.
  await expect(catchOfDay).toContainText(/6\s500\s₸ · в меню без цены · Мангал · курс 3 · 25 мин\sДобавки: Прожарка/);
  await expect(rowOf(page, "Сет «Рыбный день»")).not.toContainText(combo.unsellable);

  await showTab(page, "addons");
  await button(page, c.editOf("Прожарка")).click();
  await page.getByRole("checkbox", { name: addons.active }).click();
  await button(page, c.save).click();
  await expect(page.getByText(addons.offLine)).toBeVisible();
  await showTab(page, "menu");
  // Switching the group off does not take it from the dish; the row says that it is off.
  await expect(catchOfDay).toContainText(t.groupOff("Прожарка"));
});

test("a dish becomes a combo, and its form outlives a search that doesn't find it", async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openTill(page, "menu");
  await button(page, c.editOf("Ассорти из конины")).click();
  await button(page, combo.make).click();
  await expect(page.getByText(combo.invalid)).toBeVisible();
  await button(page, combo.addSlot).click();
  await field(page, combo.search(2)).fill("суп");
  await field(page, combo.search(3)).fill("шашлык");
  await expect(page.getByText(combo.noMatch)).toBeVisible();
  // Removing the first slot renumbers the rest, and they keep their searches. The slot searched
  // for "суп" is now 1, so soups can be added to it at once, and the former third is now 2.
  await button(page, combo.removeSlot(1)).click();
  await button(page, combo.addToOf("Чечевичный суп", 1)).click();
  await button(page, combo.addToOf("Тыквенный крем-суп", 1)).click();
  // Added second, this soup is made the first choice, which is why the saved row names it before
  // the other.
  await button(page, combo.firstOf("Тыквенный крем-суп", 1)).click();
  await field(page, combo.search(2)).fill("айран");
  await button(page, combo.addToOf("Айран", 2)).click();

  // The open form must stay although its dish no longer matches the search. Once saved it closes,
  // and the list is empty as the search demands.
  await field(page, t.search).fill("пицца");
  await expect(page.getByText(t.nothingFound)).toBeVisible();
  // A combo can't carry add-ons: choosing one blocks saving, and a second press removes it again.
  await button(page, "Соус").click();
  await expect(page.getByText(combo.addons)).toBeVisible();
  await expect(button(page, c.save)).toBeDisabled();
  await button(page, "Соус").click();
  await expectSound(page);
  await button(page, c.save).click();
  await expect(page.getByTestId("till-dish")).toHaveCount(0);
  // Typed in capitals to show that the search ignores case.
  await field(page, t.search).fill("АССОРТИ");
  await expect(page.getByTestId("till-dish")).toContainText("Тыквенный крем-суп или Чечевичный суп · Айран");
  await expect(button(page, stock.recipeOf("Ассорти из конины"))).toBeHidden();
});

test("a recipe is saved over a lost answer, opens as saved, and shows in the dish costs", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openTill(page, "stock");
  const costs = page.getByTestId("till-dish-costs");
  await expect(costs).toContainText("Люля-кебаб");
  // Without a recipe the dish is absent from the costs; its appearance at the end proves that the
  // saved recipe reached them.
  await expect(costs).not.toContainText("Шелпек");
  await showTab(page, "menu");
  const link = button(page, stock.recipeOf("Шелпек"));
  const form = page.getByTestId("till-recipe");
  await link.click();
  await expect(form).toContainText(stock.recipeEmpty);
  await button(form, stock.addLine).click();
  await button(form, "Мука").click();
  // The focus matters here, as the next step types with the keyboard and not into a named field.
  await expect(form.getByLabel(/^Нетто/)).toBeFocused();
  await page.keyboard.type("0,25");
  await expectSound(page);

  // The recipe is stored but its answer is lost. Until a retry settles that, other dishes and the
  // stations can't be edited.
  await sandbox.fault({ method: "PUT", path: `${TILL}/stock/recipes/dish/${dishId(28)}`, times: 1, cut: "after" });
  await button(form, c.save).click();
  await expect(form).toContainText(c.problems.unsure);
  await expect(button(page, c.editOf("Шелпек"))).toBeDisabled();
  await expect(button(page, t.addStation)).toBeDisabled();
  await button(form, c.retry).click();
  await expect(form).toContainText(stock.saved);
  await expect(form).toContainText(stock.cost(""));
  await button(form, c.close).click();
  await expect(link).toBeFocused();
  await link.click();
  await expect(form.getByLabel(/^Нетто/)).toHaveValue("0,25");
  await showTab(page, "stock");
  await expect(costs).toContainText("Шелпек");
});

test("a section's station is assigned dish by dish, and the next press resumes where it stopped", async ({
  page,
  sandbox,
}) => {
  await openTill(page, "menu");
  await button(page, t.sectionStationOf("Супы")).click();
  await page.getByRole("radio", { name: "Цех: Горячий цех" }).click();
  // The whole section already belongs to this station, so there is nothing to assign. Choosing
  // another makes all four dishes count.
  await expect(page.getByText(t.sectionNothing)).toBeVisible();
  await expect(button(page, t.sectionAssign)).toBeDisabled();
  await page.getByRole("radio", { name: "Цех: Мангал" }).click();
  await expect(page.getByText(t.sectionCount(4))).toBeVisible();

  // The third of the four dishes fails, so the run stops with two done. The next press starts from
  // that dish and finishes the remaining two.
  await sandbox.fault({ method: "PUT", path: `${TILL}/menu/items/${dishId(16)}`, times: 1, status: 503 });
  await button(page, t.sectionAssign).click();
  await expect(page.getByText(`${t.sectionStopped("Чечевичный суп", 2, 4)} ${c.problems.unsure}`)).toBeVisible();
  await expectSound(page);
  await button(page, t.sectionAssign).click();
  await expect(page.getByText(t.sectionDone(2))).toBeVisible();
  // Course and cooking time have survived the change of station.
  await expect(rowOf(page, "Тыквенный крем-суп")).toContainText("Мангал · курс 2 · 12 мин");
  const sent = (await sandbox.requests()).filter(({ method }) => method === "PUT");
  // Dish 16 is sent twice, once refused and once accepted, while 14 and 15 are not sent again.
  expect(sent.map(({ path }) => path.split("/").at(-1))).toEqual([14, 15, 16, 16, 17].map(dishId));
});

test("a dish that gets its station among those without one hands the focus to the next", async ({ page }) => {
  await openTill(page, "menu");
  const dishes = page.getByTestId("till-dish");
  await button(page, /^Без цеха/).click();
  const edit = (at: number) => dishes.nth(at).getByRole("button", { name: c.edit });
  // Read before saving: once the first dish leaves the filtered list, the second moves into its
  // place and an index would point at another dish.
  const next = (await edit(1).getAttribute("aria-label")) ?? "";
  const before = await dishes.count();
  await edit(0).click();
  await page.getByRole("radio", { name: "Цех: Мангал" }).click();
  await button(page, c.save).click();
  await expect(dishes).toHaveCount(before - 1);
  await expect(button(page, next)).toBeFocused();
});

test("while the stations can't be read, a saved dish keeps its own", async ({ page, sandbox }) => {
  // Has to be set before the till opens, because the stations are read as it loads.
  await sandbox.fault({ method: "GET", path: `${TILL}/stations`, times: 1, status: 503 });
  await openTill(page, "menu");
  const card = page.getByTestId("till-stations");
  await expect(card).toContainText(c.loadError);
  const soup = rowOf(page, "Кеспе с курицей");
  // An unread station is not the same as none, so the row must not claim that the dish has no
  // station.
  await expect(soup).not.toContainText(t.noStation);
  await button(soup, c.editOf("Кеспе с курицей")).click();
  await field(page, t.cookMinutes).fill("7");
  await button(soup, c.save).click();
  await expect(soup).toContainText("7 мин");
  await button(card, c.retry).click();
  // With the stations loaded, the dish shows its former one, so saving the cooking time did not
  // clear it.
  await expect(soup).toContainText("Горячий цех · курс 2 · 7 мин");
});

test("a dish changed in another window is not overwritten, and Refresh brings the change", async ({
  page,
  sandbox,
}) => {
  await openTill(page, "menu");
  await button(page, c.editOf("Цомян")).click();
  const { dishes } = catalogueOf(sandbox.world, FIRST_PLACE);
  // Changes the dish behind the page's back and raises its version. The page still holds the
  // earlier one, so its save meets a conflict; refreshing shows 44 and not the 7 typed here.
  Object.assign(dishes.get(dishId(19)) ?? {}, { version: 2, cook_minutes: 44 });
  await field(page, t.cookMinutes).fill("7");
  await button(page, c.save).click();
  await expect(page.getByText(c.problems.conflict)).toBeVisible();
  await button(page, c.refresh).click();
  await expect(rowOf(page, "Цомян")).toContainText("44 мин");
});

test("a price published in the menu editor is in the till's menu at once", async ({ page }) => {
  const dish = "Ачичук";
  await openTill(page, "menu");
  await expect(rowOf(page, dish)).toContainText(/1\s900/);
  // Moves by links within the app, so the till's earlier reading is still in memory when the test
  // returns to it.
  await page.getByTestId("vorodaze-nav-menu").click();
  await page
    .getByTestId(/^dish-[\da-f]{8}/)
    .filter({ hasText: dish })
    .getByTestId(/^dish-edit-/)
    .click();
  await page.getByTestId("dish-price").fill("2100");
  await page.getByTestId("dish-done").click();
  await page.getByTestId("menu-publish").click();
  await expect(page.getByTestId("editor-status")).toContainText("Опубликовано");
  await page.goBack();
  await showTab(page, "menu");
  await expect(rowOf(page, dish)).toContainText(/2\s100/);
});

test("with own prices and combos off, a dish can only give them up", async ({ page, sandbox }) => {
  const priced = "Цомян";
  // Placed in the sandbox before the till opens, so the dish already has an own price when the
  // feature is found to be off.
  Object.assign(catalogueOf(sandbox.world, FIRST_PLACE).dishes.get(dishId(19)) ?? {}, { own_price_minor: 400_000 });
  const set = tillMenu(sandbox.world, FIRST_PLACE).items.find((item) => item.combo)?.name ?? "";
  // The real answer is fetched and just two of its flags are changed. The pattern ends at the
  // menu, so saves of single dishes pass untouched.
  await page.route("**/till/menu", async (route) => {
    const json = await (await route.fetch()).json();
    await route.fulfill({ json: { ...json, own_prices: false, combos: false } });
  });
  await openTill(page, "menu");

  await button(page, c.editOf(priced)).click();
  await expect(page.getByText(prices.off)).toBeVisible();
  await expect(field(page, prices.field)).not.toBeEditable();
  // The amount is locked, but returning to the menu's price must remain possible.
  await page.getByRole("radio", { name: /^Как в меню/ }).click();
  await button(page, c.save).click();
  await expect(rowOf(page, priced)).not.toContainText(prices.tag);

  await button(page, c.editOf(set)).click();
  await expect(page.getByText(combo.off)).toBeVisible();
  await expect(field(page, combo.search(1))).toBeHidden();
  await expect(button(page, combo.addSlot)).toBeHidden();
  await button(page, combo.clear).click();
  // Once cleared, the combo can't be made again while the feature is off.
  await expect(button(page, combo.make)).toBeHidden();
  await button(page, c.save).click();
  await expect(button(page, c.editOf(set))).toBeFocused();

  const sent = (await sandbox.requests()).filter(({ method }) => method === "PUT").map(({ body }) => JSON.parse(body));
  // Each save carries the one thing given up, as null, and leaves the other out altogether, so the
  // server is not told to change it.
  expect(sent).toMatchObject([{ own_price_minor: null }, { combo: null }]);
  expect(sent[0]).not.toHaveProperty("combo");
  expect(sent[1]).not.toHaveProperty("own_price_minor");
});
