/*
 * Covers the life of a session on the phone: signing in, renewing an expired token, signing out,
 * and the refusal of an account without access. Each step is checked on both sides, in the phone's
 * store and in the requests that reached the sandbox.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
  // With analytics off the first page after the sign-in is the bookings, as the first test
  // expects.
  await sandbox.act("features", { analytics: false });
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("the phone signs in, renews an expired token on the way and signs out for good", async () => {
  const router = openApplication();
  await signIn("aliya@tamyz.example");
  await screen.findByTestId("vorodaze-tabbar");
  expect(router.getPathname()).toBe("/b2b/bookings");

  const { getItemAsync } = require("expo-secure-store");
  expect(await getItemAsync("tavo.vorodaze.refresh")).toEqual(expect.any(String));

  const { useAdminAuthStore } = require("../../core/session/adminAuthStore");
  const { token, admin } = useAdminAuthStore.getState();
  // Expires on the server only: the application still holds the old token and learns of it from
  // its next request.
  await sandbox.act("expire-token", { account_id: admin.id });
  fireEvent.press(screen.getByTestId("vorodaze-nav-restaurant"));
  await waitFor(() => expect(useAdminAuthStore.getState().token).not.toBe(token));
  const calls = await sandbox.requests();
  const refreshed = calls.filter(({ path }) => path.endsWith("/app/sessions/refresh"));
  expect(refreshed).toHaveLength(1);
  // Earlier requests with this token were answered, so the last one is taken as the refused one.
  // Its repeat keeps the request id, which makes two.
  const expired = calls.filter(({ headers }) => headers.authorization === `Bearer ${token}`).at(-1);
  const repeated = calls.filter(({ headers }) => headers["x-request-id"] === expired?.headers["x-request-id"]);
  expect(repeated).toHaveLength(2);

  fireEvent.press(await screen.findByRole("button", { name: "Sign out of the dashboard" }));
  await waitFor(() => expect(router.getPathname()).toBe("/login"));
  expect(await getItemAsync("tavo.vorodaze.refresh")).toBeNull();
});

test("an account without access is refused, and nothing of its session stays on the phone", async () => {
  openApplication("/login");
  await signIn("timur@tamyz.example");
  await screen.findByRole("alert");
  expect(await require("expo-secure-store").getItemAsync("tavo.vorodaze.refresh")).toBeNull();
  const sessions = (await sandbox.requests()).filter(({ path }) => path.includes("/app/sessions"));
  // The last call about sessions ends the one just made, so none stays open on the server either.
  expect(sessions.at(-1)?.path).toMatch(/\/current\/end$/);
});
