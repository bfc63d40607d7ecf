/*
 * Renders the reports page, makes one report fail during a pull and checks that the earlier
 * figures stay in view beside the stale band.
 */
import { act, screen } from "@testing-library/react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

test("a pull reads the reports again; when that fails, the figures stay under a band", async () => {
  openApplication("/b2b/analytics");
  await signIn("aliya@tamyz.example");
  await screen.findByTestId("analytics-way-menu");
  const reads = async (name: string) =>
    (await sandbox.requests()).filter(({ path }) => path.endsWith(`/analytics/${name}`));
  // A function, because each render gives the scroll view new props: a kept object would still
  // show the refreshing value from before the pull.
  const control = () => screen.getByTestId("vorodaze-analytics").props.refreshControl.props;

  await sandbox.fault({ path: (await reads("guests"))[0]?.path ?? "", times: 1, status: 500 });
  // The handler is called directly instead of imitating the gesture, and act lets the updates it
  // causes settle before the checks.
  await act(() => control().onRefresh());
  await screen.findByTestId("analytics-stale");
  expect(screen.getByTestId("analytics-way-menu")).toBeOnTheScreen();
  expect(control().refreshing).toBe(false);
  expect(await reads("sections")).toHaveLength(2);
});
