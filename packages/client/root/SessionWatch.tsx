import { focusManager, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { whenSignedOut } from "../core/b2b/accountRequest";
import { readRefusedAgain } from "../core/cache/readRefusedAgain";
import { statusOf } from "../core/http/failure";
import { useAdminAuthStore } from "../core/session/adminAuthStore";

/** Keeps the open pages in step with a session that ends, changes or comes back under them. */
export function SessionWatch() {
  const client = useQueryClient();
  const token = useAdminAuthStore((state) => state.token);

  // Whoever comes back may have another role by now. The phone hears of it with each new token.
  useEffect(() => {
    let away = false;
    return focusManager.subscribe((here) => {
      const { usesAppSession, recheck } = useAdminAuthStore.getState();
      if (here && away && !usesAppSession) recheck();
      away = !here;
    });
  }, []);

  // The venue gate shows an ended session on every page, also on one that reads nothing itself.
  useEffect(() => {
    whenSignedOut(() => {
      const queryKey = ["b2b", useAdminAuthStore.getState().admin?.id, "places"];
      const predicate = ({ state }: { state: { error: unknown } }) => statusOf(state.error) !== 401;
      client.refetchQueries({ queryKey, type: "active", predicate }, { cancelRefetch: false });
    });
    return () => whenSignedOut(() => {});
  }, [client]);

  useEffect(() => {
    if (token) readRefusedAgain(client);
  }, [client, token]);

  return null;
}
