/*
 * Applies to the bookings what has fallen due by now, through recordChange with the clock as
 * origin. Connections are brought up to date first, before the operations of the bookings.
 */
import { catchUpConnections } from "../pos/sync";
import type { World } from "../world";
import { catchUpOperations } from "./posOperations";
import { recordChange } from "./stored";
import { overdueDispute, removeMark } from "./visits";

const ITSELF = { by: "clock", request_id: null, sent: null };

/** What time alone has changed since the last call: nobody waits for a timer, so tests can turn the clock. */
export function catchUp(world: World) {
  const now = world.clock();
  catchUpConnections(world);
  for (const stored of world.bookings.bookings) {
    const { card, answer_until } = stored;
    // The deadline itself counts as passed. The new status makes this test fail on the next call,
    // so a booking expires once.
    if (card.status === "pending" && answer_until !== null && answer_until <= now) {
      recordChange(world, stored, "expired", ITSELF, () => {
        card.status = "rejected";
        card.status_reason = "pending_expired";
      });
    }
    if (stored.operations.length > 0) {
      recordChange(world, stored, "pos", ITSELF, () => catchUpOperations(stored, now));
    }
    const mark = overdueDispute(stored, now);
    if (mark) {
      // A mark set by the restaurant falls for want of an answer, one from another source for want
      // of a written confirmation.
      const reason = mark.source === "restaurant" ? "no_answer" : "no_written_confirmation";
      recordChange(world, stored, "dispute unanswered", ITSELF, () => removeMark(stored, mark, reason, now));
    }
  }
}
