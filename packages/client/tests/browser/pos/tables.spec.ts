/*
 * Drives the tables page and the table marks in a real browser and checks both what the screen
 * says and what the sandbox holds. Most steps here lose, refuse or delay an answer on purpose, to
 * see that the client neither creates a second record nor drops what was typed. Faults and route
 * handlers are set just before the click they concern, because they are used up by the first
 * matching requests. The sandbox world is read directly for the final count, and some tests also
 * write to it to stand for a change made elsewhere.
 */
import type { Route } from "@playwright/test";
import { posKey } from "../../../../sandbox/bookings/demoVenue";
import { FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { b2bDashboardCopy } from "../../../bookings/b2bDashboardCopy";
import { restaurantTablesCopy } from "../../../bookings/tables/restaurantTablesCopy";
import { tableBlocksCopy } from "../../../pos/tables/marks/tableBlocksCopy";
import { posReferencesCopy } from "../../../pos/tables/posReferencesCopy";
import { button, field } from "../controls";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { loseAnswer, setReachable } from "../network";
import { confirmDialog, openFromHub } from "../venueSetup";

const MANAGER = "erlan@tamyz.example";
const HOSTESS = "dana@tamyz.example";
const copy = restaurantTablesCopy.ru;
const imports = posReferencesCopy.ru;
const marks = tableBlocksCopy.ru;
const PAGE = `/b2b/tables?placeId=${FIRST_PLACE}`;
const API = `/api/v1/b2b/places/${FIRST_PLACE}`;

/**
 * Gives the sandbox's own table objects, not copies, so a test that writes to a result changes
 * what the sandbox holds; the version and POS key edits below rely on that. A venue absent from
 * the bookings world gives an empty list. Names are not unique, so the result may hold several
 * tables.
 */
const tablesNamed = ({ world }: BrowserSandbox, name: string, placeId = FIRST_PLACE) =>
  world.bookings.venues[placeId]?.tables.filter((table) => table.name === name) ?? [];

test("a manager adds, imports and switches off tables, and the booking dialog follows", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, MANAGER, PAGE);
  await field(page, copy.name).fill("Стол у камина");
  // A visit to the marks and back must keep the half-filled form: the name is not typed again
  // before the save, yet the table is later found under it. Save stays disabled because no POS
  // table has been picked.
  await button(page, marks.title).click();
  await button(page, marks.back).click();
  await expect(button(page, copy.save)).toBeDisabled();
  await page.getByRole("radio", { name: posKey(6) }).click();
  // The second click of the pair must not create another table. The check on the sandbox below
  // proves it, since matching against a one-element array also requires a length of exactly one.
  await button(page, copy.save).dblclick();
  await expect(page.getByText(copy.saved)).toBeVisible();
  await expect(page.getByText(copy.allMapped)).toBeVisible();
  expect(tablesNamed(sandbox, "Стол у камина")).toMatchObject([{ pos_key: posKey(6) }]);

  await button(page, imports.fetch).click();
  await button(page, `${imports.select}: Барная стойка`).click();
  await field(page, copy.capacity).fill("3");
  // A valid capacity is not enough to connect; the permission box has to be ticked as well.
  await expect(button(page, imports.connect)).toBeDisabled();
  await page.getByRole("checkbox", { name: imports.allow }).click();
  await expectSound(page);
  await button(page, imports.connect).click();
  // An imported table arrives switched off, and its entry leaves the import choices, so it can't
  // be imported a second time from there.
  await expect(page.getByTestId("table-row-Барная стойка")).toContainText(copy.inactive);
  await expect(button(page, `${imports.select}: Барная стойка`)).toBeHidden();

  await button(page, `${imports.select}: Топчан`).click();
  await page.getByRole("checkbox", { name: imports.allow }).click();
  // The POS changes after the table was selected but before it is connected. The order matters:
  // the selection must already rest on the old data for the connect to be answered as stale.
  await sandbox.act("pos-changed", { place_id: FIRST_PLACE });
  await button(page, imports.connect).click();
  await expect(page.getByText(imports.stale)).toBeVisible();

  await button(page, `${copy.edit}: Стол 1`).click();
  await page.getByRole("checkbox", { name: copy.active }).click();
  await button(page, copy.save).click();
  await expect(page.getByTestId("table-row-Стол 1")).toContainText(copy.inactive);

  // The booking dialog has to agree with the page: the table added above can be picked, while the
  // one just switched off is shown but disabled.
  const dialog = await confirmDialog(page, sandbox, {});
  await expect(dialog.getByTestId("booking-table-Стол у камина")).toBeEnabled();
  await expect(dialog.getByTestId("booking-table-Стол 1")).toBeDisabled();
});

test("a table whose answer was lost is made once, and a conflict keeps what was typed", async ({ page, sandbox }) => {
  const path = `/api/v1/b2b/places/${SECOND_PLACE}/tables`;
  await page.setViewportSize({ width: 390, height: 700 });
  await signIn(page, MANAGER, `/b2b/tables?placeId=${SECOND_PLACE}`);
  await expect(page.getByText(copy.listEmpty)).toBeVisible();
  await field(page, copy.name).fill("Веранда");
  // Only the answer to the create is lost here and the list can still be read, so the form can
  // settle the matter by itself: it reports success and empties the name without another click.
  await loseAnswer(page, `**${path}`);
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();
  await expect(field(page, copy.name)).toHaveValue("");
  const made = tablesNamed(sandbox, "Веранда", SECOND_PLACE);
  expect(made).toHaveLength(1);

  // The list could not be read either, and the form has gone on to the next table by then.
  await field(page, copy.name).fill("Топчан");
  await loseAnswer(page, `**${path}`);
  await sandbox.fault({ method: "GET", path, times: 1, status: 502 });
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saveError)).toBeVisible();
  // The name changes while the fate of the first table is unknown. Refresh finds that table in the
  // list and clears the error, but must leave the new name alone, so the next save creates a
  // second table instead of renaming the first.
  await field(page, copy.name).fill("Топчан 2");
  await button(page, copy.refresh).click();
  await expect(page.getByTestId("table-row-Топчан")).toBeVisible();
  await expect(page.getByText(copy.saveError)).toBeHidden();
  await button(page, copy.save).click();
  await expect(page.getByTestId("table-row-Топчан 2")).toBeVisible();
  await expect(page.getByTestId("table-row-Топчан")).toBeVisible();

  await button(page, `${copy.edit}: Веранда`).click();
  // On a narrow screen the form may be far from the row that opened it, so focus must move to its
  // heading and the name field must be visible.
  await expect(page.getByRole("heading", { name: `${copy.edit}: Веранда` })).toBeFocused();
  await expect(field(page, copy.name)).toBeInViewport();
  await field(page, copy.zone).fill("Двор");
  // Raises the version on the sandbox's own objects, as if someone else had saved the table
  // meanwhile. The form still holds the earlier version, so its save is refused as stale, and the
  // zone typed before must survive the refusal.
  for (const table of made) table.version += 1;
  await button(page, copy.save).click();
  await expect(page.getByText(copy.stale)).toBeVisible();
  await expect(field(page, copy.zone)).toHaveValue("Двор");
  await expectSound(page);
});

test("a table that seemed lost is made once, however late the list shows it", async ({ page, sandbox }) => {
  const path = `/api/v1/b2b/places/${SECOND_PLACE}/tables`;
  await signIn(page, MANAGER, `/b2b/tables?placeId=${SECOND_PLACE}`);
  // Leaves the form not knowing whether its table exists: the answer to the create is lost and the
  // next read of the list fails with 502. Both must be armed before the save. Each is spent once,
  // so a later Refresh reads the list normally.
  const loseTable = async (name: string) => {
    await field(page, copy.name).fill(name);
    await loseAnswer(page, `**${path}`);
    await sandbox.fault({ method: "GET", path, times: 1, status: 502 });
    await button(page, copy.save).click();
    await expect(page.getByText(copy.saveError)).toBeVisible();
  };
  // Nothing is edited after the loss, so finding the table on Refresh is enough to call it saved
  // and clear the form.
  await loseTable("Веранда");
  await button(page, copy.refresh).click();
  await expect(page.getByText(copy.saved)).toBeVisible();
  await expect(field(page, copy.name)).toHaveValue("");

  await loseTable("Топчан");
  // The capacity is changed after the loss, so the table found on Refresh no longer equals the
  // form. The form turns into an edit of that table, and the next save updates it to 6 instead of
  // creating another.
  await field(page, copy.capacity).fill("6");
  await button(page, copy.refresh).click();
  await expect(page.getByRole("heading", { name: `${copy.edit}: Топчан` })).toBeVisible();
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();

  // The line drops before the answer, and the corrected table waits for it.
  await field(page, copy.name).fill("Терраса");
  // The order is essential: the fetch lets the sandbox create the table, then the connection goes,
  // and only then is the request aborted. Going offline first could stop the create from arriving.
  // It runs for one request, so later saves pass through.
  const dropLine = async (route: Route) => {
    await route.fetch();
    await setReachable(page, false);
    await route.abort();
  };
  await page.route(`**${path}`, dropLine, { times: 1 });
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saveError)).toBeVisible();
  await field(page, copy.capacity).fill("8");
  // Pressed while offline, this save must not create a table with capacity 8 beside the one
  // already made. Once the line is back, the form opens the existing table for editing, and a
  // further save applies the 8.
  await button(page, copy.save).click();
  await setReachable(page, true);
  await expect(page.getByRole("heading", { name: `${copy.edit}: Терраса` })).toBeVisible();
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();

  // Two of one name are no mistake.
  await field(page, copy.name).fill("Веранда");
  await button(page, copy.save).click();
  await expect(page.getByTestId("table-row-Веранда")).toHaveCount(2);

  // Array matching checks length and order too, so exactly four tables exist. The tables saved
  // without touching capacity have 2, including the last one, which shows that the 8 typed for the
  // table before it did not carry over.
  expect(sandbox.world.bookings.venues[SECOND_PLACE]?.tables).toMatchObject([
    { name: "Веранда", capacity: 2 },
    { name: "Топчан", capacity: 6 },
    { name: "Терраса", capacity: 8 },
    { name: "Веранда", capacity: 2 },
  ]);
});

test("another POS table chosen after a lost answer gets a table of its own", async ({ page, sandbox }) => {
  const path = `${API}/tables`;
  Object.assign(tablesNamed(sandbox, "Стол 1")[0] ?? {}, { pos_key: null }); // else one is free, and there is no choice
  await signIn(page, MANAGER, PAGE);
  const choices = page.getByRole("radio", { name: new RegExp(`^${copy.pos}: `) });
  await field(page, copy.name).fill("Веранда");
  await choices.first().click();
  await loseAnswer(page, `**${path}`);
  await sandbox.fault({ method: "GET", path, times: 1, status: 502 });
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saveError)).toBeVisible();
  // The lost create used the first choice, and the form now points at another POS table. The table
  // found on Refresh is therefore not the one in the form, so the name stays and the next save
  // makes a separate table.
  await choices.nth(1).click();
  await button(page, copy.refresh).click();
  await expect(page.getByTestId("table-row-Веранда")).toHaveCount(1);
  await expect(field(page, copy.name)).toHaveValue("Веранда");
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();
  // Counting distinct keys proves that the two tables of one name belong to different POS tables;
  // two records sharing a key would give 1.
  expect(new Set(tablesNamed(sandbox, "Веранда").map(({ pos_key }) => pos_key)).size).toBe(2);
});

test("a hostess marks a table, which refuses a confirmation until the mark is removed", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, HOSTESS, PAGE);
  const chip = page.getByRole("button", { name: "Стол: Стол 7" });
  await chip.click();
  await field(page, marks.date).fill("2026-03-25");
  // A double click must leave one mark: the one-element array below requires exactly one row. Only
  // the date is filled in, so the 19:00 to 21:00 span comes from the form. Adding the same mark
  // again is then refused as a conflict.
  await button(page, marks.add).dblclick();
  await expect(page.getByText(marks.saved)).toBeVisible();
  await expect(page.getByTestId("mark-row")).toContainText(["25.03.2026, 19:00 — 25.03.2026, 21:00"]);
  await chip.click();
  await button(page, marks.add).click();
  await expect(page.getByText(marks.conflict)).toBeVisible();

  // Returns the dialog so the caller can judge the outcome: it stays open with a refusal while the
  // mark stands, and closes once the mark is removed.
  const confirm = async () => {
    const dialog = await confirmDialog(page, sandbox, { booking_date: "2026-03-25" });
    await dialog.getByTestId("booking-table-Стол 7").click();
    await page.getByTestId("table-assignment-confirm").click();
    return dialog;
  };
  await expect(await confirm()).toContainText(b2bDashboardCopy.ru.tableUnavailable);
  await page.keyboard.press("Escape");

  await openFromHub(page, marks.title);
  await field(page, marks.date).fill("2026-03-25");
  await button(page, marks.show).click();
  const action = (name: string) => page.getByRole("button", { name: `${name}: Стол 7` });
  // Removing a mark takes two steps. Focus has to follow the buttons as they replace each other,
  // and moves to the list heading after the removal, so a keyboard user isn't left on a control
  // that has gone.
  await action(marks.cancel).click();
  await expect(action(marks.confirm)).toBeFocused();
  await expectSound(page);
  await action(marks.keep).click();
  await expect(action(marks.cancel)).toBeFocused();
  await action(marks.cancel).click();
  await action(marks.confirm).click();
  await expect(page.getByTestId("mark-row")).toContainText(marks.cancelled);
  await expect(page.getByRole("heading", { name: marks.list })).toBeFocused();
  await expect(await confirm()).toBeHidden();
});

test("a mark without an answer stays frozen through a 429 and is made once", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  const post = { method: "POST", path: `${API}/table-blocks`, times: 1 };
  await signIn(page, HOSTESS, PAGE);
  await page.getByRole("button", { name: "Стол: Стол 7" }).click();
  await field(page, marks.time).fill("12:00");
  // The two faults are spent in order. The first POST loses its answer, the second gets 429, and
  // the third goes through.
  await sandbox.fault({ ...post, cut: "after" });
  await sandbox.fault({ ...post, status: 429 });
  await button(page, marks.add).click();
  // The wait starts together with the click, so a quick 429 can't slip by before anyone listens
  // for it.
  await Promise.all([page.waitForResponse((answer) => answer.status() === 429), button(page, marks.retry).click()]);
  await expect(page.getByText(marks.uncertain)).toBeVisible();
  await expect(field(page, marks.time)).not.toBeEditable();
  await button(page, marks.retry).click();
  await expect(page.getByText(marks.saved)).toBeVisible();
  const sent = (await sandbox.requests()).filter(({ method, path }) => method === "POST" && path === post.path);
  // One comparison checks two things: exactly three POSTs were sent, and the retries repeated the
  // first body unchanged. That is why the time field must stay locked while the outcome is
  // uncertain.
  expect(sent.map(({ body }) => body)).toEqual(Array(3).fill(sent[0]?.body));

  await page.getByRole("button", { name: "Стол: Большой кабинет" }).click();
  await sandbox.fault({ ...post, cut: "after" });
  await button(page, marks.add).click();
  await expect(page.getByText(marks.uncertain)).toBeVisible();
  // Leaves the page with the outcome still uncertain. The mark was made although its answer was
  // cut, so the list has to show it.
  await openFromHub(page, marks.title);
  await expect(page.getByTestId("mark-list")).toContainText("Большой кабинет");
});
