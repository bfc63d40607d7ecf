/*
 * Signs in to the application, opens one place's connection form and checks that typed text and a
 * save both survive the access token expiring in between. The nested helper does the provoking: it
 * expires the token in the sandbox, presses a button so that a request meets the expiry, and waits
 * until the session store holds another token. The test runs it twice, first with a plain refresh
 * and then with the save itself.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000002";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
  // Loaded here so that the module's loading time counts against this hook's longer limit.
  require("../../pos/screens");
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("a renewed token neither empties the connection form nor cancels its save", async () => {
  const { useAdminAuthStore } = require("../../core/session/adminAuthStore");
  const renewedBy = async (button: string) => {
    const { token, admin } = useAdminAuthStore.getState();
    await sandbox.act("expire-token", { account_id: admin.id });
    fireEvent.press(screen.getByRole("button", { name: button }));
    // Without this wait the checks after the helper could run before the renewal has touched the
    // form.
    await waitFor(() => expect(useAdminAuthStore.getState().token).not.toBe(token));
  };

  openApplication(`/login?next=${encodeURIComponent(`/b2b/pos/${PLACE}`)}`);
  await signIn("aliya@tamyz.example");
  await screen.findByText("POS not connected");
  // waitFor runs the whole callback again whenever getByTestId throws, so the press is repeated
  // until the form is there.
  await waitFor(() => {
    fireEvent.press(screen.getByTestId("pos-open"));
    screen.getByTestId("pos-form");
  });
  fireEvent.press(screen.getByRole("radio", { name: "R-Keeper" }));
  fireEvent.changeText(screen.getByLabelText("R-Keeper restaurant Object ID"), "42");
  fireEvent.changeText(screen.getByLabelText("White Server token"), "typed-key");

  await renewedBy("Refresh status");
  expect(screen.getByLabelText("White Server token")).toHaveDisplayValue("typed-key");

  await renewedBy("Save connection");
  await screen.findByText("Settings saved. Check the menu update status above.");
  expect(screen.getByTestId("pos-status")).toHaveTextContent("R-Keeper · Menu updates are off");
});
