/*
 * Drives the booking routes through the whole sandbox app, with a clock that stands still until a
 * test moves it. `call` sends what the venue's staff would send, `act` plays the guest, the team
 * or the POS, and `later` moves time. `journalOf` then reads the stored booking with its recorded
 * changes, so a test can check both the answer and what was really kept. Refusals are compared as
 * status and code in one string.
 */
import assert from "node:assert/strict";
import { randomUUID } from "node:crypto";
import { beforeEach, test } from "node:test";
import type { BookingsPage, VorodazeBooking } from "../../client/core/api/bookings";
import type { PosDispatchOptions, PosInspection, PosOperations } from "../../client/core/api/pos";
import type { RestaurantTable } from "../../client/core/api/tables";
import { startWebSession } from "../account/sessions";
import { DAY, HOUR, MINUTE } from "../almaty";
import { areas } from "../areas";
import { createWorld } from "../createWorld";
import { FIRST_PLACE, SECOND_PLACE } from "../demoPlaces";
import { sandboxApp } from "../server/sandboxApp";
import type { BookingJournal } from "./bookingActs";

/**
 * The offset makes this noon in Almaty whatever the time zone of the machine. The weekday matters
 * to the no-show test, where a deadline runs over a weekend.
 */
const WEDNESDAY_NOON = Date.parse("2026-03-04T12:00:00+05:00");
const TONIGHT = { booking_date: "2026-03-04", booking_time: "19:30" };
const PLACE = `/api/v1/b2b/places/${FIRST_PLACE}`;

/**
 * Joined to every answer type, so a test can read the code of a refusal without narrowing. After a
 * success these fields are simply absent.
 */
type Refused = { code: string; errors: { reason?: string }[] };
let app: ReturnType<typeof sandboxApp>;
let sessions: Record<"owner" | "hostess", Record<string, string>>;

// A new world for each test also brings back the clock, which `later` replaces inside the world.
beforeEach(() => {
  const world = createWorld(() => WEDNESDAY_NOON);
  app = sandboxApp(areas, world);
  const sessionOf = (role: string) => {
    const account = world.accounts.find(({ venue_role }) => venue_role === role);
    assert.ok(account);
    // The session is made directly in the world, without the sign-in routes. Requests need both
    // its cookie and its CSRF token.
    const { cookie, csrf } = startWebSession(world, account, "partner");
    return { Cookie: `tavo_session=${cookie}`, "X-CSRF-Token": csrf };
  };
  sessions = { owner: sessionOf("owner"), hostess: sessionOf("hostess") };
});

async function call<T>(method: string, path: string, body?: unknown, as: keyof typeof sessions = "owner") {
  // Each call has a new `X-Request-ID`, so a repeat in these tests can't be recognised by that
  // header, only by what the path and body say.
  const response = await app.request(path, {
    method,
    headers: { ...sessions[as], "X-Request-ID": randomUUID() },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // A 204 has no body and `JSON.parse("")` would throw, so the text is looked at first.
  const text = await response.text();
  const answer: T & Refused = text ? JSON.parse(text) : {};
  // Gives "200" for a success and, for example, "409 TABLE_UNAVAILABLE" for a refusal.
  return { answer, said: response.ok ? `${response.status}` : `${response.status} ${answer.code}` };
}

async function act<T = VorodazeBooking>(name: string, body: object) {
  const { answer, said } = await call<T>("POST", `/sandbox/acts/${name}`, body);
  // Accepts 200 and 204 alike; a failed act stops the test here and not at some later, puzzling
  // assertion.
  assert.match(said, /^20/);
  return answer;
}
const later = (ms: number) => act("advance-clock", { ms });
const status = (id: string, body: object, as?: keyof typeof sessions) =>
  call<VorodazeBooking>("PATCH", `/api/v1/b2b/bookings/${id}/status`, body, as);
const post = (id: string, action: string, body?: object) =>
  call<VorodazeBooking>("POST", `/api/v1/b2b/bookings/${id}/${action}`, body);

/**
 * Asks the server anew each time, because a booking from an earlier answer is a parsed copy that
 * doesn't follow later changes.
 */
async function journalOf(id: string): Promise<BookingJournal> {
  const { answer } = await call<BookingJournal[]>("GET", "/sandbox/bookings");
  const journal = answer.find(({ booking }) => booking.id === id);
  assert.ok(journal);
  return journal;
}
const preorderOf = async (id: string) => {
  const { preorder } = (await journalOf(id)).booking;
  assert.ok(preorder);
  return preorder;
};

test("a status changes only where it fits, and a refusal changes nothing", async () => {
  // Each row starts from a new booking. Confirming twice is a conflict, except for a pre-order
  // that has not been sent to the POS yet. Hours bind a table but not a takeaway: 01:00 is refused
  // for the one and accepted for the other.
  const steps: [from: object, to: string, expected: string][] = [
    [{ status: "pending" }, "confirmed", "200"],
    [{ status: "pending" }, "rejected", "200"],
    [{ status: "pending" }, "completed", "409 IDEMPOTENCY_CONFLICT"],
    [{ status: "confirmed" }, "completed", "200"],
    [{ status: "confirmed" }, "cancelled", "200"],
    [{ status: "confirmed" }, "rejected", "409 IDEMPOTENCY_CONFLICT"],
    [{ status: "confirmed" }, "confirmed", "409 IDEMPOTENCY_CONFLICT"],
    [{ status: "confirmed", preorder: {} }, "confirmed", "200"],
    [{ status: "completed" }, "cancelled", "409 IDEMPOTENCY_CONFLICT"],
    [{ status: "pending", booking_time: "04:00" }, "confirmed", "409 BOOKING_HOURS_INVALID"],
    [{ status: "pending", booking_time: "01:00" }, "confirmed", "409 BOOKING_HOURS_INVALID"],
    [{ status: "pending", booking_time: "01:00", kind: "takeaway" }, "confirmed", "200"],
  ];
  for (const [from, to, expected] of steps) {
    // The booking is for the next day, so that even 01:00 and 04:00 still lie ahead of the clock,
    // which stands at noon on the 4th.
    const before = await act("booking", { ...TONIGHT, booking_date: "2026-03-05", ...from });
    const { answer, said } = await status(before.id, { status: to });
    assert.equal(said, expected, `${JSON.stringify(from)} -> ${to}`);
    const { booking, changes } = await journalOf(before.id);
    // After a refusal the stored booking must equal the one from before the call in every field.
    assert.deepEqual(booking, expected === "200" ? answer : before);
    // Compared by status and not by the expected answer: the pre-order that is confirmed again
    // gets 200, yet its status stays the same and no change is recorded.
    assert.equal(changes.length, booking.status === before.status ? 0 : 1);
  }
});

test("an assigned table stays busy for its time and is free again after a cancellation", async () => {
  const { answer } = await call<{ tables: RestaurantTable[] }>("GET", `${PLACE}/tables`, undefined, "hostess");
  // Three tables for three outcomes: one that fits, one too small for the party of four, and one
  // out of use.
  const table = answer.tables.find(({ capacity, active }) => capacity === 14 && active);
  const small = answer.tables.find(({ capacity }) => capacity === 2);
  const closed = answer.tables.find(({ active }) => !active);
  assert.ok(table && small && closed);
  // Makes a new booking for every attempt, so a refused one has no part in the next.
  const confirm = async (booking_time: string, table_id: string, duration_minutes = 90) => {
    const { id } = await act("booking", { ...TONIGHT, booking_time, guests_count: 4 });
    const assignment = { status: "confirmed", table_number: "", table_assignment: { table_id, duration_minutes } };
    return { id, ...(await status(id, assignment, "hostess")) };
  };

  const first = await confirm("19:00", table.id);
  // The request sent an empty `table_number`; the name comes from the assigned table.
  assert.equal(first.answer.table_number, table.name);
  // The first booking holds the table from 19:00 to 20:30. One at 20:15 begins inside that time,
  // and one at 17:31 would end at 19:01, a minute too late. One at 20:30 begins just as the table
  // becomes free and is accepted.
  assert.equal((await confirm("20:15", table.id)).said, "409 TABLE_UNAVAILABLE");
  assert.equal((await confirm("17:31", table.id)).said, "409 TABLE_UNAVAILABLE");
  assert.equal((await confirm("20:30", table.id)).said, "200");
  // Nobody sits at 12:30, so only the size of the table or its being closed can be the reason.
  assert.equal((await confirm("12:30", small.id)).said, "409 TABLE_CAPACITY");
  assert.equal((await confirm("12:30", closed.id)).said, "409 TABLE_ASSIGNMENT_INVALID");
  await status(first.id, { status: "cancelled" });
  // The cancelled booking no longer holds the table, and the one at 20:30 starts exactly when this
  // one ends.
  assert.equal((await confirm("19:00", table.id)).said, "200");
});

test("pages follow each other without gaps while new requests arrive", async () => {
  await act("fill", { place_id: SECOND_PLACE, count: 60, open: 6 });
  const seen: VorodazeBooking[] = [];
  const read = (query: string) => call<BookingsPage>("GET", `/api/v1/b2b/places/${SECOND_PLACE}/bookings${query}`);
  // The empty query reads the first page. A null cursor passes through `&&` as null and ends the
  // loop.
  for (let query: string | null = ""; query !== null; ) {
    const { items, next_cursor }: BookingsPage = (await read(query)).answer;
    seen.push(...items);
    query = next_cursor && `?cursor=${next_cursor}`;
    // Created a second after the clock's noon, this request goes to the top of the list. Pages cut
    // by row number would now shift by one and show a booking twice.
    await act("booking", { place_id: SECOND_PLACE, created_at: "2026-03-04T12:00:01+05:00" });
  }
  const { answer: all } = await call<BookingJournal[]>("GET", "/sandbox/bookings");
  // Arrivals keep the "+05:00" they were sent with, and that tells them from the filled bookings.
  // They are left out because each came in above the pages already read.
  const stored = all.filter(
    ({ booking: { place_id, created_at } }) => place_id === SECOND_PLACE && !/\+/.test(created_at),
  );
  // The set shows that no booking is missing, the plain length that none came twice.
  assert.equal(new Set(seen.map(({ id }) => id)).size, stored.length);
  assert.equal(seen.length, stored.length);
  const times = seen.map(({ created_at }) => Date.parse(created_at));
  // Newest first across all pages, not just within each one.
  assert.deepEqual(
    times,
    times.toSorted((a, b) => b - a),
  );
});

test("a pre-order travels to the outside POS, is checked, and its new price is agreed", async () => {
  const { id } = await act("booking", { ...TONIGHT, preorder: {} });
  const { answer: options } = await call<PosDispatchOptions>("GET", `${PLACE}/pos/dispatch-options`);
  const pos_dispatch = { provider: "iiko", table_ids: options.table_ids?.slice(0, 1), duration_minutes: 60 };
  // A hostess can assign a table but not send an order to the POS. The refusal leaves the booking
  // pending, so the owner's call right after it succeeds.
  assert.equal((await status(id, { status: "confirmed", pos_dispatch }, "hostess")).said, "403 FORBIDDEN");
  assert.equal((await status(id, { status: "confirmed", pos_dispatch })).answer.preorder?.delivery_status, "queued");
  // This time the order is already on its way, so a second confirmation is a conflict.
  assert.equal((await status(id, { status: "confirmed", pos_dispatch })).said, "409 IDEMPOTENCY_CONFLICT");
  // The order is queued at first, is being sent after 4 seconds and has been sent after 8.
  await later(4000);
  assert.equal((await preorderOf(id)).delivery_status, "sending");
  await later(4000);
  assert.equal((await preorderOf(id)).delivery_status, "sent");

  const operations = `${PLACE}/pos/bookings/${id}/operations`;
  const operation_id = (await call<PosOperations>("GET", operations)).answer.items[0]?.id;
  const check = () => call<PosInspection>("POST", `${operations}/${operation_id}/inspection`);
  assert.equal((await check()).answer.report?.state, "matched");
  // The clock hasn't moved since the last check, so another one comes too soon.
  assert.equal((await check()).said, "429 RATE_LIMITED");

  const composition = { items: [{ name: "Плов", quantity: 2, modifiers: [] }] };
  // From here the POS reports other dishes and another total. The check below is answered at once
  // although no time has passed.
  await act("pos-check", { operation_id, state: "mismatch", actual_total_minor: 780000, composition });
  const { report } = (await check()).answer;
  assert.deepEqual(
    [report?.state, report?.composition_matches, report?.actual_total_minor],
    ["mismatch", false, 780000],
  );

  // The guest agrees to a serving plan first, so that the new dishes have something to cancel
  // later on.
  const serving = { expected_proposal_id: null, replaces_proposal_id: null, offset_minutes: 30, courses: [] };
  await post(id, "serving-proposals", { proposal_id: randomUUID(), ...serving });
  await act("guest", { booking_id: id, action: "accept_serving" });

  // The offer names the operation and the time of the check it rests on, as well as the proposal
  // and status the sender believes to be current. Null in both means that there is none yet.
  const offer = {
    include_composition: true,
    proposal_id: randomUUID(),
    expected_proposal_id: null,
    expected_status: null,
    operation_id,
    inspection_checked_at: report?.checked_at,
    reason: "Бешбармак закончился",
  };
  assert.equal((await post(id, "price-proposals", offer)).said, "200");
  assert.equal((await post(id, "price-proposals", offer)).said, "200", "the same proposal may come again");
  // An id stands for one content: the same id with another reason is a conflict, not a repeat.
  assert.equal((await post(id, "price-proposals", { ...offer, reason: "Другое" })).said, "409 IDEMPOTENCY_CONFLICT");
  // A new id that still expects no earlier proposal is refused; naming the pending one replaces
  // it.
  const stale = { ...offer, proposal_id: randomUUID() };
  assert.equal((await post(id, "price-proposals", stale)).said, "409 IDEMPOTENCY_CONFLICT");
  const newer = { ...stale, expected_proposal_id: offer.proposal_id, expected_status: "pending" };
  assert.equal((await post(id, "price-proposals", newer)).said, "200");
  assert.deepEqual(
    (await preorderOf(id)).price_proposals.map((proposal) => proposal.status),
    ["superseded", "pending"],
  );

  // The guest accepts the pending proposal, so the agreed composition carries the id of `newer`
  // and not of `offer`.
  await act("guest", { booking_id: id, action: "accept_price" });
  const agreed = await preorderOf(id);
  assert.deepEqual(agreed.price_agreed, { total_minor: 780000 });
  assert.equal(agreed.composition_agreed?.id, newer.proposal_id);
  assert.equal(agreed.serving_agreed, null, "new dishes need a new serving plan");
  // A minute later a check is allowed again, and it now matches because the agreed order is the
  // one that the POS holds.
  await later(MINUTE);
  assert.equal((await check()).answer.report?.state, "matched");

  await status(id, { status: "cancelled" });
  // The cancellation has to reach the POS too, so it stays pending until time has passed.
  assert.equal((await preorderOf(id)).delivery_status, "cancellation_pending");
  await later(MINUTE);
  assert.equal((await preorderOf(id)).delivery_status, "cancelled");
  const { changes } = await journalOf(id);
  // Five proposals were posted, but the repeat and the two conflicts left no trace.
  assert.equal(changes.filter(({ what }) => what === "price-proposals").length, 2);
});

test("an operation without a known result waits for a recheck or for the word of the staff", async () => {
  const { id } = await act("booking", { ...TONIGHT, preorder: {} });
  const { answer: options } = await call<PosDispatchOptions>("GET", `${PLACE}/pos/dispatch-options`);
  const pos_dispatch = { provider: "iiko", table_ids: options.table_ids?.slice(1, 2), duration_minutes: 60 };
  await status(id, { status: "confirmed", pos_dispatch });
  const operations = `${PLACE}/pos/bookings/${id}/operations`;
  const first = async () => (await call<PosOperations>("GET", operations)).answer.items[0];
  const operation_id = (await first())?.id;

  // The result is lost and there is no `entity_id` to look the order up by, so even an hour later
  // the operation can't settle by itself.
  await act("pos-operation", { operation_id, status: "unknown", last_error: "response_unavailable" });
  await later(HOUR);
  assert.deepEqual([(await first())?.status, (await first())?.blocked_reason], ["unknown", "no_identity"]);
  // Changed in place further down: `resolve` copies these fields at each call, so an `entity_id`
  // set later is sent from then on.
  const request = {
    expected_status: "unknown",
    outcome: "succeeded",
    entity_id: null as string | null,
    note: "Заказ найден в кассе по телефону гостя",
    verified_in_pos: true,
    request_id: randomUUID(),
  };
  const resolve = (changes: object = {}) =>
    call<PosOperations>("POST", `${operations}/${operation_id}/resolve`, { ...request, ...changes });
  // An order can't be recorded as succeeded without its id in the POS.
  assert.equal((await resolve()).said, "422 VALIDATION_ERROR");
  request.entity_id = randomUUID();
  assert.equal((await resolve({ expected_status: "failed" })).said, "409 IDEMPOTENCY_CONFLICT");
  assert.equal((await resolve()).answer.items[0]?.can_resolve, false);
  assert.equal((await resolve()).said, "200", "the same record may come again");
  // The operation is already resolved, so the same words under a new `request_id` count as a
  // second decision.
  assert.equal((await resolve({ request_id: randomUUID() })).said, "409 IDEMPOTENCY_CONFLICT");
  assert.equal((await preorderOf(id)).delivery_status, "sent");

  // Unknown again, but this time with an id to look for, which makes a recheck possible.
  await act("pos-operation", { operation_id, status: "unknown", entity_id: request.entity_id });
  assert.equal((await first())?.can_recheck, true);
  await call("POST", `${operations}/${operation_id}/recheck`);
  assert.equal((await first())?.status, "reconciling");
  await later(MINUTE);
  assert.equal((await first())?.status, "succeeded");
});

test("a no-show is marked in its time, disputed, and removed when the venue admits a mistake or stays silent", async () => {
  const booking = () => act("booking", { ...TONIGHT, status: "confirmed" });
  // Four equal bookings for four outcomes: the venue admits a mistake, says nothing, insists, or
  // the guest had reported being near.
  const [mistaken, silent, kept, near] = [await booking(), await booking(), await booking(), await booking()];
  const reason = async (id: string) => (await post(id, "no-show")).answer.errors?.[0]?.reason;
  // The clock shows noon and the booking is for 19:30.
  assert.equal(await reason(mistaken.id), "too_early");
  await act("guest", { booking_id: near.id, action: "approach" });
  // Now it is 20:00, half an hour after the booked time.
  await later(8 * HOUR);
  for (const { id } of [mistaken, silent, kept]) {
    assert.equal((await post(id, "no-show")).answer.status, "no_show");
    await act("guest", { booking_id: id, action: "dispute" });
  }
  assert.equal(await reason(kept.id), "already_marked");
  // This guest never sent a dispute: the earlier approach opens one as soon as the mark is made.
  assert.equal((await post(near.id, "no-show")).answer.visit?.no_show?.dispute?.channel, "approach");

  const markOf = async (id: string) => (await journalOf(id)).booking.visit?.no_show;
  // 19:00 UTC is midnight in Almaty, so the deadline is the end of Monday. The mark was made on
  // Wednesday evening; Thursday, Friday and Monday count, the weekend doesn't.
  assert.equal((await markOf(silent.id))?.dispute?.answer_due_at, "2026-03-09T19:00:00.000Z", "a weekend in between");
  await post(mistaken.id, "no-show/answer", { answer: "mistake" });
  assert.equal((await markOf(mistaken.id))?.removed_reason, "restaurant_mistake");
  await post(kept.id, "no-show/answer", { answer: "no_show", comment: "Стол ждал час" });
  // The deadline has passed. Silence removes the mark, while an answer in time keeps the dispute
  // open until the team decides.
  await later(7 * DAY);
  assert.equal((await markOf(silent.id))?.removed_reason, "no_answer");
  assert.equal((await markOf(kept.id))?.state, "disputed");
  await act("dispute-decision", { booking_id: kept.id, decision: "kept" });
  assert.equal((await markOf(kept.id))?.state, "in_force");
});

test("marks wait for the owner's word on the guests' data", async () => {
  // The second venue has not accepted the terms yet. The no-show test could leave marks in the
  // first one without this step.
  const { id } = await act("booking", { ...TONIGHT, place_id: SECOND_PLACE, status: "confirmed" });
  assert.equal((await post(id, "seat")).said, "403 GUEST_DATA_TERMS_REQUIRED");
  const terms = (version: number) => call("POST", `/api/v1/b2b/places/${SECOND_PLACE}/guest-data-terms`, { version });
  // Acceptance must name the current version, which is 1 here.
  assert.equal((await terms(2)).said, "409 GUEST_DATA_TERMS_VERSION");
  assert.equal((await terms(1)).said, "200");
  assert.ok((await post(id, "seat")).answer.visit?.seated_at);
});

test("a catalogue offer is answered by the guest; a request that nobody answers expires", async () => {
  const { id } = await act("booking", { ...TONIGHT, catalog_preorder: {} });
  const offer = (amount_minor: number, expected_offer_id: string | null) => {
    const offer_id = randomUUID();
    return post(id, "catalog-price-offers", { offer_id, amount_minor, reason: "other", expected_offer_id });
  };
  const first = (await offer(350000, null)).answer.catalog_preorder?.price_offers[0];
  // An offer already exists, so expecting none is a conflict; the next call names it and goes
  // through.
  assert.equal((await offer(360000, null)).said, "409 IDEMPOTENCY_CONFLICT");
  await offer(370000, first?.id ?? null);
  await act("guest", { booking_id: id, action: "accept_offer" });
  const { booking } = await journalOf(id);
  assert.equal(booking.catalog_preorder?.agreed_total_minor, 370000);
  // Agreeing on a price doesn't confirm the booking. The venue never did, and by 20:00 the request
  // for 19:30 has expired.
  await later(8 * HOUR);
  assert.equal((await journalOf(id)).booking.status_reason, "pending_expired");
});

test("a table that is created or changed twice is stored once", async () => {
  const fields = { name: "Стол у камина", zone: "", capacity: 4, active: true };
  // The client makes the id, which is how the second creation is known as a repeat; with another
  // capacity it becomes a conflict.
  const created = { id: randomUUID(), ...fields };
  const create = (changes: object = {}) => call("POST", `${PLACE}/tables`, { ...created, ...changes });
  const change = (body: object) => call("PUT", `${PLACE}/tables/${created.id}`, { ...fields, ...body });
  assert.deepEqual([(await create()).said, (await create()).said], ["204", "204"]);
  assert.equal((await create({ capacity: 5 })).said, "409 IDEMPOTENCY_CONFLICT");
  // The second change still expects version 1 although version 2 is stored. It is accepted because
  // the table already has these fields; with a capacity of 8 the same old version is refused.
  const wider = { capacity: 6, expected_version: 1 };
  assert.deepEqual([(await change(wider)).said, (await change(wider)).said], ["204", "204"]);
  assert.equal((await change({ ...wider, capacity: 8 })).said, "409 IDEMPOTENCY_CONFLICT");
  const { answer } = await call<{ tables: RestaurantTable[] }>("GET", `${PLACE}/tables`);
  const stored = answer.tables.filter(({ id }) => id === created.id);
  // One table, raised by one version: neither the repeats nor the refusals have counted.
  assert.deepEqual(stored, [{ ...created, capacity: 6, version: 2 }]);
});
