/*
 * Plays staff work in a browser against a sandbox backend: accepting the staff-data terms, adding
 * people, giving PINs, marking consents and planning shifts. A test prepares the sandbox with an
 * act, a fault or a direct change to its world, then works in a tab through the helpers that
 * openTill returns. Faults and held calls have to be armed before the press that sends the call.
 * Results are read from the page and, where the page can't tell, from the sandbox's records and
 * its log of requests. The expected texts need the page's day to be Wednesday 18 March.
 */
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { staffOf } from "../../../../sandbox/till/staff/staffOf";
import { staffTermsCopy } from "../../../till/staff/terms/staffTermsCopy";
import { expect, expectSound, test } from "../fixture";
import { holdNext } from "../network";
import { openTill, TILL, UNSURE } from "./openTill";

const terms = staffTermsCopy.ru;
const TERMS = `/api/v1/b2b/places/${FIRST_PLACE}/staff-terms`;
const TAKEN_BACK = { place_id: FIRST_PLACE, accepted: false, state: "required" };

test("the owner accepts the staff-data terms, and only then adds staff", async ({ page, sandbox }) => {
  await sandbox.act("staff-terms", TAKEN_BACK);
  const { panel, press, fill, card } = await openTill(page, "staff");
  const top = page.getByTestId("till-staff-terms");
  // TAKEN_BACK was applied before the page opened, so the first read of the terms already asks for
  // acceptance.
  await expect(top.getByRole("alert")).toHaveText(terms.leadRequired);
  await press("Добавить сотрудника");
  await fill({ Имя: "Ерке" });
  await press("Сохранить");
  await expect(panel.getByRole("alert")).toContainText("Владелец ресторана ещё не принял");

  await press(terms.read, top);
  await expect(top).toContainText("14. Принятие.");
  await expectSound(page);
  await top.getByRole("checkbox").click();
  // The conflict is spent on the first acceptance. The second press reaches the sandbox, and the
  // box isn't ticked again in between, so the tick has to survive the change of version.
  await sandbox.fault({ method: "POST", path: TERMS, times: 1, status: 409, code: "STAFF_TERMS_VERSION" });
  await press(terms.accept, top);
  await expect(top).toContainText(terms.versionChanged);
  await press(terms.accept, top);
  await expect(top).toBeHidden();
  await expect(panel).toContainText("Раздел принят 18 марта: Алия Сеитова.");
  // The form stayed open after the refusal and kept the name typed at the start, so pressing save
  // again is enough.
  await press("Сохранить");
  await expect(card("Ерке")).toContainText("PIN не задан");
});

test("a manager can only read the terms", async ({ page, sandbox }) => {
  await sandbox.act("staff-terms", TAKEN_BACK);
  // One failed read of the terms is what brings up the retry button; the read that follows it
  // succeeds.
  await sandbox.fault({ path: TERMS, times: 1, status: 500 });
  const { press } = await openTill(page, "floor", "erlan@tamyz.example");
  const top = page.getByTestId("till-staff-terms");
  await press(terms.retry, top);
  await expect(top).toContainText(terms.notOwnerRequired);
  // A list of one pattern checks the text and the count together: a second button, such as one for
  // accepting, would fail here.
  await expect(top.getByRole("button")).toHaveText([new RegExp(terms.read)]);
  await expect(top.getByRole("checkbox")).toHaveCount(0);
});

test("a waiter is added over a lost answer, gets a PIN and a consent, and is known to the other tabs", async ({
  page,
  sandbox,
  context,
}) => {
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  const { panel, tab, press, button, fill, field, card } = await openTill(page, "schedule");
  const SHEETS = ["schedule", "work", "pay"];
  // Each of the other tabs is opened before the waiter exists, so it has already shown the old
  // staff. The loop at the end then proves that they learn of the new name without a reload.
  for (const sheet of SHEETS) {
    await tab(sheet);
    await expect(card("Олег Данилов")).toBeVisible();
  }
  await tab("staff");
  await press("Добавить сотрудника");
  // The space at the end is deliberate: the stored record is looked up below by the exact name
  // without it.
  await fill({ Имя: "Ерке " });
  // The call reaches the backend and the answer is lost, so the record exists while the page can't
  // know it.
  await sandbox.fault({ method: "POST", path: `${TILL}/staff`, times: 1, cut: "after" });
  await press("Сохранить");
  await expect(panel).toContainText(UNSURE);
  // While the outcome is unknown the name is locked, so the repeat can't carry a different one.
  await expect(field("Имя")).not.toBeEditable();
  await press("Повторить");
  await expect(button("Добавить сотрудника")).toBeFocused();
  const stored = staffOf(sandbox.world, FIRST_PLACE).members.filter(({ name }) => name === "Ерке");
  // The form was sent twice, and a single record shows that the repeat was recognised as the same
  // creation.
  expect(stored).toHaveLength(1);

  // After a failure the field decides what is sent: no PIN is held.
  const pin = `${TILL}/staff/${stored[0]?.id}/pin`;
  await press("Задать PIN: Ерке");
  await fill({ "PIN из 4 цифр": "1111" });
  await sandbox.fault({ path: pin, times: 1, status: 503 });
  await press("Сохранить PIN");
  await expect(panel).toContainText(UNSURE);
  await fill({ "PIN из 4 цифр": "2222" });
  await expectSound(page);
  await press("Сохранить PIN");
  const row = card("Ерке");
  await expect(row).toContainText("PIN задан. Сообщите его сотруднику — в кабинете он не хранится.");
  // Two calls went to this path. The last one must carry 2222, and comparing the whole string also
  // shows that nothing else is sent with the PIN.
  expect((await sandbox.requests()).findLast(({ path }) => path === pin)?.body).toBe('{"pin":"2222"}');

  await expect(panel).toContainText("Без отметки о согласии: 3 сотрудника");
  await row.getByRole("checkbox").click();
  await expect(row).toContainText("Отметил(а) Алия Сеитова, 18 марта");
  await row.getByRole("checkbox").click();
  await expect(row).toContainText("Нет согласия");
  // As the tab opened, and after the failure. Read again after a success it would move under the next press, and back.
  const reads = (await sandbox.requests()).filter(({ method, path }) => method === "GET" && path === `${TILL}/staff`);
  expect(reads).toHaveLength(2);

  const sent = async () => {
    await press("Отправить");
    await expect(panel).toContainText("Текст скопирован");
    // The clipboard is read inside the page, which needs the permissions granted at the start of
    // the test.
    return page.evaluate(() => navigator.clipboard.readText());
  };
  await press("Согласие сотрудника: Ерке");
  await press("Язык документа: Қазақша");
  // A dot doesn't match a line break, so the name and the company must stand in the same line of
  // the copied text.
  expect(await sent()).toMatch(/кассадағы аты: Ерке.*ТОО «Тамыз Гастро», БСН \d{12}/);
  await press("Памятка для команды");
  expect(await sent()).toMatch(/^Памятка.*\n\nТОО «Тамыз Гастро» работает/);
  await expectSound(page);
  await press("Закрыть");
  await expect(button("Памятка для команды")).toBeFocused();

  for (const sheet of SHEETS) {
    await tab(sheet);
    await expect(card("Ерке")).toBeVisible();
  }
});

test("the first consent mark moves no row under the next one", async ({ page }) => {
  const { panel } = await openTill(page, "staff");
  const rows = panel.getByTestId("till-staff-row");
  // A locator is resolved again at each use. Once ticked, this one would mean the next unmarked
  // box, so the result is awaited in the panel's text instead.
  const mark = panel.getByRole("checkbox", { checked: false }).first();
  await expect(mark).toBeVisible();
  // Reads one element of each row, not the row's whole text, so the new consent note doesn't count
  // as a change of order.
  const order = () => rows.evaluateAll((all) => all.map((row) => row.querySelector("[dir]")?.textContent));
  const before = await order();
  await mark.click();
  await expect(panel).toContainText("Отметил(а) Алия Сеитова, 18 марта");
  expect(await order()).toEqual(before);
});

test("a save that is answered late leaves the page with whoever marks consents by then", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 700 });
  const { panel, press, fill, button, card } = await openTill(page, "staff");
  const first = panel.getByTestId("till-staff-row").first();
  await button(/^Изменить: /, first).click();
  await fill({ Имя: "Айгерим" });
  // Set before the press, or the save could be answered before there is anything to hold it. The
  // star covers one path segment, here the id of the member.
  const release = await holdNext(page, `**${TILL}/staff/*`);
  await press("Сохранить");
  const mark = panel.getByRole("checkbox", { name: /Томирис Аманова/ });
  await mark.click();
  release();
  await expect(card("Айгерим")).toBeVisible();
  await expect(button("Сохранить")).toBeHidden();
  // The late answer closes the form above and changes the height of the list; on this small screen
  // the mark just made must still be in view.
  await expect(mark).toBeInViewport();
});

test("a PIN that arrived without an answer shows in the list", async ({ page, sandbox }) => {
  const [member] = staffOf(sandbox.world, FIRST_PLACE).members;
  if (!member) throw new Error("No staff");
  // The record is changed before the page opens, so the first list it reads says that the PIN is
  // missing.
  Object.assign(member, { pin_set: false });
  const { press, fill, card } = await openTill(page, "staff");
  await press(`Задать PIN: ${member.name}`);
  await fill({ "PIN из 4 цифр": "1111" });
  await sandbox.fault({ path: `${TILL}/staff/${member.id}/pin`, times: 1, cut: "after" });
  await press("Сохранить PIN");
  // Nothing is pressed again after the lost answer: the card itself has to stop saying that there
  // is no PIN.
  await expect(card(member.name)).not.toContainText("PIN не задан");
});

test("with own PINs a temporary code is given; a PIN set at the till meanwhile is no conflict", async ({
  page,
  sandbox,
}) => {
  await sandbox.act("own-pin", { place_id: FIRST_PLACE, on: true });
  const { press, fill, card } = await openTill(page, "staff");
  const row = card("Томирис Аманова");
  await press("Выдать временный код: Томирис Аманова");
  // The leading zeros matter: as a number this would be a single digit, and the form must take it
  // as four.
  await fill({ "Временный код, 4 цифры": "0007" });
  await press("Выдать код");
  await expect(row).toContainText("Временный код выдан.");
  await expect(row).toContainText("Ждёт свой PIN-код");

  const staff_id = staffOf(sandbox.world, FIRST_PLACE).members.find(({ training }) => training)?.id;
  // These two acts change the member behind the open page, whose copy is now old. The save below
  // changes the training mode and must still go through.
  await sandbox.act("staff-pin", { staff_id });
  await sandbox.act("training-run", { staff_id, scenario: "move_table", mistakes: 1 });
  await press("Изменить: Томирис Аманова");
  await row.getByRole("checkbox", { name: "Учебный режим" }).click();
  await press("Сохранить");
  await expect(row).toContainText(
    "Официант · PIN-код задан сотрудником Пройдено: «Перенос стола», ошибок 1 · 18 марта",
  );
  await expect(row).not.toContainText("Учится");
});

test("a week with a night shift is planned and copied", async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  const { panel, tab, press, button, choose, fill, card } = await openTill(page, "work");
  const row = card("Томирис Аманова");
  await expect(row).toContainText("Нет отметок за неделю.");
  await tab("schedule");
  await press("Добавить смену: Томирис Аманова");
  // Wednesday 18 is chosen when the form opens, and this adds Monday, so one save makes two
  // shifts. From 22:00 to 6:00 is 8 hours over midnight, which gives 16,0 ч for both.
  await press("Пн 16");
  await fill({ "Начало, ЧЧ:ММ": "22:00", "Конец, ЧЧ:ММ": "6:00" });
  await expectSound(page);
  await press("Сохранить");
  await expect(row).toContainText("Смен: 2 · 16,0 ч");

  await press("Изменить: Ср 18.03 · 22:00–06:00 · 8,0 ч");
  await choose("Вт 17");
  // Tuesday 5:00–6:00 lies inside the shift that began on Monday at 22:00 and ends on Tuesday at
  // 6:00, so the overlap has to be found across midnight.
  await fill({ "Начало, ЧЧ:ММ": "5:00" });
  await press("Сохранить");
  await expect(row.getByRole("alert")).toContainText("смена пересекается с другой");
  // The refused edit changed nothing, so the shift is still found under its old day and hours.
  // Removing it leaves Monday's 8 hours.
  await press("Удалить: Ср 18.03 · 22:00–06:00 · 8,0 ч");
  await press("Удалить смену");
  await expect(row).toContainText("Смен: 1 · 8,0 ч");
  await tab("work");
  await expect(row).toContainText("по графику 8,0 ч");
  await expect(button("Позже ›")).toBeDisabled();

  await tab("schedule");
  await press("Позже ›");
  await expect(panel).toContainText("Неделя 23.03 — 29.03");
  await expect(button("Позже ›")).toBeFocused();
  await press("Скопировать прошлую неделю");
  await expect(row).toContainText("Пн 23.03 · 22:00–06:00 · 8,0 ч");
  await expect(panel.getByText(/^Скопировано смен: \d+\.$/)).toBeVisible();
  // The target week already holds the copies, so a second copy adds none and reports them as
  // skipped instead of doubling them.
  await press("Скопировать прошлую неделю");
  await expect(panel).toContainText("Скопировано смен: 0. Пропущено:");
  await press("Эта неделя");
  await expect(panel).not.toContainText("Скопировано");
});

test("a form left while it is sending holds the other links until its answer is in", async ({ page }) => {
  const { press, button, fill, field, card } = await openTill(page, "schedule");
  await press("Добавить смену: Томирис Аманова");
  await fill({ "Начало, ЧЧ:ММ": "10:00", "Конец, ЧЧ:ММ": "18:00" });
  const release = await holdNext(page, `**${TILL}/schedule`);
  await press("Сохранить");
  await expect(field("Начало, ЧЧ:ММ")).not.toBeEditable();
  // Leaving the form doesn't call back the request. The add button stays disabled until the answer
  // is in, and the shift then appears in spite of the cancel.
  await press("Отмена");
  await expect(button("Добавить смену: Томирис Аманова")).toBeDisabled();
  release();
  await expect(card("Томирис Аманова")).toContainText("Ср 18.03 · 10:00–18:00");
  await expect(button("Добавить смену: Томирис Аманова")).toBeEnabled();
});
