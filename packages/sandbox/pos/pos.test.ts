/*
 * Checks rules that span several modules: a replaced connection, repeated imports and marks, and
 * opening hours with an exception. Each test gets a new world whose clock reads the shared `now`,
 * so a test moves time by changing that variable.
 */
import assert from "node:assert/strict";
import { randomUUID } from "node:crypto";
import { beforeEach, test } from "node:test";
import { HOUR, momentOf } from "../almaty";
import { checkOpen } from "../bookings/calendar";
import { posKey } from "../bookings/demoVenue";
import { venueOf } from "../bookings/stored";
import { createWorld } from "../createWorld";
import { FIRST_PLACE } from "../demoPlaces";
import type { World } from "../world";
import { connectionView, saveConnection } from "./connection";
import { addMark, cancelMark, marksPage } from "./marks";
import { orderSettings } from "./orderSettings";
import { importTable } from "./tableImport";

let now: number;
let world: World;
beforeEach(() => {
  now = momentOf("2026-03-04", "12:00");
  world = createWorld(() => now);
});

test("a new connection counts its version on, drops another provider's defaults and takes orders once it has synced", () => {
  // The first venue starts with an iiko connection of version 1, so this save both changes the
  // provider and makes version 2.
  saveConnection(world, FIRST_PLACE, { provider: "rkeeper", enabled: true, keys: ["1"] });
  assert.deepEqual(orderSettings(world, FIRST_PLACE).defaults, { order_type: null, category: null });
  // The steps add up to looks at 0, 3 and 6 seconds after the save. connectionView runs before
  // `ready` is read, because it is what lets the sync catch up.
  const seen = [0, 3_000, 3_000].map((ms) => {
    now += ms;
    const { status, version } = connectionView(world, FIRST_PLACE);
    return `${version} ${status} ${venueOf(world, FIRST_PLACE).pos?.ready}`;
  });
  assert.deepEqual(seen, ["2 queued false", "2 syncing false", "2 ready true"]);
});

test("an import that comes twice makes one table and adds its key once", () => {
  const { tables, pos } = venueOf(world, FIRST_PLACE);
  const link = { expected_pos_version: 1, pos_provider: "iiko", pos_key: posKey(7) } as const;
  const body = { id: randomUUID(), name: "Топчан", zone: "", capacity: 8, active: true, ...link };
  importTable(world, FIRST_PLACE, body);
  importTable(world, FIRST_PLACE, body);
  // A new id makes this a request of its own and not a repeat, so the key that is already linked
  // is a conflict.
  assert.throws(() => importTable(world, FIRST_PLACE, { ...body, id: randomUUID() }), /409/);
  // Counted by key, since the venue has other tables. `tables` and `pos` were taken before the
  // imports, so the counts rely on the import changing these same objects.
  assert.equal(tables.filter(({ pos_key }) => pos_key === link.pos_key).length, 1);
  assert.equal(pos?.tables.filter(({ key }) => key === link.pos_key).length, 1);
});

test("the repeat of a removed mark does not bring it back, and a mark past midnight shows on both dates", () => {
  const table_id = venueOf(world, FIRST_PLACE).tables[0]?.id ?? "";
  const mark = {
    id: randomUUID(),
    table_id,
    date: "2026-04-01",
    time: "23:00",
    duration_minutes: 120,
    reason: "walk_in",
  } as const;
  addMark(world, FIRST_PLACE, mark);
  // The new id asks for a span that the first mark still holds.
  assert.throws(() => addMark(world, FIRST_PLACE, { ...mark, id: randomUUID() }), /TABLE_UNAVAILABLE/);
  cancelMark(world, FIRST_PLACE, mark.id);
  // The same id and body again: the answer is the stored mark, still cancelled.
  assert.ok(addMark(world, FIRST_PLACE, mark).cancelled_at);
  // Works only because the cancellation freed the table and the repeat did not take it again.
  addMark(world, FIRST_PLACE, { ...mark, id: randomUUID() });
  // The cancelled mark and the new one both run from 23:00 to 01:00, so the next date lists two.
  assert.equal(marksPage(world, FIRST_PLACE, new URLSearchParams("date=2026-04-02&offset=0")).items.length, 2);
});

test("an exception replaces its whole date, the night of the day before included", () => {
  // All seven days are alike, so the weekday of the dates below makes no difference.
  const week = Array.from({ length: 7 }, () => ({ periods: [{ start: "10:00", end: "02:00" }] }));
  const hours = { version: 1, week, exceptions: [{ date: "2026-03-08", periods: [{ start: "18:00", end: "01:00" }] }] };
  const visit = (day: string, clock: string) => () =>
    checkOpen(hours, momentOf(day, clock), momentOf(day, clock) + 2 * HOUR);
  // Ends at midnight, exactly where the date with the exception begins.
  assert.doesNotThrow(visit("2026-03-07", "22:00"));
  // Ends at 01:00 on the 8th. The usual night would run to 02:00, but the exception takes over
  // from midnight.
  assert.throws(visit("2026-03-07", "23:00"));
  // Within the weekly hours, but before the exception opens at 18:00.
  assert.throws(visit("2026-03-08", "12:00"));
  // Ends at 01:00 on the 9th, exactly at the exception's closing time, so its own night does run
  // past midnight.
  assert.doesNotThrow(visit("2026-03-08", "23:00"));
});
