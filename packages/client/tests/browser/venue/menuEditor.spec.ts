/*
 * Drives the menu editor in a real browser against the sandbox: editing dishes and sections,
 * publishing at once or through review, photos, rights, and work that overlaps with slow answers,
 * lost connections and colleagues. Edits first live in the page; a save turns them into a draft on
 * the server, and publishing or sending goes on from there. Many tests hold or cut an answer at
 * one of these steps and check that nothing is lost, doubled or silently replaced. Helpers wait
 * for the sheet to close or the answer to arrive, so the steps that follow can rely on it.
 */
import type { Page } from "@playwright/test";
import { placeId } from "../../../../sandbox/demoPlaces";
import { button, chooseFile, expectNoStrayPress, pressTwice } from "../controls";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { holdAnswer, holdNext, loseAnswer, setReachable, writesTo } from "../network";
import { lastRequest, noisyPhoto } from "./editing";

const [TAMYZ, QORA, OIMAQ] = [placeId(1), placeId(8), placeId(9)];
const KAZY = "Казы с луком и зеленью";
const draftPath = (place: string) => `/api/v1/b2b/places/${place}/catalog-menu/draft`;
/**
 * This venue publishes its menu at once, while the one below has to send it for review. The two
 * therefore have different buttons, menu-publish and menu-submit.
 */
const openDirect = (page: Page) => signIn(page, "aliya@tamyz.example", `/b2b/menu?placeId=${TAMYZ}`);
const openReviewed = (page: Page) => signIn(page, "marat@meiram.example", `/b2b/menu?placeId=${OIMAQ}`);
const note = (page: Page) => page.getByTestId("menu-note");
const status = (page: Page) => page.getByTestId("editor-status");
/**
 * Eight hex digits after the prefix mark a dish's card. Test ids such as dish-price or dish-edit-
 * don't fit the pattern and are left out.
 */
const cards = (page: Page) => page.getByTestId(/^dish-[\da-f]{8}/);
/**
 * The filter takes any card that contains the text, so a name has to be unlike the text of all
 * other cards on screen.
 */
const card = (page: Page, name: string) => cards(page).filter({ hasText: name });
const openDish = (page: Page, name: string) =>
  card(page, name)
    .getByTestId(/^dish-edit-/)
    .click();
/**
 * A brand without a menu gives an empty list, so a lookup finds undefined and the expectation
 * fails, instead of an exception here.
 */
const liveDishes = ({ world }: BrowserSandbox, brand: string) =>
  world.content.menus.get(brand)?.sections.flatMap(({ items }) => items) ?? [];

async function done(page: Page) {
  await page.getByTestId("dish-done").click();
  // Without this wait the next press could meet the sheet while it is still open.
  await expect(page.getByTestId("dish-sheet")).toBeHidden();
}

/**
 * Changes the price in the page and no further: a save or a publication is up to the caller.
 */
async function setPrice(page: Page, name: string, price: string) {
  await openDish(page, name);
  await page.getByTestId("dish-price").fill(price);
  await done(page);
}

/** As after a while without a connection. */
async function readAgain(page: Page) {
  await page.clock.fastForward(30_000);
  await setReachable(page, false);
  // The wait starts before the connection returns. Started later, it could miss the response and
  // hang.
  const read = page.waitForResponse("**/catalog-menu/editor");
  await setReachable(page, true);
  // The body has to arrive as well, and the page's timers then get 100 ms to put it on screen.
  await (await read).finished();
  await page.clock.runFor(100);
}

test("dishes and sections are added, moved, deleted and restored, published at once and found in the history", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openDirect(page);
  await page.getByTestId("menu-add-dish").click();
  await done(page);
  // A new dish closed without a name or a price leaves no edit behind, so the menu still counts as
  // published.
  await expect(status(page)).toContainText("Опубликовано");
  await expect(page.getByTestId("menu-add-dish")).toBeFocused();

  // The price is typed with a space, as the menu shows it, and is still read as 4500.
  await setPrice(page, KAZY, "4 500");
  await button(page, "Выше: Ачичук").click();
  await expect(cards(page).nth(1)).toContainText("Ачичук");
  await button(page, "Выше: Цезарь с курицей").click();
  await expect(button(page, "Выше: Цезарь с курицей")).toBeFocused();
  await openDish(page, "Ачичук");
  // Deleting and restoring a dish, and a whole section below, must cancel out: the summary after
  // publication mentions neither.
  await button(page, "Удалить блюдо").click();
  await button(page, "Вернуть блюдо").click();
  await expectSound(page);
  await done(page);
  await button(page, "Удалить категорию «Салаты и закуски»").click();
  await button(page, "Вернуть категорию «Салаты и закуски»").click();
  await button(page, "Категория «Салаты и закуски» ниже").click();
  await expect(page.getByTestId("menu-sections").getByRole("heading").first()).toHaveText("Супы");

  await page.getByTestId("menu-add-section").click();
  await expect(page.getByLabel("Название категории")).toBeFocused();
  await page.keyboard.type("Завтраки");
  await page.keyboard.press("Enter");
  await page.getByTestId("menu-add-dish").click();
  await page.getByTestId("dish-name").fill("Омлет");
  await done(page);

  // A save numbers the sections anew; the filter and the half-typed hours stay with theirs.
  await button(page, "Время раздела «Завтраки»").click();
  await page.getByLabel("С", { exact: true }).fill("800");
  await page.getByTestId("menu-save").click();
  await expect(note(page)).toContainText("Черновик сохранён");
  // The filter still shows the new section with its single dish, though the save has renumbered
  // the sections.
  await expect(cards(page)).toHaveCount(1);
  await page.getByLabel("До", { exact: true }).fill("11.30");
  await expectSound(page);
  await button(page, "Готово").click();
  // The hours were typed as 800 and 11.30 and are read as 08:00 and 11:30.
  await expect(page.getByText("Подают с 08:00 до 11:30")).toBeVisible();

  await page.getByTestId("menu-publish").click();
  // The summary has to match the steps above: "Омлет" is the new dish, the price of "Казы" the
  // edit, and "Завтраки" the section with hours. The nameless dish is not counted.
  await expect(note(page)).toContainText("Опубликовано: 1 новое блюдо · 1 правка · 2 переноса · время: 1 раздел.");
  await expect(page.getByTestId("menu-history")).toContainText(`${KAZY}: 4 200 ₸ → 4 500 ₸`);
  // Prices are stored in hundredths, so this is 849.50. The test doesn't touch this dish, and its
  // fraction must survive the publication of the others.
  expect(liveDishes(sandbox, "Тамыз").find(({ name }) => name === "Курт на развес")?.price_minor).toBe(84_950);
  // The team undoes the publication from outside the page, which learns of it through the reload.
  await sandbox.act("content-decision", { request_id: lastRequest(sandbox)?.id, status: "rolled_back" });
  await page.reload();
  await button(page, "Бар, 2").click();
  await expect(page.getByTestId("menu-history")).toContainText("Отменено командой Tavo");
  await expectSound(page);
});

test("a draft is deleted, brought back, sent, withdrawn, rejected and at last published", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openReviewed(page);
  await setPrice(page, KAZY, "4600");
  await page.getByTestId("menu-save").click();
  // Two steps, a price and a save, make one change.
  await expect(status(page)).toHaveText("Черновик · 1 изменение");
  await button(page, "Удалить черновик").click();
  await button(page, "Да, удалить").click();
  await page.getByTestId("menu-restore-draft").click();
  // Once the draft is sent, the button that withdraws it appears, and a stray second press must
  // not reach it.
  await expectNoStrayPress(page, page.getByTestId("menu-submit"), page.getByTestId("menu-withdraw"));
  await expect(status(page)).toHaveText("На проверке у команды Tavo");
  // A menu under review can't be edited until it is withdrawn.
  await expect(page.getByTestId("menu-add-dish")).toBeHidden();
  await expectSound(page);
  await page.getByTestId("menu-withdraw").click();
  // Withdrawing gives back the edited price, not the published one.
  await expect(card(page, KAZY)).toContainText("4 600 ₸");
  await page.getByTestId("menu-submit").click();
  await expect(note(page)).toContainText("Отправлено на проверку");

  // The decision goes to the last request, so the message that it was sent had to be awaited
  // first.
  await sandbox.act("content-decision", {
    request_id: lastRequest(sandbox)?.id,
    status: "rejected",
    note: "Уточните цену",
  });
  await page.reload();
  await expect(page.getByRole("alert")).toContainText("Уточните цену");
  // After a rejection the menu can be edited at once and sent again, with no withdrawal in
  // between.
  await setPrice(page, KAZY, "4400");
  await page.getByTestId("menu-submit").click();
  await expect(note(page)).toContainText("Отправлено на проверку");
  await sandbox.act("content-decision", { request_id: lastRequest(sandbox)?.id, status: "published" });
  await page.reload();
  await expect(status(page)).toContainText("Опубликовано");
  await expect(card(page, KAZY)).toContainText("4 400 ₸");
});

test("a wrong file is refused in the sheet, a large photo is shrunk, and photos go to review", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await openDirect(page);
  await openDish(page, KAZY);
  const sheet = page.getByTestId("dish-sheet");
  await chooseFile(page, button(sheet, "Заменить фото"), {
    name: "menu.pdf",
    mimeType: "application/pdf",
    buffer: Buffer.from("%PDF"),
  });
  await expect(sheet.getByRole("alert")).toHaveText("Это не фото. Выберите JPG, PNG или WebP.");
  await expect(sheet.getByRole("alert")).toBeInViewport();
  // The file is refused in the page: nothing was uploaded.
  expect(await writesTo(sandbox, "/media")).toEqual([]);
  // It can still be read after the next letter, but not over another dish.
  const price = page.getByTestId("dish-price");
  const stored = await price.inputValue();
  // The price goes to 4300 and back to what it was, so the dish ends up without a price edit. The
  // publication below relies on this when it says that only photos and descriptions changed.
  for (const typed of ["4300", stored]) await price.fill(typed);
  await done(page);
  await openDish(page, "Ачичук");
  // The refusal belongs to its own dish: it is hidden over "Ачичук" and is there again when "Казы"
  // is reopened.
  await expect(sheet.getByRole("alert")).toBeHidden();
  await done(page);
  await openDish(page, KAZY);
  await expect(sheet.getByRole("alert")).toHaveText("Это не фото. Выберите JPG, PNG или WebP.");

  await chooseFile(page, button(sheet, "Заменить фото"), await noisyPhoto(page, 1400, 1000));
  await expect(sheet.getByText("Новое · после проверки")).toBeVisible();
  await expect(sheet.locator("img[src^='blob:']").first()).toBeAttached();
  // The chosen file was a PNG and the stored one is a JPEG, so the page converted it before the
  // upload. A list of one also shows that it was uploaded once.
  expect([...sandbox.world.content.media.values()].map(({ type }) => type)).toEqual(["image/jpeg"]);
  await done(page);
  await page.getByTestId("menu-publish").click();
  // The venue publishes prices at once, but a new photo goes to review even here.
  await expect(note(page)).toContainText("Изменились только фото и описания");
  await expect(card(page, KAZY)).toContainText("Новое фото");
  await expect(page.getByText("Меню на проверке", { exact: true })).toBeVisible();
  await expect(page.getByText("Гости видят прежнее меню.")).toBeHidden();
});

test("the bar doubts a price ten times too high, says where a name is missing, and waits for a photo", async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openDirect(page);
  const bar = page.getByTestId("menu-draft-bar");
  // The upload is held from before the photo is chosen, so the bar can be seen while it waits.
  const release = await holdNext(page, "**/media?*");
  await openDish(page, KAZY);
  await page.getByTestId("dish-price").fill("42000");
  const sheet = page.getByTestId("dish-sheet");
  await chooseFile(page, button(sheet, "Заменить фото"), await noisyPhoto(page, 800, 600));
  await done(page);
  // The price went from 4200 to 42000, ten times as much and well over the threshold of three.
  await expect(bar).toContainText("Цена изменилась больше чем в 3 раза");
  await expect(page.getByTestId("menu-publish")).toBeDisabled();
  release();
  // The price is still 42000. The doubt is a warning, and what kept the button disabled was the
  // photo on its way.
  await expect(page.getByTestId("menu-publish")).toBeEnabled();

  await page.getByTestId("menu-search").fill("казы");
  await page.getByTestId("menu-add-dish").click();
  await page.getByTestId("dish-name").fill("Шубат");
  await done(page);
  // Adding a dish clears the search, which "Шубат" would not have matched.
  await expect(page.getByTestId("menu-search")).toHaveValue("");
  await openDish(page, KAZY);
  await page.getByTestId("dish-name").fill("");
  await done(page);
  // The message names the section, so the dish can be found even though its name is now empty.
  await expect(bar).toContainText("Салаты и закуски: Укажите название блюда.");
  await expectSound(page);
});

test("the manager of one branch only stops dishes, and sees a refusal far down the list", async ({ page, sandbox }) => {
  await signIn(page, "arman@tamyz.example", "/b2b/menu");
  await expect(page.getByText("Меню бренда меняет менеджер всех его филиалов.")).toBeVisible();
  await expect(page.getByTestId("menu-add-dish")).toBeHidden();
  await card(page, KAZY).getByRole("switch").click();
  // Stopping a dish takes effect by its own switch, without a draft or a publication, which this
  // manager has no buttons for.
  await expect(card(page, KAZY).getByRole("switch")).not.toBeChecked();
  await expect(page.getByText(/нет 1 блюда/)).toBeVisible();
  await expectSound(page);

  await page.getByTestId("menu-history").scrollIntoViewIfNeeded();
  // Far from the top the card isn't just out of sight but gone from the page: the list holds only
  // the part near the screen.
  await expect(card(page, KAZY)).toHaveCount(0);
  await sandbox.fault({
    path: `/api/v1/b2b/places/${TAMYZ}/catalog-menu/items/${liveDishes(sandbox, "Тамыз").at(-1)?.id}/availability`,
    times: 1,
    status: 429,
  });
  await card(page, "Пиво светлое").getByRole("switch").click();
  await expect(note(page)).toContainText("Слишком часто");
  // The press happens far down the list, so a message that stayed at the top would go unseen.
  await expect(note(page)).toBeInViewport();
  // After the refusal the switch goes back to what the server still has.
  await expect(card(page, "Пиво светлое").getByRole("switch")).toBeChecked();
});

test("a menu that the outside POS keeps is only named, and a closed editor says why", async ({ page, sandbox }) => {
  await signIn(page, "marat@meiram.example", `/b2b/menu?placeId=${QORA}`);
  await expect(page.getByText("Меню этого филиала ведёт касса")).toBeVisible();
  // None of the editing controls exist here, as opposed to being hidden or disabled.
  await expect(page.getByTestId(/^menu-(add-dish|sections|draft-bar)$/)).toHaveCount(0);
  await sandbox.act("features", { editor: false });
  // The page learns that the editor has been turned off when it is read anew.
  await page.reload();
  await expect(page.getByRole("alert")).toHaveText("Редактор профиля и меню в этой среде выключен.");
  await expectSound(page);
  await button(page, "← Ресторан").click();
  await expect(page).toHaveURL(/restaurant/);
});

test("a tab asks before unsaved edits go; after the browser's Back they are offered again", async ({ page }) => {
  // Starting from the bookings puts an entry into the browser's history, to which Back can return.
  await signIn(page, "aliya@tamyz.example", "/b2b/bookings");
  await page.getByTestId("vorodaze-nav-menu").click();
  await setPrice(page, KAZY, "4700");
  await page.getByTestId("vorodaze-nav-bookings").click();
  await expect(page.getByTestId("vorodaze-leave-question")).toBeVisible();
  // Escape answers the question by staying, with the edits still in place.
  await page.keyboard.press("Escape");
  await page.goBack();
  // The browser's Back is not held up by a question, unlike the tabs. The edits are put aside and
  // offered again later.
  await expect(page).toHaveURL(/bookings/);
  // Leaving the account does ask, even from another tab, because the edits put aside would be lost
  // with it.
  await button(page, "Выйти из кабинета").click();
  await button(page, "Остаться").click();
  await page.goForward();
  await page.getByTestId("vorodaze-draft-restore").click();
  await expect(card(page, KAZY)).toContainText("4 700 ₸");
  // The restored edits are still unsaved: going away and coming back didn't send them.
  await expect(status(page)).toHaveText("Есть несохранённые правки");
});

test("edits made during a save are offered again after the browser's Back, over what was saved", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example", "/b2b/bookings");
  await page.getByTestId("vorodaze-nav-menu").click();
  await setPrice(page, KAZY, "4700");
  const saved = await holdAnswer(page, draftPath(TAMYZ));
  await page.getByTestId("menu-save").click();
  // From here the server has 4700 while the page still waits for the answer, so the 4800 typed
  // next belongs to the time of the save.
  await saved.done;
  await setPrice(page, KAZY, "4800");
  await page.goBack();
  await expect(page).toHaveURL(/bookings/);
  // The answer comes in after the editor was left. It must not take the edits put aside for saved
  // ones.
  await saved.release();
  await page.clock.runFor(100);
  await page.goForward();
  await page.getByTestId("vorodaze-draft-restore").click();
  await page.getByTestId("menu-save").click();
  // The first press succeeds: the draft with 4700 is recognised as the user's own and 4800 goes
  // over it without a warning.
  await expect(note(page)).toContainText("Черновик сохранён");
  await expect(card(page, KAZY)).toContainText("4 800 ₸");
});

test("a double press and lost answers publish once", async ({ page, sandbox }) => {
  await openDirect(page);
  await setPrice(page, KAZY, "4800");
  // Publishing takes two requests, the draft and then the publication, and each will lose its
  // answer once. The first press stops at the draft, the second at the publication, and the third
  // learns how it ended.
  await sandbox.fault({ path: draftPath(TAMYZ), times: 1, cut: "after" });
  await sandbox.fault({ path: `${draftPath(TAMYZ)}/publish`, times: 1, cut: "after" });
  await pressTwice(page.getByTestId("menu-publish"));
  await expect(note(page)).toContainText("Нет соединения");
  // The double press wrote the draft once.
  expect(await writesTo(sandbox, "/draft")).toHaveLength(1);
  await page.getByTestId("menu-publish").click();
  // The text about the connection may still be there from the first press. This wait makes sure
  // that the second one has got past the draft.
  await expect(page.getByText("Черновик меню")).toBeVisible();
  await expect(note(page)).toContainText("Нет соединения");
  await page.getByTestId("menu-publish").click();
  await expect(note(page)).toContainText("Опубликовано: 1 правка.");
  // The sandbox is asked directly, since the page could report a single publication even if there
  // had been more.
  expect(sandbox.world.content.menus.get("Тамыз")?.revision).toBe(3);
});

test("a dish added during a publication stays, and is published next", async ({ page, sandbox }) => {
  await openDirect(page);
  await setPrice(page, KAZY, "4900");
  // The draft is held on its way, so the dish is added while the publication is running.
  const release = await holdNext(page, "**/catalog-menu/draft");
  await page.getByTestId("menu-publish").click();
  await page.getByTestId("menu-add-dish").click();
  release();
  await expect(note(page)).toContainText("Опубликовано");
  // The sheet of the new dish is still open after the publication, and the dish can be given its
  // name.
  await page.getByTestId("dish-name").fill("Шубат");
  await done(page);
  await page.getByTestId("menu-publish").click();
  // The price of 4900 went out with the first publication, so the second counts the new dish and
  // no edit.
  await expect(note(page)).toContainText("Опубликовано: 1 новое блюдо.");
  expect(liveDishes(sandbox, "Тамыз").filter(({ name }) => name === "Шубат")).toHaveLength(1);
});

test("edits made after a publication whose answer was lost can still be published", async ({ page, sandbox }) => {
  await openDirect(page);
  await setPrice(page, KAZY, "4800");
  // The publication of 4800 takes place on the server, but the page doesn't hear of it.
  await loseAnswer(page, "**/draft/publish");
  await page.getByTestId("menu-publish").click();
  await expect(note(page)).toContainText("Нет соединения");
  await setPrice(page, KAZY, "4900");
  await page.getByTestId("menu-publish").click();
  // The first press after that brings the page up to date: the history shows 4800 as published,
  // and 4900 is still waiting. The next press publishes it.
  await expect(page.getByTestId("menu-history")).toContainText("→ 4 800 ₸");
  await page.getByTestId("menu-publish").click();
  await expect(note(page)).toContainText("Опубликовано: 1 правка.");
  // In hundredths: 4900 becomes 490000.
  expect(liveDishes(sandbox, "Тамыз").find(({ name }) => name === KAZY)?.price_minor).toBe(490_000);
});

test("what one branch publishes is at once the menu of the other", async ({ page }) => {
  const goTo = async (branch: string) => {
    await page.getByTestId("vorodaze-venue-picker").click();
    await page.getByTestId("vorodaze-venue-list").getByText(branch).click();
    // The next steps would otherwise act on the branch that was open before.
    await expect(page.getByText(`Сегодня ${branch}`)).toBeVisible();
  };
  await signIn(page, "aliya@tamyz.example", `/b2b/menu?placeId=${placeId(2)}`);
  // The second branch's menu is read before the change, so the page has an old copy of it that
  // must not be shown on the return.
  await expect(card(page, KAZY)).toBeVisible();
  await goTo("на Кабанбай батыра");
  await setPrice(page, KAZY, "4800");
  await page.getByTestId("menu-publish").click();
  await expect(note(page)).toContainText("Опубликовано");
  await goTo("в Самале");
  await expect(card(page, KAZY)).toContainText("4 800 ₸");
});

test("what is published or stopped here shows at once at Home and in the till, though both were just read", async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, "aliya@tamyz.example", `/b2b/till?placeId=${TAMYZ}`);
  await page.getByTestId("till-tab-menu").click();
  const inTill = page.getByTestId("till-dish").filter({ hasText: KAZY });
  // The till and then Home are opened before the change, so both have already read the old price
  // and the old stop list.
  await expect(inTill).toContainText("4 200 ₸");
  await page.getByTestId("vorodaze-nav-home").click();
  await expect(page.getByTestId("home-stop")).toBeVisible();
  await page.getByTestId("vorodaze-nav-menu").click();
  await setPrice(page, KAZY, "4800");
  await page.getByTestId("menu-publish").click();
  await expect(note(page)).toContainText("Опубликовано");
  await card(page, KAZY).getByRole("switch").click();
  await expect(card(page, KAZY).getByRole("switch")).not.toBeChecked();
  await page.getByTestId("vorodaze-nav-home").click();
  await expect(page.getByTestId("home-stop")).toContainText(KAZY);
  // The visits were till, Home, menu, Home, so three steps back lead to the till.
  await page.evaluate(() => history.go(-3));
  await page.getByTestId("till-tab-menu").click();
  await expect(inTill).toContainText("4 800 ₸");
});

test("a slow save undoes neither a mark nor a price that was taken back meanwhile", async ({ page }) => {
  await openDirect(page);
  await openDish(page, KAZY);
  const livePrice = await page.getByTestId("dish-price").inputValue();
  await page.getByTestId("dish-price").fill("4800");
  await done(page);
  const stored = new Promise<() => Promise<void>>((resolve) =>
    page.route(`**${draftPath(TAMYZ)}`, async (route) => {
      // The server stores the draft here, and the page gets nothing yet. The promise hands over a
      // function that delivers the answer when the test chooses.
      const response = await route.fetch();
      resolve(() => route.fulfill({ response }));
    }),
  );
  await page.getByTestId("menu-save").click();
  // From here 4800 is stored, so what follows happens between the save and its answer.
  const answer = await stored;
  await card(page, KAZY).getByRole("switch").click();
  await expect(card(page, KAZY).getByRole("switch")).not.toBeChecked();
  // The price is back at the published one, but the draft being saved has 4800. The difference has
  // to remain as an unsaved edit.
  await setPrice(page, KAZY, livePrice);
  await answer();
  await expect(note(page)).toContainText("Черновик сохранён");
  // The answer was made before the dish was stopped, and must not switch it on again.
  await expect(card(page, KAZY).getByRole("switch")).not.toBeChecked();
  await expect(status(page)).toHaveText("Есть несохранённые правки");
});

test("half-typed serving hours come back with their section, and leave the focus alone", async ({ page }) => {
  await openDirect(page);
  await page
    .getByRole("button", { name: /^Время раздела/ })
    .first()
    .click();
  const opens = page.getByRole("textbox", { name: "С", exact: true });
  await expect(opens).toBeFocused();
  // This isn't a time yet, so it can't be stored in the menu. It has to be kept as typed.
  await opens.fill("9:3");
  await page.getByTestId("menu-search").fill("нет такого");
  // The search matches nothing, which takes the section and its open hours off the page.
  await expect(opens).toBeHidden();
  await page.getByTestId("menu-search").clear();
  await expect(opens).toHaveValue("9:3");
  // Opening the hours by hand puts the focus into the field. Their return through the search must
  // leave it in the search.
  await expect(page.getByTestId("menu-search")).toBeFocused();
});

test("serving hours typed for one section go into the menu when another's are opened", async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 2400 });
  await openDirect(page);
  const hoursOf = (section: string) => button(page, `Время раздела «${section}»`).click();
  await hoursOf("Салаты и закуски");
  await hoursOf("Супы");
  // Opening the hours of one section and then another, with nothing typed, makes no edit.
  await expect(status(page)).toContainText("Опубликовано");
  await page.getByLabel("С", { exact: true }).fill("8:00");
  await page.getByLabel("До", { exact: true }).fill("11:30");
  // A second press on the same section must keep the typed hours. It is the press on the other
  // section, below, that puts them into the menu.
  await hoursOf("Супы");
  await expect(page.getByLabel("До", { exact: true })).toHaveValue("11:30");
  await hoursOf("Салаты и закуски");
  await expect(page.getByText("Подают с 08:00 до 11:30")).toBeVisible();
});

test("a draft that is read under unsaved edits is replaced unasked only if it is the user's own", async ({
  page,
  browser,
  sandbox,
}) => {
  const save = async (told: string) => {
    await page.getByTestId("menu-save").click();
    await expect(note(page)).toContainText(told);
  };
  await openDirect(page);
  await setPrice(page, KAZY, "4800");
  // The draft with 4800 is stored, but the page hears of no answer and can't tell.
  await sandbox.fault({ path: draftPath(TAMYZ), times: 1, cut: "after" });
  await save("Нет соединения");
  await setPrice(page, KAZY, "4900");
  // Now the page reads a draft it has no record of saving. It holds the user's own 4800, so the
  // next save replaces it without a question.
  await readAgain(page);
  await save("Черновик сохранён");

  await setPrice(page, KAZY, "5000");
  const colleague = await browser.newPage({ baseURL: sandbox.url });
  // The colleague has an account of their own and edits the draft of the same menu.
  await signIn(colleague, "erlan@tamyz.example", "/b2b/menu");
  await setPrice(colleague, KAZY, "5200");
  await colleague.getByTestId("menu-save").click();
  await expect(note(colleague)).toContainText("Черновик сохранён");
  await colleague.close();
  await readAgain(page);
  // The re-read has already brought in the colleague's draft, and the first save still stops to
  // tell of it. The second press is the consent to replace it.
  await save("Заявку уже изменили");
  await save("Черновик сохранён");
});

test("edits outlive a colleague's draft and a failed re-read, but can't go over a newer menu", async ({
  page,
  browser,
  sandbox,
}) => {
  await openDirect(page);
  await setPrice(page, KAZY, "5000");
  const colleague = await browser.newPage({ baseURL: sandbox.url });
  await signIn(colleague, "erlan@tamyz.example", "/b2b/menu");
  await setPrice(colleague, KAZY, "100");
  await colleague.getByTestId("menu-save").click();
  await expect(note(colleague)).toContainText("Черновик сохранён");
  await colleague.close();

  // The failure hits the reading of the editor and not the draft's path. The save finds the
  // colleague's draft, the re-read that follows fails, and the user is offered a retry.
  await sandbox.fault({ path: `/api/v1/b2b/places/${TAMYZ}/catalog-menu/editor`, times: 1, status: 500 });
  await page.getByTestId("menu-save").click();
  await expect(button(page, "Повторить")).toBeVisible();
  await expectSound(page);
  await button(page, "Повторить").click();
  await expect(note(page)).toContainText("Заявку уже изменили");
  await page.getByTestId("menu-save").click();
  await expect(note(page)).toContainText("Черновик сохранён");
  // The user's price has outlived both the conflict and the failed read.
  await expect(card(page, KAZY)).toContainText("5 000 ₸");

  await setPrice(page, KAZY, "5100");
  // This changes the live menu itself and not a draft, so pressing save once more is no way out.
  await sandbox.act("content-change", { place_id: TAMYZ, field: "menu" });
  await page.getByTestId("menu-save").click();
  await expect(page.getByTestId("menu-stale-edits")).toBeVisible();
  // The edits can't be saved any more, but they stay in view until the user starts over.
  await expect(card(page, KAZY)).toContainText("5 100 ₸");
  await page.getByTestId("menu-start-over").click();
  await expect(page.getByTestId("menu-stale")).toBeVisible();
  // Starting over drops the edits, but the saved draft was made from the older menu as well and
  // can't be published.
  await expect(page.getByTestId("menu-publish")).toBeDisabled();
});

test("a colleague's menu that was withdrawn from review is not replaced without a word", async ({
  page,
  browser,
  sandbox,
}) => {
  await openReviewed(page);
  await setPrice(page, KAZY, "5000");
  const colleague = await browser.newPage({ baseURL: sandbox.url });
  // Both pages use the same account, so the warning below can't come from a difference of users.
  await openReviewed(colleague);
  await setPrice(colleague, KAZY, "5200");
  await colleague.getByTestId("menu-submit").click();
  await expect(note(colleague)).toContainText("Отправлено на проверку");
  await colleague.close();

  await readAgain(page);
  // The colleague's request is withdrawn from this page, which leaves the colleague's 5200 as the
  // draft under the user's unsaved 5000.
  await page.getByTestId("menu-withdraw").click();
  await expect(note(page)).toContainText("Заявка отозвана");
  await page.getByTestId("menu-save").click();
  // Having withdrawn the request doesn't count as having been told of its contents, so the first
  // save warns and the second replaces.
  await expect(note(page)).toContainText("Заявку уже изменили");
  await page.getByTestId("menu-save").click();
  await expect(note(page)).toContainText("Черновик сохранён");
});
