/*
 * Checks how useWrite and useFrozenWrite send, wait, repeat and give up, without a real backend.
 * `call` records a request in `sent` and leaves its promise open; the test then settles the latest
 * one through `end` as answered, refused or lost. `online` and `signIn` change the connection and
 * the account in between. The query client, its spy, the connection and the admin store outlive a
 * single test, so beforeEach resets the request list, the spy's count, the connection and the
 * account.
 */
import { onlineManager, QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { ApiError } from "../http/ApiError";
import { statusOf } from "../http/failure";
import { useAdminAuthStore } from "../session/adminAuthStore";
import { anythingWaits, pageWaits, whenWaiting } from "./connection";
import { isAnswer, isRefusal } from "./outcome";
import { useFrozenWrite } from "./useFrozenWrite";
import { useWrite, type WriteOptions } from "./useWrite";

type Sent = { body: string; succeed: (answer?: string) => void; fail: (error: unknown) => void };

/**
 * Replaced by a new array rather than emptied. `call`, `bodies` and `end` read the variable when
 * they run, so they follow the replacement.
 */
let sent: Sent[];
const call = (body: string) =>
  new Promise<string>((succeed, fail) => sent.push({ body, succeed: (answer = "") => succeed(answer), fail }));
const bodies = () => sent.map(({ body }) => body);

/** Ends the latest request and lets everything that follows from it happen. */
const end = (how: (request: Sent) => void) =>
  act(async () => {
    // The latest request, not the oldest one still open. Settling a promise a second time has no
    // effect, so a test that expects a repeat has to see it sent before ending it.
    const request = sent.at(-1);
    if (!request) throw new Error("Nothing was sent");
    how(request);
  });
/**
 * No HTTP status comes with this error, so the backend may or may not have carried out the write.
 */
const lost = (request: Sent) => request.fail(new TypeError("fetch failed"));
/**
 * Takes a gateway status as well: refused(502) is an ApiError, yet the tests below expect it to
 * count as an unknown outcome, unlike 409 or 422.
 */
const refused = (status: number) => (request: Sent) => request.fail(new ApiError(status));
const succeeded = (request: Sent) => request.succeed("answer");

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const reads = jest.spyOn(client, "invalidateQueries");
const touches = [["list"]];

type Form = ReturnType<typeof write>;
/**
 * The options come last, so a test may replace `call` and `touches` too.
 */
const write = (options: Partial<WriteOptions<string, string>> = {}) =>
  renderHook(() => useWrite({ call, touches, ...options }), { wrapper });
/**
 * `touches` comes last here, so the counts of `reads` in these tests rest on the one ["list"] key.
 * `letsGo` decides which failures free the held body.
 */
const frozenWrite = (options: Partial<WriteOptions<string, string>> = {}, letsGo = isRefusal) =>
  renderHook(() => useFrozenWrite({ call, letsGo, ...options, touches }), { wrapper });

const online = (value: boolean) => act(async () => onlineManager.setOnline(value));
const signIn = (id: string) =>
  useAdminAuthStore.setState({ admin: { id, email: "", role: "venue_manager", is_active: true } });

beforeEach(() => {
  sent = [];
  reads.mockClear();
  onlineManager.setOnline(true);
  signIn("a");
});

describe("useWrite", () => {
  test("two presses in one frame send one request, under a shared guard too", async () => {
    const guard = { current: false };
    const first = write({ guard });
    const second = write({ guard });
    // The three presses share one act, so nothing is drawn between them and `pending` is still
    // false at the second. Only the guard, which changes at once, can stop them.
    act(() => {
      first.result.current.send("1");
      first.result.current.send("1");
      second.result.current.send("2");
    });
    expect(bodies()).toEqual(["1"]);
    // The second form was turned away by the shared guard, so it does not show the first form's
    // request as its own.
    expect([first.result.current.pending, second.result.current.pending]).toEqual([true, false]);
    await end(refused(422));
    expect(first.result.current).toMatchObject({ pending: false, error: { status: 422 } });
    // The refusal has released the guard, so the other form's press now goes through.
    act(() => second.result.current.send("2"));
    expect(bodies()).toEqual(["1", "2"]);
    await end(succeeded);
    expect(second.result.current).toMatchObject({ pending: false, error: null, succeeded: true });
  });

  test("the write is pending until what follows from it has ended", async () => {
    let readyAgain = () => {};
    const { result } = write({
      // The promise stays open until readyAgain is called, which separates the arrival of the
      // answer from the end of the follow-up work.
      onSuccess: () =>
        new Promise<void>((resolve) => {
          readyAgain = resolve;
        }),
    });
    act(() => result.current.send("1"));
    await end(succeeded);
    expect(result.current).toMatchObject({ pending: true, succeeded: false });
    await act(async () => readyAgain());
    expect(result.current).toMatchObject({ pending: false, succeeded: true });
  });

  test("the answer is kept when the form has gone, but not for another account", async () => {
    const onSuccess = jest.fn();
    const left = write({ onSuccess });
    act(() => left.result.current.send("1"));
    // Leaving before the answer comes must not lose it: onSuccess still gets the answer and the
    // body that was sent.
    left.unmount();
    await end(succeeded);
    expect(onSuccess).toHaveBeenCalledWith("answer", "1");

    const signedOut = write({ onSuccess });
    act(() => signedOut.result.current.send("2"));
    // The account changes while "2" is under way. Its answer belongs to "a", so the count of
    // onSuccess calls stays at 1.
    signIn("b");
    await end(succeeded);
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });

  test.each([
    [401, null],
    [409, 409],
  ])("a refusal with %i leaves %s once there is a new session", async (status, left) => {
    const { result } = write();
    act(() => result.current.send("1"));
    await end(refused(status));
    expect(statusOf(result.current.error)).toBe(status);
    // A new token stands for the new session. It clears the 401, which signing in has settled,
    // while the 409 is about the write itself and stays.
    act(() => useAdminAuthStore.setState({ token: `after ${status}` }));
    expect(statusOf(result.current.error)).toBe(left);
  });

  test("the lists are read again only when nobody knows the outcome", async () => {
    const { result } = write();
    act(() => result.current.send("1"));
    // A 409 is a definite answer: nothing was written, so the lists still hold. After the 502
    // below the write may have happened, so they are read again.
    await end(refused(409));
    expect(reads).not.toHaveBeenCalled();
    act(() => result.current.send("2"));
    await end(refused(502));
    expect(reads).toHaveBeenCalledWith({ queryKey: ["list"] });
  });

  test.each([
    { offline: "wait", atOnce: [], afterLeaving: [], afterReset: [], holdsPage: true, waiting: true },
    { offline: "later", atOnce: [], afterLeaving: ["1"], afterReset: [], holdsPage: false, waiting: true },
    { offline: "now", atOnce: ["1"], afterLeaving: ["1"], afterReset: ["1"], holdsPage: false, waiting: false },
  ] as const)("without a connection, mode $offline", async (mode) => {
    const { offline, atOnce, afterLeaving, afterReset, holdsPage, waiting } = mode;
    // Three ways to go on while offline: stay, leave the page, or reset the form. The second item
    // lists the bodies expected once the connection is back; for "later" these are ["1"], ["1"]
    // and [].
    const ways = [
      [(_: Form) => {}, ["1"]],
      [({ unmount }: Form) => unmount(), afterLeaving],
      [({ result }: Form) => act(() => result.current.reset()), afterReset],
    ] as const;
    for (const [goOn, expected] of ways) {
      // Starts the count afresh for this way, as beforeEach runs once per test and not once per
      // turn of the loop.
      sent = [];
      await online(false);
      const form = write({ offline });
      act(() => form.result.current.send("1"));
      expect(bodies()).toEqual(atOnce);
      expect(form.result.current).toMatchObject({ pending: true, waiting });
      // "later" waits without holding the page, so the pair is [false, true]; for "wait" it is
      // [true, true].
      expect([pageWaits(), anythingWaits()]).toEqual([holdsPage, waiting]);
      goOn(form);
      await online(true);
      expect(bodies()).toEqual(expected);
      // `end` throws when nothing was sent, as after a reset in mode "wait".
      if (sent.length > 0) await end(succeeded);
      expect([pageWaits(), anythingWaits()]).toEqual([false, false]);
    }
  });

  test.each(["wait", "later"] as const)("a write that has to wait (%s) has the backend looked for", async (offline) => {
    const look = jest.fn();
    whenWaiting(look);
    await online(false);
    const { result } = write({ offline });
    await act(async () => result.current.send("1"));
    expect(look).toHaveBeenCalledTimes(1);
    // Lets the waiting write go out and finish, so that it does not wait on into the next test.
    await online(true);
    await end(succeeded);
  });

  test("presses that waited go out in their order, and none for another account", async () => {
    await online(false);
    for (const body of ["on", "off"]) {
      const { result, unmount } = write({ offline: "later" });
      act(() => result.current.send(body));
      // Both forms are gone before the connection returns, so the order has to be kept outside the
      // components.
      unmount();
    }
    await online(true);
    // "off" waits until "on" has ended. Sent together, they could arrive in the wrong order and
    // leave the wrong state.
    expect(bodies()).toEqual(["on"]);
    const { result: last } = write({ offline: "later" });
    act(() => last.current.send("on again"));
    // A lost answer lets the next one go as well: "off" follows, while "on again", though pressed
    // online, stays behind it.
    await end(lost);
    expect(bodies()).toEqual(["on", "off"]);
    await end(succeeded);
    expect(bodies()).toEqual(["on", "off", "on again"]);
    await end(succeeded);

    await online(false);
    const { result } = write({ offline: "later" });
    act(() => result.current.send("of a"));
    signIn("b");
    await online(true);
    // Still the three requests from above: the press of "a" is dropped rather than sent in the
    // name of "b", and its form stops pending.
    expect(sent).toHaveLength(3);
    expect(result.current.pending).toBe(false);
  });
});

describe("useFrozenWrite", () => {
  test("after a lost answer every press sends the same body, until it has arrived", async () => {
    const { result } = frozenWrite();
    // Counts how often a body is made. The four presses make two bodies: the second press is
    // stopped by the running request, and the third repeats the held "body 1".
    let made = 0;
    const press = () => act(() => result.current.submit(() => `body ${++made}`));
    press();
    press();
    expect(result.current).toMatchObject({ held: "body 1", pending: true });
    await end(lost);
    expect(result.current).toMatchObject({ held: "body 1", pending: false });
    press();
    await end(succeeded);
    expect(result.current).toMatchObject({ held: null, succeeded: true });
    press();
    expect(bodies()).toEqual(["body 1", "body 1", "body 2"]);
    await end(succeeded);
    // The repeat got a definite answer, so the lost one leaves nothing in doubt.
    expect(reads).not.toHaveBeenCalled();
  });

  test("nothing is sent or held when there is no valid body, or while another write runs", () => {
    const guard = { current: false };
    const { result } = frozenWrite({ guard });
    act(() => result.current.submit(() => null));
    // As if another write under the same guard were running. The body is valid this time, but it
    // must not be held, or a later press would send it.
    guard.current = true;
    act(() => result.current.submit(() => "1"));
    expect([sent, result.current.held]).toEqual([[], null]);
  });

  test.each([
    ["a refusal frees the body", [refused(422)], isRefusal, null],
    ["so does a missing sign-in at the first try", [refused(401)], isRefusal, null],
    ["but not after a lost answer", [lost, refused(401), refused(429)], isRefusal, "1"],
    ["unless any answer will do", [lost, refused(429)], isAnswer, null],
    ["a refusal of the repeat frees it too", [lost, refused(409)], isRefusal, null],
  ])("%s", async (_, endings, letsGo, held) => {
    const { result } = frozenWrite({}, letsGo);
    // One press per ending. While the body is held, the next press is a repeat of it; the last
    // ending decides what `held` shows.
    for (const ending of endings) {
      act(() => result.current.submit(() => "1"));
      await end(ending);
    }
    expect(result.current.held).toBe(held);
    // The first send may have arrived all the same.
    expect(reads).toHaveBeenCalledTimes(endings.length > 1 && held === null ? 1 : 0);
  });

  test("a body of unknown outcome that is dropped has the lists read again", async () => {
    const edited = frozenWrite();
    act(() => edited.result.current.submit(() => "1"));
    await end(lost);
    // Dropping the body gives up the chance to settle the lost write by repeating it, so the lists
    // have to show what happened.
    act(() => edited.result.current.reset());
    expect(edited.result.current).toMatchObject({ held: null, error: null });
    expect(reads).toHaveBeenCalledTimes(1);

    const left = frozenWrite();
    act(() => left.result.current.submit(() => "2"));
    await end(lost);
    // Leaving drops the held body just as reset does, hence the second read.
    left.unmount();
    expect(reads).toHaveBeenCalledTimes(2);
  });

  test("a form left while its request runs keeps the answer and reads the lists at the end", async () => {
    const onSuccess = jest.fn();
    const { result, unmount } = frozenWrite({ onSuccess });
    act(() => result.current.submit(() => "1"));
    unmount();
    // Reading now could miss the write that is still under way, so the read waits for its end.
    expect(reads).not.toHaveBeenCalled();
    await end(succeeded);
    expect(onSuccess).toHaveBeenCalledWith("answer", "1");
    expect(reads).toHaveBeenCalledTimes(1);
  });

  test.each([
    ["a lost answer", lost, "a", ["unpair", "unpair"]],
    ["a gateway's 502", refused(502), "a", ["unpair", "unpair"]],
    ["a refusal", refused(409), "a", ["unpair"]],
    ["a lost answer, under another account", lost, "b", ["unpair"]],
  ])("a press whose page was left, after %s", async (_, ending, account, expected) => {
    // The repeat after leaving is started by a timer, which is run by hand here instead of being
    // waited for.
    jest.useFakeTimers();
    const { result, unmount } = frozenWrite({ offline: "later" });
    act(() => result.current.submit(() => "unpair"));
    unmount();
    await end(ending);
    // Comes after the failure but before the timers run, so the account is changed between the
    // first try and its repeat.
    signIn(account);
    await act(() => jest.runAllTimersAsync());
    expect(bodies()).toEqual(expected);
    // Ends the repeat where there is one. After a refusal the latest promise is already settled,
    // and this changes nothing.
    await end(succeeded);
    await act(() => jest.runAllTimersAsync());
    // Once answered, the repeat is not followed by another.
    expect(bodies()).toEqual(expected);
    jest.useRealTimers();
  });

  test("an edit while the write waits for a connection takes it back", async () => {
    await online(false);
    const { result } = frozenWrite();
    act(() => result.current.submit(() => "old"));
    // Nothing has been sent yet, so reset can withdraw the write altogether; "old" must not go out
    // when the connection returns.
    act(() => result.current.reset());
    expect(result.current).toMatchObject({ held: null, pending: false });
    await online(true);
    expect(sent).toEqual([]);
    act(() => result.current.submit(() => "new"));
    expect(bodies()).toEqual(["new"]);
    await end(succeeded);
  });
});
