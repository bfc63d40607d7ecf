/*
 * Covers the forms that write a venue's data: the public claim, the direct form for the card, and
 * the booking switch that this form shares with the card editor. Each test fills fields as a
 * person would, breaks a save on purpose where that matters, and then checks the stored data or
 * the page reached afterwards. The `editor` feature decides which of the two forms an owner gets,
 * so it is set before the page is opened.
 */
import { FIRST_PLACE, placeId } from "../../../../sandbox/demoPlaces";
import { vorodazeFormsCopy } from "../../../venue/forms/vorodazeFormsCopy";
import { button, field } from "../controls";
import { expect, expectSound, signIn, test } from "../fixture";
import { setReachable } from "../network";

const ADMIN = "support@tavo.example";
const PROFILE = `/api/v1/b2b/places/${FIRST_PLACE}/profile`;
const copy = vorodazeFormsCopy.ru;

test("a stranger claims a venue of the catalogue", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto("/b2b/claim");
  await button(page, copy.claimSubmit).click();
  await expect(page.getByRole("alert")).toHaveText(copy.claimPlaceRequired);
  // Blanks around the words and capital letters must not matter to the search: this finds "пр.
  // Абая".
  await field(page, copy.claimSearchPlaceholder).fill(" ПР. ");
  await expect(page.getByText("пр. Абая, 37, Алматы (Бостандыкский район)")).toBeVisible();
  await expectSound(page);
  // Exact, because a longer address may contain this one, as those with a district after the city
  // do.
  await page.getByText("пр. Достык, 189, Алматы", { exact: true }).click();
  await field(page, copy.claimNameLabel).fill("Асхат Нургалиев");
  await field(page, copy.claimPhoneLabel).fill("87011234567");
  // The only wrong value here. The phone stays as typed, with its leading 8, and the claim goes
  // through once the address is mended.
  await field(page, copy.claimEmailLabel).fill("a@");
  await page.getByRole("radio", { name: copy.claimRoleManager }).click();
  await button(page, copy.claimSubmit).click();
  await expect(page.getByRole("alert")).toHaveText(copy.claimInvalid);

  const before = sandbox.world.claims.length;
  await field(page, copy.claimEmailLabel).fill("a@abrikos.example");
  await setReachable(page, false);
  await button(page, copy.claimSubmit).click();
  await expect(page.getByRole("alert").filter({ hasText: copy.claimSubmitError })).toBeVisible();
  await setReachable(page, true);
  // Neither the press without a connection nor the second half of this double press may leave a
  // claim of its own: the count grows by one.
  await button(page, copy.claimSubmit).dblclick();
  await expect(page.getByText(`${copy.claimSuccessLead} Три абрикоса ${copy.claimSuccessTail}`)).toBeVisible();
  await expectSound(page);
  expect(sandbox.world.claims).toHaveLength(before + 1);
  expect(sandbox.world.claims[0]).toMatchObject({ place_id: placeId(11), applicant_role: "general_manager" });
  await button(page, copy.claimBackHome).click();
  await expect(page).toHaveURL(/\/login/);
});

test("the service's admin saves the card directly; an emptied field that comes back is not called saved", async ({
  page,
  sandbox,
}) => {
  await signIn(page, ADMIN, `/b2b/edit/${FIRST_PLACE}`);
  const save = button(page, copy.editSave);
  // Asks the server itself, so that the form's own fields cannot vouch for what was saved.
  const stored = async () => (await page.request.get(`/api/v1/places/${FIRST_PLACE}`)).json();
  await field(page, copy.editMenuLabel).fill("tamyz.example/menu");
  await save.click();
  await expect(page.getByRole("alert")).toHaveText(copy.editLinkInvalid);
  await field(page, copy.editMenuLabel).fill("https://tamyz.example/menu");
  await page.getByRole("switch").click();
  await sandbox.fault({ path: PROFILE, times: 1, status: 500 });
  await save.click();
  await expect(page.getByRole("alert")).toHaveText(copy.editSaveError);
  await expectSound(page);
  // Saves again without refilling anything: a failed save must leave the entries in the form.
  await save.click();
  await expect(page.getByText(copy.editSaved)).toBeVisible();
  expect(await stored()).toMatchObject({ menu_url: "https://tamyz.example/menu", booking_enabled: false });

  await field(page, copy.editOfferLabel).fill("");
  await field(page, copy.editBranchLabel).fill("у театра");
  await save.click();
  // The branch was taken, as the page shows next, but the offer came back from the server. The
  // form therefore reports a failure, keeps the field empty as the owner of the edit left it, and
  // still asks before leaving.
  await expect(page.getByRole("alert")).toHaveText(copy.editSaveError);
  await expect(page.getByText(/^у театра/).first()).toBeVisible();
  await expect(field(page, copy.editOfferLabel)).toHaveValue("");
  await page.getByTestId("vorodaze-back").click();
  await expect(page.getByText("Уйти без сохранения?")).toBeVisible();
});

test("with the card editor off an owner gets the direct form, and her edits are offered again after Back", async ({
  page,
  sandbox,
}) => {
  await sandbox.act("features", { editor: false });
  await signIn(page, "aliya@tamyz.example", "/b2b/restaurant");
  const openForm = () => page.getByRole("button", { name: /^Профиль/ }).click();
  await openForm();
  const offer = field(page, copy.editOfferLabel);
  await offer.fill("Чай в подарок");
  await page.goBack();
  await openForm();
  // The form stays locked until the kept draft is dealt with; typing now would mix new edits with
  // the old ones.
  await expect(offer).not.toBeEditable();
  await expect(button(page, copy.editSave)).toBeDisabled();
  await page.getByTestId("vorodaze-draft-restore").click();
  await expect(offer).toHaveValue("Чай в подарок");
  await button(page, copy.editSave).click();
  await expect(page.getByText(copy.editSaved)).toBeVisible();
  await page.getByTestId("vorodaze-back").click();
  // Nothing is unsaved after the save, so Back leaves without a question.
  await expect(page).toHaveURL(/\/b2b\/restaurant/);

  await sandbox.act("features", { editor: true });
  await page.goto(`/b2b/edit/${FIRST_PLACE}`);
  // With the editor on again, the old address leads to the card editor instead of the direct form.
  await expect(page).toHaveURL(/\/b2b\/profile\?placeId=/);
});

test("the direct form and the card editor each show the booking switch as the other left it", async ({ page }) => {
  await signIn(page, ADMIN, `/b2b/restaurant?placeId=${FIRST_PLACE}`);
  // A locator is looked up anew at each use, so this one serves whichever form is open.
  const bookings = page.getByRole("switch").first();
  const open = (row: RegExp) => page.getByRole("button", { name: row }).click();
  await open(/^Профиль/);
  await expect(bookings).toBeChecked();
  // Goes back without a reload, here and below, so a form that kept an old copy of the switch
  // would show it.
  await page.goBack();
  await open(/^Настройки$/);
  await bookings.click();
  await button(page, copy.editSave).click();
  await expect(page.getByText(copy.editSaved)).toBeVisible();
  await page.goBack();
  await open(/^Профиль/);
  await expect(bookings).not.toBeChecked();

  // Waiting starts before the click, or a quick answer could be missed. The card editor saves the
  // switch at once, without a Save button, and leaving earlier could overtake that write.
  const switched = page.waitForResponse(`**${PROFILE}`);
  await bookings.click();
  await switched;
  await expect(bookings).toBeChecked();
  await page.goBack();
  await open(/^Настройки$/);
  await expect(page.getByText(copy.editBookingOn)).toBeVisible();
});
