/*
 * Turns on two-step sign-in, changes the password and asks for new backup codes, in one signed-in
 * run on a phone where the system's hand-offs fail. Opening a link and sharing are both mocked to
 * reject, so the page has to fall back on instructions to do the step by hand. The order matters:
 * the last request for codes is made with the session that lived through the password change.
 */
import { fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { getItemAsync } from "expo-secure-store";
import { Linking, Share } from "react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

/**
 * Looks the button up at once and throws if it isn't there, so callers first wait for the screen
 * that holds it.
 */
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test("a phone without an authenticator app turns on two-step sign-in by hand, and outlives its own password change", async () => {
  jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("No app takes the link"));
  jest.spyOn(Share, "share").mockRejectedValue(new Error("No share sheet"));
  openApplication("/login?next=%2Fb2b%2Fsecurity");
  await signIn("aliya@tamyz.example");
  fireEvent.press(await screen.findByRole("button", { name: "Turn on two-step sign-in" }));
  await screen.findByTestId("security-secret");
  press("Open in authenticator app");
  await screen.findByText("The authenticator app didn't open. Add the key by hand.");
  fireEvent.changeText(screen.getByLabelText("Code from the app"), "123456");
  press("Confirm and turn on");
  // Searching within the block keeps other text out of the count: ten codes, each two groups of
  // four characters with a hyphen between.
  expect(within(await screen.findByTestId("security-codes")).getAllByText(/^\w{4}-\w{4}$/)).toHaveLength(10);
  // Pressed again on each retry until the mocked share has been called.
  await waitFor(() => {
    press("Send codes");
    expect(Share.share).toHaveBeenCalled();
  });
  await screen.findByText("Couldn't copy. Select the text and copy it by hand.");

  const before = await getItemAsync("tavo.vorodaze.refresh");
  fireEvent.changeText(screen.getByLabelText("Current password"), "vorodaze-1");
  fireEvent.changeText(screen.getByLabelText("New password"), "vK9#mr2Lq");
  fireEvent.changeText(screen.getByLabelText("Repeat the new password"), "vK9#mr2Lq");
  press("Change password");
  await screen.findByText("Password changed. Other devices need to sign in again.");
  // Polled, since the new token may reach the secure store later than the message reaches the
  // screen.
  await waitFor(async () => expect(await getItemAsync("tavo.vorodaze.refresh")).not.toBe(before));
  press("New backup codes");
  fireEvent.changeText(screen.getByLabelText("Code from the app"), "123456");
  press("Get codes");
  await screen.findByRole("button", { name: "New backup codes" });
});
