/*
 * Drives the pay and finance tabs of the till in a browser and checks the sums, lists and files
 * they show. A test opens a tab through openTill and acts by visible Russian labels. Where the
 * sandbox's own state matters, it is read through labourOf or profitAndLoss. Network trouble is
 * staged in two ways: sandbox.fault makes a coming request fail or lose its answer, and holdNext
 * keeps a request back until the function it returned is called. Such a fault or hold has to be in
 * place before the click that sends the request. The sandbox's present day is 18.03.2026, so an
 * untouched tab shows March.
 */
import type { Route } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { profitAndLoss } from "../../../../sandbox/till/finance/figures";
import { labourOf } from "../../../../sandbox/till/staff/labourOf";
import { ru as finance } from "../../../till/finance/copy/ru";
import { sheetCopy } from "../../../till/kit/sheet/sheetCopy";
import { minorText } from "../../../till/kit/tillFormats";
import { ru as pay } from "../../../till/pay/copy/ru";
import { expect, expectSound, test } from "../fixture";
import { holdNext } from "../network";
import { openTill, TILL, UNSURE } from "./openTill";

const NAME = "Томирис Аманова";

// One sum is carried through the whole test: 6 hours at 1 500 ₸ make 9 000 ₸, a bonus of 3 000 ₸
// makes 12 000 ₸, and a deduction of 6 001 ₸ leaves 5 999 ₸. Removing the deduction and then the
// hours walks the sum back to the bonus alone, so a changed amount early on shifts the later
// expectations.
test("pay follows the rate, the timesheet, a bonus and a deduction", async ({ page }) => {
  const { panel, tab, press, choose, fill, card } = await openTill(page, "pay");
  const row = card(NAME);
  await press(pay.editTermsFor(NAME));
  await choose("В час");
  await fill({ [pay.amount]: "1 500" });
  await press("Сохранить");
  await expect(row).toContainText("1 500 ₸ в час · с 01.03.2026");

  await tab("work");
  await press(`Добавить период: ${NAME}`);
  // The end is earlier than the start, so the period runs past midnight: 22:00 to 2:00 is 4 hours.
  // On the day the form offers first this would end in the future and is refused, while on Monday
  // the 16th it is accepted with the same times still typed in.
  await fill({ "Начало, ЧЧ:ММ": "22:00", "Конец, ЧЧ:ММ": "2:00", Причина: "Забыла отметиться" });
  await press("Сохранить");
  await expect(row.getByRole("alert")).toContainText("уходит в будущее");
  await choose("Пн 16");
  await expectSound(page);
  await press("Сохранить");
  await press(/^Изменить: Пн 16.03 · 22:00–02:00/);
  // Moving the end from 02:00 to 04:00 lengthens the shift from 4 to 6 hours, which gives the 9
  // 000 ₸ expected on the pay tab.
  await fill({ "Конец, ЧЧ:ММ": "04:00", Причина: "Банкет" });
  await press("Сохранить");
  await expect(row).toContainText("Поправлено: Банкет");
  await tab("pay");
  await expect(row).toContainText("К выплате: 9 000 ₸");

  await press(pay.addAdjustmentFor(NAME));
  await fill({ [pay.amount]: "3000", Причина: "За банкет" });
  await press("Сохранить");
  await expect(row).toContainText("К выплате: 12 000 ₸");
  await press(pay.addAdjustmentFor(NAME));
  await choose("Удержание");
  await choose(pay.grounds.damage);
  await panel.getByRole("checkbox").click();
  // Half of the 12 000 ₸ due is 6 000 ₸, so 6 001 is the smallest whole sum that must bring up the
  // over-half notice. The notice does not block saving: the deduction goes through and 5 999 ₸
  // remains.
  await fill({ [pay.amount]: "6001", Причина: "Бокалы" });
  await expect(row).toContainText(pay.overHalf);
  await expectSound(page);
  await press("Сохранить");
  await expect(row).toContainText("К выплате: 5 999 ₸");
  await press(/^Удалить: Удержание 6/);
  await fill({ [pay.removeReason]: "Простили" });
  await press(pay.confirmRemove.deduction);
  await expect(row).toContainText("К выплате: 12 000 ₸");

  await tab("work");
  await press(/^Удалить: Пн 16.03 · 22:00–04:00/);
  await fill({ Причина: "Не её смена" });
  await press("Удалить период");
  await expect(row).toContainText("Нет отметок за неделю.");
  await tab("pay");
  // With the period gone no hours are left to pay, but the bonus does not depend on them and stays
  // due.
  await expect(row).toContainText("К выплате: 3 000 ₸");
});

test("a wage and an expense open again as they were saved, though their lists are late or can't be read", async ({
  page,
  sandbox,
}) => {
  const { panel, tab, press, choose, fill, field, button } = await openTill(page, "pay");
  await press(pay.editTermsFor(NAME));
  await choose("В час");
  await fill({ [pay.amount]: "1500" });
  // Only the GET is failed, and only once, so saving the wage succeeds and the reading of the list
  // after it does not. The form opened next must therefore show 1500 without help from a fresh
  // list.
  await sandbox.fault({ path: `${TILL}/pay`, method: "GET", times: 1, status: 500 });
  await press("Сохранить");
  await expect(panel).toContainText("Не удалось загрузить.");
  await press(pay.editTermsFor(NAME));
  await expect(field(pay.amount)).toHaveValue("1500");

  await tab("finance");
  await press(finance.add);
  await fill({ [finance.amount]: "3000" });
  await press("Сохранить");
  // The pattern accepts 3 000 as well as 4 000 because the row may still carry the old sum while
  // the list is being read after the second save.
  await press(/^Изменить: Аренда · [34] 000/);
  await fill({ [finance.amount]: "4000" });
  // The hold is set after the edit form is open and before saving, so it catches the reading that
  // follows the save. Until read() is called the edit button stays busy, and the form must then
  // open with 4000, not with the 3000 of the old row.
  const read = await holdNext(page, `**${TILL}/finance/ops?*`);
  await press("Сохранить");
  await press(/^Изменить: Аренда · [34] 000/);
  await expect(button(/^Изменить: Аренда · [34] 000/)).toHaveAttribute("aria-busy", "true");
  read();
  await expect(field(finance.amount)).toHaveValue("4000");
});

test("a bonus that arrived without an answer is shown once it is given up, and is never entered twice", async ({
  page,
  sandbox,
}) => {
  const { panel, press, fill, field, card } = await openTill(page, "pay");
  const row = card(NAME);
  // The request reaches the sandbox and is stored, but its answer is cut off, so the page cannot
  // tell whether the bonus was saved. The helper returns with the form still open in that unsure
  // state, and each caller then chooses how to leave it.
  const sendUnanswered = async (reason: string) => {
    await press(pay.addAdjustmentFor(NAME));
    await fill({ [pay.amount]: "3000", Причина: reason });
    await sandbox.fault({ path: `${TILL}/pay/adjustments`, times: 1, cut: "after" });
    await press("Сохранить");
    await expect(row).toContainText(UNSURE);
  };

  await sendUnanswered("Правка");
  // Changing the amount after an unsure save makes the page read the pay sheet again to learn what
  // happened. That reading is failed once, to check that the newly typed 4000 survives the failure
  // and that a retry reveals the stored bonus of 3 000 ₸.
  await sandbox.fault({ path: `${TILL}/pay`, times: 1, status: 500 });
  await fill({ [pay.amount]: "4000" });
  await expect(panel).toContainText("Не удалось загрузить.");
  await expect(field(pay.amount)).toHaveValue("4000");
  await press("Повторить");
  await expect(row).toContainText("Премия 3 000 ₸ · 18.03.2026 · Правка");
  await press("Сохранить");
  await press("Обновить");

  // Three ways to give up an unsure bonus: cancelling, opening another person's form, and changing
  // the period. The key is typed as the reason, so each bonus can be found in the row, and the
  // value is the button pressed to leave.
  const ways = { Отмена: "Отмена", Форма: pay.editTermsFor("Сауле Ибраева"), Период: "Этот месяц" };
  for (const [reason, way] of Object.entries(ways)) {
    await sendUnanswered(reason);
    await press(way);
    await expect(row).toContainText(`18.03.2026 · ${reason}`);
  }
  // The limit leaves larger adjustments out of the comparison. At 100 minor units to the tenge, 3
  // 000 ₸ is 300 000 and the retyped 4 000 ₸ would be 400 000, so a second entry by either sum
  // would pass the filter and break the exact list of four reasons.
  const bonuses = labourOf(sandbox.world, FIRST_PLACE).adjustments.filter(({ amount_minor }) => amount_minor < 500_000);
  expect(bonuses.map(({ reason }) => reason)).toEqual(["Правка", "Отмена", "Форма", "Период"]);
});

// The same scenario runs for both tabs, with the list to fail, the button that opens the form and
// the line that proves the entry arrived. The const assertion keeps the tab names as literal
// types.
for (const [tab, list, add, line] of [
  ["pay", "pay", pay.addAdjustmentFor(NAME), "Премия 3 000 ₸"],
  ["finance", "finance/ops", finance.add, "Аренда · 3 000 ₸"],
] as const) {
  test(`${tab}: a saved sum does not look lost while its list can't be read again`, async ({ page, sandbox }) => {
    // On a screen this small the confirmation could easily lie outside the visible part, which is
    // why the test asks for it in the viewport and not merely on the page.
    await page.setViewportSize({ width: 390, height: 844 });
    const { panel, press, fill } = await openTill(page, tab);
    await press(add);
    // The amount label is taken from the pay copy in both runs, so the finance form must use the
    // same wording for it. The reason and note labels are picked by tab.
    await fill({ [pay.amount]: "3000", [tab === "pay" ? pay.reason : finance.note]: "Банкет" });
    await sandbox.fault({ path: `${TILL}/${list}`, method: "GET", times: 1, status: 500 });
    await press("Сохранить");
    await expect(panel).toContainText("Не удалось загрузить.");
    const saved = panel.getByText(/^Сохранено/);
    await expect(saved).toBeInViewport();
    await press("Повторить");
    await expect(panel).toContainText(line);
    await expect(saved).toBeHidden();

    await press(add);
    await fill({ [pay.amount]: "4000", [tab === "pay" ? pay.reason : finance.note]: "Аванс" });
    // The 5th of February lies outside the March period on screen, so the new entry cannot appear
    // in the list. The confirmation has to name its day instead, written out as 05.02.2026 from
    // the short form typed here.
    await fill({ [tab === "pay" ? pay.day : finance.day]: "5.2.2026" });
    await press("Сохранить");
    await expect(saved).toHaveText(sheetCopy.ru.savedElsewhere("05.02.2026"));
  });
}

test("a bonus that lands while another half of the month is being read shows in it", async ({ page }) => {
  const { press, choose, fill, card } = await openTill(page, "pay");
  await press(pay.addAdjustmentFor(NAME));
  await fill({ [pay.amount]: "3000", Причина: "За банкет" });
  const store = await holdNext(page, `**${TILL}/pay/adjustments`);
  // The wait is registered before anything is sent, because waitForResponse does not see responses
  // that came earlier.
  const saved = page.waitForResponse(`**${TILL}/pay/adjustments`);
  // The sheet is summed before the bonus is stored, and arrives after it.
  const overtaken = async (route: Route) => {
    const response = await route.fetch();
    store();
    await (await saved).finished();
    await expect(page.getByRole("tabpanel")).toContainText("16.03.2026–31.03.2026");
    await route.fulfill({ response });
  };
  // Saving sends only the held bonus request, so the one sheet reading caught here is the one
  // started by choosing 16–31. Later readings pass through untouched and can bring the bonus.
  await page.route(`**${TILL}/pay?*`, overtaken, { times: 1 });
  await press("Сохранить");
  await choose("16–31");
  await expect(card(NAME)).toContainText("Премия 3 000 ₸");
});

test("profit and balances follow an opening balance, an expense and a transfer", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  const { panel, press, choose, fill, field } = await openTill(page, "finance");
  const other = page.getByTestId("till-account-other");
  // Days before the till's first sale: every figure is one's own.
  await press(finance.ownDays);
  await fill({ [finance.from]: "1.6.2025", [finance.to]: "30.06.2025" });
  await expect(other).toContainText(finance.noOpening);
  await press("Задать остаток: Другое");
  await fill({ [finance.openingAmount]: "−2 500" });
  await press(finance.saveOpening);
  await expect(other).toContainText("На конец 30.06.2025: −2 500 ₸");

  await press(finance.add);
  await choose("Налоги");
  await choose("Счёт: Другое");
  // The end date belongs to the period above, not to the expense, and is left one digit short on
  // purpose. Correcting it changes the period under the open expense form, which must keep its
  // amount and leave the focus in the date field.
  await fill({ [finance.amount]: "15 000", [finance.to]: "30.06.202" });
  await expect(panel.getByRole("alert")).toHaveText(finance.invalidDays);
  await fill({ [finance.to]: "01.07.2025" });
  await expect(field(finance.amount)).toHaveValue("15 000");
  await expect(field(finance.to)).toBeFocused();
  await expectSound(page);
  await press("Сохранить");
  await expect(page.getByTestId("till-profit")).toContainText("Убыток: 15 000 ₸");

  await press(finance.transfer);
  // This destination is refused as soon as it is chosen, before any amount is typed, and choosing
  // another one lets the transfer go on.
  await choose("Куда: Наличные");
  await expect(panel.getByRole("alert")).toHaveText(finance.transferInvalid);
  await choose("Куда: Другое");
  await fill({ [finance.amount]: "20000" });
  await press(finance.saveTransfer);
  // The closing balance is −2 500 − 15 000 + 20 000 = 2 500 ₸. The two phrases run together
  // without a space because the text of neighbouring elements is joined.
  await expect(other).toContainText("расходы −15 000 ₸ · переводы +20 000 ₸ / 0 ₸На конец 01.07.2025: 2 500 ₸");

  await press(/^Изменить: Налоги/);
  // Turning the expense into income moves the result from a loss of 15 000 ₸ to a profit of 15 000
  // ₸. The transfer of 20 000 ₸ adds nothing to it, since it only moves money between accounts.
  await choose("Доход");
  await press("Сохранить");
  await expect(page.getByTestId("till-profit")).toContainText("Прочие доходы: 15 000 ₸Прибыль: 15 000 ₸");
  await press(/^Изменить: Перевод/);
  await fill({ [finance.note]: "В сейф" });
  await press(finance.saveTransfer);
  await expect(page.getByTestId("till-operations").getByText("В сейф")).toBeVisible();
  await press(/^Удалить: Перевод/);
  await press(finance.removeTransferConfirm);
  await press(/^Удалить: Прочий доход/);
  await press(finance.removeConfirm);
  await expect(panel).toContainText(finance.noOps);

  // From days of one's own, the step back leads to February 2026, the month before the present
  // one, and not to days before June 2025. The expected profit is computed from the same sandbox
  // world, so it follows the demo data.
  await press("‹ Раньше");
  const { profit_minor } = profitAndLoss(sandbox.world, FIRST_PLACE, { from: "2026-02-01", to: "2026-02-28" });
  await expect(page.getByTestId("till-profit")).toContainText(`Прибыль: ${minorText(profit_minor)}`);
});

for (const [tab, sheet, figure] of [
  ["pay", "pay?*", "К выплате"],
  ["finance", "finance/report?*", "Выручка:"],
] as const) {
  test(`${tab}: neither the figures nor the file of one month come under another's title`, async ({ page }) => {
    const { panel, press } = await openTill(page, tab);
    const files: string[] = [];
    page.on("download", (download) => files.push(download.suggestedFilename()));
    // The March figures must have arrived before the holds are set. Otherwise the hold on the
    // sheet could catch the March reading instead of the February one.
    await expect(panel).toContainText(figure);
    const prepare = await holdNext(page, `**${TILL}/${tab}/export`);
    const answer = await holdNext(page, `**${TILL}/${sheet}`);
    await press("Скачать Excel");
    await expect(panel).toContainText("Готовим файл…");
    await press("‹ Раньше");
    await expect(panel).toContainText("Февраль 2026");
    await expect(panel).not.toContainText(figure);
    // March's file is let through only after the page has moved to February, and its answer is
    // awaited before the next download is asked for. Comparing the whole list of names then shows
    // that the March file was dropped.
    const prepared = page.waitForResponse(`**${TILL}/${tab}/export`);
    prepare();
    await prepared;
    answer();
    await press("Скачать Excel");
    await expect(panel).toContainText("Файл скачан.");
    await expect.poll(() => files).toEqual([`${tab}-2026-02-01-2026-02-28.xlsx`]);
  });
}
