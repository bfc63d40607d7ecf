/*
 * Puts the booking inbox through trouble in a real browser: colleagues who answer first, reads
 * that fail, a lost connection, lists that shift under the reader and records of odd shape. A test
 * usually makes its bookings in the sandbox, signs in, and then causes the trouble with a sandbox
 * fault, a routed request or a direct call to the backend. Polls and probes hang on the page's
 * clock, which the tests push forward or stop. Faults and routes must be in place before the
 * request they are meant for, and waits for a response before whatever triggers it.
 */
import type { Locator, Page } from "@playwright/test";
import { SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { b2bDashboardCopy } from "../../../bookings/b2bDashboardCopy";
import { catalogMenuCopy } from "../../../bookings/preorder/catalogMenuCopy";
import { visitMarksCopy } from "../../../bookings/visits/visitCopy";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { expect, expectSound, pageNow, signIn, test } from "../fixture";
import { holdNext, lookAway } from "../network";

const copy = b2bDashboardCopy.ru;
const FIRST = "a1c30000-5b1e-4c7a-9d20-000000000001";
const LIST = `/api/v1/b2b/places/${FIRST}/bookings`;
const AN_HOUR_AGO = { status: "confirmed", booking_date: "2026-03-18", booking_time: "14:00" };

test.use({ viewport: { width: 390, height: 1600 } });

const openInbox = (page: Page) => signIn(page, "aliya@tamyz.example", "/b2b/bookings");
const cardOf = (page: Page, { code }: VorodazeBooking) => page.getByTestId(`booking-card-${code}`);

/**
 * Writes to the backend past the page, so the page knows nothing of it until its next read or its
 * own refused call. The request shares the browser's cookies, hence the session's token is fetched
 * first. A refusal by the backend fails the test at once.
 */
async function asColleague(page: Page, method: string, path: string, data?: object) {
  const { csrf_token } = await (await page.request.get("/api/v1/portal/partner/session")).json();
  const headers = { "X-CSRF-Token": csrf_token };
  await expect(await page.request.fetch(`/api/v1/b2b/bookings/${path}`, { method, headers, data })).toBeOK();
}

test("when a form closes under a double tap, the second press reaches nothing", async ({ page, sandbox }) => {
  const order = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway", catalog_preorder: {} });
  await openInbox(page);
  const card = cardOf(page, order);
  await card.getByRole("button", { name: catalogMenuCopy.ru.offerOpen }).click();
  await card.getByLabel(catalogMenuCopy.ru.offerAmount).fill("3500");
  const send = card.getByRole("button", { name: catalogMenuCopy.ru.offerSend });
  await send.hover();
  // Measured while the button is still there, since the form and its button are gone after the
  // first press.
  const spots = await spotsOf(send);
  // With the clock stopped, a timer cannot end the state right after the press before it has been
  // looked at. The moment must lie ahead of the page's present time.
  await page.clock.pauseAt((await pageNow(page)) + 5_000);
  await page.mouse.click(...spots);
  await expect(send).toBeHidden();
  // Asks what a second tap at the same point would hit. Undefined means that nothing inside main
  // lies there, so no control of the list can take the tap.
  const under = await page.evaluate(([x, y]) => document.elementFromPoint(x, y)?.closest("main")?.tagName, spots);
  expect(under).toBeUndefined();
  await page.clock.resume();
  await page.getByTestId(`booking-accept-${order.code}`).click();
  await expect(page.getByTestId(`booking-complete-${order.code}`)).toBeVisible();
  // The focus must be on the card or on something inside it, not lost with the button that was
  // pressed.
  await expect(card.locator(":focus").or(card.and(page.locator(":focus")))).toHaveCount(1);
});

/**
 * The middle of the control, in viewport pixels: a box at 20, 100 that is 200 wide and 40 high
 * gives 120, 120. A control that is not drawn has no box and gives 0, 0.
 */
async function spotsOf(control: Locator): Promise<[number, number]> {
  const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
  return [x + width / 2, y + height / 2];
}

test("a colleague's confirmation or mark is not taken for one's own", async ({ page, sandbox }) => {
  const absent = await sandbox.act<VorodazeBooking>("booking", AN_HOUR_AGO);
  const request = await sandbox.act<VorodazeBooking>("booking", {});
  await openInbox(page);
  await page.getByTestId(`booking-accept-${request.code}`).click();
  await page.getByTestId("booking-table-Стол 1").click();
  await page.getByLabel(copy.notesLabel).fill("Детский стул");
  // Same status and same table as the choice in the open dialog, but without the note, so the page
  // must not take this for its own success.
  await asColleague(page, "PATCH", `${request.id}/status`, { status: "confirmed", table_number: "Стол 1" });
  await page.getByTestId("table-assignment-confirm").click();
  await expect(page.getByTestId("table-assignment").getByRole("alert")).toHaveText(copy.bookingChanged);
  await expect(page.getByLabel(copy.notesLabel)).toHaveValue("Детский стул");
  await expectSound(page);
  await page.getByRole("button", { name: copy.closeAssign }).click();

  await page.getByTestId(`visit-no-show-${absent.code}`).click();
  // The colleague's mark is set while the page's own call is held, so the page's call reaches the
  // backend second. Requests made through page.request do not pass through page routes, so the
  // handler does not call itself.
  await page.route("**/no-show", async (route) => {
    await asColleague(page, "POST", `${absent.id}/no-show`);
    await route.continue();
  });
  await page.getByTestId(`visit-no-show-confirm-${absent.code}`).click();
  await expect(cardOf(page, absent)).toContainText(visitMarksCopy.ru.vorodaze.refused.already_marked);
});

test("a colleague's choice of another POS table is not taken for one's own", async ({ page, sandbox }) => {
  const order = await sandbox.act<VorodazeBooking>("booking", { preorder: {} });
  await openInbox(page);
  await page.getByTestId(`booking-accept-${order.code}`).click();
  const tables = page.getByTestId("table-assignment").getByTestId(/^pos-table-/);
  await tables.first().click();
  // The test id carries the table's id after its prefix. The page has chosen the first table and
  // the colleague takes the second, so the two confirmations differ in nothing but the table.
  const other = (await tables.nth(1).getAttribute("data-testid"))?.replace("pos-table-", "");
  const pos_dispatch = { provider: "iiko", table_ids: [other], duration_minutes: 120 };
  await asColleague(page, "PATCH", `${order.id}/status`, { status: "confirmed", pos_dispatch });
  await page.getByTestId("table-assignment-confirm").click();
  await expect(page.getByTestId("table-assignment").getByRole("alert")).toHaveText(copy.bookingChanged);
});

test("tables that come late leave the keyboard in the note that is being written", async ({ page, sandbox }) => {
  const request = await sandbox.act<VorodazeBooking>("booking", { place_id: SECOND_PLACE });
  await signIn(page, "aliya@tamyz.example", `/b2b/bookings?placeId=${SECOND_PLACE}`);
  // Set up after signing in and before the dialog opens, so that the tables are still missing
  // while the first half of the note is typed.
  const release = await holdNext(page, `**/places/${SECOND_PLACE}/tables`);
  await page.getByTestId(`booking-accept-${request.code}`).click();
  const note = page.getByLabel(copy.notesLabel);
  await note.pressSequentially("Не платит, ");
  release();
  await expect(page.getByTestId("table-assignment-confirm")).toBeEnabled();
  // Goes to whatever holds the focus, while pressSequentially focuses the field by itself. The
  // second half lands in the note only if the late tables have left the focus there.
  await page.keyboard.type("спросить заранее");
  await expect(note).toHaveValue("Не платит, спросить заранее");
});

test("a table that can no longer be chosen is shown as such, and the typed note stays", async ({ page, sandbox }) => {
  const request = await sandbox.act<VorodazeBooking>("booking", {});
  await openInbox(page);
  await page.getByTestId(`booking-accept-${request.code}`).click();
  await page.getByTestId("booking-table-Стол 1").click();
  await page.getByLabel(copy.notesLabel).fill("Детский стул");
  // Changed straight in the sandbox after the table was picked, so the page still offers it and
  // learns of the change from the refusal.
  const chosen = sandbox.world.bookings.venues[FIRST]?.tables.find(({ name }) => name === "Стол 1");
  if (chosen) chosen.active = false;
  await page.getByTestId("table-assignment-confirm").click();
  await expect(page.getByTestId("table-assignment").getByRole("alert")).toHaveText(copy.tableAssignmentInvalid);
  await expect(page.getByTestId("booking-table-Стол 1")).toBeDisabled();
  await page.getByTestId("booking-table-Стол 2").click();
  // The note is not typed again: that it shows on the card proves that it outlived the refusal and
  // the new choice.
  await page.getByTestId("table-assignment-confirm").click();
  await expect(cardOf(page, request)).toContainText(`${copy.notesTitle}Детский стул`);
});

test("nobody is told to enter an order by hand that the till may take by itself", async ({ page, sandbox }) => {
  const order = await sandbox.act<VorodazeBooking>("booking", { catalog_preorder: {} });
  const { tillNote, tavoPosNote } = catalogMenuCopy.ru;
  await signIn(page, "dana@tamyz.example", "/b2b/bookings");
  await expect(cardOf(page, order)).not.toContainText(tillNote);
  // Begun before the inbox opens, or the answer could pass unseen. Without this wait the check
  // below would hold merely because the page had not heard of the failure yet.
  const unread = page.waitForResponse(`**/places/${FIRST}/till`);
  await sandbox.fault({ path: `/api/v1/b2b/places/${FIRST}/till`, times: 1, status: 502 });
  await openInbox(page);
  await unread;
  await expect(cardOf(page, order)).not.toContainText(tillNote);
  // The fault was good for one request, so this time the till is read and the other note may
  // appear.
  await page.reload();
  await expect(cardOf(page, order)).toContainText(tavoPosNote);
});

test("a change that waits for the connection is still there when the page is opened again", async ({
  page,
  sandbox,
}) => {
  const order = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway" });
  await openInbox(page);
  // Both pages are visited once while the connection is still there, before the same way is taken
  // without it.
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await page.getByTestId("vorodaze-nav-bookings").click();
  await expect(cardOf(page, order)).toBeVisible();
  // Just the health probe fails; the other requests could still get through. The page has to hold
  // the change back because it believes itself offline.
  await page.route("/health", (route) => route.abort());
  await page.clock.fastForward(16_000);
  await expect(page.getByTestId("offline-banner-area")).toBeAttached();
  await page.getByTestId(`booking-accept-${order.code}`).click();
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await page.getByTestId("vorodaze-nav-bookings").click();
  await expect(page.getByText(copy.statusUpdating)).toBeVisible();
  // While the confirmation waits, the opposite answer must stay out of reach.
  await expect(page.getByTestId(`booking-decline-${order.code}`)).toBeDisabled();
  await page.unroute("/health");
  // Lets the next probe succeed. The complete button belongs to a confirmed booking, so its coming
  // shows that the waiting change was sent without another press.
  await page.clock.fastForward(16_000);
  await expect(page.getByTestId(`booking-complete-${order.code}`)).toBeEnabled();
});

test("an outage that hits one poll is noticed, and the inbox goes on by itself after it", async ({ page }) => {
  await openInbox(page);
  const cards = page.getByTestId(/^booking-card-/);
  await expect(cards.first()).toBeVisible();
  // Timers stand still from here on, so the banner has to come from the failed refresh itself and
  // not from a later probe.
  await page.clock.pauseAt((await pageNow(page)) + 1_000);
  await page.route(/\/(api|health)/, (route) => route.abort());
  // Sends the event straight to the button, without the checks and pointer moves of a real click.
  await page.getByRole("button", { name: copy.refreshBookings }).dispatchEvent("click");
  await expect(page.getByTestId("offline-banner-area")).toBeAttached();
  await page.unrouteAll();
  await page.clock.resume();
  await page.clock.fastForward(16_000);
  await expect(cards.first()).toBeVisible();
});

test("one failed read does not end the polls for good", async ({ page, sandbox }) => {
  await openInbox(page);
  const cards = page.getByTestId(/^booking-card-/);
  await expect(cards.first()).toBeVisible();
  await sandbox.fault({ path: LIST, times: 1, status: 503 });
  await page.clock.runFor(8_000);
  // The failed poll takes the cards off the page, so their return below must come from a later
  // read.
  await expect(cards).toHaveCount(0);
  // In small steps, or the health probe would seem lost meanwhile: whatever comes after that is read anew anyway.
  for (let second = 0; second < 60; second += 1) await page.clock.runFor(1_000);
  await expect(cards.first()).toBeVisible({ timeout: 2_000 });
});

test("whoever types in the last card goes on typing when requests come", async ({ page, sandbox }) => {
  // Emptied so that the first booking made here ends up last, below the eight that follow.
  sandbox.world.bookings.bookings.length = 0;
  const last = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway", catalog_preorder: {} });
  for (let above = 0; above < 8; above += 1) await sandbox.act("booking", {});
  await page.setViewportSize({ width: 390, height: 844 });
  await openInbox(page);
  const card = cardOf(page, last);
  await page.getByTestId("bookings-filter-all").hover();
  // Cards far down are not drawn until the list is scrolled near them, so the wheel is turned
  // until this one exists. The pointer was put over the page beforehand because the wheel acts
  // where it stands.
  await expect(async () => {
    await page.mouse.wheel(0, 3_000);
    await expect(card).toBeVisible({ timeout: 100 });
  }).toPass();
  await card.getByRole("button", { name: catalogMenuCopy.ru.offerOpen }).click();
  const amount = card.getByLabel(catalogMenuCopy.ru.offerAmount);
  await amount.fill("35");
  const waiting = page.getByTestId("bookings-filter-pending");
  const count = await waiting.innerText();
  for (let above = 0; above < 2; above += 1) await sandbox.act("booking", {});
  await page.clock.runFor(8_000);
  // Proves that the poll has brought the new requests; otherwise the typing would go on
  // undisturbed and the test would show nothing.
  await expect(waiting).not.toHaveText(count);
  await page.clock.runFor(1_000);
  // Typed without touching the field again: 35 becomes 3500 only if the focus, the value and the
  // caret have all survived the update.
  await page.keyboard.type("00");
  await expect(amount).toHaveValue("3500");
});

test("after a failed poll the list comes back at the same booking, whatever has come above it", async ({
  page,
  sandbox,
}) => {
  const reading = await sandbox.act<VorodazeBooking>("booking", {});
  for (let above = 0; above < 2; above += 1) await sandbox.act("booking", {});
  await page.setViewportSize({ width: 390, height: 844 });
  await openInbox(page);
  await cardOf(page, reading).evaluate((card) => card.scrollIntoView());
  await sandbox.fault({ path: LIST, times: 1, status: 502 });
  const retry = page.getByTestId("bookings-failure").getByRole("button");
  await expect(retry).toBeVisible();
  // These arrive while the failure stands in place of the list, so there is no old position on the
  // screen to hold on to when it returns.
  for (let above = 0; above < 2; above += 1) await sandbox.act("booking", { preorder: {} });
  await retry.click();
  await expect(page.getByTestId(`booking-accept-${reading.code}`)).toBeInViewport();
});

for (const [item, width] of [
  ["card", 390],
  ["row", 1280],
] as const) {
  test(`a new request pushes no ${item} away in a browser that lets it, as Safari does`, async ({ page, sandbox }) => {
    const requests: VorodazeBooking[] = [];
    for (let made = 0; made < 14; made += 1) requests.push(await sandbox.act<VorodazeBooking>("booking", {}));
    await page.addInitScript(() => {
      // Makes the page's own feature queries answer no, as in a browser without scroll anchoring.
      // It must be registered before the page loads, since the script runs ahead of the page's
      // code.
      CSS.supports = () => false;
    });
    await page.setViewportSize({ width, height: 800 });
    await openInbox(page);
    // Turns off the anchoring that the test browser does have, so that what keeps the place is the
    // page's own work.
    await page.addStyleTag({ content: "* { overflow-anchor: none }" });
    // The tenth of fourteen: newer requests stand above it, so there is something to scroll past
    // and a new one pushes from above.
    const reading = page.getByTestId(`booking-${item}-${requests[9]?.code}`);
    await reading.evaluate((element) => element.scrollIntoView());
    const before = await reading.boundingBox();
    const waiting = page.getByTestId("bookings-filter-pending");
    const count = await waiting.innerText();
    await sandbox.act("booking", {});
    await page.clock.runFor(8_000);
    await expect(waiting).not.toHaveText(count);
    // A precision of -1 allows less than 5 pixels of difference: 240 against 244 passes, 240
    // against 246 does not.
    expect((await reading.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, -1);

    // It takes nothing along when it changes places itself.
    const next = page.getByTestId(`booking-${item}-${requests[8]?.code}`);
    const stood = await next.boundingBox();
    // From now on the polls bring the same bookings with the one being read put first. The page
    // must let it go and keep its neighbour in place instead of following it to the top.
    await page.route(`**${LIST}*`, async (route) => {
      const { items, ...answer } = await (await route.fetch()).json();
      const first = ({ id }: VorodazeBooking) => id === requests[9]?.id;
      const moved = [...items.filter(first), ...items.filter((each: VorodazeBooking) => !first(each))];
      await route.fulfill({ json: { ...answer, items: moved } });
    });
    await page.clock.runFor(8_000);
    await expect(reading).not.toBeInViewport();
    expect((await next.boundingBox())?.y).toBeCloseTo(stood?.y ?? 0, -1);
  });
}

test("at the end of the list a request that goes moves no other one, as in Safari", async ({ page, sandbox }) => {
  sandbox.world.bookings.bookings.length = 0;
  const requests: VorodazeBooking[] = [];
  for (let made = 0; made < 10; made += 1) requests.push(await sandbox.act<VorodazeBooking>("booking", {}));
  // The first one made stands at the bottom, and the sixth, somewhere above it, is the one to go.
  const [last, , , , , gone] = requests;
  await page.addInitScript(() => {
    CSS.supports = () => false;
  });
  await page.setViewportSize({ width: 390, height: 800 });
  await openInbox(page);
  await page.addStyleTag({ content: "* { overflow-anchor: none }" });
  const waiting = page.getByTestId("bookings-filter-pending");
  // With this filter on, a cancelled request leaves the list altogether instead of staying with a
  // new status.
  await waiting.click();
  const card = page.getByTestId(`booking-card-${last?.code}`);
  await expect(async () => {
    await page.mouse.wheel(0, 3_000);
    // The whole card must be in view, so that the position measured next is that of the list's end
    // at rest.
    await expect(card).toBeInViewport({ ratio: 1, timeout: 100 });
  }).toPass();
  const stood = await card.boundingBox();
  const count = await waiting.innerText();
  await sandbox.act("guest", { booking_id: gone?.id, action: "cancel" });
  await page.clock.runFor(8_000);
  await expect(waiting).not.toHaveText(count);
  await page.clock.runFor(1_000);
  expect((await card.boundingBox())?.y).toBeCloseTo(stood?.y ?? 0, -1);
});

test("odd records show what they can and take no other card with them", async ({ page }) => {
  const dish = { item_id: "d", name: "Лагман", quantity: 1, total_minor: 100 };
  const proposal = { id: "p", status: "withdrawn", serving_at: "soon", total_minor: 1, previous_total_minor: 2 };
  // Each record breaks in its own place: missing or null lists, dates that are no dates, a status
  // the page does not know, a combo of the wrong type. They are kept apart so that one failing
  // card can be told from the rest.
  const oddities = [
    { preorder: undefined, guest_phone: null, booking_date: "soon" },
    { preorder: { items: [{ ...dish, modifiers: null }], serving_proposals: null } },
    { preorder: { items: [dish], serving_proposals: [proposal], price_proposals: [proposal] } },
    { catalog_preorder: { items: [dish], price_offers: null } },
    { status: "confirmed", visit: { marks_on: true, seated_at: "soon" }, guest_signals: { approaching_at: "soon" } },
    { catalog_preorder: { items: [{ ...dish, combo: "no list" }] } },
  ];
  await page.route(`**${LIST}`, async (route) => {
    const [plain] = (await (await route.fetch()).json()).items;
    // A real booking is the base and the odd fields come last, so they win, while whatever is not
    // named stays well formed. The index gives each record its own id and code, ODD0 to ODD5.
    const items = oddities.map((odd, index) => ({ ...plain, id: `odd-${index}`, code: `ODD${index}`, ...odd }));
    await route.fulfill({ json: { items } });
  });
  await page.setViewportSize({ width: 390, height: 4000 });
  await openInbox(page);
  await expect(page.getByTestId(/^booking-card-ODD/)).toHaveCount(oddities.length);
  await expect(page.getByText(copy.bookingUnreadable)).toHaveCount(1);
  // An unknown status is shown as it came, and the amounts around the arrow are still drawn.
  await expect(page.getByTestId("booking-card-ODD2").getByText(/→.*withdrawn/)).toBeVisible();
  await expectSound(page);
  // An unreadable date and a missing phone must not keep the request from being answered.
  await page.getByTestId("booking-accept-ODD0").click();
  await expect(page.getByTestId("booking-table-Стол 1")).toBeVisible();
});

test("a table picked before a look at another application is still picked", async ({ page, sandbox }) => {
  const request = await sandbox.act<VorodazeBooking>("booking", {});
  await openInbox(page);
  await page.getByTestId(`booking-accept-${request.code}`).click();
  await page.getByTestId("booking-table-Стол 1").click();
  // The next read of the tables fails, so the choice has to outlast a return on which the tables
  // could not be refreshed.
  await sandbox.fault({ path: `/api/v1/b2b/places/${FIRST}/tables`, times: 1, status: 500 });
  // Waits for the list to be read again after the return, so that the confirmation is pressed on a
  // page that has already been refreshed.
  const back = page.waitForResponse(`**${LIST}*`);
  await lookAway(page, 60_000);
  await back;
  await page.getByTestId("table-assignment-confirm").click();
  await expect(cardOf(page, request)).toContainText(copy.statusConfirmed("Стол 1"));
});

test("Enter on a row leads into its card, and the keyboard is still there after the dialog", async ({
  page,
  sandbox,
}) => {
  const request = await sandbox.act<VorodazeBooking>("booking", {});
  await page.setViewportSize({ width: 1280, height: 800 });
  await openInbox(page);
  await page.getByTestId(`booking-row-${request.code}`).press("Enter");
  const pane = page.getByRole("region", { name: copy.requestTitle(request.code) });
  // The focus is on the region itself, so the next Tab starts from the top of the card.
  await expect(pane).toBeFocused();
  // Two stops lead to the button that opens the table dialog. A control added ahead of it changes
  // this count.
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByTestId("booking-table-Стол 1").click();
  await page.getByTestId("table-assignment-confirm").press("Enter");
  await expect(pane).toContainText(copy.statusConfirmed("Стол 1"));
  // The button that opened the dialog may be gone after the confirmation; the focus must still be
  // somewhere inside the card and not fall back to the page.
  await expect(pane.locator(":focus")).toHaveCount(1);
  await expectSound(page);
});
