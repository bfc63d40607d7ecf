/*
 * Plays a hostess's work with bookings on the device fixture's phone. The sandbox creates the
 * bookings and acts as the guest, the application handles them, and the outcome is read from the
 * screen and from the sandbox's record of requests.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import { expect, expireToken, test } from "../device/fixture";

const HOSTESS = "dana@tamyz.example";

test("a request is confirmed once though the token expires on the way, and back leaves no dialog that sends", async ({
  phone,
  sandbox,
}) => {
  const { id, code } = await sandbox.act<VorodazeBooking>("booking", { guest_name: "Aruzhan" });
  const path = `/api/v1/b2b/bookings/${id}/status`;
  await phone.signIn(HOSTESS);
  const application = phone.start();
  await application.press(`#booking-accept-${code}`);
  await application.press("#booking-table-Стол 1");
  // Expires only once the table is chosen, so that the confirmation goes out with the old token.
  await expireToken(sandbox);
  // Two times, for the refused request and its repeat: the delay keeps the write under way while
  // back is pressed.
  await sandbox.fault({ path, times: 2, delay_ms: 300 });
  await application.press("#table-assignment-confirm");
  application.back();
  await application.find("#table-assignment");
  await application.see("Confirmed · Стол 1");

  const sent = (await sandbox.requests()).filter((request) => request.path === path);
  const [refused, repeated] = sent.map(({ headers }) => headers);
  expect(sent).toHaveLength(2);
  // The same request id with another token shows one write repeated after a renewal, not a second
  // confirmation.
  expect(repeated?.["x-request-id"]).toBe(refused?.["x-request-id"]);
  expect(repeated?.authorization).not.toBe(refused?.authorization);
});

test("a no-show is marked, disputed and taken back", async ({ phone, sandbox }) => {
  // toISOString prints UTC, so four hours more read as an hour ago on a clock at UTC+5: at 10:00
  // UTC the string says 14:00, while that clock shows 15:00.
  const hourAgo = new Date(sandbox.world.clock() + 4 * 3_600_000).toISOString();
  const { id, code } = await sandbox.act<VorodazeBooking>("booking", {
    status: "confirmed",
    booking_date: hourAgo.slice(0, 10),
    booking_time: hourAgo.slice(11, 16),
  });
  await phone.signIn(HOSTESS);
  const application = phone.start();
  await application.press(`#visit-no-show-${code}`);
  await application.press(`#visit-no-show-confirm-${code}`);
  await application.find(`#no-show-mark-${code}`);
  await sandbox.act("guest", { booking_id: id, action: "dispute" });
  await application.rest();
  await application.press("Refresh bookings");
  await application.press(`#no-show-answer-mistake-${code}`);
  await application.see("The mark was removed: you admitted the mistake.");
});
