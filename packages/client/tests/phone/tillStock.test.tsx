/*
 * Posts a stock receipt by hand on the phone, where the page points to the web cabinet for files
 * and offers no file button.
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

test("a receipt is posted on the phone, where no file can be chosen", async () => {
  const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
  openApplication("/login?next=%2Fb2b%2Ftill");
  await signIn("aliya@tamyz.example");
  fireEvent.press(await screen.findByTestId("till-tab-stock"));
  await screen.findByText("Files are uploaded in the Tavo Vorodaze web cabinet.");
  // Checked after the notice has appeared, so the absence isn't just a page still loading.
  expect(screen.queryByText("Choose file")).toBeNull();

  await press("New document");
  await press("Add an ingredient");
  await press("Сумах");
  fireEvent.changeText(await screen.findByLabelText("Quantity, kg — Сумах"), "2.5");
  fireEvent.changeText(screen.getByLabelText("Price per kg, ₸ — Сумах"), "777");
  // The typed price has to be rendered before Post is pressed, or the press could act on the
  // form's earlier state.
  await screen.findByDisplayValue("777");
  await press("Post");
  await screen.findByText("Posted: stock is updated.");
  // The posted line repeats the price per kg, which shows that the figure went through with the
  // document.
  await screen.findByText(/ · 777 ₸ per kg · /);
});
