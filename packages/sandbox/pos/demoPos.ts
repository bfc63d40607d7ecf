/*
 * Seeds the POS state from the demo bookings: a connection record for each venue that has a POS,
 * and table marks on the first venue for the current day. A mark still in force is also entered in
 * the venue's calendar, so the bookings passed in are changed on the way.
 */
import type { Clock } from "../../client/core/api/common";
import { almatyDay, MINUTE, momentOf } from "../almaty";
import { keepTable } from "../bookings/calendar";
import type { BookingsRecord } from "../bookings/record";
import { demoId, FIRST_PLACE } from "../demoPlaces";
import { UNSUPPORTED } from "./outsidePos";
import type { PosRecord, StoredConnection, StoredMark } from "./record";

/**
 * Times belong to the current day in Almaty: 10:30 with 75 minutes ends at 11:45.
 */
const MARKS: [table: string, start: Clock, minutes: number, reason: StoredMark["reason"], removed: boolean][] = [
  ["Стол 7", "10:00", 60, "unavailable", true],
  ["Стол 6", "10:30", 75, "external_reservation", false],
];

export function demoPos({ venues }: BookingsRecord, now: number): PosRecord {
  const connections = new Map<string, StoredConnection>();
  for (const [placeId, { pos }] of Object.entries(venues)) {
    if (!pos) continue;
    // Takes the venue's own version, so the two halves of the connection agree and the next save
    // counts on from it.
    connections.set(placeId, {
      last_version: pos.version,
      enabled: true,
      saved_at: now - 20 * MINUTE,
      last_success_at: now - 4 * MINUTE,
      excluded_count: UNSUPPORTED.length,
      held: null,
      names_revision: 1,
    });
  }

  const venue = venues[FIRST_PLACE];
  const marks = MARKS.flatMap(([name, start, minutes, reason, removed], index): StoredMark[] => {
    const table = venue?.tables.find((each) => each.name === name);
    // A row whose table is missing is left out without an error, as flatMap adds nothing for an
    // empty list.
    if (!venue || !table) return [];
    const id = demoId("b10c0000", index + 1);
    const from = momentOf(almatyDay(now), start);
    const span = { table_id: table.id, from, to: from + minutes * MINUTE };
    // A removed mark must not hold its table. For the others the holder is the mark's id, by which
    // cancelMark later releases it.
    if (!removed) keepTable(venue, { holder: id, ...span });
    // The first mark is removed 20 minutes after its start, at 10:20, but never later than `now`:
    // at 09:00 it gets 09:00.
    return [
      { id, place_id: FIRST_PLACE, reason, ...span, cancelled_at: removed ? Math.min(now, from + 20 * MINUTE) : null },
    ];
  });
  return { connections, marks };
}
