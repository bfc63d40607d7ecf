import { addDays, almaty, type Instant, isDay, readClock } from "../../core/time/almaty";

const MINUTE_MS = 60_000;

/** Minutes between now and the time at which a guest may pick an order up. */
export const PICKUP_MIN_MINUTES = 20;
/** Shorter when the order is sent, since filling it in takes time. */
export const PICKUP_SEND_MIN_MINUTES = 10;
export const PICKUP_MAX_MINUTES = 180;

/** Today's day in Almaty, or the day so many days from it. */
export function almatyBookingDate(offsetDays = 0, now: Instant = Date.now()): string {
  return addDays(almaty(now).day, offsetDays);
}

/** NaN, which no comparison lets through, for a day or time that does not exist. */
function msUntil(day: string, time: string, now: number): number {
  if (!isDay(day) || !readClock(time, "strict")) return Number.NaN;
  return Date.parse(`${day}T${time}:00+05:00`) - now;
}

export function isFutureBooking(day: string, time: string, now = Date.now()): boolean {
  return msUntil(day, time, now) > 0;
}

export function isPickupTime(day: string, time: string, now = Date.now(), leastMinutes = PICKUP_MIN_MINUTES): boolean {
  const left = msUntil(day, time, now);
  return left >= leastMinutes * MINUTE_MS && left <= PICKUP_MAX_MINUTES * MINUTE_MS;
}
