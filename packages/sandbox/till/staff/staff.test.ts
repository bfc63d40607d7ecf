/*
 * Tests staff, schedule, working time and pay through the cabinet's requests, using acts where
 * something happens outside them. Each test builds its own cabinet, so nothing carries over
 * between tests. The clock starts at 15:00 Almaty time on 18 March 2026, and the dates and limits
 * below are chosen around that moment; tests move it through time.now.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type {
  TillPaySheet,
  TillShiftWeek,
  TillWeekCopy,
  TillWorkWeek,
} from "../../../client/core/api/ownTill/tillStaff";
import { HOUR } from "../../almaty";
import { FIRST_PLACE } from "../../demoPlaces";
import { testCabinet } from "../testCabinet";
import { staffActs } from "./staffActs";

const NEW = { id: "dana", name: "Дана", role: "waiter", active: true, training: false };
/**
 * From Monday to Sunday, the week that holds the starting day.
 */
const WEEK = "?from=2026-03-16&to=2026-03-22";
const IMPOSSIBLE = "409 TILL_STATE_INVALID";
const CONFLICT = "409 TILL_VERSION_CONFLICT";

/**
 * Dana is added last, so the tests find her with at(-1). The work helper takes a day and time such
 * as "16T22:00" and completes it to an Almaty instant.
 */
async function withDana() {
  const cabinet = testCabinet();
  await cabinet.call("POST", "/staff", NEW);
  const said = async (method: string, path: string, body: object) => (await cabinet.call(method, path, body)).said;
  const work = (id: string, from: string, to: string) => {
    const [started_at, ended_at] = [from, to].map((time) => `2026-03-${time}:00+05:00`);
    return said("POST", "/work", { id, staff_id: "dana", started_at, ended_at, reason: "Забыла" });
  };
  return { ...cabinet, said, work };
}

test("staff and PINs are refused once the time for the terms has passed", async () => {
  const { world, time, said } = await withDana();
  staffActs["staff-terms"]?.(world, {
    place_id: FIRST_PLACE,
    accepted: false,
    state: "grace",
    grace_until: "2026-03-18",
  });
  // The 18th is the last day of grace, so a PIN can still be set.
  assert.equal(await said("POST", "/staff/dana/pin", { pin: "1234" }), "ok");
  // Moves the clock from 15:00 to 00:30 on the 19th, just past the grace.
  time.now += 9.5 * HOUR;
  assert.equal(await said("POST", "/staff/dana/pin", { pin: "1234" }), "403 STAFF_TERMS_REQUIRED");
  // Needs a new id: with Dana's the request would count as a repeat and not reach the terms check.
  assert.equal(await said("POST", "/staff", { ...NEW, id: "other" }), "403 STAFF_TERMS_REQUIRED");
});

test("plans are made once, never cross, and a copy skips what would", async () => {
  const { call, get, said } = await withDana();
  // Two nights of eight hours; the second ends at 06:00 on Monday of the next week.
  const night = { id: "night", staff_id: "dana", days: ["2026-03-16", "2026-03-22"], start: "22:00", end: "06:00" };
  // Starts at 05:00 on that Monday, an hour before the night shift ends, though the two are
  // planned on different days and in different weeks.
  const morning = { ...night, id: "morning", days: ["2026-03-23"], start: "05:00", end: "12:00" };
  const answers = [];
  for (const body of [night, night, { ...night, end: "07:00" }, morning])
    answers.push(await said("POST", "/schedule", body));
  // In order: created, repeated without effect, the same id with another end, and a crossing
  // shift.
  assert.deepEqual(answers, ["ok", "ok", CONFLICT, IMPOSSIBLE]);
  const week = await get<TillShiftWeek>(`/schedule${WEEK}`);
  assert.equal(week.staff.at(-1)?.minutes, 2 * 480);

  const copy = async () => {
    const { answer } = await call<TillWeekCopy>("POST", "/schedule/copy", {
      from_day: "2026-03-16",
      to_day: "2026-03-23",
    });
    return [answer.copied, answer.skipped];
  };
  // Holds the plans of the whole crew, not just Dana's, since the copy takes them all.
  const all = week.staff.flatMap(({ plans }) => plans);
  assert.deepEqual(
    [await copy(), await copy()],
    [
      [all.length, 0],
      [0, all.length],
    ],
  );
  // The second deletion sends the same old version and is still accepted.
  const remove = () => said("POST", `/schedule/${all.at(-1)?.id}/delete`, { expected_version: 1 });
  assert.deepEqual([await remove(), await remove()], ["ok", "ok"]);
});

test("a period crosses no other, isn't in the future and lasts a day at most", async () => {
  const { work } = await withDana();
  // The next cases each miss a limit by one minute: "b" starts before "a" ends, "c" ends after the
  // current 15:00, and "d" lasts 24 hours and a minute. The last, "e", is allowed, being exactly
  // 24 hours long and starting the moment "a" ends.
  assert.equal(await work("a", "16T22:00", "17T06:00"), "ok");
  assert.equal(await work("b", "17T05:59", "17T09:00"), IMPOSSIBLE);
  assert.equal(await work("c", "18T09:00", "18T15:01"), IMPOSSIBLE);
  assert.equal(await work("d", "10T09:00", "11T09:01"), IMPOSSIBLE);
  assert.equal(await work("e", "17T06:00", "18T06:00"), "ok");
});

test("the crew clocks out with its shift, unless it has by itself", async () => {
  const { world, time, get } = testCabinet();
  const today = async () => {
    const { staff } = await get<TillWorkWeek>(`/work${WEEK}`);
    return staff.flatMap(({ id, periods }) =>
      periods.flatMap(({ started_at, ended_at }) => (started_at.startsWith("2026-03-18") ? { id, ended_at } : [])),
    );
  };
  // The first of the crew is clocked out by hand; the others must still be at work for the test to
  // mean anything.
  const [early, ...rest] = await today();
  assert.ok(rest.length > 0 && rest.every(({ ended_at }) => ended_at === null));
  staffActs["clock-out"]?.(world, { staff_id: early?.id });
  // Moves the clock to 01:00 on the 19th, after the shift has ended.
  time.now += 10 * HOUR;
  const [left, ...stayed] = await today();
  assert.equal(left?.ended_at, "2026-03-18T10:00:00.000Z");
  // 18 hours UTC is 23 in Almaty. The one who left early keeps 10:00 UTC, the moment of the act.
  assert.ok(stayed.every(({ ended_at }) => ended_at?.startsWith("2026-03-18T18")));
});

test("each day is paid under the terms valid on it", async () => {
  const { get, said, work } = await withDana();
  const terms = (valid_from: string, base: string, base_minor: number) =>
    said("PUT", "/pay/terms/dana", { valid_from, base, base_minor, percent: "none", percent_bp: 0 });
  // The terms are sent out of order on purpose, so the result also depends on setTerms sorting
  // them.
  await terms("2026-03-22", "month", 31_000_000);
  await terms("2026-03-01", "hour", 100_000);
  await terms("2026-03-10", "shift", 1_200_000);
  // Belongs to the 9th, when it started, and is paid by the hour although the shift rate begins on
  // the 10th.
  await work("a", "09T22:00", "10T05:30");
  await work("b", "11T09:00", "11T12:00");
  await work("c", "11T14:00", "11T18:00");
  const common = { staff_id: "dana", day: "2026-03-11", reason: "—", consent: false };
  await said("POST", "/pay/adjustments", { ...common, id: "x", kind: "bonus", ground: null, amount_minor: 50_000 });
  await said("POST", "/pay/adjustments", {
    ...common,
    id: "y",
    kind: "deduction",
    ground: "court",
    amount_minor: 20_000,
  });

  const dana = (await get<TillPaySheet>("/pay?from=2026-03-01&to=2026-03-31")).staff.at(-1);
  // 7.5 hours at 100_000, one shift on the 11th for its two periods, and ten days from the 22nd to
  // the 31st at 31_000_000 / 31. The minutes are 450 + 420, and the adjustments add 50_000 -
  // 20_000.
  const base = 750_000 + 1_200_000 + 10_000_000;
  assert.deepEqual([dana?.days, dana?.minutes, dana?.base_minor, dana?.total_minor], [2, 870, base, base + 30_000]);
});
