import { router } from "expo-router";
import { useState } from "react";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { forgetDrafts } from "../drafts/cabinetGuard";
import { useLeaveGuard } from "../drafts/useLeaveGuard";
import { useLeaveStayed } from "../drafts/useLeaveStayed";
import type { SignOut } from "../vorodazeVenue";

/** Signs out through the leave guard. When the session could not be ended, the page and its edits stay guarded. */
export function useSignOut(): SignOut {
  const leaveGuard = useLeaveGuard();
  const leaveStayed = useLeaveStayed();
  const logout = useAdminAuthStore((state) => state.logout);
  const [signingOut, setSigningOut] = useState(false);

  const leave = async () => {
    setSigningOut(true);
    const signedOut = await logout().catch(() => false);
    setSigningOut(false);
    if (!signedOut) return leaveStayed();
    forgetDrafts();
    router.replace("/login");
  };
  return { signOut: () => leaveGuard(() => void leave(), true), signingOut };
}
