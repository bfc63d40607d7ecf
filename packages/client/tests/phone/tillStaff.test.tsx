/*
 * Adds an employee on the till's staff tab and sets a PIN, then checks in the request log which
 * digits were sent.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
  require("../../till/hub/TillSetup");
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

/**
 * Waits for the label to appear, so presses can follow one another while dialogs open and saves
 * finish.
 */
const press = async (label: string) => {
  const button = await screen.findByLabelText(label);
  fireEvent.press(button);
};

test("an employee is added and given a PIN", async () => {
  openApplication("/login?next=%2Fb2b%2Ftill");
  await signIn("aliya@tamyz.example");
  fireEvent.press(await screen.findByTestId("till-tab-staff"));
  await press("Add an employee");
  fireEvent.changeText(screen.getByLabelText("Name"), "Dana ");
  await press("Save");
  await press("Set PIN: Dana");
  // Seven characters with five digits among them: the letter and the space are dropped, then the
  // fifth digit, which leaves 4815.
  fireEvent.changeText(screen.getByLabelText("4-digit PIN"), "4a8 159");
  await press("Save PIN");

  await screen.findByText("PIN set. Tell it to the employee — the dashboard doesn't keep it.");
  // The label turns from Set to Change once the employee has a PIN.
  await screen.findByLabelText("Change PIN: Dana");
  const pins = (await sandbox.requests()).filter(({ path }) => path.endsWith("/pin"));
  expect(pins.map(({ body }) => body)).toEqual(['{"pin":"4815"}']);
});
