import { router } from "expo-router";
import { useAdminAuthStore } from "../core/session/adminAuthStore";
import { useLeaveGuard } from "./useLeaveGuard";
import { useLeaveStayed } from "./useLeaveStayed";

/** Signs out through the leave guard. When the session could not be ended, the page and its edits stay guarded. */
export function useSignOut(): () => void {
  const leaveGuard = useLeaveGuard();
  const leaveStayed = useLeaveStayed();
  const logout = useAdminAuthStore((state) => state.logout);

  const leave = async () => {
    const signedOut = await logout().catch(() => false);
    if (signedOut) router.replace("/login");
    else leaveStayed();
  };
  return () => leaveGuard(() => void leave());
}
