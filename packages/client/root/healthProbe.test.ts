/*
 * Tests healthProbe against a mocked fetch and a fake clock. One probe serves the whole file: its
 * verdicts gather in an array that is emptied before each test, and it is stopped after each one,
 * so that no planned probe runs into the next.
 */
import { AppState } from "react-native";
import { healthProbe } from "./healthProbe";

const answer = (body: string, type = "application/json", status = 200) =>
  new Response(body, { status, headers: { "content-type": type } });
const ok = () => answer('{"status":"ok"}', "application/json; charset=utf-8");

const request = jest.fn<Promise<Response>, [string, RequestInit]>();
const verdicts: boolean[] = [];
const probe = healthProbe((online) => verdicts.push(online));
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
/**
 * Stands for a server that never answers: the promise settles only when the probe aborts its
 * signal. It holds for one call, and later ones get the healthy default.
 */
const silence = () =>
  request.mockImplementationOnce(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => signal?.addEventListener("abort", () => reject(new Error("aborted")))),
  );

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  AppState.currentState = "active";
  verdicts.length = 0;
  request.mockReset().mockImplementation(async () => ok());
  global.fetch = request as typeof fetch;
});
afterEach(() => probe.stop());

test.each([
  ["the backend's own answer", async () => ok(), true],
  ["another status", async () => answer('{"status":"starting"}'), false],
  ["a page of a captive portal", async () => answer("ok", "text/html"), false],
  ["a body cut short", async () => answer('{"status":'), false],
  ["a refusal", async () => answer('{"status":"ok"}', "application/json", 503), false],
  ["no connection", () => Promise.reject(new TypeError("Network request failed")), false],
])("%s", async (_name, respond, online) => {
  request.mockImplementationOnce(respond);
  probe.run();
  // No time passes, but the async form lets pending promises settle.
  await pass(0);
  expect(verdicts).toEqual([online]);
});

test("silence for five seconds means offline, and the next probe comes fifteen seconds later", async () => {
  silence();
  probe.run();
  await pass(4999);
  expect(verdicts).toEqual([]);
  await pass(1);
  expect(verdicts).toEqual([false]);
  // The pause counts from the verdict at 5,000 ms, so the second request leaves at 20,000.
  await pass(14_999);
  expect(request).toHaveBeenCalledTimes(1);
  await pass(1);
  expect(verdicts).toEqual([false, true]);
});

test("a cancelled probe says nothing and plans nothing", async () => {
  silence();
  probe.run();
  await pass(1000);
  probe.stop();
  await pass(60_000);
  expect(request).toHaveBeenCalledTimes(1);
  expect(verdicts).toEqual([]);
});

test("a new probe takes the place of the one under way", async () => {
  silence();
  probe.run();
  probe.run();
  // Past the first probe's limit of 5,000 ms, yet short of the 15,000 ms pause. The aborted probe
  // finds that underWay is no longer its own and drops its verdict.
  await pass(10_000);
  expect(verdicts).toEqual([true]);
  expect(request).toHaveBeenCalledTimes(2);
});

test("whoever waits gets a probe at once, but no second one beside the first, and none in the background", async () => {
  request.mockRejectedValueOnce(new TypeError("Network request failed"));
  probe.run();
  await pass(0);
  probe.hurry();
  probe.hurry();
  await pass(0);
  expect(verdicts).toEqual([false, true]);
  AppState.currentState = "background";
  probe.hurry();
  expect(request).toHaveBeenCalledTimes(2);
});

test("in the background no further probe is planned", async () => {
  AppState.currentState = "background";
  // run itself ignores the app's state; only the planning of the next probe asks for it.
  probe.run();
  await pass(60_000);
  expect(request).toHaveBeenCalledTimes(1);
});
