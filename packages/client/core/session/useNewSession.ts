import { useEffect, useEffectEvent } from "react";
import { useAdminAuthStore } from "./adminAuthStore";

/** Runs `then` whenever a session has begun or been renewed: a kept "Sign in again" is out of date by then. */
export function useNewSession(then: () => void): void {
  const token = useAdminAuthStore((state) => state.token);
  const begun = useEffectEvent(then);
  useEffect(() => {
    if (token) begun();
  }, [token]);
}
