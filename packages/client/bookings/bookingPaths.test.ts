/*
 * Checks that ids put into request paths are percent-encoded, so that a slash or question mark
 * inside an id cannot alter the path. The global fetch is replaced by a stub that notes the method
 * and path in one shared variable. Each row of the table pairs the expected request with a call to
 * one of the booking, place or POS clients, and the test body runs the call and compares. The
 * expected string also serves as the test's name.
 */
import { useAdminAuthStore } from "../core/session/adminAuthStore";
import { getPosOperations, resolvePosOperation } from "./pos/posClient";
import { offerCatalogPrice, proposePrice, proposeServing } from "./proposalsClient";
import { updateRestaurantTable } from "./tables/tablesClient";
import { acceptGuestDataTerms } from "./terms/termsClient";
import { answerNoShow, markNoShow, seatBooking, withdrawNoShow } from "./visits/visitClient";

let address: string;
// Only the latest request is kept, so a row can check a call's last request and no earlier one.
globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
  address = `${init?.method ?? "GET"} ${String(input).replace("http://localhost:4100/api/v1/b2b", "")}`;
  return new Response("{}", { headers: { "Content-Type": "application/json" } });
};
// The two price calls and the serving call take no token argument, so a session is stored before
// any row runs.
useAdminAuthStore.setState({ token: "stored" });

/**
 * The slash becomes %2F, the space %20 and the question mark %3F; left raw, the slash would split
 * the id into two path segments.
 */
const [id, to] = ["a/b ?", "a%2Fb%20%3F"];
const offer = { offer_id: "o", amount_minor: 1, reason: "other", expected_offer_id: null } as const;
const price = {
  include_composition: false,
  proposal_id: "p",
  expected_proposal_id: null,
  expected_status: null,
  operation_id: "o",
  inspection_checked_at: "",
  reason: "",
};
const serving = {
  proposal_id: "p",
  expected_proposal_id: null,
  replaces_proposal_id: null,
  offset_minutes: 0,
  courses: [],
} as const;
const table = { name: "", zone: "", capacity: 1, active: true, expected_version: 1 };
const record = {
  expected_status: "unknown",
  outcome: "failed",
  entity_id: null,
  note: "",
  verified_in_pos: true,
  request_id: "r",
} as const;

// An id that was taken for a part of the path would change another record.
test.each<[string, () => Promise<unknown>]>([
  [`POST /bookings/${to}/seat`, () => seatBooking(id, "t")],
  [`POST /bookings/${to}/no-show`, () => markNoShow(id, "t")],
  [`POST /bookings/${to}/no-show/withdraw`, () => withdrawNoShow(id, "t")],
  [`POST /bookings/${to}/no-show/answer`, () => answerNoShow(id, "t", { answer: "mistake" })],
  [`POST /bookings/${to}/serving-proposals`, () => proposeServing(id, { ...serving, courses: [] })],
  [`POST /bookings/${to}/price-proposals`, () => proposePrice(id, price)],
  [`POST /bookings/${to}/catalog-price-offers`, () => offerCatalogPrice(id, offer)],
  [`POST /places/${to}/guest-data-terms`, () => acceptGuestDataTerms(id, "t", { version: 1 })],
  [`PUT /places/${to}/tables/${to}`, () => updateRestaurantTable(id, "t", id, table)],
  [`GET /places/${to}/pos/bookings/${to}/operations`, () => getPosOperations(id, id, "t")],
  [
    `POST /places/${to}/pos/bookings/${to}/operations/${to}/resolve`,
    () => resolvePosOperation(id, id, id, "t", record),
  ],
])("%s", async (expected, call) => {
  await call();
  expect(address).toBe(expected);
});
