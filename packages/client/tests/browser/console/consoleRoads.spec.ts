/*
 * Plays three stories in which a restaurant and the staff console act on one sandbox from two
 * separate browser contexts. Each test starts in `venue`, moves to `page` for the staff's part
 * and, where the outcome matters to the restaurant, returns to `venue` to see it. The two sides
 * meet in `sandbox.world`: the ids that the staff's controls carry are read from there, so a
 * venue's step has to be finished before its id is looked up.
 */
import type { Page } from "@playwright/test";
import { placeId } from "../../../../sandbox/demoPlaces";
import { manageCopy } from "../../../console/copy/manageCopy";
import { vorodazeFormsCopy } from "../../../venue/forms/vorodazeFormsCopy";
import { button, chooseFile } from "../controls";
import { test as base, expect, expectSound, signIn } from "../fixture";
import { lastRequest, noisyPhoto } from "../venue/editing";
import { chip, confirm, MANAGE, notice, openConsole } from "./consoleMode";

const { ru } = manageCopy;

/** `page` is the staff's browser, `venue` the restaurant's. */
const test = base.extend<{ venue: Page }>({
  // The venue signs in under its own account, so it gets its own context: cookies shared with
  // `page` would let one sign-in replace the other.
  venue: async ({ browser, sandbox }, use) => {
    const context = await browser.newContext();
    // The shared `context` fixture sets the clock for the staff's context alone. Without the same
    // step here the venue's pages would run on real time, apart from the sandbox.
    await context.clock.install({ time: sandbox.world.clock() });
    await use(await context.newPage());
    await context.close();
  },
});

/**
 * Eight hex digits must follow the prefix, which keeps `dish-edit-…`, `dish-price` and `dish-done`
 * out. The locator is looked up anew at each use, so it still holds after a reload.
 */
const kazy = (venue: Page) => venue.getByTestId(/^dish-[\da-f]{8}/).filter({ hasText: "Казы с луком и зеленью" });

/**
 * Leaves the dish's sheet open, so that a caller can change more in it; the caller has to press
 * `dish-done` itself.
 */
async function typePrice(venue: Page, price: string) {
  await kazy(venue)
    .getByTestId(/^dish-edit-/)
    .click();
  await venue.getByTestId("dish-price").fill(price);
}

test("a stranger claims a venue, the staff approve, and the new owner stands in it", async ({
  page,
  venue,
  sandbox,
}) => {
  const form = vorodazeFormsCopy.ru;
  const field = (name: string) => venue.getByRole("textbox", { name, exact: true });
  await venue.goto("/b2b/claim");
  await field(form.claimSearchPlaceholder).fill("Оймак");
  await venue.getByText("ул. Панфилова, 121").click();
  await field(form.claimNameLabel).fill("Зарина Абенова");
  await field(form.claimPhoneLabel).fill("87011234567");
  await field(form.claimEmailLabel).fill("zarina@oimaq.example");
  await button(venue, form.claimSubmit).click();
  await expect(venue.getByText(form.claimSuccessLead)).toBeVisible();

  await page.setViewportSize({ width: 390, height: 844 });
  await openConsole(page, "claims");
  // Relies on the claim just sent standing first in the world's list. The title of the link,
  // checked next, names the applicant and so proves the right claim was approved.
  await confirm(page, `manage-claim-approve-${sandbox.world.claims[0]?.id}`, ru.approveWith(null, false, null));
  await expect(page.getByTestId("manage-once-link")).toContainText(ru.inviteTitle("Зарина Абенова"));
  await expectSound(page);
  await venue.goto(await page.getByTestId("manage-once-url").innerText());
  await venue.getByLabel("Новый пароль").fill("quiet-Harbor-27");
  await venue.getByLabel("Повторите пароль").fill("quiet-Harbor-27");
  await button(venue, "Сохранить пароль и войти").click();
  await expect(venue).toHaveURL(new RegExp(`/b2b/.*placeId=${placeId(9)}`));

  // Comes after the venue has read and opened the link, because Done takes the link off the
  // staff's page.
  await button(page, ru.done).click();
  await expect(page.getByText("Зарина Абенова")).toHaveCount(0);
});

test("an owner sends a menu draft, the staff publish it, and the editor shows it", async ({ page, venue, sandbox }) => {
  await signIn(venue, "marat@meiram.example", `/b2b/menu?placeId=${placeId(9)}`);
  await typePrice(venue, "4600");
  const photo = await noisyPhoto(venue, 900, 700);
  // The wait begins before the file is chosen, or a quick answer could slip past it. The sheet is
  // closed once the upload has been answered.
  const uploaded = venue.waitForResponse(/\/media\?/);
  await chooseFile(venue, venue.getByTestId("dish-sheet").getByRole("button", { name: /фото/i }).first(), photo);
  await uploaded;
  await venue.getByTestId("dish-done").click();
  await venue.getByTestId("menu-submit").click();
  await expect(venue.getByTestId("editor-status")).toHaveText("На проверке у команды Tavo");

  await page.setViewportSize({ width: 800, height: 1100 });
  await openConsole(page);
  await page.getByTestId(`manage-content-open-${lastRequest(sandbox)?.id}`).click();
  // A new price and a new photo on the same dish count as one change, hence a single 1.
  await expect(page.getByText(ru.menuSummary(0, 1, 0, 0, 0))).toBeVisible();
  // An image that fails to load keeps a natural width of 0, so this proves that the file itself
  // reached the staff, not just its tag.
  await expect(page.getByRole("img", { name: ru.newPhoto(1) })).not.toHaveJSProperty("naturalWidth", 0);
  await expectSound(page);
  await confirm(page, "manage-content-publish");
  await expect(notice(page)).toContainText(ru.published);

  await venue.reload();
  await expect(venue.getByTestId("editor-status")).toContainText("Опубликовано");
  await expect(kazy(venue)).toContainText("4 600 ₸");
});

test("a venue with the till publishes its menu itself, and the staff bring back the earlier one", async ({
  page,
  venue,
  sandbox,
}) => {
  const older = sandbox.world.content.requests[0]?.id;
  await signIn(venue, "aliya@tamyz.example", `/b2b/menu?placeId=${placeId(1)}`);
  // Ten times the 4 200 ₸ which the dish must show again at the end.
  await typePrice(venue, "42000");
  await venue.getByTestId("dish-done").click();
  await venue.getByTestId("menu-publish").click();
  await expect(venue.getByTestId("menu-note")).toContainText("Опубликовано");
  const id = lastRequest(sandbox)?.id;

  await page.setViewportSize({ width: 1280, height: 800 });
  await openConsole(page, "till");
  await chip(page, "publications");
  // The venue has just published over this older entry, so the console must refuse to bring back
  // the menu from before it.
  await confirm(page, `manage-till-rollback-${older}`);
  await expect(page.getByRole("alert")).toContainText("После этой публикации меню менялось");
  const path = `${MANAGE}/till/publications/${id}/rollback`;
  // The fault answers a single rollback with 409. The next press on the same entry reaches the
  // sandbox and goes through, which shows that a refused confirmation can be repeated.
  await sandbox.fault({ path, times: 1, status: 409, code: "MANAGE_CONFIRMATION_REQUIRED" });
  await confirm(page, `manage-till-rollback-${id}`, "Меню «Тамыз · на Кабанбай батыра»");
  await expect(page.getByText(ru.errors.confirmation)).toBeVisible();
  await confirm(page, `manage-till-rollback-${id}`);
  await expect(page.getByTestId(`manage-till-publication-${id}`)).toContainText("Прежнее меню возвращено");
  await expectSound(page);

  await venue.reload();
  await expect(kazy(venue)).toContainText("4 200 ₸");
  await expect(venue.getByTestId("menu-history")).toContainText("Отменено командой Tavo");
});
