/*
 * Checks what the client functions put on the wire, without a network. A replacement for fetch
 * records each request in sent and answers with an empty object, and the tests compare the
 * recorded address, token, body and key. The list and the stored token are reset before each test,
 * so the cases do not depend on their order.
 */
import { useAdminAuthStore } from "../session/adminAuthStore";
import { getPartnerAppPush, registerPartnerAppPush, removePartnerAppPush } from "../session/appSessionCalls";
import * as push from "../session/managerPush";
import {
  approveClaim,
  getPlaceAnalytics,
  getPlaceBookings,
  listAdminClaims,
  listMyPlaces,
  rejectClaim,
  submitClaim,
  updateB2BBookingStatus,
} from "./b2bClient";
import { complainToTeam, getVorodazeReviews } from "./reviewsClient";
import { sendTeamTelegramTest } from "./teamTelegramClient";
import { getTillSummary } from "./tillClient";

type Sent = { address: string; headers: Headers; body: unknown };
let sent: Sent[];
// Stands in for the global fetch. Every call gets a success, so an error seen in a test must come
// from the client code itself.
globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
  // Cuts off the common prefix to keep the tables short. A request to another origin or path keeps
  // its full address and fails the comparison.
  const address = `${init?.method ?? "GET"} ${String(input).replace("http://localhost:4100/api/v1/b2b", "")}`;
  sent.push({ address, headers: new Headers(init?.headers), body: init?.body });
  // A new Response each time, because a body can be read only once. The empty object also
  // exercises the defaults for missing lists.
  return new Response("{}", { headers: { "Content-Type": "application/json" } });
};

beforeEach(() => {
  sent = [];
  // Differs from the "t" that the cases pass by hand, so the expected header shows whether a
  // function used the store or its argument.
  useAdminAuthStore.setState({ token: "stored" });
});

/**
 * The space is deliberate: query parameters built by URLSearchParams carry it as "p+1", where a
 * path would have %20.
 */
const everything = { placeId: "p 1", stars: 3, unanswered: true };
const nothing = { placeId: null, stars: null, unanswered: false };
/**
 * The const assertion keeps applicant_role as the literal "owner"; without it the type would widen
 * to string.
 */
const claim = {
  place_id: "p",
  applicant_name: "",
  applicant_phone: "",
  applicant_email: "",
  applicant_role: "owner",
} as const;

// Each row holds the address, the expected Authorization header and the call. Null means that the
// header must be absent, as for the open claim form.
test.each<[string, string | null, () => Promise<unknown>]>([
  ["GET /my-places", "Bearer stored", () => listMyPlaces()],
  ["GET /places/a%2Fb/bookings", "Bearer t", () => getPlaceBookings("a/b", "t")],
  ["GET /places/p/bookings?cursor=c%20d%26e", "Bearer t", () => getPlaceBookings("p", "t", "c d&e")],
  ["PATCH /bookings/..%2Fx/status", "Bearer t", () => updateB2BBookingStatus("../x", { status: "confirmed" }, "t")],
  ["GET /places/p/analytics?days=30", "Bearer t", () => getPlaceAnalytics("p", undefined, "t")],
  ["POST /claims", null, () => submitClaim(claim)],
  ["GET /claims", "Bearer stored", () => listAdminClaims()],
  ["GET /claims?status=new&cursor=c", "Bearer stored", () => listAdminClaims("new", "c")],
  ["GET /reviews?limit=20", "Bearer t", () => getVorodazeReviews("t", nothing)],
  [
    "GET /reviews?limit=20&place_id=p+1&stars=3&unanswered=true&cursor=c",
    "Bearer t",
    () => getVorodazeReviews("t", everything, "c"),
  ],
])("%s", async (address, authorization, call) => {
  await call();
  // The optional access turns a request that was never made into a failed comparison with
  // undefined instead of a thrown TypeError.
  expect([sent[0]?.address, sent[0]?.headers.get("Authorization")]).toEqual([address, authorization]);
});

test.each<[string, string, object | undefined, () => Promise<unknown>]>([
  [
    "POST /claims/c%2F1/approve",
    "stored",
    { admin_notes: null, attach_existing_manager: false },
    () => approveClaim("c/1", null),
  ],
  [
    "POST /claims/c/approve",
    "stored",
    { admin_notes: "ok", attach_existing_manager: true },
    () => approveClaim("c", "ok", true),
  ],
  ["POST /claims/c/reject", "stored", { admin_notes: "no" }, () => rejectClaim("c", "no")],
  ["GET /app/push", "t", undefined, () => getPartnerAppPush("t")],
  ["PUT /app/push", "t", { token: "device" }, () => registerPartnerAppPush("t", { token: "device" })],
  ["POST /app/push/remove", "t", { channel: "ios", token: "device" }, () => removePartnerAppPush("t", "device")],
])("%s with the token %s and the body %j", async (address, token, body, call) => {
  await call();
  // Matching against an array also checks its length, so exactly one request must have gone out.
  // Bodies are compared as JSON text, so the order of the keys counts, and an undefined body
  // expects none.
  expect(sent).toMatchObject([{ address, body: JSON.stringify(body) }]);
  expect(sent[0]?.headers.get("Authorization")).toBe(`Bearer ${token}`);
});

test("Android grants no push, and registers nothing with the backend", async () => {
  const answers = [await push.managerPushPermission(), await push.turnManagerPushOn()];
  await Promise.all([push.keepManagerPush(), push.turnManagerPushOff(), push.openManagerPushSettings()]);
  // The empty list at the end proves that none of the five calls reached fetch.
  expect([push.managerPush, ...answers, sent]).toEqual([false, "denied", "denied", []]);
});

test("a write carries its key, and a body only when it has one", async () => {
  await sendTeamTelegramTest("p", "t", "key");
  // The empty note has to vanish from the body, leaving only the reason. The calls are awaited one
  // after the other, so the order in sent is fixed.
  await complainToTeam("t", "r", "spam", "", "key");
  expect(sent.map(({ body, headers }) => [body, headers.get("Idempotency-Key")])).toEqual([
    [undefined, "key"],
    ['{"reason":"spam"}', "key"],
  ]);
});

test("without a token nothing is sent", async () => {
  // The store still holds a token here, so this also shows that an empty string does not fall back
  // to it.
  await expect(listMyPlaces("")).rejects.toMatchObject({ status: 401, problem: null });
  await expect(getTillSummary("p", null)).rejects.toMatchObject({ status: 401 });
  expect(sent).toEqual([]);
});
