/*
 * Follows goods through the till's stock tab: documents are drafted, posted, reversed and
 * imported, and the remainders and costs must agree with them. Tests open the tab with openStock,
 * fill a document with fillDoc and finish it with post, which waits for the notice of success.
 * Lost answers, conflicts and refusals are made by sandbox faults or by routes in the browser.
 * Several tests compare the page with the sandbox's own document objects, which they take from its
 * world before acting.
 */
import type { Locator, Page } from "@playwright/test";
import { FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { goodId } from "../../../../sandbox/till/stock/demoGoods";
import { stockOf } from "../../../../sandbox/till/stock/stockOf";
import { commonCopy } from "../../../till/kit/copy/commonCopy";
import { stockCopy } from "../../../till/kit/copy/stock/stockCopy";
import { ownersApi } from "../../ownersApi";
import { button } from "../controls";
import { expect, expectSound, test } from "../fixture";
import { lookAway, setReachable } from "../network";
import { openTill } from "./openTill";

const t = stockCopy.ru;
const c = commonCopy.ru;
const STOCK = `/api/v1/b2b/places/${FIRST_PLACE}/till/stock`;
/**
 * An xlsx file is a ZIP archive, and those begin with PK. The rest is filler: what an import finds
 * is set through the import-result act.
 */
const WORKBOOK = { name: "stock.xlsx", mimeType: "application/octet-stream", buffer: Buffer.from("PK and more") };

/**
 * Can be called twice in one test: the second call signs in again and shows the stock of another
 * place.
 */
async function openStock(page: Page, placeId = FIRST_PLACE) {
  await openTill(page, "stock", "aliya@tamyz.example", placeId);
  return { docs: page.getByTestId("till-docs"), ingredients: page.getByTestId("till-ingredients") };
}

/** Fills in a new document of one line, up to its last press. */
async function fillDoc(docs: Locator, kind: string, item: string, amount: string, price?: string) {
  await button(docs, t.newDoc).click();
  await docs.getByRole("radio", { name: kind }).click();
  await button(docs, t.addLine).click();
  await button(docs, item).click();
  // The amount is typed by keyboard into whatever has the focus, so the test has to wait until the
  // new line's field has it. A count labels that field differently from the other kinds.
  await expect(docs.getByLabel(/^(Количество|По факту)/)).toBeFocused();
  await docs.page().keyboard.type(amount);
  // Receipts in these tests pass a price; for the other kinds it is left out and the field isn't
  // touched.
  if (price) await docs.getByLabel(/^Цена/).fill(price);
}

async function post(docs: Locator) {
  await button(docs, t.post).click();
  await expect(docs.getByText(t.posted)).toBeInViewport();
}

test("goods are received, moved, written off and counted; a reversal, the moves and the dish costs follow", async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const { docs, ingredients } = await openStock(page);
  // Climbs two levels from the dish's name to the element that also holds its cost note.
  const kebab = page.getByTestId("till-dish-costs").getByText("Люля-кебаб").locator("../..");
  await expect(kebab).toContainText("Без цены: Сумах");

  await fillDoc(docs, t.kinds.receipt, "Сумах", "5,5", "6 000");
  await expectSound(page);
  await post(docs);
  await expect(button(docs, t.newDoc)).toBeFocused();
  await expect(kebab).not.toContainText("Без цены");

  // A count sets the remainder and doesn't add to it: 5,5 kg came in, 4 are found, and 4 × 6 000 ₸
  // gives the 24 000 ₸ expected below.
  await fillDoc(docs, t.kinds.count, "Сумах", "4");
  await post(docs);
  await expect(ingredients).toContainText(/Остаток: 4 кг · 6\s000\s₸ за кг · на 24\s000\s₸/);
  // Moving 1 kg between two stores of the same place leaves its total at 4 kg, so the write-off of
  // 0,25 that follows ends at 3,75. That amount is typed with a point, the receipt's with a comma,
  // and both must be read.
  await fillDoc(docs, t.kinds.transfer, "Сумах", "1");
  await post(docs);
  await expect(docs.getByTestId("till-doc").first()).toContainText("Основной склад → Бар");
  await fillDoc(docs, t.kinds.writeoff, "Сумах", "0.25");
  await post(docs);
  await expect(ingredients).toContainText("Остаток: 3,75 кг");

  // The kinds share one numbering: the receipt, the count and the transfer took the three numbers
  // before this one.
  await button(docs, "Списание № 71").click();
  await button(docs, t.reverse).click();
  await button(docs, t.reverseYes).click();
  await expect(docs.getByText(t.reversedDone)).toBeVisible();
  await expect(ingredients).toContainText(/Остаток: 4 кг · 6\s000/);

  await button(ingredients, t.movesOf("Сумах")).click();
  const moves = page.getByTestId("till-moves");
  // The reversal is a move of its own with the opposite sign: 0,25 kg × 6 000 ₸ = 1 500 ₸ come
  // back.
  await expect(moves).toContainText(/Документ сторнирован: Списание № 71 · Основной склад · \+0,25\sкг · 1\s500\s₸/);
  await button(moves, t.movesMore).click();
  await expect(moves.getByText(/ кг · /)).toHaveCount(40);
  await expectSound(page);
  await button(moves, c.close).click();
  await expect(button(ingredients, t.movesOf("Сумах"))).toBeFocused();
});

test("a transfer to the other place shows there as incoming, beside the first things of an empty stock", async ({
  page,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  const { docs, ingredients } = await openStock(page);
  await fillDoc(docs, t.kinds.transfer, "Мука", "3");
  await button(docs, "Тамыз в Самале — Основной склад").click();
  await post(docs);

  await openStock(page, SECOND_PLACE);
  // The receiving place numbers the transfer by its own count, so it is the first there whatever
  // number the sender has.
  await button(docs, "Перемещение № 1").click();
  await expect(docs).toContainText(t.incomingNote("Тамыз на Кабанбай батыра"));
  // The document can be read at the receiving place, but not reversed from there.
  await expect(button(docs, t.reverse)).toBeHidden();
  await expect(page.getByText(t.costsEmpty)).toBeVisible();

  await button(ingredients, c.editOf("Мука")).click();
  await expect(ingredients.getByRole("radio", { name: t.unitNames.l })).toBeDisabled();
  // The limit of 0,5 is below the 3 that came in, so the low-stock mark must stay away.
  await ingredients.getByLabel(/^Минимальный остаток/).fill("0,5");
  await expectSound(page);
  await button(ingredients, c.save).click();
  await expect(button(ingredients, c.editOf("Мука"))).toBeFocused();
  await expect(ingredients.getByText(t.low, { exact: true })).toBeHidden();
});

test("after a lost answer either button finishes the posting, once, with the draft's tiyn; meanwhile the tab is locked", async ({
  page,
  sandbox,
}) => {
  const { docs, ingredients } = await openStock(page);
  const draft = stockOf(sandbox.world, FIRST_PLACE).docs.find(({ status }) => status === "draft");
  const path = `${STOCK}/docs/${draft?.id}`;
  // The posting is carried out and only its answer is lost; the form can't tell this from a
  // posting that never happened.
  await sandbox.fault({ path: `${path}/post`, times: 1, cut: "after" });
  await button(docs, `Приход № ${draft?.number}`).click();
  await button(docs, t.post).click();
  await expect(docs.getByText(c.problems.unsure)).toBeVisible();
  await expect(docs.getByLabel(/^Цена/)).not.toBeEditable();
  await expect(button(ingredients, t.add)).toBeDisabled();

  // Although this button only saves a draft, the form must find out that the document is posted
  // and say so.
  await button(docs, t.saveDraft).click();
  await expect(docs.getByText(t.posted)).toBeVisible();
  const sent = (await sandbox.requests()).filter((request) => request.path.startsWith(path));
  // The first press saves and then posts; the second sends one save. A second POST would mean that
  // the posting was tried again.
  expect(sent.map(({ method }) => method)).toEqual(["PUT", "POST", "PUT"]);
  // The price is 562,50 ₸ in tiyn. Rounding to whole tenge on the way through the form would lose
  // the 50.
  expect(draft?.lines[0]?.price_minor).toBe(56_250);
  await expect(button(ingredients, t.add)).toBeEnabled();
});

test("a correction of a draft that was posted elsewhere meanwhile is not called posted", async ({ page, sandbox }) => {
  const { docs } = await openStock(page);
  const draft = stockOf(sandbox.world, FIRST_PLACE).docs.find(({ status }) => status === "draft");
  const title = `Приход № ${draft?.number}`;
  await button(docs, title).click();
  // Posts the draft past the open page, which goes on holding the earlier version.
  await ownersApi(sandbox.url)(`places/${FIRST_PLACE}/till/stock/docs/${draft?.id}/post`, {
    expected_version: draft?.version,
  });
  await docs
    .getByLabel(/^Количество/)
    .first()
    .fill("77");
  for (const press of [t.post, t.saveDraft]) {
    // The conflict text from the first round is still there in the second. Waiting for a new
    // answer keeps that round from passing on the old text.
    const answered = page.waitForResponse(`${STOCK}/docs/${draft?.id}`);
    await button(docs, press).click();
    await answered;
    await expect(docs.getByText(c.problems.conflict)).toBeVisible();
  }
  await button(docs, c.cancel).click();
  await expect(docs.getByTestId("till-doc").filter({ hasText: title })).toContainText(t.statuses.posted);
  // This is the form's notice of success, not the status in the list: the document is posted, but
  // the correction with 77 was not.
  await expect(docs.getByText(t.posted)).toBeHidden();
});

test("an open draft keeps what was typed when newer documents push it off the first page", async ({
  page,
  sandbox,
}) => {
  const { docs } = await openStock(page);
  const stored = stockOf(sandbox.world, FIRST_PLACE).docs;
  const draft = stored.find(({ status }) => status === "draft");
  if (!draft) throw new Error("No draft");
  await button(docs, t.docTitle(t.kinds[draft.kind], draft.number)).click();
  const quantity = docs.getByLabel(/^Количество/).first();
  await quantity.fill("77");

  // The list shows ten documents at a time, so ten newer ones, 901 to 910, fill the first page and
  // push the open draft off it.
  for (let number = 901; number <= 910; number += 1) stored.push({ ...draft, id: `newer-${number}`, number });
  await page.clock.fastForward(30_000);
  await setReachable(page, false);
  await setReachable(page, true);
  // Number 910 proves that the list was read again; before that, finding 77 in the field would
  // prove nothing.
  await expect(docs).toContainText("№ 910");
  await expect(quantity).toHaveValue("77");
  await post(docs);
  // Quantities are stored in thousandths: 77 becomes 77 000. The posting therefore used the typed
  // value.
  expect(draft.lines[0]).toMatchObject({ quantity_milli: 77_000 });
});

test("older documents stay in the list after a look away", async ({ page }) => {
  const { docs } = await openStock(page);
  const rows = docs.getByTestId("till-doc");
  await button(docs, t.more).click();
  await expect(rows).toHaveCount(20);
  // The address has no query, so it matches the read of the first page and not of a further one.
  // The wait starts before the look away, or the answer could be missed.
  const readAgain = page.waitForResponse(`**${STOCK}/docs`);
  await lookAway(page, 3_600_000);
  await (await readAgain).finished();
  // Twenty rows were there before as well. The page gets time to work in the new answer, so that a
  // list cut back to ten would be noticed.
  await page.clock.runFor(500);
  await expect(rows).toHaveCount(20);
});

test("the focus goes from a removed line to its neighbour, and from the last to “Add”", async ({ page }) => {
  const { docs } = await openStock(page);
  await fillDoc(docs, t.kinds.writeoff, "Мука", "1");
  for (const item of ["Морковь", "Баранина"]) {
    await button(docs, t.addLine).click();
    await button(docs, item).click();
  }
  await button(docs, t.removeLineOf("Морковь")).focus();
  // The lines are flour, carrot and lamb. Removing the carrot moves the focus on to the lamb;
  // removing that, now the last, moves it back to the flour, and then only the add button is left.
  for (const next of [t.removeLineOf("Баранина"), t.removeLineOf("Мука"), t.addLine]) {
    await page.clock.runFor(1_000);
    await page.keyboard.press("Enter");
    await expect(button(docs, next)).toBeFocused();
  }
});

test("a draft left behind by a refused posting is in the list when the form closes", async ({ page }) => {
  const { docs } = await openStock(page);
  // Only the posting is refused. The save before it goes through, which is how the draft comes to
  // be left behind.
  await page.route("**/post", (route) => route.fulfill({ status: 400 }));
  await fillDoc(docs, t.kinds.writeoff, "Мука", "1");
  await button(docs, t.post).click();
  await expect(docs.getByText(c.problems.failed)).toBeVisible();
  await button(docs, c.cancel).click();
  await button(docs, "Списание № 68").click();
  await button(docs, t.deleteDraft).click();
  await expect(docs.getByText("Списание № 68")).toHaveCount(0);
});

test("an older document reversed over a lost answer no longer stands as posted", async ({ page }) => {
  const { docs } = await openStock(page);
  const rows = docs.getByTestId("till-doc");
  await button(docs, t.more).click();
  // Counting starts at zero, so this is the eleventh row, the first beyond the opening ten. It is
  // looked up again at each use.
  const older = rows.nth(10);
  await expect(older).toContainText(t.statuses.posted);
  await older.getByRole("button").click();
  // Fetching first lets the backend carry out the reversal; aborting then keeps its answer from
  // the page.
  await page.route("**/reverse", (route) => route.fetch().then(() => route.abort()));
  await button(older, t.reverse).click();
  await page.clock.runFor(400);
  await button(older, t.reverseYes).click();
  await expect(older).toContainText(c.problems.unsure);
  await button(older, c.close).click();
  // Closing after the unsure answer brings the list back to its first ten, so the old row can't
  // stand there as posted. Asking for more reads it anew.
  await expect(rows).toHaveCount(10);
  await button(docs, t.more).click();
  await expect(older).toContainText(t.statuses.reversed);
});

test("a document that opens and closes does not lift the lock of an item's form", async ({ page, sandbox }) => {
  const { docs, ingredients } = await openStock(page);
  await sandbox.fault({ path: `${STOCK}/items/${goodId("flour")}`, times: 1, status: 503 });
  await button(ingredients, c.editOf("Мука")).click();
  await ingredients.getByLabel(t.name).fill("Мука высшего сорта");
  await button(ingredients, c.save).click();
  await expect(ingredients.getByText(c.problems.unsure)).toBeVisible();
  await button(docs, t.newDoc).click();
  await button(docs, c.cancel).click();
  await expect(button(docs, t.newDoc)).toBeFocused();
  // The item's save is still unsettled, so its lock must outlive the document form that was opened
  // and closed beside it.
  await expect(button(page, t.addSupplier)).toBeDisabled();
  await button(ingredients, c.retry).click();
  await expect(button(page, t.addSupplier)).toBeEnabled();
});

test("a spreadsheet is downloaded, checked and uploaded; an upload without an answer shows what it wrote", async ({
  page,
  sandbox,
}) => {
  const { ingredients } = await openStock(page);
  const card = page.getByTestId("till-import");
  const choose = async (file: typeof WORKBOOK) => {
    // The wait has to exist before the press that opens the chooser, or the event could pass
    // unseen.
    const chooser = page.waitForEvent("filechooser");
    await button(card, t.importPick).click();
    await (await chooser).setFiles(file);
  };
  const download = page.waitForEvent("download");
  await button(page, "Скачать Excel").click();
  expect((await download).suggestedFilename()).toBe("stock.xlsx");

  // The limit is 512 KiB, or 524 288 bytes. One byte more is refused for its size; exactly that
  // many get through to the check of the content, where a file of zeros isn't Excel.
  await choose({ ...WORKBOOK, buffer: Buffer.alloc(524_289) });
  await expect(card.getByText(t.importTooBig)).toBeVisible();
  await choose({ ...WORKBOOK, buffer: Buffer.alloc(524_288) });
  await expect(card).toContainText("Файл: это не файл Excel");
  await expect(button(card, t.importApply)).toBeHidden();

  await sandbox.act("import-result", { new: ["Зира"] });
  await choose(WORKBOOK);
  await expect(card).toContainText(t.importNew(1, "Зира"));
  await expectSound(page);
  // An upload may take longer than the minute that other calls get.
  await page.route("**/stock/import", (route) => page.clock.fastForward("04:00").then(() => route.continue()), {
    times: 1,
  });
  await button(card, t.importApply).click();
  await expect(card.getByText(t.importApplied)).toBeVisible();
  await expect(ingredients).toContainText("Зира");

  await sandbox.act("import-result", { new: ["Барбарис"] });
  await choose(WORKBOOK);
  await expect(card).toContainText("Барбарис");
  // Armed after the check has finished, so it can only meet the upload itself. The goods are
  // written, and the list must show them although the card reports a failure.
  await sandbox.fault({ path: `${STOCK}/import`, times: 1, cut: "after" });
  await button(card, t.importApply).click();
  await expect(card.getByText(t.importFailed)).toBeVisible();
  await expect(ingredients).toContainText("Барбарис");
});
