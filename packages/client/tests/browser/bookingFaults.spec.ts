/*
 * Answers a long run of bookings while requests fail at random, then compares what the server has
 * stored with what was asked. Every random choice comes from one seeded sequence, so a failing run
 * can be repeated. Each round creates bookings, lets the page fetch them, and gives every booking
 * its answers one after another; before each answer spoil may plant faults, and giveAnswer repeats
 * the action until its button is gone. The statuses asked for are kept by booking and must match
 * the stored changes exactly, in number and order.
 */
import type { Page } from "@playwright/test";
import { b2bDashboardCopy } from "../../bookings/b2bDashboardCopy";
import { bookingStatusText } from "../../bookings/bookingStatusText";
import type { VorodazeBooking } from "../../core/api/bookings";
import { expect, signIn, test } from "./fixture";

const SEED = 20250105;
const ROUNDS = 10;
const PER_ROUND = 12;
/** A venue without a table directory: any number of bookings can be confirmed. */
const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000003";
const copy = b2bDashboardCopy.ru;

type Stored = { booking: VorodazeBooking; changes: { sent: { status?: string } }[] };
type Answer = "accept" | "decline" | "complete" | "cancel";

/** The same sequence for the same seed. */
function randomNumbers(seed: number) {
  let state = seed;
  const next = () => {
    // The remainder is below the divisor, so the result lies from 0 up to but not including 1. A
    // seed of 1 gives 1103527590, or about 0.514: chance(0.5) is then false, and oneOf takes the
    // second of three. Each draw moves the state, so an added or removed draw alters all that
    // follow.
    state = (state * 1103515245 + 12345) % 2147483648;
    return state / 2147483648;
  };
  return {
    chance: (share: number) => next() < share,
    oneOf: <T>(list: readonly [T, ...T[]]) => list[Math.floor(next() * list.length)] ?? list[0],
  };
}

const STATUS: Record<Answer, string> = {
  accept: "confirmed",
  decline: "rejected",
  complete: "completed",
  cancel: "cancelled",
};

test("200 answers over a broken network: none is lost, none is made twice", async ({ page, sandbox }) => {
  test.setTimeout(240_000);
  const { chance, oneOf } = randomNumbers(SEED);
  const asked = new Map<string, string[]>();
  await page.setViewportSize({ width: 1280, height: 2400 });
  await page.clock.install();
  await signIn(page, "marat@meiram.example", `/b2b/bookings?placeId=${PLACE}`);
  await expect(page.getByTestId("bookings-filter-all")).toBeVisible();

  // Faults are planted for the change itself, once or twice, and for the reading of the list.
  // "after" lets the change through and loses its answer, the case in which a careless repeat
  // would double it.
  const spoil = async ({ id, place_id }: VorodazeBooking) => {
    const fault = oneOf<{ cut?: "before" | "after"; status?: number }>([
      { cut: "before" },
      { cut: "after" },
      { status: 503 },
    ]);
    if (chance(0.5)) await sandbox.fault({ path: `/api/v1/b2b/bookings/${id}/status`, times: oneOf([1, 2]), ...fault });
    if (chance(0.2)) await sandbox.fault({ path: `/api/v1/b2b/places/${place_id}/bookings`, times: 1, ...fault });
  };

  for (let round = 0; round < ROUNDS; round++) {
    const bookings: VorodazeBooking[] = [];
    for (let index = 0; index < PER_ROUND; index++) {
      const kind = oneOf(["table", "takeaway"] as const);
      // Rounds 0 to 9 give 2099-01-10 to 2099-01-19, so the day has two digits throughout.
      const booking_date = `2099-01-${10 + round}`;
      bookings.push(await sandbox.act<VorodazeBooking>("booking", { place_id: PLACE, kind, booking_date }));
    }
    await page.clock.fastForward(8_000);
    for (const booking of bookings) {
      // About a quarter are declined with one answer; the rest get two, in the only order that
      // works: accept, then complete or cancel. For 120 bookings that makes around 210 answers,
      // and the fixed seed keeps the check for more than 200 steady.
      const answers: Answer[] = chance(0.25) ? ["decline"] : ["accept", oneOf(["complete", "cancel"])];
      asked.set(
        booking.id,
        answers.map((answer) => STATUS[answer]),
      );
      for (const answer of answers) {
        await spoil(booking);
        await giveAnswer(page, booking, answer, chance(0.4));
        if (chance(0.2)) await page.clock.fastForward(8_000);
      }
    }
  }
  const total = [...asked.values()].flat().length;
  expect(total).toBeGreaterThan(200);

  await readAgain(page);
  const stored = await sandbox.read<Stored[]>("bookings");
  for (const { booking, changes } of stored) {
    const wanted = asked.get(booking.id);
    // The whole list is compared, so a missing and a doubled answer both fail. The code stands on
    // both sides only to name the booking in the failure.
    if (wanted) expect([booking.code, changes.map(({ sent }) => sent.status)]).toEqual([booking.code, wanted]);
  }
  const newest = stored
    .map(({ booking }) => booking)
    .sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at));
  for (const booking of newest.slice(0, 20)) {
    await expect(page.getByTestId(`booking-row-${booking.code}`)).toContainText(bookingStatusText(booking, copy));
  }
});

/** Does what a person would: repeats what the page calls failed, until it has got through. */
async function giveAnswer(page: Page, { code, kind }: VorodazeBooking, answer: Answer, doubled: boolean) {
  const press = (id: string) => page.getByTestId(`${id}-${code}`)[doubled ? "dblclick" : "click"]();
  const action = page.getByTestId(`booking-${answer}-${code}`);
  for (let attempt = 0; attempt < 8; attempt++) {
    await readAgain(page);
    await page.getByTestId(`booking-row-${code}`).click();
    await expect(page.getByTestId(`booking-card-${code}`)).toBeVisible();
    // The way out on success: the button is gone once the answer is known to have been taken.
    // isVisible does not wait, so the card must be on the screen first, or a slow page would pass
    // for a finished one.
    if (!(await action.isVisible())) return;
    await action.click();
    if (answer === "decline" || answer === "cancel") await press(`booking-${answer}-send`);
    if (answer === "accept" && kind === "table") {
      const confirm = page.getByTestId("table-assignment-confirm");
      await confirm[doubled ? "dblclick" : "click"]();
    }
    await untilSettled(page);
    // After a failed attempt the table dialog may still be open; it is closed so that the next
    // attempt starts from the list.
    const close = page.getByRole("button", { name: copy.closeAssign });
    if (await close.isVisible()) await close.click();
  }
  throw new Error(`${answer} of ${code} never got through`);
}

/** An outage that the probe has seen ends with one of the next probes, and what waited goes out then. */
async function untilSettled(page: Page) {
  const busy = page.getByText(copy.statusUpdating).or(page.locator("[aria-busy=true]"));
  // The block is repeated as a whole: each pass moves the clock again if the offline banner is
  // still there. The short inner timeout leaves room for many passes within ten seconds.
  await expect(async () => {
    if (await page.getByTestId("offline-banner-area").isVisible()) await page.clock.fastForward(16_000);
    await expect(busy).toHaveCount(0, { timeout: 500 });
  }).toPass({ timeout: 10_000 });
}

async function readAgain(page: Page) {
  const retry = page.getByTestId("bookings-failure").getByRole("button", { name: copy.retry });
  // The retry can meet a planted fault as well, so it is pressed until the failure is gone; every
  // fault has a limited number of times.
  while (await retry.isVisible()) {
    await retry.click();
    await expect(page.getByText(copy.loading)).toHaveCount(0);
  }
}
