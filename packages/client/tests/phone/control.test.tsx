/*
 * Follows an owner through the Control tab and the monthly report in one sitting. The finding is
 * put into the sandbox first; the owner switches control on, marks the finding as checked and then
 * has the month's file made, which the phone opens as a link.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, press, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("on the phone an owner marks a finding and opens a month's file", async () => {
  // Keeps the link from really being opened and records its address.
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  const trail = { kind: "shift", id: "s" };
  // The id "f" comes back in the testID control-open-f below.
  await sandbox.act("finding", { id: "f", rule: "cash_out", amount_minor: 100, threshold: {}, detail: {}, trail });
  openApplication(`/login?next=${encodeURIComponent("/b2b/analytics")}`);
  await signIn("aliya@tamyz.example");
  await press("analytics-tab-control");
  await press("control-confirm");
  await press("control-switch-on");
  await press("control-open-f");
  await press("control-check");
  await screen.findByText("Marked «Checked». The next operation like it will show again.");
  await press("analytics-back");
  await screen.findByText("Marked by you: 1");

  await press("reports-send");
  await press("reports-send-month");
  await press("reports-file-make");
  await screen.findByText("The file is ready: it was downloaded or opened.");
  await waitFor(() =>
    expect(openURL).toHaveBeenCalledWith(expect.stringContaining(`${sandbox.url}/api/v1/b2b/files/`)),
  );
});
