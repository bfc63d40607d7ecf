/*
 * Runs the application as the console product and signs in with a restaurant owner's account,
 * which has to be refused.
 */
import { screen } from "@testing-library/react-native";
import { getItemAsync } from "expo-secure-store";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  // Set before startPhone loads the screens: a module that reads it while loading would miss a
  // later change.
  process.env.EXPO_PUBLIC_PRODUCT = "console";
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("the staff's own build names itself, and turns a restaurant's owner away without a session", async () => {
  const router = openApplication("/login");
  await screen.findByText("Tavo internal console");
  await signIn("aliya@tamyz.example");
  await screen.findByText("This account doesn't have access to the internal console.");
  expect(router.getPathname()).toBe("/login");
  // Without a stored refresh token a restart has no session to resume.
  expect(await getItemAsync("tavo.vorodaze.refresh")).toBeNull();
});
