/*
 * Renders the till's settings tab and tests two ways an edit can go astray: the answer to a save
 * is lost, or the system's Back is pressed before saving. Both tests sign in through the form, so
 * the session left by one has to be cleared before the next begins.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { DeviceEventEmitter } from "react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
  require("../../till/hub/TillSetup");
}, PHONE_START_MS);
// The session store is shared by the tests of this file, and without the logout the second signIn
// would start from a signed-in application.
afterEach(() => require("../../core/session/adminAuthStore").useAdminAuthStore.getState().logout());
afterAll(() => sandbox.stop());

const SETTINGS = "/api/v1/b2b/places/a1c30000-5b1e-4c7a-9d20-000000000001/till/settings";

test("the till's settings are saved once over a lost answer", async () => {
  openApplication("/login?next=%2Fb2b%2Ftill");
  await signIn("aliya@tamyz.example");
  fireEvent.press(await screen.findByTestId("till-tab-settings"));
  const cutoff = await screen.findByLabelText("End of the business day");
  fireEvent.changeText(cutoff, "5:30");
  // Set after the field has appeared, so that the fault is kept for the save.
  await sandbox.fault({ path: SETTINGS, times: 1, cut: "after" });
  // Waits for the enabled button, since a press on a disabled one does nothing.
  fireEvent.press(await screen.findByRole("button", { name: "Save settings", disabled: false }));
  await screen.findByText("Couldn't confirm the save. Try again — we'll send the same details.");
  // While the outcome is unknown the field stays locked, so the details can't change between the
  // two attempts.
  expect(cutoff).toBeDisabled();

  fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText("Saved.");
  // Typed as 5:30, the time comes back with two-digit hours.
  await screen.findByDisplayValue("05:30");
  const [first, second, ...more] = (await sandbox.requests()).filter(({ path }) => path === SETTINGS);
  expect([second?.body, more]).toEqual([first?.body, []]);
});

test("the system's Back asks while a till tab holds something unsaved", async () => {
  const router = openApplication("/login?next=%2Fb2b%2Frestaurant");
  await signIn("aliya@tamyz.example");
  // React Native's BackHandler listens for this event on Android, so emitting it stands for the
  // system button.
  const back = () => DeviceEventEmitter.emit("hardwareBackPress");
  fireEvent.press(await screen.findByRole("button", { name: /^Tavo POS/ }));
  fireEvent.press(await screen.findByTestId("till-tab-settings"));
  fireEvent.changeText(await screen.findByLabelText("End of the business day"), "4:30");

  back();
  fireEvent.press(await screen.findByRole("button", { name: "Stay" }));
  // Serves as the check that the edit is kept: getByDisplayValue throws if the text has gone.
  screen.getByDisplayValue("4:30");
  back();
  fireEvent.press(await screen.findByRole("button", { name: "Leave without saving" }));
  await waitFor(() => expect(router.getPathname()).toBe("/b2b/restaurant"));
});
