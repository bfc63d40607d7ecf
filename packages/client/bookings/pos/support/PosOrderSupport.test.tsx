/*
 * Drives the support panel through its buttons and fields, with fetch answered from a table that
 * each test changes as it goes. The main subject is what outlives a failure, a new token and the
 * removal of a card. Each call of open() creates another query client, so what a second card still
 * knows cannot come from the first one's client. Drafts are kept by booking id, and each test uses
 * an id of its own to start with a closed panel.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { PosOperation } from "../../../core/api/pos";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { I18nProvider } from "../../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../../core/session/adminAuthStore";
import { testBooking } from "../../testBooking";
import PosOrderSupport from "./PosOrderSupport";

/**
 * By default a creation with an unknown result that can be resolved by hand but not rechecked; the
 * fields in more come last and win.
 */
const operation = (more: Partial<PosOperation>): PosOperation => ({
  id: "o",
  action: "create",
  provider: "iiko",
  status: "unknown",
  can_recheck: false,
  can_resolve: true,
  ...more,
});

/** Answers by method and the path's end. */
let backend: Record<string, (request: { body: string; signal?: AbortSignal | null }) => unknown>;
const refuse = (status: number) => new Response(null, { status });

beforeEach(() => {
  backend = {};
  // A request is matched by its method and last path segment, such as "POST resolve". Without a
  // handler the answer is undefined, which Response.json rejects with a TypeError, so an
  // unexpected request fails.
  jest.spyOn(globalThis, "fetch").mockImplementation(async (address, { method = "GET", body, signal } = {}) => {
    // Handlers may return a promise, which lets a test hold an answer back, reject it or leave it
    // open for good.
    const answer = await backend[`${method} ${String(address).split("/").at(-1)}`]?.({ body: String(body), signal });
    return answer instanceof Response ? answer : Response.json(answer);
  });
});
afterEach(() => jest.useRealTimers());

function open(more: Partial<VorodazeBooking>) {
  const shown = testBooking({ status: "completed", ...more });
  // Created once per card: renewToken renders again with the same client, while unmounting and
  // opening again does not.
  const client = createAppQueryClient();
  const card = (token: string) => {
    // The store and the prop change together and before the render, so no part of the card sees
    // the old token beside the new one.
    useAdminAuthStore.setState({ token });
    return (
      <QueryClientProvider client={client}>
        <I18nProvider>
          <PosOrderSupport booking={shown} placeId="p" bookingId={shown.id} managerId="m" token={token} />
        </I18nProvider>
      </QueryClientProvider>
    );
  };
  const { rerender, unmount } = render(card("first"));
  return { unmount, renewToken: () => rerender(card("second")) };
}
/**
 * Waits for the button to appear, so a press also waits for the step before it.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));

test("a record by hand outlives failed reads, a new token and its card, and is repeated under its id", async () => {
  const sent: { request_id: string }[] = [];
  backend["GET operations"] = () => ({ items: [operation({})] });
  // Each save is refused after its body is noted, so the record stays a draft and can be sent
  // again.
  backend["POST resolve"] = ({ body }) => {
    sent.push(JSON.parse(body));
    return refuse(503);
  };
  const first = open({ id: "one" });
  await press("Check the preorder in the POS");
  await press("Record a manual reconciliation result");
  // This outcome needs no order id, so a note and the tick complete the record.
  fireEvent.press(screen.getByRole("radio", { name: "Order definitely not created" }));
  fireEvent.changeText(screen.getByLabelText("Basis for manual reconciliation"), "No such order at the bar.");
  fireEvent.press(screen.getByRole("checkbox"));
  await press("Save manual reconciliation result");
  await screen.findByText(/Couldn't save the result/);

  backend["GET operations"] = () => refuse(401);
  await press("Refresh operation status");
  await screen.findByText(/Couldn't load operations/);
  // Reads must work again before the second card opens, since the form appears only with an
  // operation to show.
  backend["GET operations"] = () => ({ items: [operation({})] });
  first.renewToken();
  first.unmount();

  open({ id: "one" });
  // Nothing is typed or ticked again: the button works only if the draft came back whole.
  await press("Save manual reconciliation result");
  await waitFor(() => expect(sent).toHaveLength(2));
  // The bodies are equal down to request_id, which marks the second as a repeat and not as another
  // record.
  expect(sent[1]).toEqual(sent[0]);

  await screen.findByText(/Couldn't save the result/);
  fireEvent.changeText(screen.getByLabelText("Basis for manual reconciliation"), "No such order in the hall.");
  // Changing the note takes the tick back, as it was given for the old text. The changed record
  // then goes out under a new id.
  expect(screen.getByRole("checkbox")).not.toBeChecked();
  fireEvent.press(screen.getByRole("checkbox"));
  await press("Save manual reconciliation result");
  await waitFor(() => expect(sent).toHaveLength(3));
  expect(sent[2]?.request_id).not.toBe(sent[0]?.request_id);

  // can_resolve is still true here, so the missing field means that the form has closed: a new
  // status discards the draft. Returning to the old status does not bring it back.
  backend["GET operations"] = () => ({ items: [operation({ status: "failed" })] });
  await press("Refresh operation status");
  await screen.findByText("Operation failed");
  expect(screen.queryByLabelText("Basis for manual reconciliation")).toBeNull();
  backend["GET operations"] = () => ({ items: [operation({})] });
  await press("Refresh operation status");
  await screen.findByText("Result not determined");
  expect(screen.queryByLabelText("Basis for manual reconciliation")).toBeNull();
});

test("a record whose answer was lost is not called failed once the operation shows it", async () => {
  let recorded: PosOperation["resolution"] = null;
  // Once the record is stored, reads fail until the handler is replaced, so no poll can clear the
  // save error before the test has seen it. The entity_id spares the form its order id field.
  backend["GET operations"] = () =>
    recorded ? refuse(503) : { items: [operation({ entity_id: "0f8b6c1e-2d4a-4c39-9a58-7e6f5d4c3b2a" })] };
  backend["POST resolve"] = ({ body }) => {
    const { outcome, note } = JSON.parse(body);
    recorded = { outcome, note, created_at: "2025-01-05T10:00:00Z" };
    // The record is kept but its answer is lost, which fetch reports as a TypeError.
    throw new TypeError("Failed to fetch");
  };
  open({ id: "five" });
  await press("Check the preorder in the POS");
  await press("Record a manual reconciliation result");
  fireEvent.press(screen.getByRole("radio", { name: "Order created in the POS" }));
  fireEvent.changeText(screen.getByLabelText("Basis for manual reconciliation"), "Order 118 is open in the hall.");
  fireEvent.press(screen.getByRole("checkbox"));
  await press("Save manual reconciliation result");
  await screen.findByText(/Couldn't save the result/);

  backend["GET operations"] = () => ({
    items: [operation({ status: "succeeded", resolution: recorded, can_resolve: false })],
  });
  await press("Refresh operation status");
  await screen.findByText("Result recorded by a manager");
  expect(screen.queryByText(/Couldn't save the result/) === null).toBe(true);
});

test("a proposed total outlives a lost answer, failed reads, a new token and its card, and is repeated as it was", async () => {
  const sent: object[] = [];
  const checked_at = new Date().toISOString();
  backend["GET operations"] = () => ({ items: [operation({ status: "succeeded", can_resolve: false })] });
  backend["GET inspection"] = () => ({
    can_check: false,
    report: {
      state: "mismatch",
      requested_at: checked_at,
      checked_at,
      expected_total_minor: 100000,
      actual_total_minor: 120000,
      difference_minor: 20000,
      composition_matches: true,
      items: [{ name: "Tea", quantity: 1 }],
    },
  });
  backend["POST price-proposals"] = ({ body }) => {
    sent.push(JSON.parse(body));
    // The length is 1 at the first request, whose answer is lost, and 2 at the second, which
    // succeeds.
    return sent.length < 2 ? Promise.reject(new TypeError("Failed to fetch")) : {};
  };
  // The price form is shown for confirmed bookings only, while open() defaults to a completed one.
  const confirmed = { id: "three", status: "confirmed", booking_date: "2099-01-05" } as const;
  const first = open(confirmed);
  await press("Check the preorder in the POS");
  fireEvent.changeText(await screen.findByLabelText("Reason for changing the total"), "A newer price");
  await press("Propose the total to the guest");
  await screen.findByText(/No response received/);

  backend["GET operations"] = () => refuse(500);
  await press("Refresh operation status");
  await screen.findByText(/Couldn't load operations/);
  first.renewToken();
  first.unmount();

  backend["GET operations"] = () => ({ items: [operation({ status: "succeeded", can_resolve: false })] });
  open(confirmed);
  // The second card offers the repeat at once, without the reason being typed again.
  await press("Repeat the same request");
  await screen.findByText("Result saved");
  expect(sent[1]).toEqual(sent[0]);
});

test("an open panel goes on reading after every failure, an expired sign-in included; a closed one reads nothing", async () => {
  // These three stay real so that promises and rendering can settle while the clock is moved by
  // hand.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  const aMinute = () => act(() => jest.advanceTimersByTimeAsync(60_000));
  let reads = 0;
  backend["GET operations"] = () => {
    reads += 1;
    return reads < 3 ? refuse(401) : { items: [] };
  };
  open({ id: "four" });
  // Gives a read that should not happen the chance to start before the count is checked.
  await act(async () => {});
  expect(reads).toBe(0);
  await press("Check the preorder in the POS");
  await screen.findByText(/Couldn't load operations/);
  // A minute holds twelve polls of five seconds. The first two reads are refused and the third
  // brings the empty list, so polling must survive both refusals.
  await aMinute();
  await screen.findByText("No POS operations yet.");
  await press("Hide POS details");
  // Counted after the panel is closed; a poll left running would raise it within the next minute.
  const before = reads;
  await aMinute();
  expect(reads).toBe(before);
});

test("a running check goes on under a new token and ends with its card", async () => {
  let running: AbortSignal | null | undefined;
  backend["GET operations"] = () => ({ items: [operation({ status: "succeeded", can_resolve: false })] });
  backend["GET inspection"] = () => ({ can_check: true, report: null });
  backend["POST inspection"] = ({ signal }) => {
    running = signal;
    // Never settles, so the abort signal alone can tell whether the check was ended.
    return new Promise(() => {});
  };
  const card = open({ id: "two" });
  await press("Check the preorder in the POS");
  await press("Compare with the POS");
  await waitFor(() => expect(running).toBeDefined());
  card.renewToken();
  // Lets the effects of the new token run first; otherwise an abort caused by them would go
  // unnoticed.
  await act(async () => {});
  expect(running?.aborted).toBe(false);
  card.unmount();
  expect(running?.aborted).toBe(true);
});

test("a recheck that is refused after its card has gone and come back is waited for, and its failure is told", async () => {
  // Does nothing until the recheck is sent, when it becomes the function that answers that
  // request.
  let answer = (_: Response) => {};
  backend["GET operations"] = () => ({ items: [operation({ can_recheck: true, can_resolve: false })] });
  backend["POST recheck"] = () => new Promise((resolve) => (answer = resolve));
  const first = open({ id: "six" });
  await press("Check the preorder in the POS");
  fireEvent.press(await screen.findByText("Check status in the POS"));
  first.unmount();
  open({ id: "six" });
  // This card did not start the recheck, yet it must show it as running.
  await screen.findByRole("button", { busy: true });
  // The operation no longer offers a recheck when the refusal arrives. The alert still shows,
  // because it stands below the list and not in the operation's block.
  backend["GET operations"] = () => ({ items: [operation({ can_resolve: false })] });
  await act(async () => answer(refuse(403)));
  await screen.findByText(/Couldn't schedule a check/);
});
