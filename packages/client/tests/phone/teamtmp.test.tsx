/*
 * Invites a team member from the phone, sends the link, then turns that person's access off and
 * checks that the link has gone from the page.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
});
afterAll(() => sandbox.stop());
test("team on the phone", async () => {
  // The next parameter decodes to /b2b/team, where the sign-in leads.
  openApplication("/login?next=%2Fb2b%2Fteam");
  await signIn("aliya@tamyz.example");
  fireEvent.press(await screen.findByTestId("team-invite"));
  fireEvent.changeText(screen.getByLabelText("Name"), "Saule");
  fireEvent.changeText(screen.getByLabelText("Work email"), "saule@tamyz.example");
  fireEvent.press(screen.getByRole("button", { name: "Create an invitation link" }));
  // The press returns before the backend has answered, so the link has to be awaited before it can
  // be sent.
  await screen.findByTestId("team-invite-link");
  fireEvent.press(screen.getByRole("button", { name: "Send the link" }));
  await new Promise((r) => setTimeout(r, 500));
  console.log(screen.queryByText(/Couldn't copy|Link copied/)?.props.children);
  // This button opens the question and the next one answers it.
  fireEvent.press(screen.getByRole("button", { name: "Turn access off: Saule" }));
  fireEvent.press(screen.getByRole("button", { name: "Turn off" }));
  await screen.findByText("Access turned off: Saule.");
  // queryByTestId gives null for a missing element where getByTestId would throw, which is what a
  // check for absence needs.
  expect(screen.queryByTestId("team-invite-link")).toBeNull();
});
