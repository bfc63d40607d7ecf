/*
 * Drives the till's sales settings in a real browser: service charge, payment methods, discounts,
 * promotions, loyalty and delivery fees. A test opens one tab through openTill, works it by role
 * and visible text, and then checks the page or the sandbox world behind it. Network trouble is
 * arranged just before the press it is meant for, because a fault with times: 1 is used up by one
 * request. With cut: "after" the change is stored but its answer is lost, so the page has to find
 * out what the backend holds. Locators are resolved anew at each use, so they stay valid after a
 * row moves or another user signs in.
 */
import type { Page } from "@playwright/test";
import { demoId, FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { loyaltyOf } from "../../../../sandbox/till/loyalty/loyaltyOf";
import { deliveryOf } from "../../../../sandbox/till/rules/deliveryRoutes";
import { tillSetupDeliveryCopy } from "../../../till/delivery/tillSetupDeliveryCopy";
import { commonCopy } from "../../../till/kit/copy/commonCopy";
import { paymentsCopy } from "../../../till/kit/copy/paymentsCopy";
import { promosCopy } from "../../../till/kit/copy/promosCopy";
import { tillSetupSharedCopy } from "../../../till/kit/shared/tillSetupSharedCopy";
import { tillSetupLoyaltyCopy } from "../../../till/loyalty/tillSetupLoyaltyCopy";
import { button, expectNoStrayPress, field } from "../controls";
import { expect, expectSound, test } from "../fixture";
import { holdAnswer, holdNext } from "../network";
import { openTill, TILL } from "./openTill";

/**
 * Labels come from the copy modules the client keeps, so rewording a label does not break a
 * lookup. Names of demo rows and the text of finished lines are still written out in the tests.
 */
const [c, pay, promos, shared] = [commonCopy.ru, paymentsCopy.ru, promosCopy.ru, tillSetupSharedCopy.ru];
const [loyalty, delivery] = [tillSetupLoyaltyCopy.ru, tillSetupDeliveryCopy.ru];

/**
 * Without exact, Playwright matches part of a name and ignores case, so one kind of promotion
 * could also match another whose name contains it.
 */
const choice = (page: Page, name: string) => page.getByRole("radio", { name, exact: true });

test("an untouched till gets its service charge, the ready-made methods, one of its own and a discount", async ({
  page,
  sandbox,
}) => {
  const place = sandbox.world.places[3]?.id ?? "";
  await page.setViewportSize({ width: 390, height: 844 });
  await openTill(page, "service", "marat@meiram.example", place);
  // A value just above thirty is refused while it is being typed, before any save. The next value
  // uses a point, 12.5, and comes back from the save as 12,5.
  await field(page, pay.serviceField).fill("30,01");
  await expect(page.getByText(pay.serviceInvalid)).toBeVisible();
  await field(page, pay.serviceField).fill("12.5");
  await button(page, pay.saveService).click();
  await expect(field(page, pay.serviceField)).toHaveValue("12,5");
  await expect(page.getByText(c.unset)).toBeHidden();

  // The first attempt to add the ready-made methods fails once, and the retry gets through. The
  // array given to toHaveText below checks number and order, so a method added twice or left out
  // would fail the test.
  await sandbox.fault({
    method: "POST",
    path: `/api/v1/b2b/places/${place}/till/payment-methods`,
    times: 1,
    status: 503,
  });
  await button(page, pay.addDefaults).click();
  await button(page, c.retry).click();
  const methods = page.getByTestId("till-method");
  // A regular expression is matched against the raw text, hence \s for whatever space stands
  // before the percent sign. The plain string used for the last row further down needs no such
  // care, because Playwright normalises whitespace for strings.
  await expect(methods).toHaveText([/^Наличные/, /^Kaspi QR.*Комиссия 0\s%/, /^Карта/]);

  await button(page, pay.addMethod).click();
  await field(page, pay.name).fill("Сертификат");
  await field(page, pay.feeField).fill("2,5");
  await expectSound(page);
  await button(page, c.save).click();
  await expect(methods.last()).toContainText("Свой способ · Комиссия 2,5 %");
  await expect(button(page, pay.addMethod)).toBeFocused();

  await button(page, pay.addDiscount).click();
  await field(page, pay.discountName).fill("Соседям");
  await field(page, pay.discountPercent).fill("7");
  // The box starts ticked, so this click makes the discount inactive. The row's text is read with
  // no gaps between its elements, which is why the pattern below runs the name, the state and the
  // percentage together.
  await page.getByRole("checkbox", { name: pay.discountActive }).click();
  await button(page, c.save).click();
  await expect(page.getByTestId("till-discount")).toHaveText([/^СоседямНе действует7\s%/]);
});

test("rows move with the focus; a move that fails midway shows what the backend holds; a held form locks both lists", async ({
  page,
  sandbox,
}) => {
  await openTill(page, "service");
  const methods = page.getByTestId("till-method");
  // The card method goes from third to second and the focus goes with its button, so Enter can
  // repeat the move. At the top there is no further way up, and the focus passes to the button for
  // moving down.
  await button(page, c.upOf("Карта")).click();
  await expect(methods).toHaveText([/^Наличные/, /^Карта/, /^Kaspi/, /^Агрегаторы/]);
  await expect(button(page, c.upOf("Карта"))).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(button(page, c.downOf("Карта"))).toBeFocused();
  await expect(methods.first()).toContainText("Банковская карта");

  // The backend keeps this change although the browser never hears so. The list must then show the
  // order really stored, with the birthday discount first, and not jump back to the order before
  // the press.
  await sandbox.fault({ method: "PUT", path: `${TILL}/discounts/${demoId("d15c0000", 1)}`, times: 1, cut: "after" });
  await button(page, c.downOf("Постоянный гость")).click();
  await expect(page.getByText(c.problems.unsure)).toBeVisible();
  await expect(page.getByTestId("till-discount").first()).toContainText("День рождения");

  await button(page, c.editOf("Карта")).click();
  await field(page, pay.feeField).fill("2");
  // The new fee is stored but its answer is lost, so the form stays open with a retry. Until that
  // is settled, adding a discount, moving one and editing another method are all locked.
  await sandbox.fault({
    method: "PUT",
    path: `${TILL}/payment-methods/${demoId("9a700000", 3)}`,
    times: 1,
    cut: "after",
  });
  await button(page, c.save).click();
  await expect(button(page, c.retry)).toBeVisible();
  for (const name of [pay.addDiscount, c.upOf("Сотрудникам"), c.editOf("Наличные")])
    await expect(button(page, name)).toBeDisabled();
  // Cancelling does not undo a save that has arrived. The card method, first since the moves
  // above, therefore shows the 2 % that the lost request had stored.
  await button(page, c.cancel).click();
  await expect(methods.first()).toContainText("Комиссия 2 %");
});

test("a late answer leaves the focus with whoever types, and the page with whoever has scrolled on", async ({
  page,
}) => {
  // As in Safari, where a button that is pressed does not get the focus.
  await page.addInitScript(() =>
    document.addEventListener("mousedown", (event) => {
      if (!(event.target instanceof Element && event.target.closest("button"))) return;
      // Cancelling mousedown keeps the button from taking the focus, but it would also leave the
      // focus in the old field. The blur takes it away by hand, as a press outside the field
      // would.
      event.preventDefault();
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    }),
  );
  await page.setViewportSize({ width: 390, height: 700 });
  await openTill(page, "service");
  const row = page.getByTestId("till-discount").filter({ hasText: "День рождения" });
  const service = field(page, pay.serviceField);
  // Saves a new percentage for the birthday discount and returns while the answer is still held.
  // The hold has to be in place before Save is pressed, and the caller must call the returned
  // function to let the answer through.
  const saveSlowly = async (percent: string) => {
    await button(page, c.editOf("День рождения")).click();
    await field(page, pay.discountPercent).fill(percent);
    const release = await holdNext(page, `**${TILL}/discounts/*`);
    await button(page, c.save).click();
    return release;
  };

  const first = await saveSlowly("17");
  // Typing starts elsewhere while the save is pending. If the closing form pulled the focus back
  // to its row, the "2" typed afterwards would miss this field, and its value would stay 1 instead
  // of becoming 12.
  await service.fill("1");
  first();
  await expect(row).toContainText("17 %");
  // Waiting for the form to close matters: the keystroke that follows proves something only after
  // the moment at which the focus could have been moved.
  await expect(button(page, c.save)).toBeHidden();
  await page.keyboard.type("2");
  await expect(service).toHaveValue("12");

  const second = await saveSlowly("18");
  // The same late answer, but this time the user has only scrolled and holds no focus. The form
  // may close, yet the service field must still be in view.
  await service.evaluate((element) => element.scrollIntoView());
  second();
  await expect(row).toContainText("18 %");
  await expect(button(page, c.save)).toBeHidden();
  await expect(service).toBeInViewport();
});

test("a shared discount changes at the other place too; the manager of one place may only move it", async ({
  page,
}) => {
  await openTill(page, "service");
  await button(page, shared.shareOf("День рождения")).click();
  const row = page.getByTestId("till-discount").filter({ hasText: "День рождения" });
  await expect(row).toContainText(shared.shared(2, 1, 0));
  await expect(button(page, shared.unshareOf("День рождения"))).toBeVisible();
  await button(page, c.editOf("День рождения")).click();
  await field(page, pay.discountPercent).fill("17");
  // The helper presses Save itself; no other line here does, and the row below already shows the
  // new percentage.
  await expectNoStrayPress(page, button(page, c.save), button(page, shared.shareOf("Сотрудникам")));
  await expect(row).toContainText("17 %");

  // The same discount is read by another account at the second place. The percentage changed at
  // the first place must show up here too, right after the tag that marks it as shared.
  await openTill(page, "service", "aliya@tamyz.example", SECOND_PLACE);
  await expect(row).toContainText(`${shared.tag}17 %`);

  // This account can neither edit the shared discount nor find a share button, which is absent and
  // not merely disabled. Moving is still allowed, since the order of rows can be changed without
  // touching the discount itself.
  await openTill(page, "service", "arman@tamyz.example");
  await expect(row).toContainText(shared.readOnly);
  await expect(button(page, c.editOf("День рождения"))).toBeDisabled();
  await expect(page.getByText(shared.share)).toHaveCount(0);
  await button(page, c.upOf("День рождения")).click();
  await expect(page.getByTestId("till-discount").first()).toContainText("День рождения");
  await expectSound(page);
});

test("each kind of promotion is made", async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await openTill(page, "promos");
  // Fills in one promotion from start to end. The keys of values are field labels, and more runs
  // after the fields but before Save, for choices that are not text. The result is looked for in
  // the last row, so a new promotion must be added at the end.
  async function make(
    kind: keyof typeof promos.kinds,
    values: Record<string, string>,
    line: RegExp,
    more?: () => Promise<void>,
  ) {
    await button(page, promos.add).click();
    await field(page, promos.name).fill(`Акция ${kind}`);
    await choice(page, promos.kinds[kind]).click();
    for (const [label, text] of Object.entries(values)) await field(page, label).fill(text);
    await more?.();
    await button(page, c.save).click();
    await expect(page.getByText(promos.saved)).toBeVisible();
    await expect(page.getByTestId("till-promo").last()).toContainText(line);
  }
  // Loose input is meant to be tidied: 200 becomes 02:00 and 1.4.2026 becomes 01.04.2026. The
  // hours run from 22:00 to 02:00, so the closing time lies past midnight and must not be refused
  // for being the smaller one.
  const times = { [promos.opens]: "22:00", [promos.closes]: "200", [promos.endsOn]: "1.4.2026" };
  await make(
    "percent",
    { [promos.percent]: "12,5", ...times },
    /−12,5\s% · Супы · Пн, Пт 22:00–02:00 · по 01.04.2026/,
    async () => {
      await choice(page, promos.sections).click();
      // Friday is pressed before Monday, yet the finished line reads Monday, Friday: days are
      // listed in the order of the week and not of the presses.
      for (const chip of ["Супы", "Пт", "Пн"]) await button(page, chip).click();
      await expectSound(page);
    },
  );
  // No section or dish is chosen here, and the line then says that the promotion covers the whole
  // menu.
  await make("amount", { [promos.amount]: "300" }, /−300\s₸ за штуку · всё меню/);
  await make("price", { [promos.price]: "1 990" }, /по 1\s990\s₸ · Люля-кебаб/, async () => {
    await choice(page, promos.dishes).click();
    await button(page, "Люля-кебаб").click();
  });
  await make("nth", { [promos.percent]: "50", [promos.nth]: "4" }, /каждое 4-е −50\s%/);
  await make("check", { [promos.percent]: "5", [promos.minCheck]: "20000" }, /−5\s% на чек от 20\s000/);
});

test("a dish that has left the menu can be taken out of a promotion", async ({ page, sandbox }) => {
  const [, promo] = catalogueOf(sandbox.world, FIRST_PLACE).promotions;
  // The unknown dish id goes straight into the sandbox's own data, before the page loads it. The
  // menu has no name for it, so the form offers the bare id as the button to press.
  promo?.dishes.push("gone-dish");
  await openTill(page, "promos");
  await button(page, c.editOf("Третья самса в подарок")).click();
  await button(page, "gone-dish").click();
  await button(page, c.save).click();
  await expect(button(page, c.editOf("Третья самса в подарок"))).toBeFocused();
  // Reads the same object that was changed above: one real dish must be left. A missing promotion
  // would fail here as well, because undefined has no length.
  expect(promo?.dishes).toHaveLength(1);
});

test("a programme is saved before it has groups", async ({ page, sandbox }) => {
  await openTill(page, "loyalty", "marat@meiram.example", sandbox.world.places[3]?.id);
  await expect(page.getByText(loyalty.groupsFirst)).toBeVisible();
  await expect(page.getByText(loyalty.noMembers)).toBeVisible();
  // Nothing is filled in before this save. The button for adding groups appears only once the
  // programme exists, which is what the notice above asks for.
  await button(page, loyalty.save).click();
  await expect(button(page, loyalty.addGroup)).toBeVisible();
});

test("a group is made over a lost answer, gets a guest, is changed and removed", async ({ page, sandbox }) => {
  await openTill(page, "loyalty");
  await button(page, loyalty.addGroup).click();
  await field(page, loyalty.groupName).fill("Офис");
  // A name alone does not make a group. Giving it an accrual of 8 is enough, with the discount
  // left untouched.
  await expect(page.getByText(loyalty.groupInvalid)).toBeVisible();
  await field(page, loyalty.groupAccrual).fill("8");
  await sandbox.fault({ method: "POST", path: `${TILL}/loyalty/groups`, times: 1, cut: "after" });
  await button(page, loyalty.groupSave).click();
  await expect(page.getByText(c.problems.unsure)).toBeVisible();
  // After a lost answer the fields are locked, so the second press sends the same group again and
  // cannot turn a repeat into a different request.
  await expect(field(page, loyalty.groupAccrual)).not.toBeEditable();
  await expectSound(page);
  await button(page, loyalty.groupSave).click();

  const guest = page.getByTestId("till-member").filter({ hasText: "Данияр" });
  await button(guest, "Офис").click();
  // The untouched discount reads as 0, and the last argument is 1 now that the guest is in. After
  // the change below the discount is 5, and the emptied accrual is passed as null, so it drops out
  // of the line.
  await expect(page.getByText(loyalty.group("Офис", "0", "8", 1))).toBeVisible();
  await expect(button(guest, "Офис")).toBeFocused();
  await button(page, "Изменить: Офис").click();
  await field(page, loyalty.groupDiscount).fill("5");
  await field(page, loyalty.groupAccrual).fill("");
  await button(page, loyalty.groupSave).click();
  await expect(page.getByText(loyalty.group("Офис", "5", null, 1))).toBeVisible();

  await button(page, "Удалить: Офис").click();
  const chip = button(page.getByTestId("till-member").first(), "Соседи");
  await expectNoStrayPress(page, button(page, loyalty.groupConfirmRemove), chip);
  await expect(button(page, loyalty.addGroup)).toBeFocused();
  // Removing a group does not remove its guests: this one goes back to having no group.
  await expect(button(guest, loyalty.noGroup)).toHaveAttribute("aria-pressed", "true");
});

test("two guests put into groups at once both stay there, whichever answer comes last", async ({ page }) => {
  await openTill(page, "loyalty");
  const chip = (guest: string, group: string) =>
    button(page.getByTestId("till-member").filter({ hasText: guest }), group);
  const older = await holdAnswer(page, `${TILL}/loyalty/members/${demoId("0f8d0000", 2)}/group`);
  await chip("Данияр", "Соседи").click();
  // The backend must have dealt with the first change before the second is sent. Its answer is let
  // go only after the second has shown, so it arrives last and knows nothing of the second guest's
  // group. Taking it over whole would undo that choice.
  await older.done;
  await chip("Мадина", "Друзья дома").click();
  await expect(chip("Мадина", "Друзья дома")).toHaveAttribute("aria-pressed", "true");
  await older.release();
  await expect(chip("Данияр", "Соседи")).toHaveAttribute("aria-pressed", "true");
  await expect(chip("Мадина", "Друзья дома")).toHaveAttribute("aria-pressed", "true");
});

test("districts go on from the user's own save whose answer was lost", async ({ page, sandbox }) => {
  await openTill(page, "delivery");
  const fee = field(page, delivery.fee("Алатауский"));
  await page.getByRole("checkbox", { name: "Алатауский" }).click();
  await fee.fill("1 500");
  // The first save stores 1 500 without the page hearing of it. After Cancel the user enters 1700,
  // and this save must not be refused as a conflict with the user's own earlier one.
  await sandbox.fault({ method: "PUT", path: `${TILL}/delivery`, times: 1, cut: "after" });
  await button(page, delivery.save).click();
  await expect(button(page, c.retry)).toBeVisible();
  await button(page, c.cancel).click();
  await fee.fill("1700");
  await button(page, delivery.save).click();
  await expect(page.getByText(c.saved)).toBeVisible();
  // The fee is kept in hundredths: 1700 × 100 = 170 000. The minimum order was never filled in and
  // is stored as 0.
  expect(deliveryOf(sandbox.world, FIRST_PLACE).zones.at(-1)).toEqual({
    district: "alatau",
    fee_minor: 170_000,
    min_order_minor: 0,
  });
  await expectSound(page);
});

test("a programme that somebody else has saved meanwhile is not written over", async ({ page, sandbox }) => {
  await openTill(page, "loyalty");
  await field(page, loyalty.gift).fill("500");
  await sandbox.fault({ method: "PUT", path: `${TILL}/loyalty`, times: 1, status: 503 });
  await button(page, loyalty.save).click();
  await expect(button(page, c.retry)).toBeVisible();
  // Plays another user's save by changing the stored programme directly. The 503 before it means
  // that the user's own 500 was never stored.
  Object.assign(loyaltyOf(sandbox.world, { name: "Тамыз" }).program, { version: 2, birthday_bonus: 900 });
  // The wait is set up before Cancel, because the answer could otherwise arrive before anyone
  // listens for it.
  const reread = page.waitForResponse(`**${TILL}/loyalty`);
  await button(page, c.cancel).click();
  await reread;
  // The page has by now read the newer version, but the draft was begun on the older one. Saving
  // must still report a conflict and keep the 500 typed in; only Refresh swaps it for the stored
  // 900.
  await button(page, loyalty.save).click();
  await expect(page.getByText(c.problems.conflict)).toBeVisible();
  await expect(field(page, loyalty.gift)).toHaveValue("500");
  await button(page, c.refresh).click();
  await expect(field(page, loyalty.gift)).toHaveValue("900");
});
