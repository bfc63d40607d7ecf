/*
 * Sorts a guest's signals into one main line and a list of smaller notes, in display order.
 * Takeaway bookings and bookings without signals give an empty result.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import { almatyTime } from "./almatyTime";
import type { VisitSignalTexts } from "./visitCopy";

type SignalLines = { approaching: string | null; notes: string[] };

/** What the guest let the venue know; "nearly there" outweighs the answer to the reminder. */
export function signalLines(
  { kind, status, guest_signals: signals }: Pick<VorodazeBooking, "kind" | "status" | "guest_signals">,
  copy: VisitSignalTexts,
): SignalLines {
  if (!signals || kind === "takeaway") return { approaching: null, notes: [] };
  const { approaching_at: approachingAt, kitchen_started_at: kitchenAt, reminder } = signals;
  const confirmed = status === "confirmed";
  const kitchen = kitchenAt ? [copy.kitchen(almatyTime(kitchenAt))] : [];
  if (approachingAt) {
    // The risk note is only for a confirmed booking whose kitchen hasn't started. With a tap at
    // 19:20 and a kitchen start at 19:25, the notes hold just the kitchen line.
    const risk = confirmed && !kitchenAt ? [copy.risk] : [];
    return { approaching: copy.approaching(almatyTime(approachingAt)), notes: [...risk, ...kitchen] };
  }
  // "coming" is shown in any status, but a missing answer matters only while the booking is
  // confirmed.
  const answer = reminder === "coming" ? [copy.coming] : reminder === "no_answer" && confirmed ? [copy.noAnswer] : [];
  return { approaching: null, notes: [...answer, ...kitchen] };
}
