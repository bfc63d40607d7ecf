import type { ManageSession } from "../../core/api/console";
import { onModeActivity } from "../manageRequest";

const LONGEST_TIMER_MS = 2_000_000_000;
const GRACE_MS = 50;

/** Calls `close` at the session's hard end, or after its idle time without a call. Gives the way to stop watching. */
export function watchDeadline(session: ManageSession, close: () => void): () => void {
  let lastActivity = Date.now();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    const rest = Math.min(Date.parse(session.expires_at), lastActivity + session.idle_seconds * 1000) - Date.now();
    // A session without a readable end closes too.
    if (rest > 0) timer = setTimeout(check, Math.min(rest + GRACE_MS, LONGEST_TIMER_MS));
    else close();
  };
  onModeActivity(() => {
    lastActivity = Date.now();
  });
  check();
  return () => {
    clearTimeout(timer);
    onModeActivity(null);
  };
}
