/*
 * Drives the phone's session through a recorded fetch and a faked clock. The session module is
 * loaded once and keeps its state between tests, so a test usually signs in first, and a sign-out
 * follows it. Requests stay open until a test takes them by path and answers or loses them, which
 * makes races between refreshes, sign-ins and sign-outs repeatable. What the session reports
 * gathers in one list, and the secure store is read directly to see which refresh token has
 * survived.
 */
import * as SecureStore from "expo-secure-store";
import { AppState, type AppStateStatus } from "react-native";
import { rawApiRequest } from "../http/rawApiRequest";
import type { AppSession } from "./sessionTypes";

const MINUTE = 60_000;
const STORED = "tavo.vorodaze.refresh";

/**
 * Keeps headers and body as well, because the tests compare a repeated request with the first one
 * and look at which refresh token was sent.
 */
type Call = {
  path: string;
  headers: Headers;
  body: string | undefined;
  answer: (status: number, body?: object) => void;
  lose: () => void;
};

let calls: Call[];
let session: AppSession;
let heard: (string | null)[];
let appBecomes: (state: AppStateStatus) => void;

/**
 * Promise callbacks that are already queued run before the next setImmediate, so one turn lets
 * waiting code go on.
 */
const turn = () => new Promise((resolve) => setImmediate(resolve));
/**
 * Chains of awaits need several turns. The faked clock stands still meanwhile, so no timer fires
 * from this.
 */
async function settle() {
  for (let i = 0; i < 20; i += 1) await turn();
}

/** Waits for the next call that nobody has taken yet. */
async function next(path: string): Promise<Call> {
  await settle();
  // Compares the end of the path, so "/sessions" does not pick up "/sessions/refresh".
  const index = calls.findIndex((call) => call.path.endsWith(path));
  // Taking the call out of the list makes the next search find a later one, and lets an empty list
  // prove that nothing else was sent.
  const [call] = index < 0 ? [] : calls.splice(index, 1);
  if (!call) throw new Error(`No call of ${path}`);
  return call;
}

const admin = { id: "a1", email: "owner@example.kz", role: "venue_manager" as const, is_active: true };
/**
 * The expiry counts from the faked clock; with the default of 10 minutes the renewal is due after
 * 9.
 */
const tokens = (name: string, lifetime = 10 * MINUTE) => ({
  access_token: `access-${name}`,
  access_expires_at: new Date(Date.now() + lifetime).toISOString(),
  refresh_token: `refresh-${name}`,
  admin,
});

async function signIn(name: string, lifetime?: number) {
  // Not awaited yet: the promise settles only once the request below has been answered.
  const signedIn = session.signIn("owner@example.kz", "secret");
  (await next("/sessions")).answer(200, tokens(name, lifetime));
  return signedIn;
}

const request = (name: string, headers = {}) =>
  fetch("http://api/bookings", { headers: { Authorization: `Bearer access-${name}`, ...headers } });
/**
 * With a 401 this code leads to a refresh; "AUTH_REQUIRED" does not.
 */
const expired = { code: "TOKEN_EXPIRED", detail: "", errors: [] };

beforeAll(async () => {
  // These three stay real because settle and the promise chains depend on them; with a faked
  // setImmediate, settle would hang.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  // The spy must be in place before the import below, since the session adds its listener while
  // loading.
  const listen = jest.spyOn(AppState, "addEventListener");
  // The session wraps whatever `fetch` it finds when it loads.
  globalThis.fetch = (input: string | URL | Request, init?: RequestInit) =>
    new Promise((resolve, reject) => {
      calls.push({
        path: String(input),
        headers: new Headers(init?.headers),
        body: typeof init?.body === "string" ? init.body : undefined,
        answer: (status, body) =>
          resolve(
            new Response(body && JSON.stringify(body), { status, headers: { "Content-Type": "application/json" } }),
          ),
        lose: () => reject(new TypeError("fetch failed")),
      });
    });
  // A static import would be hoisted and run before fetch has been replaced.
  session = (await import("./partnerAppSession")).partnerAppSession;
  const [, changed] = listen.mock.calls.find(([type]) => type === "change") ?? [];
  if (!changed) throw new Error("Nobody listens to the application's state");
  appBecomes = changed;
  // Registered once for all tests. It looks up the variable when called, so it fills the fresh
  // list that beforeEach puts there.
  session.onToken((renewed) => heard.push(renewed?.token ?? null));
});

beforeEach(() => {
  calls = [];
  heard = [];
});

afterEach(async () => {
  // Comes first, so that a spy on the secure store does not interfere with the sign-out below.
  jest.restoreAllMocks();
  const ended = session.end("");
  (await next("/current/end")).answer(204);
  await ended;
});

test("three requests with an expired token share one refresh and go out again unchanged", async () => {
  await signIn("1");
  const requests = [1, 2, 3].map((id) => request("1", { "X-Request-ID": `r${id}` }));
  // All three are refused before the refresh is answered, so they have to wait for the same one.
  for (const _ of requests) (await next("/bookings")).answer(401, expired);
  const refresh = await next("/refresh");
  expect(JSON.parse(refresh.body ?? "")).toEqual({ refresh_token: "refresh-1" });
  refresh.answer(200, tokens("2"));
  // The repeats leave in the order of the first requests, each with its own id and the new token.
  for (const id of [1, 2, 3]) {
    const again = await next("/bookings");
    expect([again.headers.get("Authorization"), again.headers.get("X-Request-ID")]).toEqual([
      "Bearer access-2",
      `r${id}`,
    ]);
    again.answer(200, { id });
  }
  expect(await Promise.all(requests.map(async (answer) => (await answer).json()))).toEqual([
    { id: 1 },
    { id: 2 },
    { id: 3 },
  ]);
  // A second refresh would be left over here.
  expect(calls).toEqual([]);
  expect(heard).toEqual(["access-2"]);
  expect(await SecureStore.getItemAsync(STORED)).toBe("refresh-2");
});

test("a request with the token before the current one needs no refresh", async () => {
  await signIn("1");
  const late = request("1");
  // The pair is replaced while the request is under way. Its 401 then concerns the token before,
  // and the current one can be used straight away.
  const replaced = session.replace(tokens("2"));
  (await next("/bookings")).answer(401, expired);
  const again = await next("/bookings");
  expect(again.headers.get("Authorization")).toBe("Bearer access-2");
  again.answer(200, {});
  await Promise.all([late, replaced]);
  expect(calls).toEqual([]);
});

// Three reasons not to refresh: a different code, a token this session did not issue, and a token
// from before another sign-in.
test("answers that no fresh token can mend reach the caller as they are", async () => {
  await signIn("1");
  const refused = request("1");
  (await next("/bookings")).answer(401, { code: "AUTH_REQUIRED" });
  const foreign = request("of-somebody-else");
  (await next("/bookings")).answer(401, expired);
  const earlier = request("1");
  await signIn("2");
  (await next("/bookings")).answer(401, expired);
  for (const answer of [refused, foreign, earlier]) {
    expect((await answer).status).toBe(401);
    // The session has to look at the code to decide, and the caller must still be able to read the
    // body afterwards.
    expect(await (await answer).json()).toHaveProperty("code");
  }
  expect(calls).toEqual([]);
});

// Two successors and two endings give four tests. The old refresh is left open until the new
// session has begun one of its own.
describe("a refresh that ends after its session", () => {
  const successors: Record<string, () => Promise<unknown>> = {
    "another sign-in": () => signIn("new"),
    "a renewed session": () => session.replace(tokens("new")),
  };
  const endings: Record<string, (refresh: Call) => void> = {
    succeeds: (refresh) => refresh.answer(200, tokens("old")),
    "is refused": (refresh) => refresh.answer(401, { code: "AUTH_REQUIRED" }),
  };
  for (const [successor, begin] of Object.entries(successors)) {
    for (const [ending, finish] of Object.entries(endings)) {
      test(`${ending} and changes nothing of ${successor}`, async () => {
        await signIn("1");
        const restored = session.restore();
        const old = await next("/refresh");
        await begin();
        // Beginning the successor may report a token itself; from here on only the old refresh
        // could add one.
        heard = [];
        const renewed = session.restore();
        // A request of its own shows that the new session does not join the refresh of the old
        // one.
        const own = await next("/refresh");
        finish(old);
        // The caller of the old restore gets null even when its refresh succeeded.
        expect(await restored).toBeNull();
        expect(heard).toEqual([]);
        expect(await SecureStore.getItemAsync(STORED)).toBe("refresh-new");
        expect(own.body).toContain("refresh-new");
        own.answer(200, tokens("newer"));
        expect(await renewed).toEqual({ token: "access-newer", admin });
      });
    }
  }

  test("brings no session back after signing out", async () => {
    await signIn("1");
    const restored = session.restore();
    const old = await next("/refresh");
    const ended = session.end("access-1");
    (await next("/current/end")).answer(204);
    // Arrives after the backend has ended the session; storing this pair would sign the account in
    // again at the next start.
    old.answer(200, tokens("old"));
    await Promise.all([restored, ended]);
    expect(await SecureStore.getItemAsync(STORED)).toBeNull();
    // With nothing stored there is nothing to refresh, and the empty list below shows that no
    // request was made.
    expect(await session.restore()).toBeNull();
    expect(heard).toEqual([]);
    expect(calls).toEqual([]);
  });
});

test("only a refusal ends the session; a lost refresh leaves it as it was", async () => {
  await signIn("1");
  const lost = session.restore();
  (await next("/refresh")).lose();
  // The error reaches the caller instead of null, which would mean that there is no session.
  await expect(lost).rejects.toThrow(TypeError);
  expect(await SecureStore.getItemAsync(STORED)).toBe("refresh-1");
  const refused = session.restore();
  (await next("/refresh")).answer(401, { code: "AUTH_REQUIRED" });
  expect(await refused).toBeNull();
  // The lost refresh reported nothing; this single null comes from the refusal.
  expect(heard).toEqual([null]);
  expect(await SecureStore.getItemAsync(STORED)).toBeNull();
});

test.each([
  ["got lost", (refresh: Call) => refresh.lose()],
  ["failed at the backend", (refresh: Call) => refresh.answer(503)],
])("a request whose renewal %s has no answer; the next one renews again", async (_, end) => {
  await signIn("1");
  const unlucky = rawApiRequest("/bookings", { headers: { Authorization: "Bearer access-1" } });
  (await next("/bookings")).answer(401, expired);
  end(await next("/refresh"));
  // In both rows the caller gets a TypeError, as with a lost connection, and not the 401, which
  // would look like an ended session.
  await expect(unlucky).rejects.toThrow(TypeError);
  const later = request("1");
  (await next("/bookings")).answer(401, expired);
  (await next("/refresh")).answer(200, tokens("2"));
  (await next("/bookings")).answer(200, {});
  expect((await later).status).toBe(200);
});

describe("the timer", () => {
  // With 10 minutes to go, one minute before the end is 9 minutes. With 20 s that moment would
  // already be 40 s past, so the lower limit of 30 s applies.
  test.each([
    ["a minute before the end", 10 * MINUTE, 9 * MINUTE],
    ["after 30 s at the earliest", 20_000, 30_000],
  ])("renews %s", async (_, lifetime, after) => {
    await signIn("1", lifetime);
    // One millisecond short of the moment nothing may have been sent; the next one sets off the
    // refresh.
    await jest.advanceTimersByTimeAsync(after - 1);
    await settle();
    expect(calls).toEqual([]);
    await jest.advanceTimersByTimeAsync(1);
    (await next("/refresh")).answer(200, tokens("2"));
    await settle();
    expect(heard).toEqual(["access-2"]);
  });

  // The last row is 60 days, or 5,184,000,000 ms, while setTimeout takes at most 2,147,483,647 ms
  // and would fire a longer delay at once.
  test.each([
    ["can't be read", "soon"],
    ["has passed by the phone's own clock", "2020-01-01T00:00:00Z"],
    ["is further away than a timer reaches", new Date(Date.now() + 60 * 24 * 60 * MINUTE).toISOString()],
  ])("stays off when the expiry %s", async (_, access_expires_at) => {
    await session.replace({ ...tokens("1"), access_expires_at });
    // Well beyond the shortest delay of 30 s, so a timer set by mistake would show.
    await jest.advanceTimersByTimeAsync(10 * MINUTE);
    await settle();
    expect(calls).toEqual([]);
  });
});

test("on return to the foreground a token about to expire is renewed, another one is not", async () => {
  await signIn("1", 5 * MINUTE);
  appBecomes("active");
  await settle();
  expect(calls).toEqual([]);
  // Moves the clock without running timers and leaves 30 s of the 5 minutes, so the refresh can
  // only come from the return to the foreground.
  jest.setSystemTime(Date.now() + 4 * MINUTE + 30_000);
  appBecomes("active");
  (await next("/refresh")).answer(200, tokens("2"));
  await settle();
});

describe("a secure store that can't be written", () => {
  // Only the next write fails; later ones reach the store again.
  const failOnce = () => jest.spyOn(SecureStore, "setItemAsync").mockRejectedValueOnce(new Error("locked"));

  test("fails a sign-in and leaves the session before it", async () => {
    await signIn("1");
    failOnce();
    // The backend has accepted the sign-in, but it fails all the same when its refresh token can't
    // be kept.
    await expect(signIn("2")).rejects.toThrow("locked");
    const restored = session.restore();
    const refresh = await next("/refresh");
    expect(refresh.body).toContain("refresh-1");
    refresh.answer(200, tokens("3"));
    await restored;
  });

  test("lets a renewed pair serve from memory until it is stored", async () => {
    await signIn("1");
    failOnce();
    const first = session.restore();
    (await next("/refresh")).answer(200, tokens("2"));
    expect(await first).toEqual({ token: "access-2", admin });
    expect(await SecureStore.getItemAsync(STORED)).toBe("refresh-1");
    // The store still holds "refresh-1", yet the pair in memory is the one to use. This restore
    // also makes up for the failed write, even though its refresh gets lost.
    const second = session.restore();
    const refresh = await next("/refresh");
    expect(refresh.body).toContain("refresh-2");
    refresh.lose();
    await expect(second).rejects.toThrow(TypeError);
    expect(await SecureStore.getItemAsync(STORED)).toBe("refresh-2");

    failOnce();
    // Unlike a sign-in, replacing the pair does not reject when the write fails, and the new token
    // is reported.
    await session.replace(tokens("3"));
    expect(heard).toEqual(["access-2", "access-3"]);
    // Returning to the foreground is another occasion to store what is only in memory.
    appBecomes("active");
    await settle();
    expect(await SecureStore.getItemAsync(STORED)).toBe("refresh-3");
  });
});

test("a slow write of the refresh token does not outlive the sign-out", async () => {
  await signIn("1");
  const write = SecureStore.setItemAsync;
  let go = () => {};
  // Holds the write open until go is called, and only then passes it on to the real one.
  jest.spyOn(SecureStore, "setItemAsync").mockImplementationOnce(async (...item) => {
    await new Promise<void>((resolve) => {
      go = resolve;
    });
    await write(...item);
  });
  const restored = session.restore();
  (await next("/refresh")).answer(200, tokens("2"));
  await settle();
  const ended = session.end("access-2");
  (await next("/current/end")).answer(204);
  await settle();
  // Released after the backend has ended the session. A deletion that had not waited for this
  // write would come too early and leave "refresh-2" behind.
  go();
  await Promise.all([restored, ended]);
  expect(await SecureStore.getItemAsync(STORED)).toBeNull();
});

test("signing out with an expired token still ends the session at the backend", async () => {
  await signIn("1");
  const ended = session.end("access-1");
  // The sign-out's own request is renewed and repeated like any other; the pair fetched for it
  // must not stay in the store.
  (await next("/current/end")).answer(401, expired);
  (await next("/refresh")).answer(200, tokens("2"));
  const again = await next("/current/end");
  expect(again.headers.get("Authorization")).toBe("Bearer access-2");
  again.answer(204);
  await ended;
  expect(await SecureStore.getItemAsync(STORED)).toBeNull();
});

test("signing out waits 5 s for the backend and forgets the session", async () => {
  await signIn("1");
  let ended = false;
  // A promise can't be asked whether it has settled, so a flag records it.
  const ending = session.end("access-1").then(() => {
    ended = true;
  });
  await jest.advanceTimersByTimeAsync(4_999);
  await settle();
  expect(ended).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  await ending;
  expect(await SecureStore.getItemAsync(STORED)).toBeNull();
  // A sign-out that the caller asked for is not reported to the listener.
  expect(heard).toEqual([]);
  // The late answer would normally call for a refresh, but the session is forgotten and none is
  // sent.
  (await next("/current/end")).answer(401, expired);
  await settle();
  expect(calls).toEqual([]);
});
