/*
 * Reads, shows and replaces a venue's opening hours, which are stored with their version in
 * `hours` of the venue. A save passes readSchedule first, then the checks across entries, then
 * changeVersion, which applies it only when expected_version matches the stored one.
 */
import type { RestaurantSchedule, RestaurantScheduleUpdate } from "../../client/core/api/schedule";
import { venueOf } from "../bookings/stored";
import { Refusal } from "../Refusal";
import { listOf, oneOf, record, whole } from "../read";
import { changeVersion } from "../repeats";
import type { World } from "../world";
import { clock, closingClock, day } from "./readCalendar";

const periods = listOf(record({ start: clock, end: closingClock }), 4);

export const readSchedule = record({
  expected_version: whole(),
  timezone: oneOf("Asia/Almaty"),
  week: listOf(record({ periods }), 7),
  exceptions: listOf(record({ date: day, periods }), 90),
});

export function scheduleView(world: World, placeId: string): RestaurantSchedule {
  const { hours } = venueOf(world, placeId);
  if (!hours) return { version: 0, schedule: null };
  const { version, ...schedule } = hours;
  return { version, schedule };
}

export function saveSchedule(world: World, placeId: string, body: RestaurantScheduleUpdate) {
  const { expected_version: expected, week, exceptions } = body;
  // The reader caps the week at seven, so this leaves exactly seven; two exceptions for one date
  // make the Set smaller than the list.
  if (week.length < 7 || new Set(exceptions.map(({ date }) => date)).size < exceptions.length) {
    throw new Refusal(422, "VALIDATION_ERROR", "A week has seven days, and a date one exception.");
  }
  const venue = venueOf(world, placeId);
  // Zero stands for no hours yet, as in scheduleView, so a first save expects 0 and stores 1.
  const stored = venue.hours?.version ?? 0;
  changeVersion(world, `schedule ${placeId}`, { stored, expected }, body, () => {
    venue.hours = { version: stored + 1, week, exceptions };
  });
}
