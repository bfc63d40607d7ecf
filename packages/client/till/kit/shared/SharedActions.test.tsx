/*
 * Tests `SharedActions` down to the call of `send`, which is mocked, so the real path of
 * `shareTillRecord` is checked as well. Timers are fake because `SteadyView` drops presses that
 * come too soon after a change: `press` first waits that time out, `pressAtOnce` does not. A
 * rerender with another `row` plays the part of a list that was read anew.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { ApiError } from "../../../core/http/ApiError";
import { AIMED_PRESS_MS, SECOND_PRESS_MS } from "../../../ui/buttons/SteadyView";
import { send } from "../client";
import { sampleContext as ctx } from "../samples/sampleContext";
import { SharedActions } from "./SharedActions";
import { tillSetupSharedCopy } from "./tillSetupSharedCopy";

jest.mock("../client");
jest.useFakeTimers();

const t = tillSetupSharedCopy.en;
const client = createAppQueryClient();
const onChanged = jest.fn();
const pressAtOnce = () => fireEvent.press(screen.getByRole("button"));
function press() {
  act(() => jest.advanceTimersByTime(AIMED_PRESS_MS));
  pressAtOnce();
}
/**
 * A null `network_id` is the place's own record, "n" a shared one.
 */
const row = (network_id: string | null, editable = true, since = "") => (
  <QueryClientProvider client={client}>
    <SharedActions
      ctx={ctx}
      records="discounts"
      row={{ id: "d", name: "Staff", network_id }}
      editable={editable}
      onChanged={onChanged}
      since={since}
    />
  </QueryClientProvider>
);

// Clears queued answers as well as calls, so each test must set what `send` returns.
beforeEach(() => jest.resetAllMocks());

test("without the right there is no link, and only a shared row says why", () => {
  render(row(null, false));
  expect(screen.toJSON()).toBeNull();
  screen.rerender(row("n", false));
  expect(screen.getByText(t.readOnly)).toBeTruthy();
  expect(screen.queryByRole("button")).toBeNull();
});

test("a share whose answer was lost is sent again as a share, also once the list shows it done", async () => {
  // A plain `Error` and not an `ApiError`: no answer came, so the share may or may not have been
  // done.
  jest.mocked(send).mockRejectedValueOnce(new Error("lost"));
  jest.mocked(send).mockResolvedValueOnce({ network_id: "n", places: 3, added: 0, linked: 2 });
  render(row(null));
  press();
  // Pressed while the first request is still out, so it sends nothing: three presses in this test
  // make two calls.
  press();
  await screen.findByText(ctx.c.problems.unsure);
  // By the row alone the link would now unshare; the held direction keeps it a share.
  screen.rerender(row("n"));
  press();
  await screen.findByText("Shared in 3 places: added to 0, linked in 2.");
  // The fourth argument of `send` is the path.
  expect(jest.mocked(send).mock.calls.map((call) => call[3])).toEqual(Array(2).fill("/discounts/d/share"));
  expect(onChanged).toHaveBeenCalledTimes(1);
  expect(screen.getByText(t.unshare)).toBeTruthy();
});

test("the second press of a double tap does not take a quick share back", async () => {
  jest.mocked(send).mockResolvedValue({ network_id: "n", places: 3, added: 0, linked: 2 });
  render(row(null));
  press();
  await screen.findByText("Shared in 3 places: added to 0, linked in 2.");
  // The link now means the opposite, and the press follows with no wait.
  screen.rerender(row("n"));
  pressAtOnce();
  expect(send).toHaveBeenCalledTimes(1);
});

test("a press that was meant for a form's button shares nothing when the form has just closed", () => {
  render(row(null, true, "form"));
  // Lets the wait of the first render pass, so that only the change of `since` can stop the press.
  act(() => jest.advanceTimersByTime(AIMED_PRESS_MS));
  screen.rerender(row(null));
  // Still too early for an aimed link, which holds only while `AIMED_PRESS_MS` is longer than
  // this.
  act(() => jest.advanceTimersByTime(2 * SECOND_PRESS_MS));
  pressAtOnce();
  expect(send).not.toHaveBeenCalled();
});

// The first two codes have texts of their own; any other falls back to the general problem note.
test.each([
  [403, "FORBIDDEN", t.forbidden],
  [409, "TILL_STATE_INVALID", t.conflict],
  [400, "OTHER", ctx.c.problems.failed],
])("a refusal %i %s says %j", async (status, code, text) => {
  jest.mocked(send).mockRejectedValue(new ApiError(status, { code, detail: "", errors: [] }));
  render(row(null));
  press();
  expect(await screen.findByRole("alert")).toHaveTextContent(text);
  expect(onChanged).not.toHaveBeenCalled();
});
