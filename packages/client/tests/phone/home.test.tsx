/*
 * Walks an owner through Home: a task is marked, an order is shared and received, and the page is
 * pulled to refresh. The steps build on each other, since receiving the delivery changes which
 * orders Home still shows as due.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { Share } from "react-native";
import type { Sandbox } from "../sandbox";
import { openApplication, PHONE_START_MS, press, signIn, startPhone } from "./application";

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startPhone();
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

/**
 * Counts from the sandbox's start, so a single step is measured as a difference, as with before
 * below.
 */
const calls = async (end: string) => (await sandbox.requests()).filter(({ path }) => path.endsWith(end)).length;

test("on Home an owner marks a task, shares an order, receives it and pulls to refresh", async () => {
  const share = jest.spyOn(Share, "share").mockResolvedValue({ action: Share.sharedAction });
  const router = openApplication();
  await signIn("aliya@tamyz.example");
  await press("home-task-price-mark");
  expect(router.getPathname()).toBe("/b2b/home");
  await waitFor(() => expect(screen.getByTestId("home-task-price-mark")).toHaveTextContent("Undo"));

  await press("home-order");
  await press("analytics-order-text-1");
  await press("analytics-order-copy");
  // Home lies behind the open sheet at this point, so hidden elements are searched as well.
  await screen.findByTestId("home-order-unsend", { includeHiddenElements: true });
  expect(share).toHaveBeenCalledTimes(1);

  await press("analytics-sheet-close");
  await press("analytics-order-arrived-1");
  await press("analytics-receive-confirm");
  await press("analytics-receive-ok");
  await press("analytics-sheet-close");
  expect(await calls("/post")).toBe(1);
  // The delivery has taken the mark off, and the other supplier's order is still due.
  await screen.findByTestId("home-order");

  const before = await calls("/analytics/today");
  // A function, because each drawing brings new props: a kept object would show the old refreshing
  // for ever.
  const pull = () => screen.getByTestId("vorodaze-home").props.refreshControl.props;
  await pull().onRefresh();
  expect(await calls("/analytics/today")).toBe(before + 1);
  await waitFor(() => expect(pull().refreshing).toBe(false));
});
