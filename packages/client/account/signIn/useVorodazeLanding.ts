import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { useB2BFeatures } from "../../vorodaze/gate/useB2BFeatures";
import { landingOf } from "./landingOf";

/** The first page of the signed-in account; null while it cannot be known yet. */
export function useVorodazeLanding(): ReturnType<typeof landingOf> | null {
  const isHydrated = useAdminAuthStore((state) => state.isHydrated);
  const token = useAdminAuthStore((state) => state.token);
  const admin = useAdminAuthStore((state) => state.admin);
  const { features, settled } = useB2BFeatures(token);
  return isHydrated && token && admin && settled ? landingOf(features, admin) : null;
}
