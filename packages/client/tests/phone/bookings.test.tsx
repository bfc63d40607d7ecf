/*
 * Takes two bookings through the rendered application in one long test: a request that gets a
 * table, and a confirmed visit that is marked as a no-show, disputed by the guest and answered.
 * The token is expired before each of the first two writes. At the end the sandbox's stored
 * changes show whether each step was written exactly once.
 */
import { fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, press, signIn, startPhone } from "./application";

type Stored = { booking: VorodazeBooking; changes: { what: string; by: string }[] };

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("with expired tokens a request is confirmed with a table, disputed as a no-show and answered, each once", async () => {
  const arrived = await sandbox.act<VorodazeBooking>("booking", { guest_name: "Aruzhan" });
  // Date and time are cut from one string, so they roll over together: 20:30 UTC gives 00:30 of
  // the next day.
  const hourAgo = new Date(Date.now() + 4 * 3_600_000).toISOString();
  const absent = await sandbox.act<VorodazeBooking>("booking", {
    status: "confirmed",
    booking_date: hourAgo.slice(0, 10),
    booking_time: hourAgo.slice(11, 16),
  });
  openApplication();
  await signIn("dana@tamyz.example");

  // Required here and not imported above: the application's modules must load after startPhone has
  // set the sandbox's address.
  const { useAdminAuthStore } = require("../../core/session/adminAuthStore");
  const expire = () => sandbox.act("expire-token", { account_id: useAdminAuthStore.getState().admin.id });

  await press(`booking-accept-${arrived.code}`);
  const dialog = await screen.findByTestId("table-assignment");
  fireEvent.press(await within(dialog).findByTestId("booking-table-Стол 1"));
  await expire();
  // Slows both the refused request and its repeat, so that the second press and the attempt to
  // close fall into the running write.
  await sandbox.fault({ path: `/api/v1/b2b/bookings/${arrived.id}/status`, times: 2, delay_ms: 500 });
  const confirm = screen.getByTestId("table-assignment-confirm");
  await waitFor(() => expect(confirm).toBeEnabled());
  fireEvent.press(confirm);
  // Must not write again; the single "status" at the end proves it.
  fireEvent.press(confirm);
  // The event that Android's back button raises on a Modal. The dialog has to stay until the
  // answer is there.
  fireEvent(screen.getByLabelText("Table assignment"), "requestClose");
  expect(screen.getByTestId("table-assignment")).toBeOnTheScreen();
  await within(screen.getByTestId(`booking-card-${arrived.code}`)).findByText("Confirmed · Стол 1");
  expect(screen.queryByTestId("table-assignment")).toBeNull();

  await press(`visit-no-show-${absent.code}`);
  await expire();
  await press(`visit-no-show-confirm-${absent.code}`);
  await screen.findByTestId(`no-show-mark-${absent.code}`);
  await sandbox.act("guest", { booking_id: absent.id, action: "dispute" });
  await waitFor(() => {
    // A press does nothing while the list is still being read after the mark.
    fireEvent.press(screen.getByRole("button", { name: "Refresh bookings" }));
    screen.getByTestId(`no-show-dispute-${absent.code}`);
  });
  await press(`no-show-answer-mistake-${absent.code}`);
  await screen.findByText("The mark was removed: you admitted the mistake.");

  const stored = await sandbox.read<Stored[]>("bookings");
  // Leaves out what the guest did: a change by "guest" becomes an empty array, which flatMap
  // drops. An unknown id gives undefined and fails the comparison.
  const changes = (id: string) =>
    stored.find(({ booking }) => booking.id === id)?.changes.flatMap(({ what, by }) => (by === "guest" ? [] : [what]));
  expect([changes(arrived.id), changes(absent.id)]).toEqual([["status"], ["no-show", "no-show/answer"]]);
});
