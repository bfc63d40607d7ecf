/*
 * Plays evenings in a booking inbox in a real browser while chosen requests fail, and checks
 * afterwards that the backend took each answer once. A test makes bookings through the sandbox,
 * lets spoil() lay faults on the paths about to be used, then presses, and presses again when the
 * page reports a failure, until the page shows the result. What was asked is kept and compared
 * with what the sandbox has stored. The choices come from one seeded sequence in state, and meant
 * counts the intended sends; both are module variables that a test must reset first.
 */
import type { Locator, Page } from "@playwright/test";
import { b2bDashboardCopy } from "../../../bookings/b2bDashboardCopy";
import { bookingStatusText } from "../../../bookings/bookingStatusText";
import { declineReasons } from "../../../bookings/inbox/answers/statusChange";
import type { BookingStatusChange, VorodazeBooking } from "../../../core/api/bookings";
import type { Sandbox } from "../../sandbox";
import { expect, signIn, test } from "../fixture";

/** Runs that go side by side, each with its own seed. */
const EVENINGS = [
  { seed: 101, width: 390 },
  { seed: 102, width: 1280 },
  { seed: 103, width: 390 },
  { seed: 104, width: 1280 },
];
/**
 * Answers, not bookings: a confirmed booking stays open and can take a second answer.
 */
const ANSWERS = 50;
const AT_ONCE = 5;
const VENUE = "a1c30000-5b1e-4c7a-9d20-000000000003"; // empty, without a table directory
const LIST = `/api/v1/b2b/places/${VENUE}/bookings`;
const copy = b2bDashboardCopy.ru;

type Answer = { booking: VorodazeBooking; change: BookingStatusChange };
/**
 * The changes stand in the order the backend took them; what is the last part of the path that was
 * called, such as "status" or "no-show".
 */
type Stored = { booking: VorodazeBooking; changes: { what: string; sent: BookingStatusChange }[] };

let state = 0;
/** How often the hostess has meant to send something; a double press counts once. */
let meant = 0;

/** The same numbers on every run. */
function random() {
  // A linear congruential step. From seed 101 it gives 1933386042, so the first draw is about
  // 0.9003 and the first booking of that evening is a takeaway. A draw added or removed anywhere
  // shifts the choices that follow it.
  state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
  return state / 2 ** 31;
}

const often = (share: number) => random() < share;
/**
 * A draw stays below 1, so the index stays inside the list. The list must not be empty: the cast
 * would hide an undefined.
 */
const oneOf = <T>(items: readonly T[]): T => items[Math.floor(random() * items.length)] as T;

function chooseAnswer(booking: VorodazeBooking, serial: number): Answer {
  if (booking.status === "confirmed") {
    return { booking, change: { status: oneOf(["completed", "cancelled"] as const) } };
  }
  // A quarter of the open requests is declined, with a reason that this very booking allows; the
  // rest is confirmed.
  if (often(0.25)) {
    const rejection_reason = oneOf(declineReasons(booking));
    return { booking, change: { status: "rejected", rejection_reason } };
  }
  // The serial number gives each confirmation its own table, so that stored answers can be told
  // apart. A takeaway gets none, and press() takes that as the sign that no dialog opens.
  const table = booking.kind === "table" ? { table_number: `Стол ${serial}` } : {};
  return { booking, change: { status: "confirmed", ...table } };
}

/**
 * Has to run before the press it is meant to hit. The write fails or lags in about half of the
 * cases and the list read fails in about three of ten, independently, so an answer can meet both.
 */
async function spoil(sandbox: Pick<Sandbox, "fault">, booking: VorodazeBooking, what: string) {
  const path = `/api/v1/b2b/bookings/${booking.id}/${what}`;
  const harm = oneOf([{ cut: "after" }, { cut: "before" }, { status: 503 }, { delay_ms: 300 }] as const);
  if (often(0.5)) await sandbox.fault({ path, times: oneOf([1, 2]), ...harm });
  const unread = oneOf([{ status: 500 }, { cut: "after" }] as const);
  if (often(0.3)) await sandbox.fault({ path: LIST, times: oneOf([1, 2]), ...unread });
}

/** What has just come or moved takes no press. */
async function steady(button: Locator) {
  // Moves the page's own clock instead of waiting in real time, so that timers due within this
  // half second have fired before the press.
  await button.page().clock.runFor(500);
  return button;
}

async function sendBy(button: Locator) {
  await (await steady(button)).hover();
  // Counted before the press, so a click that times out counts as well. The number of writes may
  // therefore be lower than this one, but not higher.
  meant += 1;
  await (often(0.4) ? button.dblclick() : button.click());
}

/** What the backend applied can't show a doubled call, since it refuses the second: the calls are counted too. */
async function expectNoCallUnmeant(sandbox: Pick<Sandbox, "requests">) {
  // The list is read under /b2b/places/, so those requests drop out here.
  const writes = (await sandbox.requests()).filter(({ path }) => path.startsWith("/api/v1/b2b/bookings/"));
  expect(writes.length).toBeLessThanOrEqual(meant);
}

/** The presses of a hostess who gives this answer. */
async function press(page: Page, { booking: { code }, change }: Answer) {
  // The two helpers keep the count right: send marks the press that makes the call and may double
  // it, while open is for the steps that lead there and counts nothing.
  const send = (testId: string) => sendBy(page.getByTestId(testId));
  const open = async (testId: string) => (await steady(page.getByTestId(testId))).click();
  const dialog = page.getByTestId("table-assignment");
  switch (change.status) {
    case "confirmed":
      if (change.table_number === undefined) return send(`booking-accept-${code}`);
      // After a failed send the dialog may still be open, and then the accept button behind it is
      // left alone.
      if (!(await dialog.isVisible())) await open(`booking-accept-${code}`);
      await dialog.getByLabel(copy.tableLabel).fill(change.table_number);
      return send("table-assignment-confirm");
    case "rejected":
      await open(`booking-decline-${code}`);
      await open(`booking-decline-${change.rejection_reason}-${code}`);
      return send(`booking-decline-send-${code}`);
    case "cancelled":
      await open(`booking-cancel-${code}`);
      return send(`booking-cancel-send-${code}`);
    default:
      return send(`booking-complete-${code}`);
  }
}

/** Gives the answer and goes on as the page says, until it shows it. */
async function give(page: Page, answer: Answer) {
  const card = page.getByTestId(`booking-card-${answer.booking.code}`);
  const row = page.getByTestId(`booking-row-${answer.booking.code}`);
  // Worked out from the booking with the change laid over it, so it is the text for the new status
  // and not for the old one.
  const shown = card.getByText(bookingStatusText({ ...answer.booking, ...answer.change }, copy), { exact: true });
  const dialog = page.getByTestId("table-assignment");
  const unread = page.getByTestId("bookings-failure").getByRole("button", { name: copy.retry });
  let pressed = false;
  // Each round moves the page's clock by a second, takes at most one step forward and then looks
  // for the result. A step that throws, say because its card has just gone, ends that round and
  // not the test.
  await expect(async () => {
    await page.clock.runFor(1000);
    const asking = await dialog.isVisible();
    if (!asking && (await row.isVisible()) && !(await card.isVisible())) await row.click();
    const failure = asking ? dialog.getByRole("alert") : page.getByTestId("booking-change-failure");
    // A list that could not be read is asked for again before anything else, since its cards may
    // be missing. With the dialog open this waits.
    if (!asking && (await unread.isVisible())) await unread.click();
    else if (
      (asking || (await card.isVisible())) &&
      !(await shown.isVisible()) &&
      (!pressed || (await failure.isVisible()))
    ) {
      // Reached on the first try and after that only beside a shown failure: a press while the
      // first call is still under way would be a second intended send. If press() throws, pressed
      // stays false and the next round starts over.
      await press(page, answer);
      pressed = true;
    }
    await expect(shown).toBeVisible({ timeout: 100 });
    // The next answer needs the page free of the dialog, even when the status already shows behind
    // it.
    await expect(dialog).toBeHidden({ timeout: 100 });
  }).toPass({ timeout: 30_000, intervals: [20] });
}

for (const { seed, width } of EVENINGS) {
  test(`an evening on a bad connection: every answer reaches the backend once, and the page shows what it holds (${seed}, ${width} wide)`, async ({
    page,
    sandbox,
  }) => {
    test.setTimeout(240_000);
    state = seed;
    meant = 0;
    await page.setViewportSize({ width, height: 2400 }); // tall enough to draw every open request
    await page.emulateMedia({ reducedMotion: "reduce" });
    await signIn(page, "marat@meiram.example", `/b2b/bookings?placeId=${VENUE}`);
    page.setDefaultTimeout(1_500); // a press may find its card gone for the moment

    const asked = new Map<string, BookingStatusChange[]>();
    let open: VorodazeBooking[] = [];
    // The first booking comes because none is open, the next four because the total is no multiple
    // of five yet. At five the filling stops until the last of them is closed.
    for (let serial = 1; serial <= ANSWERS; serial += 1) {
      // The next requests come when all are closed, so that none sinks to a later page of the list.
      while (open.length === 0 || (asked.size % AT_ONCE !== 0 && open.length < AT_ONCE)) {
        const booking = await sandbox.act<VorodazeBooking>("booking", {
          place_id: VENUE,
          kind: oneOf(["table", "table", "takeaway"]),
          booking_date: "2099-01-05",
          guest_removed: true, // a headless browser that has been asked to call a number takes no more clicks
        });
        asked.set(booking.id, []);
        open.push(booking);
      }
      const answer = chooseAnswer(oneOf(open), serial);
      const { booking, change } = answer;
      await spoil(sandbox, booking, "status");
      await give(page, answer);
      asked.get(booking.id)?.push(change);
      open = open.filter(({ id }) => id !== booking.id);
      // A confirmed booking goes back among the open ones with its new status, so chooseAnswer()
      // can complete or cancel it later; the other answers close it.
      if (change.status === "confirmed") open.push({ ...booking, ...change, status: "confirmed" });
    }

    await expectNoCallUnmeant(sandbox);
    const stored = (await sandbox.read<Stored[]>("bookings")).filter(({ booking }) => asked.has(booking.id));
    expect(stored).toHaveLength(asked.size);
    for (const { booking, changes } of stored) {
      const sent = changes.map((change) => change.sent);
      // Compares order and number too: an answer applied twice would stand here as an extra entry.
      expect(sent, booking.code).toEqual(asked.get(booking.id));
    }

    await page.setViewportSize({ width, height: 16_000 });
    const item = width > 700 ? "booking-row-" : "booking-card-";
    // The list may be split into pages or fail to load, so each round presses whichever button
    // leads on until the count fits.
    await expect(async () => {
      await page.clock.runFor(8_000);
      const goOn = page
        .getByTestId("bookings-more")
        .or(page.getByRole("button", { name: copy.retry }))
        .first();
      if (await goOn.isVisible()) await goOn.click();
      await expect(page.getByTestId(new RegExp(`^${item}`))).toHaveCount(stored.length, { timeout: 1_000 });
    }).toPass({ timeout: 30_000 });
    for (const { booking } of stored) {
      const status = bookingStatusText(booking, copy);
      await expect(page.getByTestId(`${item}${booking.code}`)).toContainText(status);
    }
  });
}

/**
 * The field what serves twice: as the end of the path that spoil() harms, and as the name expected
 * among the stored changes.
 */
type Extra = { what: string; booking: object; shown: string | RegExp; send: (card: Locator) => Promise<Locator> };

const named = (card: Locator, name: string | RegExp) => card.getByRole("button", { name });
const pressIfThere = async (button: Locator) => (await button.isVisible()) && button.click();

/** The other things that a card sends; `send` goes as far as the button that does it. */
const EXTRAS: Extra[] = [
  {
    what: "no-show",
    booking: { status: "confirmed", booking_date: "2026-03-18", booking_time: "14:00" },
    shown: /Марат Байжанов/,
    send: async (card) => {
      // Codes are capitals and digits, so this pattern passes over the confirm button, whose id
      // starts the same way.
      await pressIfThere(card.getByTestId(/^visit-no-show-[A-Z\d]+$/));
      return card.getByTestId(/^visit-no-show-confirm-/);
    },
  },
  {
    what: "serving-proposals",
    booking: { status: "confirmed", booking_date: "2099-01-05", preorder: {} },
    shown: "Предложение сохранено",
    send: async (card) => {
      await pressIfThere(named(card, "Согласовать подачу"));
      // The button may ask to repeat the same request instead, so a later round finds it under
      // either name.
      return named(card, /^(Предложить время|Повторить тот же запрос)$/);
    },
  },
  {
    what: "catalog-price-offers",
    booking: { kind: "takeaway", booking_date: "2099-01-05", catalog_preorder: {} },
    shown: "Предложено гостю",
    send: async (card) => {
      // Anchored at both ends, as the sending button's name begins with the same words.
      await pressIfThere(named(card, /^Предложить сумму$/));
      await card.getByLabel("Новая сумма, ₸").fill("3500");
      return named(card, "Предложить сумму гостю");
    },
  },
];

test("marks, proposals and offers on a bad connection reach the backend once each, and nothing else does", async ({
  page,
  sandbox,
}) => {
  test.setTimeout(240_000);
  state = 105;
  meant = 0;
  await sandbox.act("guest-data-terms", { place_id: VENUE, accepted: true });
  await page.setViewportSize({ width: 390, height: 2400 });
  await signIn(page, "marat@meiram.example", `/b2b/bookings?placeId=${VENUE}`);
  page.setDefaultTimeout(1_500);

  const sent: Record<string, string[]> = {};
  // Five rounds of the three kinds, fifteen bookings in all, each with one thing to send.
  for (const { what, shown, send, ...extra } of Array.from({ length: 5 }, () => EXTRAS).flat()) {
    const booking = await sandbox.act<VorodazeBooking>("booking", {
      place_id: VENUE,
      guest_removed: true,
      ...extra.booking,
    });
    const card = page.getByTestId(`booking-card-${booking.code}`);
    await spoil(sandbox, booking, what);
    let pressed = false;
    await expect(async () => {
      await page.clock.runFor(2000);
      await pressIfThere(page.getByTestId("bookings-failure").getByRole("button"));
      // Only alerts that speak of a failure count; another notice on the card must not lead to a
      // second press.
      const failed = await card
        .getByRole("alert")
        .filter({ hasText: /Не удалось|Не получилось|Ответ не получен/ })
        .count();
      if (!(await card.getByText(shown).isVisible()) && (await card.isVisible()) && (!pressed || failed)) {
        await sendBy(await send(card));
        pressed = true;
      }
      await expect(card.getByText(shown)).toBeVisible({ timeout: 100 });
    }).toPass({ timeout: 30_000, intervals: [20] });
    sent[booking.id] = [what];
  }

  await expectNoCallUnmeant(sandbox);
  // Chosen by place and not by the ids made here, so a booking that nobody asked for would show up
  // in the comparison.
  const stored = (await sandbox.read<Stored[]>("bookings")).filter(({ booking }) => booking.place_id === VENUE);
  expect(
    Object.fromEntries(stored.map(({ booking, changes }) => [booking.id, changes.map(({ what }) => what)])),
  ).toEqual(sent);
});
