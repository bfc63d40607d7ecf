/*
 * Follows a venue's staff through answering bookings: accepting with a table, declining,
 * cancelling, marking a guest as absent and making price offers. Bookings come from the sandbox
 * and reach the page by its poll, which the tests trigger by moving the page's clock; afterwards
 * they read the stored changes, since only these show that an answer was made once. Several tests
 * break requests or the health probe, others stop the clock altogether to place a second tap
 * within milliseconds of the first. The last two cover addresses and the keyboard.
 */
import type { Page } from "@playwright/test";
import { b2bDashboardCopy } from "../../../bookings/b2bDashboardCopy";
import { catalogMenuCopy } from "../../../bookings/preorder/catalogMenuCopy";
import { visitMarksCopy } from "../../../bookings/visits/visitCopy";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { Locale } from "../../../core/i18n/locale";
import { START } from "../../testStart";
import { stepUntil } from "../controls";
import { expect, pageNow, signIn, test, WIDTHS } from "../fixture";

const POLL_MS = 8_000;
const HOUR_MS = 3_600_000;

/** In Almaty, where it is five hours later than in UTC. */
function hourAgo() {
  // Four hours after START in UTC is one hour before START on an Almaty clock. Were START 10:00
  // UTC, it would be 15:00 there and this would give 14:00. The date comes from the same shifted
  // moment, so it stays right across midnight.
  const [booking_date, clock = ""] = new Date(START + 4 * HOUR_MS).toISOString().split("T");
  return { booking_date, booking_time: clock.slice(0, 5) };
}

type Stored = { booking: VorodazeBooking; changes: { what: string; by: string }[] };

/**
 * The card of one booking and a press on one of its buttons, whose test ids all end in the
 * booking's code.
 */
function cardOf(page: Page, { code }: VorodazeBooking) {
  return {
    card: page.getByTestId(`booking-card-${code}`),
    press: (action: string) => page.getByTestId(`${action}-${code}`).click(),
  };
}

const ROADS: [Locale, string, (typeof WIDTHS)[number] | undefined][] = [
  ["ru", "Русский", WIDTHS[0]],
  ["kk", "Қазақша", WIDTHS[1]],
  ["en", "English", WIDTHS[2]],
];

// Without the reports an owner lands in the inbox.
test.beforeEach(({ sandbox }) => sandbox.act("features", { analytics: false }));

for (const [locale, language, viewport = { width: 390, height: 844 }] of ROADS) {
  test(`an evening of answers, each made once (${viewport.width}, ${locale})`, async ({ page, sandbox }) => {
    const copy = b2bDashboardCopy[locale];
    const marks = visitMarksCopy[locale].vorodaze;
    const wide = viewport.width > 600;
    await page.setViewportSize(viewport);
    await signIn(page, "aliya@tamyz.example");
    await page.getByRole("radio", { name: language }).click();
    await expect(page.getByTestId("bookings-filter-all")).toBeVisible();

    // Creates a booking and lets one poll pass so that the page learns of it. A narrow page shows
    // the card in the list straight away; a wide one opens it from its row, after closing a card
    // that is still open.
    const arrive = async (fields: object = {}) => {
      const booking = await sandbox.act<VorodazeBooking>("booking", fields);
      await page.clock.runFor(POLL_MS);
      if (!wide) return { booking, ...cardOf(page, booking) };
      const closing = page.getByRole("button", { name: copy.closeRequest });
      if (await closing.isVisible()) await closing.click();
      await page.getByTestId(`booking-row-${booking.code}`).click();
      return { booking, ...cardOf(page, booking) };
    };

    const request = await arrive({ guest_name: "Аружан" });
    const announced = page.getByTestId("new-booking-announcer").filter({ hasText: "Аружан" });
    // The arrival of a booking is announced on the wide layout only; on the narrow one the card
    // itself appears.
    await expect(announced).toHaveCount(wide ? 1 : 0);
    await request.press("booking-accept");
    const dialog = page.getByTestId("table-assignment");
    await expect(page.getByTestId("table-assignment-confirm")).toBeDisabled();
    await dialog.getByTestId("booking-table-Стол 1").click();
    // The double press must send one confirmation. The stored changes at the end show it: two for
    // this booking, the acceptance and the completion.
    await page.getByTestId("table-assignment-confirm").dblclick();
    await expect(dialog).toBeHidden();
    await expect(request.card).toContainText(copy.statusConfirmed("Стол 1"));
    await expect(page.getByTestId(`booking-confirmed-check-${request.booking.code}`)).toBeVisible();
    await expect(page.getByTestId("booking-confirmed-announcer")).toHaveText(
      `${copy.bookingRef(request.booking.code)} · ${copy.statusConfirmed("Стол 1")}`,
    );
    await request.press("booking-complete");
    await expect(request.card).toContainText(copy.statusCompleted);

    const ordered = await arrive({ preorder: {} });
    await ordered.press("booking-accept");
    await dialog.getByRole("radio").first().click();
    await page.getByTestId("table-assignment-confirm").click();
    await expect(dialog).toBeHidden();
    // Unlike the plain booking above, this one has a preorder and can't be completed right after
    // it was accepted.
    await expect(page.getByTestId(`booking-complete-${ordered.booking.code}`)).toBeDisabled();

    const declined = await arrive();
    await declined.press("booking-decline");
    await declined.press("booking-decline-cannot_prepare");
    await declined.press("booking-decline-send");
    await expect(declined.card).toContainText(copy.statusRejected);

    const takeaway = await arrive({ kind: "takeaway", catalog_preorder: {} });
    await takeaway.press("booking-accept");
    await expect(takeaway.card).toContainText(copy.statusConfirmed(copy.takeaway));
    await takeaway.press("booking-cancel");
    await takeaway.press("booking-cancel-send");
    await expect(takeaway.card).toContainText(copy.statusCancelled);

    // Absence can be marked only for a visit whose time has come, so this booking arrives already
    // confirmed and an hour old.
    const absent = await arrive({ status: "confirmed", ...hourAgo() });
    await absent.press("visit-no-show");
    await absent.press("visit-no-show-confirm");
    await expect(absent.card).toContainText(copy.statusNoShow);
    // The guest disputes the mark on the server; the page hears of it with the next poll and only
    // then offers the field for a comment.
    await sandbox.act("guest", { booking_id: absent.booking.id, action: "dispute" });
    await page.clock.runFor(POLL_MS);
    await absent.card.getByLabel(marks.commentLabel).fill(" Стол ждал час ");
    await absent.press("no-show-answer-no-show");
    await expect(absent.card).toContainText(marks.answered);

    const stored = await sandbox.read<Stored[]>("bookings");
    const ofVenue = (id: string) =>
      stored
        .find(({ booking }) => booking.id === id)
        ?.changes.filter(({ by }) => !["guest", "clock"].includes(by))
        .map(({ what }) => what);
    const made = [request, ordered, declined, takeaway, absent].map(({ booking }) => ofVenue(booking.id));
    // In the order of made: accepted and completed; accepted; declined; accepted and cancelled;
    // marked absent and the dispute answered. A press that counted twice would lengthen one of
    // these lists.
    expect(made).toEqual([
      ["status", "status"],
      ["status"],
      ["status"],
      ["status", "status"],
      ["no-show", "no-show/answer"],
    ]);
  });
}

test("a broken network neither loses nor doubles what was answered and typed", async ({ page, sandbox }) => {
  const copy = b2bDashboardCopy.ru;
  const marks = visitMarksCopy.ru.vorodaze;
  const offers = catalogMenuCopy.ru;
  const absent = await sandbox.act<VorodazeBooking>("booking", { status: "confirmed", ...hourAgo() });
  const plain = await sandbox.act<VorodazeBooking>("booking", {});
  const takeaway = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway", catalog_preorder: {} });
  const statusPath = ({ id }: VorodazeBooking) => `/api/v1/b2b/bookings/${id}/status`;
  // Unlike the count in the test above, this one keeps the guest's changes too, which is why a
  // dispute is expected at the end.
  const changesOf = async ({ id }: VorodazeBooking) =>
    (await sandbox.read<Stored[]>("bookings"))
      .find(({ booking }) => booking.id === id)
      ?.changes.map(({ what }) => what);

  await page.setViewportSize({ width: 390, height: 2600 });
  await signIn(page, "aliya@tamyz.example");

  // The offer got through, and its answer was lost.
  const order = cardOf(page, takeaway);
  await order.card.getByRole("button", { name: offers.offerOpen }).click();
  // Typed the way a person would, with a space, decimals and the currency sign; the card must show
  // it as 4 500 ₸.
  await order.card.getByLabel(offers.offerAmount).fill("4 500,00 ₸");
  const offerPath = `/api/v1/b2b/bookings/${takeaway.id}/catalog-price-offers`;
  // The offer is stored and only its answer is cut. The page has to find that out by itself: it
  // shows the offer, reports no error, and the server holds one offer despite the double press.
  await sandbox.fault({ path: offerPath, times: 1, cut: "after" });
  await order.card.getByRole("button", { name: offers.offerSend }).dblclick();
  await expect(order.card).toContainText("Предложено гостю: 4 500 ₸");
  await expect(order.card).not.toContainText(offers.offerError);

  // So did the confirmation.
  await sandbox.fault({ path: statusPath(takeaway), times: 1, cut: "after" });
  await order.press("booking-accept");
  await expect(order.card).toContainText(copy.statusConfirmed(copy.takeaway));
  await expect(page.getByTestId("booking-change-failure")).toBeHidden();

  // A decline that did not get through is called failed, and goes out again when it is repeated.
  const request = cardOf(page, plain);
  // The 502 stands for a change that was not made, so the failure must be told. The repeat later
  // leaves a single status change in the store.
  await sandbox.fault({ path: statusPath(plain), times: 1, status: 502 });
  await request.press("booking-decline");
  await request.press("booking-decline-send");
  await expect(page.getByTestId("booking-change-failure")).toContainText(copy.statusChangeError);
  await request.press("booking-decline");
  // The decline is reopened and its reason chosen, but it is left unsent for now: it has to
  // survive a failed poll and a change of filter before it goes out.
  await request.press("booking-decline-other");

  // What was typed and asked comes back after a failed poll and under another filter.
  const guest = cardOf(page, absent);
  await guest.press("visit-no-show");
  await guest.press("visit-no-show-confirm");
  await sandbox.act("guest", { booking_id: absent.id, action: "dispute" });
  await page.clock.runFor(POLL_MS);
  const comment = guest.card.getByLabel(marks.commentLabel);
  await comment.fill("Стол ждал час");
  // The next reading of the list fails, which takes the cards off the screen together with the
  // comment being typed. The retry must bring back both.
  await sandbox.fault({ path: `/api/v1/b2b/places/${plain.place_id}/bookings`, times: 1, status: 500 });
  await page.clock.runFor(POLL_MS);
  await expect(comment).toBeHidden();
  await page.getByTestId("bookings-failure").getByRole("button", { name: copy.retry }).click();
  await expect(comment).toHaveValue("Стол ждал час");
  // This filter hides the confirmed visit but keeps the pending request, so the decline prepared
  // earlier can be sent while the other card is away.
  await page.getByTestId("bookings-filter-pending").click();
  await expect(comment).toBeHidden();
  await request.press("booking-decline-send");
  await page.getByTestId("bookings-filter-all").click();
  await expect(request.card).toContainText(copy.statusRejected);
  await expect(comment).toHaveValue("Стол ждал час");

  expect(await changesOf(takeaway)).toEqual(["catalog-price-offers", "status"]);
  expect(await changesOf(plain)).toEqual(["status"]);
  // The comment was typed but never sent, so no answer to the dispute appears here.
  expect(await changesOf(absent)).toEqual(["no-show", "dispute"]);
});

test("an outage does not lock the dialog, and the confirmation goes out by itself afterwards", async ({
  page,
  sandbox,
}) => {
  const copy = b2bDashboardCopy.ru;
  const booking = await sandbox.act<VorodazeBooking>("booking", {});
  const { card, press } = cardOf(page, booking);
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, "aliya@tamyz.example");
  await press("booking-accept");
  await page.getByTestId("booking-table-Стол 1").click();
  // Aborts the probe by which the page tells whether the server is there. The jump of 16 seconds
  // lets the probe run often enough for the banner to come up.
  await page.route("/health", (route) => route.abort());
  await page.clock.fastForward(16_000);
  await expect(page.getByTestId("offline-banner-area")).toBeAttached();
  await page.getByTestId("table-assignment-confirm").click();
  // The confirmation can't go out now, yet the dialog must let itself be closed, and the booking
  // stays pending until then.
  await page.getByRole("button", { name: copy.closeAssign }).click();
  await expect(card).toContainText(copy.statusPending);
  await page.unroute("/health");
  // Nothing is pressed after this point. When a probe succeeds again, the waiting confirmation has
  // to leave by itself, with the table that was chosen.
  await page.clock.fastForward(16_000);
  await expect(card).toContainText(copy.statusConfirmed("Стол 1"));
});

test("a double tap does not reach the button that its first press has brought", async ({ page, sandbox }) => {
  const absent = await sandbox.act<VorodazeBooking>("booking", { status: "confirmed", ...hourAgo() });
  const order = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway" });
  const request = await sandbox.act<VorodazeBooking>("booking", {});
  await page.setViewportSize({ width: 390, height: 1600 });
  await signIn(page, "aliya@tamyz.example");
  await expect(page.getByTestId(`booking-accept-${order.code}`)).toBeVisible();
  // Stops the page's time at a point just ahead of it. From here on time passes only when the test
  // runs it, so the gap between two taps is exact and does not depend on the machine's speed.
  await page.clock.pauseAt((await pageNow(page)) + 60_000);

  // Presses a button, waits for the one that its press brings, and taps that one after the given
  // number of milliseconds. The tap is expected to do nothing, which the stored changes show at
  // the end.
  const tapTwice = async (button: string, next: string, later: number) => {
    // Lets a second pass so that a guard left over from an earlier press does not swallow the
    // first tap.
    await page.clock.runFor(1000);
    await page.getByTestId(button).click();
    const brought = page.getByTestId(next);
    // Time moves in small steps until the new button is ready. The timeout of 1 makes each look
    // immediate, as waiting would be useless while the clock stands.
    await stepUntil(page, () => expect(brought).toBeEnabled({ timeout: 1 }));
    await page.clock.runFor(later);
    const { x = 0, y = 0 } = (await brought.boundingBox()) ?? {};
    // A raw click at a point, as a finger would land, and not a press through the locator, which
    // would first wait for the button to become ready.
    await page.mouse.click(x + 20, y + 20);
  };
  // A visit that was ended by mistake can't be opened again: that button waits for a slower finger too.
  await tapTwice(`booking-accept-${order.code}`, `booking-complete-${order.code}`, 500);
  await cardOf(page, absent).press("visit-no-show");
  await tapTwice(`visit-no-show-confirm-${absent.code}`, `visit-withdraw-${absent.code}`, 0);
  await page.clock.runFor(1000);

  // Time has to run normally while the table dialog is opened and a table chosen; it is stopped
  // again right before the next quick pair of taps.
  await page.clock.resume();
  await cardOf(page, request).press("booking-accept");
  await page.getByTestId("booking-table-Стол 1").click();
  const confirm = page.getByTestId("table-assignment-confirm");
  // Measured before the press, because the dialog and its button are gone by the time of the
  // second tap.
  const { x = 0, y = 0, width = 0 } = (await confirm.boundingBox()) ?? {};
  await page.clock.pauseAt((await pageNow(page)) + 2 * 60_000);
  await confirm.click();
  await stepUntil(page, () => expect(confirm).toBeHidden({ timeout: 1 }));
  // Taps where the right end of the confirm button was a moment ago. Whatever lies under the
  // closed dialog must ignore it, so the card has to stay on the screen.
  await page.mouse.click(x + width - 20, y + 20);
  await page.clock.runFor(1000);
  await expect(cardOf(page, request).card).toBeVisible();

  const stored = await sandbox.read<Stored[]>("bookings");
  const changes = [order, absent].map(({ id }) => stored.find(({ booking }) => booking.id === id)?.changes.length);
  // One change each: the acceptance without a completion, and the mark of absence without its
  // withdrawal.
  expect(changes).toEqual([1, 1]);
});

test("a request that slips under the finger is not answered in place of the one that was there", async ({
  page,
  sandbox,
}) => {
  const arrive = () => sandbox.act<VorodazeBooking>("booking", { kind: "takeaway" });
  const meant = await arrive();
  const above = await arrive();
  await page.setViewportSize({ width: 390, height: 1600 });
  await signIn(page, "aliya@tamyz.example");
  const accept = page.getByTestId(`booking-accept-${meant.code}`);
  await expect(accept).toBeVisible();
  await page.clock.pauseAt((await pageNow(page)) + 60_000);
  // The point is remembered before the list moves. The third booking pushes the others along, and
  // the button of the one called above comes to lie where the finger was aiming.
  const { x = 0, y = 0 } = (await accept.boundingBox()) ?? {};
  const { card } = cardOf(page, await arrive());
  // Stops a second short of the poll, then goes on in small steps, so that the moment when the new
  // card appears is caught closely.
  await page.clock.runFor(POLL_MS - 1000);
  await stepUntil(page, () => expect(card).toBeVisible({ timeout: 1 }));
  // Half a second after the list has moved is still too soon for a deliberate press, so the tap
  // below must be ignored.
  await page.clock.runFor(500);
  await page.mouse.click(x + 20, y + 20);
  await page.clock.runFor(1000);
  // Only the booking that slid under the finger is looked up; it must have no changes at all.
  const stored = (await sandbox.read<Stored[]>("bookings")).find(({ booking }) => booking.id === above.id);
  expect(stored?.changes).toEqual([]);
});

test("an address opens the booking that it names, and a change that fails is told though another booking is open by then", async ({
  page,
  sandbox,
}) => {
  const copy = b2bDashboardCopy.ru;
  const visit = await sandbox.act<VorodazeBooking>("booking", { status: "confirmed", guest_name: "Аружан" });
  const other = await sandbox.act<VorodazeBooking>("booking", {});
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, "aliya@tamyz.example");
  await expect(page.getByTestId("bookings-filter-all")).toBeVisible();
  await page.goto(`/b2b/bookings?placeId=${visit.place_id}&request=${visit.id}`);
  // The delay keeps the answer back for a second, long enough to open another booking before the
  // failure arrives.
  await sandbox.fault({ path: `/api/v1/b2b/bookings/${visit.id}/status`, times: 1, status: 502, delay_ms: 1000 });
  await cardOf(page, visit).press("booking-complete");
  await page.getByTestId(`booking-row-${other.code}`).click();
  await expect(cardOf(page, other).card).toBeVisible();
  // With another card open the failure has to say whose it is, by the booking's reference and the
  // guest's name.
  const failure = page.getByText(`${copy.bookingRef(visit.code)} · Аружан`);
  await expect(failure).toBeVisible();
  await page.getByTestId(`booking-row-${visit.code}`).click();
  // Once the booking is open again its own card carries the error, so the separate message goes
  // away.
  await expect(failure).toBeHidden();
  await expect(cardOf(page, visit).card).toContainText(copy.statusChangeError);
});

test("the keyboard chooses a table with the arrows and goes past the others with Tab", async ({ page, sandbox }) => {
  const request = await sandbox.act<VorodazeBooking>("booking", {});
  await page.setViewportSize({ width: 1280, height: 800 });
  await signIn(page, "aliya@tamyz.example", `/b2b/bookings?placeId=${request.place_id}`);
  await page.getByTestId(`booking-row-${request.code}`).click();
  await cardOf(page, request).press("booking-accept");
  const tables = page.getByTestId("table-assignment").getByRole("radio");
  // Both conditions hold for the same element: a table's radio that is not marked as disabled. At
  // least two such tables are needed for the arrow to have somewhere to go.
  const free = tables.and(page.locator(":not([aria-disabled=true])"));
  await expect(free.nth(1)).toBeVisible();
  await page.getByLabel(b2bDashboardCopy.ru.notesLabel).focus();
  // Tab enters the group at its first free table; the arrow then moves both the focus and the
  // choice to the second.
  await page.keyboard.press("Tab");
  await page.keyboard.press("ArrowDown");
  await expect(free.nth(1)).toBeFocused();
  await expect(free.nth(1)).toBeChecked();
  await page.keyboard.press("Tab");
  // One more Tab must leave the group as a whole instead of stepping through the remaining tables.
  await expect(tables.and(page.locator(":focus"))).toHaveCount(0);
  await page.keyboard.press("Shift+Tab");
  // Coming back lands on the chosen table, not on the first or the last one.
  await expect(free.nth(1)).toBeFocused();
});
