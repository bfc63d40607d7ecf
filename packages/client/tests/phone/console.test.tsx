/*
 * Opens the console's page through the sign-in and checks that a failed read of its status can be
 * retried, and that the phone then gets a note and no way to enrol.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { manageCopy } from "../../console/copy/manageCopy";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("the phone reads the console's status, and then shows the note in its place", async () => {
  const { en } = manageCopy;
  // Fails one request only, so the read after Retry gets through.
  await sandbox.fault({ path: "/api/v1/b2b/manage/status", times: 1, status: 500 });
  openApplication("/login?next=%2Fb2b%2Fmanage");
  await signIn("support@tavo.example");
  await screen.findByText(en.loadError);
  fireEvent.press(screen.getByRole("button", { name: en.retry }));
  await screen.findByText(en.unsupported);
  expect(screen.queryByTestId("manage-enroll")).toBeNull();
});
