/*
 * Covers a venue's POS connection from the owner's side: connecting, replacing and disconnecting
 * it, naming its tables, and setting the order defaults sent with it. The tests use the copy
 * objects of the client for most labels, so a reworded text does not break them. State that a real
 * POS would bring about is set through `sandbox.act`, and the page learns of it when its clock is
 * run on to the next status read. Much of the rest is about timing: `holdNext`, faults and
 * `setReachable` stop a save midway, and the tests check which typed values stay, which are
 * dropped and what other pages then show.
 */
import type { Page } from "@playwright/test";
import { posKey } from "../../../../sandbox/bookings/demoVenue";
import { FIRST_PLACE, placeId, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { posTablesCopy } from "../../../bookings/pos/posTablesCopy";
import { restaurantTablesCopy } from "../../../bookings/tables/restaurantTablesCopy";
import { posCopy } from "../../../pos/connection/posCopy";
import { posMenuPreviewCopy } from "../../../pos/connection/posMenuPreviewCopy";
import { posOrderSettingsCopy } from "../../../pos/orderDefaults/posOrderSettingsCopy";
import { button, field } from "../controls";
import { expect, expectSound, signIn, test } from "../fixture";
import { holdNext, setReachable } from "../network";
import { confirmDialog, openFromHub } from "../venueSetup";

const OWNER = "aliya@tamyz.example";
const KEY = "typed-pos-key";
const copy = posCopy.ru;
const names = posTablesCopy.ru;
const check = posMenuPreviewCopy.ru;
const defaults = posOrderSettingsCopy.ru;
const tables = restaurantTablesCopy.ru;
/**
 * Also the base of the table names' address, which adds `/tables`. Faults aimed at one of the two
 * leave the other alone.
 */
const api = (place: string) => `/api/v1/b2b/places/${place}/pos`;

/**
 * Fills in the R-Keeper form but does not save it, so that each test can arrange its own trouble
 * first. The page must already show the button that opens the form. `KEY` is a text easy to search
 * for, which lets a test follow where it went.
 */
async function typeRkeeper(page: Page) {
  await page.getByTestId("pos-open").click();
  await page.getByRole("radio", { name: "R-Keeper" }).click();
  await field(page, copy.objectId).fill("42");
  await field(page, copy.tableCodes).fill("1, 2");
  await page.getByLabel(copy.token).fill(KEY);
  await page.getByRole("switch").click();
}

// With the reports on, the hub names its rows otherwise.
test.beforeEach(({ sandbox }) => sandbox.act("features", { analytics: false }));

test("an owner connects R-Keeper, sets it up, and the booking dialog follows", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER, `/b2b/pos/${SECOND_PLACE}`);
  const status = page.getByTestId("pos-status");
  await expect(status).toHaveText(copy.notConfigured);
  await typeRkeeper(page);
  await expectSound(page);
  // The second press must not send the connection again: the end of this test allows exactly one
  // request that carries the key.
  await button(page, copy.save).dblclick();
  await expect(page.getByText(copy.saved)).toBeVisible();
  await expect(status).toHaveText(`R-Keeper · ${copy.queued}`);

  await sandbox.act("pos-sync", { place_id: SECOND_PLACE, status: "error", last_error: "sync_failed" });
  // Ten seconds on the page's clock are enough for the next status read, which brings in what the
  // sandbox has just set.
  await page.clock.runFor(10_000);
  await expect(page.getByText(copy.syncError)).toBeVisible();
  await button(page, check.check).click();
  await expect(page.getByText(check.failed)).toBeVisible();
  await sandbox.act("pos-sync", { place_id: SECOND_PLACE, status: "ready", excluded_count: 201 });
  await page.clock.runFor(10_000);
  await expect(status).toHaveText(`R-Keeper · ${copy.ready}`);
  await button(page, check.check).click();
  await expect(page.getByText(check.truncated)).toBeVisible();

  await button(page, names.edit).click();
  // The spaces around the name are there to be trimmed; the booking dialog below has to offer it
  // as "У окна (2)", the name followed by the table's code.
  await field(page, `${names.name}: 2`).fill(" У окна ");
  await button(page, names.save).click();
  await expect(page.getByText(names.saved)).toBeVisible();
  await expect(button(page, names.edit)).toBeFocused();

  await openFromHub(page, defaults.title);
  await button(page, defaults.fetch).click();
  await page.getByRole("radio", { name: `${defaults.type}: Банкет` }).click();
  await page.getByRole("radio", { name: `${defaults.category}: Гости Tavo` }).click();
  await button(page, defaults.save).click();
  await expect(page.getByText(defaults.saved)).toBeVisible();
  await expectSound(page);

  const dialog = await confirmDialog(page, sandbox, { place_id: SECOND_PLACE, preorder: {} });
  await expect(dialog.getByRole("radio", { name: "У окна (2)" })).toBeVisible();
  await expect(dialog).toContainText("Банкет · Гости Tavo");

  // Each request is searched as a whole, so the key would be found in an address as well as in a
  // body. The single match must be the PUT that saves the connection.
  const withKey = (await sandbox.requests()).filter((request) => JSON.stringify(request).includes(KEY));
  expect(withKey.map(({ method, path }) => `${method} ${path}`)).toEqual([`PUT ${api(SECOND_PLACE)}`]);
  // Nor may the key stay in the browser's storage or in the history entry, where it would outlast
  // the form.
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]))).not.toContain(KEY);
});

test("iiko is replaced and disconnected after a question; a failed save keeps all but the keys", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, OWNER, `/b2b/pos/${FIRST_PLACE}`);
  await button(page, check.check).click();
  await expect(page.getByText(check.reasons.weight)).toBeVisible();
  await expectSound(page);

  await button(page, copy.replace).click();
  await button(page, copy.save).click();
  await expect(page.getByText(copy.invalid)).toBeVisible();
  for (const label of [copy.appId, copy.organization, copy.terminal, copy.tables])
    await field(page, label).fill(posKey(1));
  // The secrets are typed on every call because a failed save clears them, while the ids filled in
  // above stay. The save button only raises the question; the PUT goes out after the confirmation.
  const replace = async () => {
    for (const label of [copy.clientSecret, copy.apiKey]) await page.getByLabel(label).fill(KEY);
    await button(page, copy.save).click();
  };
  await replace();
  // Cancelling the question is not a failed save, so even the secrets have to stay in the form.
  await button(page, copy.cancel).click();
  await expect(page.getByLabel(copy.apiKey)).toHaveValue(KEY);
  // Limited to PUT, so that a status read of the same address cannot use up the fault before the
  // save does.
  await sandbox.fault({ method: "PUT", path: api(FIRST_PLACE), times: 1, status: 429 });
  await button(page, copy.save).click();
  await button(page, copy.confirmReplace).click();
  await expect(page.getByText(copy.rateLimit)).toBeVisible();
  await expect(page.getByLabel(copy.apiKey)).toHaveValue("");
  await expect(field(page, copy.appId)).toHaveValue(posKey(1));
  await replace();
  await button(page, copy.confirmReplace).click();
  await expect(page.getByTestId("pos-status")).toHaveText(`iiko · ${copy.disabled}`);
  // Only one table id was typed, so the second table of the old connection has to be gone.
  await expect(page.getByText("Зал 1")).toBeVisible();
  await expect(page.getByText("Зал 2")).toBeHidden();

  await button(page, copy.remove).click();
  await expectSound(page);
  await button(page, copy.confirmRemove).click();
  await expect(page.getByTestId("pos-status")).toHaveText(copy.notConfigured);
  await expect(page.getByText(copy.removed)).toBeVisible();
  await expect(page.getByTestId("pos-table-names")).toBeHidden();
});

test("the menu can be edited as soon as the POS that kept it is disconnected", async ({ page }) => {
  await signIn(page, "marat@meiram.example", `/b2b/menu?placeId=${placeId(8)}`);
  await button(page, "Открыть «Кассу»").click();
  await button(page, copy.remove).click();
  await button(page, copy.confirmRemove).click();
  await expect(page.getByText(copy.removed)).toBeVisible();
  // Reached by the tab and not by a reload, so the menu page has to learn inside the running app
  // that the POS no longer keeps the menu.
  await page.getByTestId("vorodaze-nav-menu").click();
  await expect(page.getByTestId("menu-add-section")).toBeVisible();
});

test("typed names and their running save outlive a failed status read, and a conflict keeps them", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await signIn(page, OWNER, `/b2b/pos/${FIRST_PLACE}`);
  await button(page, names.edit).click();
  const name = field(page, `${names.name}: ${posKey(1)}`);
  await name.fill("У окна");
  // Makes one status read fail, which puts an error in place of the table names. The field must be
  // hidden at that point, or the checks after the retry would not show that the typed text was
  // brought back.
  const failPoll = async () => {
    await sandbox.fault({ path: api(FIRST_PLACE), times: 1, status: 500 });
    await page.clock.runFor(10_000);
    await expect(page.getByText(copy.loadError)).toBeVisible();
    await expect(name).toBeHidden();
  };
  await failPoll();
  await button(page, copy.retry).click();
  await expect(name).toHaveValue("У окна");

  await sandbox.fault({ method: "PUT", path: `${api(FIRST_PLACE)}/tables`, times: 1, status: 409 });
  await button(page, names.save).click();
  await expect(page.getByText(names.conflict)).toBeVisible();
  await expect(name).toHaveValue("У окна");
  await expectSound(page);
  await button(page, names.reload).click();
  await expect(page.getByText("Зал 1")).toBeVisible();

  await button(page, names.edit).click();
  // The listener has to exist before the press, or the request could slip past it. Waiting for it
  // makes sure that the save is already under way when the status read fails and the form
  // disappears.
  const held = page.waitForEvent("request", (request) => request.method() === "PUT");
  const release = await holdNext(page, "**/pos/tables");
  await button(page, names.save).click();
  await held;
  await failPoll();
  // The save finishes while its form is out of sight, and its outcome still has to be shown once
  // the status can be read again.
  release();
  await button(page, copy.retry).click();
  await expect(page.getByText(names.saved)).toBeVisible();
});

test("a form that is cancelled gives the typed names back, and waits for their save", async ({ page }) => {
  await signIn(page, OWNER, `/b2b/pos/${FIRST_PLACE}`);
  await button(page, names.edit).click();
  const name = field(page, `${names.name}: ${posKey(1)}`);
  await name.fill("У окна");
  // Replacing and disconnecting both cover the table names, so the typed text is checked after
  // each of them.
  for (const opener of [copy.replace, copy.remove]) {
    await button(page, opener).click();
    await expect(name).toBeHidden();
    await button(page, copy.cancel).click();
    await expect(name).toHaveValue("У окна");
  }
  // With the save held on its way, the buttons for replacing and disconnecting must be locked, so
  // that the connection cannot change under the names being saved.
  const release = await holdNext(page, "**/pos/tables");
  await button(page, names.save).click();
  await expect(button(page, copy.replace)).toBeDisabled();
  await expect(button(page, copy.remove)).toBeDisabled();
  release();
  await expect(page.getByText(names.saved)).toBeVisible();
  await expect(button(page, copy.replace)).toBeEnabled();
});

test("an ended session is told as long as its button stands, in the language of the page", async ({
  page,
  sandbox,
}) => {
  await signIn(page, OWNER, `/b2b/pos/${SECOND_PLACE}`);
  await typeRkeeper(page);
  await sandbox.fault({ method: "PUT", path: api(SECOND_PLACE), times: 1, status: 401, code: "AUTH_REQUIRED" });
  await button(page, copy.save).click();
  await expect(page.getByText(copy.unauthorized)).toBeVisible();
  await page.getByRole("radio", { name: "English" }).click();
  // The message must follow the language, so it cannot be kept as finished text. Typing in the
  // form then takes away both the message and the sign-in button that belongs to it.
  await expect(page.getByText(posCopy.en.unauthorized)).toBeVisible();
  await field(page, posCopy.en.objectId).fill("43");
  await expect(page.getByText(posCopy.en.unauthorized)).toBeHidden();
  await expect(button(page, posCopy.en.login)).toBeHidden();
});

// In the first two cases the backend has the connection before the user moves on; in the third the
// save has not yet left the browser.
for (const mishap of ["its answer is lost", "its page is left", "its page is left before it has gone out"]) {
  test(`the table form knows of a new connection though ${mishap}`, async ({ page, sandbox }) => {
    await signIn(page, OWNER, `/b2b/tables?placeId=${SECOND_PLACE}`);
    await expect(page.getByText(tables.local)).toBeVisible();
    await openFromHub(page, copy.title);
    await typeRkeeper(page);
    const lost = mishap === "its answer is lost";
    // `holdNext` holds a single call, so the status read of the table form, which has the same
    // address, still gets through. `release` is null in the other two cases, and the steps below
    // tell them apart by it.
    const release = mishap.endsWith("gone out") ? await holdNext(page, `**${api(SECOND_PLACE)}`) : null;
    const fault = lost ? ({ cut: "after" } as const) : { delay_ms: 20_000 };
    if (!release) await sandbox.fault({ method: "PUT", path: api(SECOND_PLACE), times: 1, ...fault });
    await button(page, copy.save).click();
    // Leaving the page sooner would not be the case named in the title: the connection has to be
    // stored while its answer is cut off or still 20 seconds away.
    if (!release) await expect.poll(() => sandbox.world.bookings.venues[SECOND_PLACE]?.pos).not.toBeNull();
    if (lost) await expect(page.getByText(copy.saveError)).toBeVisible();
    await openFromHub(page, tables.title);
    // The held save has not reached the backend, so the table form rightly shows the venue's own
    // tables first. After the release it has to change over by itself.
    if (release) await expect(page.getByText(tables.local)).toBeVisible();
    release?.();
    await expect(page.getByRole("radio", { name: `${tables.pos}: 2` })).toBeVisible();
  });
}

test("another venue gets an empty form, and without a connection a save fails at once", async ({ page }) => {
  await signIn(page, OWNER, `/b2b/pos/${FIRST_PLACE}`);
  // Typed but not saved, so that anything left over would show up under the next venue.
  await typeRkeeper(page);
  await page.getByTestId("vorodaze-venue-picker").click();
  await page.getByTestId("vorodaze-venue-list").getByText("в Самале").click();
  await expect(page.getByTestId("pos-status")).toHaveText(copy.notConfigured);
  await expect(page.getByTestId("pos-form")).toBeHidden();
  await typeRkeeper(page);
  await setReachable(page, false);
  // The clock is not run on after this press: the error has to come at once and not after a time
  // limit.
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saveError)).toBeVisible();
});

test("order defaults of a connection that has changed are refused, and the choice stays", async ({ page, sandbox }) => {
  await signIn(page, OWNER, `/b2b/order-settings?placeId=${FIRST_PLACE}`);
  await button(page, defaults.fetch).click();
  const banquet = page.getByRole("radio", { name: "Банкет" });
  await banquet.click();
  // The connection changes between fetching the choices and saving one of them, so the save refers
  // to a connection that no longer stands.
  await sandbox.act("pos-changed", { place_id: FIRST_PLACE });
  await button(page, defaults.save).click();
  await expect(page.getByText(defaults.stale)).toBeVisible();
  await expect(banquet).toBeChecked();

  await button(page, defaults.load).click();
  // Loading again drops the outdated choice, and from there the defaults can still be cleared and
  // saved as none.
  await expect(banquet).toBeHidden();
  await button(page, defaults.clear).click();
  await expect(page.getByText(defaults.clearHelp)).toBeVisible();
  await button(page, defaults.save).click();
  await expect(page.getByTestId("order-settings-saved")).toContainText(defaults.none);
});

test("the POS is the owner's, and only where the backend can keep its keys", async ({ page, sandbox }) => {
  const pages = [
    [`/b2b/pos/${FIRST_PLACE}`, copy.notHere],
    [`/b2b/order-settings?placeId=${FIRST_PLACE}`, defaults.notHere],
  ] as const;
  await sandbox.act("features", { pos: false });
  for (const [path, note] of pages) {
    // The manager is refused for the role although the feature is off as well, and the owner, on
    // the same address, is told that the POS is not available here.
    await signIn(page, "erlan@tamyz.example", path);
    await expect(page.getByTestId("vorodaze-role-refusal")).toBeVisible();
    await signIn(page, OWNER, path);
    await expect(page.getByText(note)).toBeVisible();
  }
});
