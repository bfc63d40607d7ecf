import { pageWaits } from "../../core/write/connection";
import { useLeaveGuard } from "./useLeaveGuard";

/** For a step within the page that closes a form: asks only while a pressed write waits, which would go with it. */
export function useWaitGuard(): (go: () => void) => void {
  const leaveGuard = useLeaveGuard();
  return (go) => (pageWaits() ? leaveGuard(go) : go());
}
