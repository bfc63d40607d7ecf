/*
 * Checks the sign-in store against a fetch that only records: a call stays open until the test
 * answers or loses it, so the test decides in which order answers arrive. The first group runs
 * without an app session and therefore talks to the backend; the second connects a mocked app
 * session and needs no requests. The store and its module state are shared by the tests, so the
 * state is set back before each of them.
 */
import type { AppSessionBody, WebSessionBody } from "../api/session";
import { connectAppSession, useAdminAuthStore } from "./adminAuthStore";
import type { AppSession, Renewed } from "./sessionTypes";

type Call = { path: string; csrf: string | null; answer: (status: number, body?: object) => void; lose: () => void };

let calls: Call[];
globalThis.fetch = (input: string | URL | Request, init?: RequestInit) =>
  new Promise((resolve, reject) => {
    calls.push({
      path: new URL(String(input)).pathname,
      csrf: new Headers(init?.headers).get("X-CSRF-Token"),
      // Without a body the Response gets undefined, which a 204 needs: the constructor throws when
      // that status comes with a body.
      answer: (status, body) => resolve(new Response(body && JSON.stringify(body), { status })),
      lose: () => reject(new TypeError("fetch failed")),
    });
  });

const account = (id: string) => ({ id, email: `${id}@example.kz`, role: "venue_manager" as const, is_active: true });
const HOSTESS = { ...account("a"), venue_role: "hostess" as const };
/**
 * The store builds its token from csrf_token: the expected value for "a" is
 * "portal-session:csrf-a".
 */
const web = (id: string): WebSessionBody => ({ admin: account(id), expires_at: "", csrf_token: `csrf-${id}` });
const app = (id: string): AppSessionBody => ({
  admin: account(id),
  access_token: `access-${id}`,
  access_expires_at: "",
  refresh_token: "",
});

const store = () => useAdminAuthStore.getState();
/**
 * The order is account id, token, isHydrated, sessionError; the expected arrays below follow it.
 */
const shown = () => [store().admin?.id ?? null, store().token, store().isHydrated, store().sessionError];

/**
 * Calls stay in the list after their answer, so the index is the order of sending within one test.
 */
function call(index: number): Call {
  const found = calls[index];
  if (!found) throw new Error(`There was no call ${index}`);
  return found;
}

beforeEach(() => {
  calls = [];
  // Also drops the listener and the mocked session that the phone group has connected.
  connectAppSession(null);
  useAdminAuthStore.setState({ token: null, admin: null, isHydrated: false, sessionError: null });
});

describe("in the browser", () => {
  test.each([
    ["a session", (check: Call) => check.answer(200, web("a")), ["a", "portal-session:csrf-a", true, null]],
    ["no session", (check: Call) => check.answer(401), [null, null, true, null]],
    ["a failing backend", (check: Call) => check.answer(500), [null, null, true, "session_check_failed"]],
    ["no connection", (check: Call) => check.lose(), [null, null, true, "session_check_failed"]],
  ])("a check finds %s", async (_, end, expected) => {
    // With no sign-out running, restore sends its request before its first wait, so call(0) is
    // there on the next line.
    const check = store().restore();
    expect(call(0).path).toBe("/api/v1/portal/partner/session");
    end(call(0));
    await check;
    expect(shown()).toEqual(expected);
  });

  // A 401 counts as success, because there is no session left to end. After a 500 the account
  // stays, with the error beside it.
  test.each([
    ["ends", 204, true, [null, null, true, null]],
    ["had ended already", 401, true, [null, null, true, null]],
    ["can't be ended", 500, false, ["a", "portal-session:csrf-a", true, "logout_failed"]],
  ])("a sign-out of a session that %s", async (_, status, signedOut, expected) => {
    store().setAuth("portal-session:csrf-a", account("a"));
    const logout = store().logout();
    expect(call(0).csrf).toBe("csrf-a");
    call(0).answer(status);
    expect(await logout).toBe(signedOut);
    expect(shown()).toEqual(expected);
  });

  // With the counter at n before, the check takes n+1, the sign-out n+3 and the second sign-in
  // n+4. Both late answers find a number that is not theirs and leave the store alone.
  test("what began before a sign-in leaves the new account alone", async () => {
    const check = store().restore({ keepDrawn: true });
    store().setAuth("portal-session:csrf-a", account("a"));
    const logout = store().logout();
    store().setAuth("portal-session:csrf-b", account("b"));
    call(0).answer(401);
    call(1).answer(204);
    await Promise.all([check, logout]);
    expect(shown()).toEqual(["b", "portal-session:csrf-b", true, null]);
  });

  test("a check waits until the session under it has been ended", async () => {
    store().setAuth("portal-session:csrf-a", account("a"));
    const logout = store().logout();
    const check = store().restore();
    // Only the sign-out has been sent: the check is waiting for it and would otherwise read back
    // the session being ended.
    expect(calls).toHaveLength(1);
    call(0).answer(204);
    await logout;
    call(1).answer(401);
    await check;
    expect(shown()).toEqual([null, null, true, null]);
  });

  // A lost answer sets only the error, so the account stays and isHydrated remains false. A 401 is
  // a definite outcome and replaces the whole state.
  test.each([
    ["no answer leaves what is open as it was, covered until there is one", (check: Call) => check.lose(), "a", false],
    ["a session that has ended closes it", (check: Call) => check.answer(401), null, true],
  ])("a check over an open page: %s", async (_, end, id, isHydrated) => {
    store().setAuth("portal-session:csrf-a", account("a"));
    const check = store().restore();
    end(call(0));
    await check;
    expect([store().admin?.id ?? null, store().isHydrated]).toEqual([id, isHydrated]);
  });

  // Unlike restore, recheck does not touch isHydrated before the answer, so the page stays
  // uncovered. Only "found" writes to the store; "ended" leaves the account in place.
  test.each([
    ["has a new role", (look: Call) => look.answer(200, { ...web("a"), admin: HOSTESS }), "found", HOSTESS],
    ["has ended", (look: Call) => look.answer(401), "ended", account("a")],
    ["is not answered for", (look: Call) => look.lose(), "unknown", account("a")],
  ])("a look under the open page at a session that %s", async (_, end, found, admin) => {
    store().setAuth("portal-session:csrf-a", account("a"));
    const look = store().recheck();
    end(call(0));
    expect(await look).toBe(found);
    expect([store().admin, store().isHydrated]).toEqual([admin, true]);
  });

  test("an access token of the phone is refused", () => {
    expect(() => store().setAuth("access-a", account("a"))).toThrow("A web session is required");
    expect(store().isAuthenticated()).toBe(false);
  });
});

describe("on the phone", () => {
  // Holds the listener that the store registers on connecting, so a test can speak as the session.
  let tell: (renewed: Renewed) => void;
  const session: jest.Mocked<AppSession> = {
    signIn: jest.fn(),
    secondStep: jest.fn(),
    replace: jest.fn(),
    restore: jest.fn(),
    end: jest.fn(),
    onToken: jest.fn((listener) => {
      tell = listener;
      return () => {};
    }),
  };
  // Runs after the outer beforeEach, which has disconnected any session.
  beforeEach(() => connectAppSession(session));

  test("the session's own news reach the store", async () => {
    session.restore.mockResolvedValueOnce({ token: "access-a", admin: account("a") });
    await store().restore();
    // The id is the same but the role differs, so the JSON comparison fails and the new account
    // object is taken.
    tell({ token: "access-a2", admin: HOSTESS });
    expect(shown()).toEqual(["a", "access-a2", true, null]);
    expect(store().admin?.venue_role).toBe("hostess");
    tell(null);
    expect(shown()).toEqual([null, null, true, null]);
  });

  test("a renewed session replaces the one before, unless the account has signed out meanwhile", async () => {
    store().setAuth("access-a", account("a"));
    await store().renewSession({ web: web("x") });
    expect(store().token).toBe("access-a");
    await store().renewSession({ app: app("a2") });
    expect(store().token).toBe("access-a2");
    // The sign-out begins while the renewal still waits for replace, and takes a later number;
    // "access-a3" is therefore not set.
    const renewal = store().renewSession({ app: app("a3") });
    const logout = store().logout();
    await Promise.all([renewal, logout]);
    expect(shown()).toEqual([null, null, true, null]);
  });
});
