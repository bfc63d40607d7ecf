/*
 * Covers two ways into the application: an invitation link without a usable code, and a sign-in
 * that asks for a second step. The second test follows the refresh token through both stores. It
 * must be absent while the code is still owed, and afterwards be present in the secure store and
 * nowhere in AsyncStorage.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { fireEvent, screen } from "@testing-library/react-native";
import { getItemAsync } from "expo-secure-store";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("an invitation link carries nothing to a phone, which leads on to the sign-in", async () => {
  const router = openApplication(`/invite#token=${"a".repeat(20)}`);
  await screen.findByText(/^The link has no invitation code\./);
  fireEvent.press(screen.getByRole("button", { name: "Sign in with password" }));
  await screen.findByLabelText("Password");
  expect(router.getPathname()).toBe("/login");
  // Takes this application off the screen before the next test opens its own.
  screen.unmount();
});

test("a phone signs in with a code and keeps its refresh token in the secure store only", async () => {
  const router = openApplication("/login?next=%2Fb2b%2Frestaurant");
  await signIn("arman@tamyz.example");
  fireEvent.changeText(await screen.findByLabelText("Code from the app"), "000000");
  fireEvent.press(screen.getByRole("button", { name: "Confirm" }));
  await screen.findByText(/Attempts left: 4\.$/);
  // A correct password followed by a wrong code must not leave a token behind.
  expect(await getItemAsync("tavo.vorodaze.refresh")).toBeNull();

  // The leading space is deliberate: the code has to be accepted with it.
  fireEvent.changeText(screen.getByLabelText("Code from the app"), " 123456");
  fireEvent.press(screen.getByRole("button", { name: "Confirm" }));
  await screen.findByTestId("vorodaze-nav-restaurant");
  expect(router.getPathname()).toBe("/b2b/restaurant");

  const refreshToken = await getItemAsync("tavo.vorodaze.refresh");
  expect(refreshToken).toEqual(expect.any(String));
  // Reads the values under all keys and searches them as one string, so the token would be found
  // under any name or inside a larger record.
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(stored)).not.toContain(refreshToken);
});
