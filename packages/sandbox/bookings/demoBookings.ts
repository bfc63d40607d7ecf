import type { Place } from "../world";
import type { BookingsRecord } from "./record";

export function demoBookings(_places: Place[], _now: number): BookingsRecord {
  return {};
}
