import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { admits } from "../../core/session/admits";
import { PRODUCT } from "../../core/session/product";

/** Whether an account that this build admits is signed in; null while the session is being checked. */
export function useMayEnter(): boolean | null {
  return useAdminAuthStore(({ isHydrated, token, admin }) =>
    isHydrated ? Boolean(token && admin && admits(PRODUCT, admin)) : null,
  );
}
