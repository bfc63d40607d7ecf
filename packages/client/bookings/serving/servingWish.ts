import type { Instant } from "../../core/api/common";
import { formatServingTime } from "../../core/time/almaty";

const DAY_MINUTES = 24 * 60;

function minutesOf(clock: string): number {
  const [hours, minutes] = clock.split(":");
  return hours && minutes ? Number(hours) * 60 + Number(minutes) : Number.NaN;
}

/** How long after the booked time the guest wishes to be served; null without a wish. Only the clock times count. */
export function servingWishMinutes(wish: Instant | null, bookingTime: string): number | null {
  const wished = formatServingTime(wish, "ru").split(", ")[1] ?? "";
  const minutes = minutesOf(wished) - minutesOf(bookingTime);
  return Number.isNaN(minutes) ? null : (minutes + DAY_MINUTES) % DAY_MINUTES;
}
