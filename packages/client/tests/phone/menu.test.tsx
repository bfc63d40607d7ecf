/*
 * Edits the price of a dish twice on the phone: the first edit is saved as a draft, the second
 * meets an ended session and has to survive a new sign-in. Both edits and the last check go
 * through openDish, which opens the dish's sheet from the list.
 */
import { fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

const EXPIRED = "Your dashboard session has expired. Please sign in again.";

async function openDish() {
  // The test renderer lays nothing out, so the list gets its size by hand.
  fireEvent(await screen.findByTestId("menu-sections"), "layout", {
    nativeEvent: { layout: { width: 358, height: 0 } },
  });
  // Presses again until the sheet is there, since an early press may do nothing.
  await waitFor(() => {
    fireEvent.press(screen.getByTestId("dish-edit-d15a0000-5b1e-4c7a-9d20-000000000002"));
    screen.getByTestId("dish-sheet");
  });
  return within(screen.getByTestId("dish-sheet"));
}

test("on the phone a dish is edited and saved, and what is unsaved outlives a session that has ended", async () => {
  openApplication("/login?next=%2Fb2b%2Fmenu");
  await signIn("aliya@tamyz.example");
  const sheet = await openDish();
  fireEvent.press(sheet.getByRole("button", { name: "Replace photo" }));
  await sheet.findByText("Photos are uploaded in the cabinet's web version.");
  fireEvent.changeText(sheet.getByTestId("dish-price"), "4 500");
  fireEvent.press(await sheet.findByRole("button", { name: "Done" }));
  await waitFor(() => {
    // Presses only while the message is missing, so a finished save isn't sent again.
    if (!screen.queryByText("Draft saved. Guests don't see it.")) fireEvent.press(screen.getByTestId("menu-save"));
    screen.getByText("Draft saved. Guests don't see it.");
  });

  const writes = (await sandbox.requests()).filter(({ method, path }) => method !== "GET" && path.includes("/places/"));
  // "4 500" is stored in hundredths, 4500 × 100 = 450 000. The array of one also proves a single
  // write.
  expect(writes.map(({ body }) => JSON.parse(body).menu.sections[0].items[0].price_minor)).toEqual([450_000]);

  const again = await openDish();
  fireEvent.changeText(again.getByTestId("dish-price"), "4 700");
  fireEvent.press(await again.findByRole("button", { name: "Done" }));
  // Ends the sessions themselves and not just the token, so the application has to ask for a new
  // sign-in.
  await sandbox.act("end-sessions", { account_id: "b2d40000-5b1e-4c7a-9d20-000000000001" });
  await waitFor(() => {
    if (!screen.queryByText(EXPIRED)) fireEvent.press(screen.getByTestId("menu-save"));
    screen.getByText(EXPIRED);
  });
  fireEvent.press(screen.getByRole("button", { name: "Sign in to the dashboard" }));
  await signIn("aliya@tamyz.example");
  fireEvent.press(await screen.findByTestId("vorodaze-draft-restore"));
  const restored = await openDish();
  // The dot accepts whichever space separates the thousands.
  expect(restored.getByTestId("dish-price").props.value).toMatch(/^4.700$/);
});
