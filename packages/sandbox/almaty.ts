/*
 * Turns moments in milliseconds into Almaty days and clock times and back, at a fixed five hours
 * ahead of UTC. The shifted moment is read as UTC, so the machine's own time zone plays no part.
 */
import type { Clock, Day } from "../client/core/api/common";

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const OFFSET = 5 * HOUR;

export function almatyDay(moment: number): Day {
  return new Date(moment + OFFSET).toISOString().slice(0, 10);
}

export function almatyClock(moment: number): Clock {
  return new Date(moment + OFFSET).toISOString().slice(11, 16);
}

/** "24:00" is the midnight that ends the day. */
export function momentOf(day: Day, clock: Clock): number {
  // "00:30" on 2026-03-11 is 19:30 UTC on the day before.
  const [hours = 0, minutes = 0] = clock.split(":").map(Number);
  return Date.parse(`${day}T00:00:00Z`) - OFFSET + hours * HOUR + minutes * MINUTE;
}

/** 0 is Monday. */
export function weekdayOf(day: Day): number {
  return (new Date(`${day}T00:00:00Z`).getUTCDay() + 6) % 7;
}
