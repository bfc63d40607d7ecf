import type { ManageSession } from "../../core/api/console";
import { onModeActivity } from "../manageRequest";

/** A timer stands still while the computer sleeps, so the clock is looked at often. */
const LOOK_MS = 1000;
const GRACE_MS = 50;

/** Calls `close` at the session's hard end, or after its idle time without a call. Gives the way to stop watching. */
export function watchDeadline(session: ManageSession, close: () => void): () => void {
  let lastActivity = Date.now();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const rest = () => Math.min(Date.parse(session.expires_at), lastActivity + session.idle_seconds * 1000) - Date.now();
  const check = () => {
    // A session without a readable end closes too.
    if (rest() > 0) timer = setTimeout(check, Math.min(rest() + GRACE_MS, LOOK_MS));
    else close();
  };
  onModeActivity(() => {
    // The first call after a sleep comes too late to keep the mode open.
    if (rest() > 0) lastActivity = Date.now();
  });
  check();
  return () => {
    clearTimeout(timer);
    onModeActivity(null);
  };
}
