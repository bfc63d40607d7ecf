/*
 * Keeps the table holds of a venue and answers whether a table is free and large enough and
 * whether the venue is open. The checks throw or pass and change nothing, so a caller runs them
 * before keepTable, which checks nothing itself.
 */
import type { Uuid } from "../../client/core/api/common";
import type { RestaurantTable } from "../../client/core/api/tables";
import { almatyDay, DAY, momentOf, weekdayOf } from "../almaty";
import { Refusal } from "../Refusal";
import type { BookingVenue, OpeningHours, TableHold } from "./record";

/** Refuses when somebody else has the table in that time. */
export function checkTableFree(venue: BookingVenue, wanted: TableHold) {
  // The end of a hold is not part of it: 18:00 to 20:00 and 20:00 to 22:00 can share a table. The
  // holder's own hold is passed over, so a booking can be confirmed again.
  const taken = venue.calendar.some(
    ({ holder, table_id, from, to }) =>
      holder !== wanted.holder && table_id === wanted.table_id && from < wanted.to && wanted.from < to,
  );
  if (taken) throw new Refusal(409, "TABLE_UNAVAILABLE", "The table is taken at that time.");
}

export function checkTableSize(table: RestaurantTable, guests: number) {
  if (table.capacity < guests) throw new Refusal(409, "TABLE_CAPACITY", "The table has too few seats.");
}

/**
 * A holder has one hold at most, so the former one is dropped first.
 */
export function keepTable(venue: BookingVenue, hold: TableHold) {
  releaseTable(venue, hold.holder);
  venue.calendar.push(hold);
}

export function releaseTable(venue: BookingVenue, holder: Uuid) {
  venue.calendar = venue.calendar.filter((hold) => hold.holder !== holder);
}

export function checkOpen(hours: OpeningHours | null, from: number, to: number) {
  if (!isOpen(hours, from, to)) {
    throw new Refusal(409, "BOOKING_HOURS_INVALID", "The visit does not fit the opening hours.");
  }
}

/** Periods that meet at midnight count as one. A date with an exception takes no hours over from the day before. */
export function isOpen(hours: OpeningHours | null, from: number, to: number): boolean {
  // No hours given means no limit.
  if (!hours) return true;
  const { week, exceptions } = hours;
  const exceptionOn = (day: string) => exceptions.find(({ date }) => date === day);
  // The day before counts because a period from 22:00 to 02:00 still runs after midnight, the day
  // after because the visit may last into it.
  const periods = [-DAY, 0, DAY].flatMap((shift) => {
    const day = almatyDay(from + shift);
    const latest = exceptionOn(almatyDay(from + shift + DAY)) ? momentOf(day, "24:00") : Number.POSITIVE_INFINITY;
    return ((exceptionOn(day) ?? week[weekdayOf(day)])?.periods ?? []).map(({ start, end }) => {
      const opens = momentOf(day, start);
      const closes = momentOf(day, end);
      // An end that is not later than the start belongs to the next day, so 22:00 to 02:00 closes
      // a day on, unless an exception on that next date cuts it at 24:00.
      return { opens, closes: Math.min(closes > opens ? closes : closes + DAY, latest) };
    });
  });
  // One pass is enough because the periods are sorted by opening. With 10:00 to 24:00 and then
  // 00:00 to 02:00, a visit from 23:00 to 01:00 reaches 24:00 first and 02:00 next.
  let reached = from;
  for (const { opens, closes } of periods.sort((a, b) => a.opens - b.opens)) {
    if (opens <= reached && closes >= reached) reached = closes;
  }
  // The second test matters when from equals to, as with a takeaway: the first then holds at once,
  // but the moment must still lie inside a period, closing time excluded.
  return reached >= to && periods.some(({ opens, closes }) => opens <= from && from < closes);
}
