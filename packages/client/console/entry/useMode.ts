/*
 * Joins three sources into one mode: the status query, the query that restores a session, and the
 * user's own actions. Their results are dispatched to modeReducer, which decides what counts;
 * effects then start the deadline watch or clean the cache.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useReducer } from "react";
import type { ManageSession, ManageStatus } from "../../core/api/console";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { ONLY_WHEN_ASKED } from "../lists/useManageRead";
import { getManageStatus, restoreMode } from "../manageClient";
import { manageKey, useLiveWith } from "../manageContext";
import { headOf, modeReducer, UNOPENED } from "./modeReducer";
import { watchDeadline } from "./watchDeadline";

/** Where the console of this account stands, kept in step with the backend's status, the cache and the clock. */
export function useMode(adminId: string, token: string) {
  const client = useQueryClient();
  const stillMine = useLiveWith(() => useAdminAuthStore.getState().admin?.id === adminId);
  const [{ session, ended, notice }, dispatch] = useReducer(modeReducer, UNOPENED);
  const statusKey = manageKey(adminId, "status");
  const sessionKey = manageKey(adminId, "session");

  const status = useQuery({ queryKey: statusKey, queryFn: () => getManageStatus(token), ...ONLY_WHEN_ASKED });
  // After an end nothing is restored, even while the cached status still names a session.
  const restores = Boolean(status.data?.session) && !ended;
  const restored = useQuery({
    queryKey: sessionKey,
    queryFn: () => restoreMode(token),
    enabled: restores,
    staleTime: Number.POSITIVE_INFINITY,
    ...ONLY_WHEN_ASKED,
  });

  // Effects run in the order they are declared, so when both results are at hand the restored
  // session is in place before the status is compared with it.
  useEffect(() => {
    if (restored.data) dispatch({ type: "restored", session: restored.data });
  }, [restored.data]);
  useEffect(() => {
    if (status.data) dispatch({ type: "status", session: status.data.session });
  }, [status.data]);
  // The returned function stops the watch when the session changes or the component goes.
  useEffect(() => (session ? watchDeadline(session, () => dispatch({ type: "closed" })) : undefined), [session]);
  useEffect(() => {
    if (!ended) return;
    const queryKey = manageKey(adminId, "status");
    // The account's other cached reads belong to the ended mode. The status stays, since the
    // screen still draws from it; its session is cleared at once and the backend is then asked
    // again.
    client.removeQueries({ queryKey: manageKey(adminId), predicate: (query) => query.queryKey[2] !== "status" });
    client.setQueryData<ManageStatus>(queryKey, (old) => old && { ...old, session: null });
    client.invalidateQueries({ queryKey });
  }, [ended, client, adminId]);

  const readStatus = () => void client.invalidateQueries({ queryKey: statusKey });
  return {
    status,
    session,
    notice,
    restoring: restores && !restored.isError,
    stillMine,
    readStatus,
    closed: () => dispatch({ type: "closed" }),
    left: () => dispatch({ type: "left" }),
    keyAdded: (name: string) => {
      dispatch({ type: "keyAdded", name });
      readStatus();
    },
    // The cached status gets the head of the new session, because the older one would not match it
    // and would close the mode. Filling the session key gives the restore query its data. The
    // status is then read afresh.
    opened: (fresh: ManageSession) => {
      dispatch({ type: "opened", session: fresh });
      client.setQueryData(sessionKey, fresh);
      client.setQueryData<ManageStatus>(statusKey, (old) => old && { ...old, session: headOf(fresh) });
      readStatus();
    },
  };
}
