/*
 * Checks how apiRequest works with the registered bridge: it renews an expired token, tells of a
 * closed account and refuses a request meant for another guest. The fetch set below notes each
 * Authorization header in `sent` and replies from `answers`, or with 200 and an empty object when
 * none is left.
 */
import { type AuthBridge, apiRequest, currentGuestId, registerAuthBridge } from "./apiRequest";

let sent: (string | null)[];
let answers: [number, object][];
globalThis.fetch = async (_input: string | URL | Request, init?: RequestInit) => {
  sent.push(new Headers(init?.headers).get("Authorization"));
  const [status, body] = answers.shift() ?? [200, {}];
  return new Response(JSON.stringify(body), { status, headers: { "Content-Type": "application/json" } });
};

const EXPIRED: [number, object] = [401, { code: "TOKEN_EXPIRED" }];
const BLOCKED: [number, object] = [403, { code: "ACCOUNT_BLOCKED" }];

/**
 * `renewed` is what `refresh` resolves to. getAccessToken keeps returning `token` even after a
 * renewal, so a later request begins with the old one again.
 */
function bridge(token: string, renewed: string | null): jest.Mocked<Required<AuthBridge>> {
  return {
    getAccessToken: jest.fn(() => token),
    getUserId: jest.fn(() => "guest"),
    refresh: jest.fn(async () => renewed),
    accountClosed: jest.fn(),
  };
}

beforeEach(() => {
  sent = [];
  answers = [];
  // The bridge is kept between requests, so one from an earlier test would otherwise serve the
  // next.
  registerAuthBridge(null);
});

test("an expired guest token is renewed once", async () => {
  registerAuthBridge(bridge("old", "new"));
  answers = [EXPIRED, [200, { ok: true }]];
  expect(await apiRequest("/api/v1/a")).toEqual({ ok: true });
  expect(sent).toEqual(["Bearer old", "Bearer new"]);
  // The renewed token is refused too, and that 401 reaches the caller without another renewal: two
  // more requests make four.
  answers = [EXPIRED, EXPIRED];
  await expect(apiRequest("/api/v1/a")).rejects.toMatchObject({ status: 401 });
  expect(sent).toHaveLength(4);
});

test("a token that is not the bridge's own is never renewed", async () => {
  const guest = bridge("old", "new");
  registerAuthBridge(guest);
  answers = [EXPIRED];
  // The header "other" is not the bridge's "old", so a renewal would not help this caller and the
  // 401 is passed on.
  await expect(apiRequest("/api/v1/a", { headers: { Authorization: "Bearer other" } })).rejects.toThrow();
  expect(guest.refresh).not.toHaveBeenCalled();
});

test("a closed account is told to the bridge that asked, not to its successor", async () => {
  const guest = bridge("t", null);
  registerAuthBridge(guest);
  answers = [BLOCKED, BLOCKED];
  await expect(apiRequest("/api/v1/a")).rejects.toMatchObject({ status: 403 });
  expect(guest.accountClosed).toHaveBeenCalledWith("guest");
  const next = bridge("t", null);
  // This request starts under the first bridge, and its successor is registered before the answer
  // is handled. Neither is told, so the first one's count stays at 1.
  const late = apiRequest("/api/v1/a");
  registerAuthBridge(next);
  await expect(late).rejects.toMatchObject({ status: 403 });
  expect(guest.accountClosed).toHaveBeenCalledTimes(1);
  expect(next.accountClosed).not.toHaveBeenCalled();
});

test("a request for another guest is not sent", async () => {
  // With no bridge there is no current guest, so the request fails before fetch is called.
  await expect(apiRequest("/api/v1/a", {}, true, "guest")).rejects.toThrow("The request belongs to another guest");
  expect([sent, currentGuestId()]).toEqual([[], null]);
  registerAuthBridge(bridge("t", null));
  await apiRequest("/api/v1/a", {}, true, "guest");
  expect([sent, currentGuestId()]).toEqual([["Bearer t"], "guest"]);
});
