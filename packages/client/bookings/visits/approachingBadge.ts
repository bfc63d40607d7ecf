/*
 * Gives the short "nearly there" text for a confirmed booking and null otherwise. Unlike the line
 * from `signalLines`, it disappears once the status changes.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { almatyTime } from "./almatyTime";
import { visitSignalsCopy } from "./visitCopy";

export function approachingBadge(
  { status, guest_signals }: Pick<VorodazeBooking, "status" | "guest_signals">,
  locale: Locale,
): string | null {
  const at = guest_signals?.approaching_at;
  return at && status === "confirmed" ? visitSignalsCopy[locale].vorodaze.approaching(almatyTime(at)) : null;
}
