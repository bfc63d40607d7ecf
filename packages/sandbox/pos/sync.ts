/*
 * Derives a connection's status from the time since it was saved, without a timer;
 * catchUpConnections then stores the effects of a finished load.
 */
import type { PosConnection } from "../../client/core/api/pos";
import type { World } from "../world";
import { UNSUPPORTED } from "./outsidePos";
import type { StoredConnection } from "./record";

const STEP_MS = 3_000;

export function syncStatus({ held, enabled, saved_at }: StoredConnection, now: number): PosConnection["status"] {
  if (held) return held.status;
  if (!enabled) return "disabled";
  // Saved at 10000, it is queued up to 12999, syncing from 13000 and ready from 16000.
  if (now < saved_at + STEP_MS) return "queued";
  return now < saved_at + 2 * STEP_MS ? "syncing" : "ready";
}

/** From its first loaded menu on, a POS takes orders. */
export function catchUpConnections(world: World) {
  const now = world.clock();
  for (const [placeId, stored] of world.pos.connections) {
    const pos = world.bookings.venues[placeId]?.pos;
    if (!pos || pos.ready || syncStatus(stored, now) !== "ready") continue;
    pos.ready = true;
    // Takes the moment at which the load ended, not that of this call, unless a held status made
    // it ready sooner.
    stored.last_success_at = Math.min(now, stored.saved_at + 2 * STEP_MS);
    if (!stored.held) stored.excluded_count = UNSUPPORTED.length;
  }
}
