/*
 * Checks the weekly opening hours from the form through to the backend and the booking dialog that
 * obeys them. The tests type hours as text, save them, and read the result either from the form,
 * opened anew, or straight from `sandbox.world`. Between typing and saving they bring in a
 * conflict, a lost connection or failed reads, and what was typed has to survive unless the user
 * asks for the saved hours.
 */
import { FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { b2bDashboardCopy } from "../../../bookings/b2bDashboardCopy";
import { scheduleCopy } from "../../../pos/hours/scheduleCopy";
import { button, field } from "../controls";
import { expect, expectSound, signIn, test } from "../fixture";
import { lookAway, setReachable } from "../network";
import { confirmDialog, openFromHub } from "../venueSetup";

const MANAGER = "erlan@tamyz.example";
const copy = scheduleCopy.ru;

// With the reports on, the hub names its rows otherwise.
test.beforeEach(({ sandbox }) => sandbox.act("features", { analytics: false }));

test("hours with a break, past midnight and a closed date are saved, come back, and refuse a confirmation", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await signIn(page, MANAGER, `/b2b/schedule?placeId=${SECOND_PLACE}`);
  await expect(page.getByText(copy.notSet)).toBeVisible();
  // The missing space and the two kinds of dash are deliberate: the form has to accept both and
  // show them later in one style. The second period ends at 02:00 on the next day.
  await field(page, "Пятница").fill("09:00-14:00,18:00–02:00");
  await button(page, copy.add).click();
  await expect(page.getByText(copy.invalid)).toBeVisible();
  await expect(button(page, copy.save)).toBeDisabled();
  // The keys go to whatever has the focus, so adding a date has to put the focus into its field.
  // The date is a Friday, so the closed day must win over the Friday hours saved with it.
  await page.keyboard.type("2026-03-27");
  await expectSound(page);
  await button(page, copy.save).dblclick();
  await expect(page.getByText(copy.saved)).toBeVisible();

  await openFromHub(page, copy.title);
  await expect(field(page, "Пятница")).toHaveValue("09:00-14:00, 18:00-02:00");
  await field(page, "Суббота").fill("00:00-24:00");
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();

  const dialog = await confirmDialog(page, sandbox, { place_id: SECOND_PLACE, booking_date: "2026-03-27" });
  await dialog.getByLabel(b2bDashboardCopy.ru.tableLabel).fill("5");
  await page.getByTestId("table-assignment-confirm").click();
  await expect(dialog).toContainText(b2bDashboardCopy.ru.bookingHoursInvalid);
});

test("a conflict keeps the typed hours, and a save without a connection goes out after its page was left", async ({
  page,
  sandbox,
}) => {
  const hours = () => sandbox.world.bookings.venues[FIRST_PLACE]?.hours;
  await signIn(page, MANAGER, `/b2b/restaurant?placeId=${FIRST_PLACE}`);
  await page.getByRole("button", { name: copy.title }).click();
  const monday = field(page, "Понедельник");
  await monday.fill("12:00-20:00");
  // Changes the version behind the open form, so its save meets a conflict. The venue must have
  // hours: otherwise the change lands on a throwaway object.
  Object.assign(hours() ?? {}, { version: 5 });
  await button(page, copy.save).click();
  await expect(page.getByText(copy.stale)).toBeVisible();
  await expect(monday).toHaveValue("12:00-20:00");
  await button(page, copy.refresh).click();
  await expect(monday).toHaveValue("10:00-02:00");

  await setReachable(page, false);
  await monday.fill("");
  await button(page, copy.save).click();
  await page.getByTestId("vorodaze-back").click();
  await expect(monday).toBeHidden();
  await setReachable(page, true);
  // `week` begins with Monday, and an emptied field is saved as a day without periods.
  await expect.poll(() => hours()?.week[0]).toEqual({ periods: [] });
});

test("whoever comes back to half-typed hours goes on typing, and saves", async ({ page, sandbox }) => {
  const venue = `/api/v1/b2b/places/${FIRST_PLACE}`;
  await signIn(page, MANAGER, `/b2b/schedule?placeId=${FIRST_PLACE}`);
  await field(page, "Понедельник").fill("12:00-20:00");
  for (const path of [`${venue}/schedule`, "/api/v1/b2b/my-places"]) {
    await sandbox.fault({ path, method: "GET", times: 1, status: 500 });
  }
  // The wait is set up before looking away, since the answer may come before `lookAway` returns.
  const back = page.waitForResponse(`**${venue}/bookings*`);
  await lookAway(page, 3_600_000);
  await back;
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();

  // Nor does a look at the saved hours that failed stop them.
  await sandbox.fault({ path: `${venue}/schedule`, method: "GET", times: 1, status: 500 });
  await button(page, copy.refresh).click();
  await expect(page.getByText(copy.loadError)).toBeVisible();
  await field(page, "Понедельник").fill("12:00-21:00");
  await button(page, copy.save).click();
  await expect(page.getByText(copy.saved)).toBeVisible();
});
