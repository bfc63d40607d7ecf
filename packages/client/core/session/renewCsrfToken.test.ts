/*
 * Checks how a tab recovers when its CSRF token is refused, with the real store and request code
 * over a fake backend. The fake fetch answers from one shared session and logs what was sent, so
 * the tests can tell both the result and the exact traffic. Each test changes the shared session
 * behind the tab's back and then sends requests with the old token.
 */
import type { WebSessionBody } from "../api/session";
import { rawApiRequest, registerCsrfRenewal } from "../http/rawApiRequest";
import { connectAppSession, useAdminAuthStore } from "./adminAuthStore";
import { renewCsrfToken } from "./renewCsrfToken";

const SESSION = "/api/v1/portal/partner/session";
const INBOX = "/api/v1/b2b/bookings";
const FORBIDDEN = "/api/v1/b2b/team";

const session = (csrf_token: string, id = "a"): WebSessionBody => ({
  admin: { id, email: "", role: "venue_manager", is_active: true },
  expires_at: "",
  csrf_token,
});

// What the cookie, which all tabs share, stands for.
let shared: WebSessionBody;
let sessionStatus: number;
let sent: string[];
globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
  const path = new URL(String(input)).pathname;
  // Headers gives null for a missing header, so a request without a CSRF token ends in "null" in
  // the log.
  const csrf = new Headers(init?.headers).get("X-CSRF-Token");
  sent.push(`${init?.method ?? "GET"} ${path} ${csrf}`);
  const allowed = csrf === shared.csrf_token && path !== FORBIDDEN;
  // The session path answers whatever token comes with it, since a tab with an old one must still
  // be able to read the new one.
  const [status, body] =
    path === SESSION ? [sessionStatus, shared] : allowed ? [200, { ok: true }] : [403, { code: "FORBIDDEN" }];
  return new Response(JSON.stringify(body), { status, headers: { "Content-Type": "application/json" } });
};

const ask = (path: string, csrf: string, method?: string) =>
  rawApiRequest(path, { method, headers: { Authorization: `Bearer portal-session:${csrf}` } });
const store = () => useAdminAuthStore.getState();

registerCsrfRenewal(renewCsrfToken);

beforeEach(() => {
  connectAppSession(null);
  shared = session("old");
  sessionStatus = 200;
  // Storing the pair also tells renewCsrfToken that "old" belongs to account "a"; without that
  // record no request would be repeated.
  store().setAuth("portal-session:old", shared.admin);
  sent = [];
});

test("requests refused since another tab renewed the session go out once more, after one look at it", async () => {
  shared = session("new");
  // Both are refused before the session is read, so they wait for the same read: five requests in
  // all, not six.
  const answers = await Promise.all([ask(INBOX, "old"), ask(INBOX, "old", "PATCH")]);
  expect(answers).toEqual([{ ok: true }, { ok: true }]);
  expect(sent).toEqual([
    `GET ${INBOX} old`,
    `PATCH ${INBOX} old`,
    `GET ${SESSION} null`,
    `GET ${INBOX} new`,
    `PATCH ${INBOX} new`,
  ]);
  expect(store().token).toBe("portal-session:new");
});

test("nothing of one account is sent as another that has signed in since", async () => {
  shared = session("theirs", "b");
  await expect(ask(INBOX, "old", "PATCH")).rejects.toMatchObject({ status: 403 });
  expect([store().admin?.id, store().token]).toEqual(["b", "portal-session:theirs"]);
  // The tab is already signed in as "b" here, yet the old token still counts as that of "a", so
  // the PATCH is refused again.
  await expect(ask(INBOX, "old", "PATCH")).rejects.toMatchObject({ status: 403 });
  expect(sent.filter((request) => request.endsWith("theirs"))).toEqual([]);
});

test("what the account may not do is neither repeated nor looked into at every poll", async () => {
  // The first refusal finds that "old" is still the session's token and remembers this request;
  // the next two skip the read, which leaves four requests.
  for (const _ of [1, 2, 3]) await expect(ask(FORBIDDEN, "old")).rejects.toMatchObject({ status: 403 });
  expect(sent).toEqual([`GET ${FORBIDDEN} old`, `GET ${SESSION} null`, `GET ${FORBIDDEN} old`, `GET ${FORBIDDEN} old`]);
});

test.each([401, 503])(
  "a look at the session that ends in %i fails the request and signs nobody out",
  async (status) => {
    shared = session("new");
    sessionStatus = status;
    // The error carries the status of the session read, not the 403 that led to it.
    await expect(ask(INBOX, "old")).rejects.toMatchObject({ status });
    expect(store().token).toBe("portal-session:old");
  },
);
