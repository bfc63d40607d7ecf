/*
 * Adds, lists and cancels marks that take a table out of use for a while. A mark in force lives
 * twice under one id: as a record in `world.pos.marks` and as a hold in the venue's calendar.
 * Cancelling ends the hold but leaves the record, so cancelled marks stay in the list.
 */
import type { NewTableBlock, TableBlock, TableBlockPage } from "../../client/core/api/tables";
import { DAY, MINUTE, momentOf } from "../almaty";
import { checkTableFree, keepTable, releaseTable } from "../bookings/calendar";
import { venueOf } from "../bookings/stored";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { oneOf, record, text, whole } from "../read";
import { createOnce } from "../repeats";
import type { World } from "../world";
import { clock, day } from "./readCalendar";
import type { StoredMark } from "./record";

const PAGE = 20;

export const readNewMark = record({
  id: text(36, 36),
  table_id: text(),
  date: day,
  time: clock,
  duration_minutes: whole(1, 1440),
  reason: oneOf("external_reservation", "walk_in", "unavailable"),
});

function markView(world: World, mark: StoredMark): TableBlock {
  const table = venueOf(world, mark.place_id).tables.find(({ id }) => id === mark.table_id);
  return {
    id: mark.id,
    table_name: table?.name ?? "",
    reason: mark.reason,
    starts_at: instant(mark.from),
    ends_at: instant(mark.to),
    cancelled_at: mark.cancelled_at === null ? null : instant(mark.cancelled_at),
  };
}

/**
 * The venue must match too, so a mark's id used with another venue gives the same 404 as an
 * unknown id.
 */
function findMark(world: World, placeId: string, markId: string): StoredMark {
  const mark = world.pos.marks.find(({ id, place_id }) => id === markId && place_id === placeId);
  if (!mark) throw new Refusal(404, "NOT_FOUND", "No such mark.");
  return mark;
}

/** The marks that reach into the date, earliest first. */
export function marksPage(world: World, placeId: string, query: URLSearchParams): TableBlockPage {
  const begins = momentOf(day(query.get("date"), ["date"]), "00:00");
  // A missing offset counts as 0, because Number(null) is 0.
  const offset = whole()(Number(query.get("offset")), ["offset"]);
  // Both comparisons are strict, so touching midnight is not enough: 23:00 to 01:00 shows on both
  // dates, 22:00 to 24:00 only on the first. The filter makes a new array, so sorting leaves the
  // stored order alone.
  const marks = world.pos.marks
    .filter(({ place_id, from, to }) => place_id === placeId && from < begins + DAY && begins < to)
    .sort((a, b) => a.from - b.from);
  // With 45 marks, offset 20 gives 20 items and a next offset of 40; offset 40 gives the last 5
  // and null.
  return {
    items: marks.slice(offset, offset + PAGE).map((mark) => markView(world, mark)),
    next_offset: offset + PAGE < marks.length ? offset + PAGE : null,
  };
}

export function addMark(world: World, placeId: string, body: NewTableBlock): TableBlock {
  const { id, table_id, reason } = body;
  // The id comes with the request. When the same request comes again, the function does not run a
  // second time, so the repeat neither meets its own hold nor adds another record.
  createOnce(world, id, { ...body, place_id: placeId }, () => {
    const venue = venueOf(world, placeId);
    // A table without the `active` field can be chosen; only an explicit false rules it out.
    if (!venue.tables.some((table) => table.id === table_id && table.active !== false)) {
      throw new Refusal(409, "TABLE_ASSIGNMENT_INVALID", "This table can't be chosen.");
    }
    const from = momentOf(body.date, body.time);
    const span = { table_id, from, to: from + body.duration_minutes * MINUTE };
    // Checked before anything is written: if the table is taken this throws, and neither the hold
    // nor the record is made.
    checkTableFree(venue, { holder: id, ...span });
    keepTable(venue, { holder: id, ...span });
    world.pos.marks.push({ id, place_id: placeId, reason, ...span, cancelled_at: null });
  });
  // Read back from the stored marks and not built from the body, so a repeat after a cancellation
  // shows `cancelled_at`.
  return markView(world, findMark(world, placeId, id));
}

export function cancelMark(world: World, placeId: string, markId: string) {
  const mark = findMark(world, placeId, markId);
  // Cancelling again keeps the time of the first cancellation.
  mark.cancelled_at ??= world.clock();
  releaseTable(venueOf(world, placeId), mark.id);
}
