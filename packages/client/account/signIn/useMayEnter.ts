import { useAdminAuthStore } from "../../core/session/adminAuthStore";

/** Whether an active account is signed in; null while the session is being checked. */
export function useMayEnter(): boolean | null {
  return useAdminAuthStore(({ isHydrated, token, admin }) => (isHydrated ? Boolean(token && admin?.is_active) : null));
}
