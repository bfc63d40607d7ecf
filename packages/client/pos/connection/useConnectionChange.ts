import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { deletePosConnection, savePosConnection } from "../../bookings/pos/posClient";
import type { PosConnection, PosConnectionPayload } from "../../core/api/pos";
import { useDoubt } from "../../core/cache/useDoubt";
import { isRefusal } from "../../core/write/outcome";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import { posKeys } from "../posKeys";
import { currentToken, type Scope } from "../scope";

export type ConnectionChange = { action: "save"; body: PosConnectionPayload } | { action: "remove" };

type Outcomes = {
  onDone: (action: ConnectionChange["action"]) => void;
  onFailure: (failure: unknown, action: ConnectionChange["action"]) => void;
};

const DEPENDENT_KEYS = [posKeys.cataloguePos, posKeys.tableNames, posKeys.dispatchOptions, posKeys.orderSettings];

/**
 * Saves or removes the connection. The keys stay in the running request alone. It runs on when the page is left:
 * cutting it off would not stop the backend, only hide the moment from which the other pages' answers are old.
 */
export function useConnectionChange({ placeId, managerId }: Scope, { onDone, onFailure }: Outcomes) {
  const client = useQueryClient();
  const queryKey = posKeys.connection(managerId, placeId);
  const { doubt } = useDoubt(queryKey);

  // Dropped, not only marked stale: a table made from the old answer would lack its POS link for good.
  const dropDependents = () => {
    for (const keyOf of DEPENDENT_KEYS) void client.resetQueries({ queryKey: keyOf(managerId, placeId) });
  };

  const write = useWrite<ConnectionChange, PosConnection>({
    offline: "now",
    call: async (change) => {
      await client.cancelQueries({ queryKey });
      if (change.action === "save") return savePosConnection(placeId, currentToken(), change.body);
      await deletePosConnection(placeId, currentToken());
      const before = client.getQueryData<PosConnection>(queryKey);
      return { place_id: placeId, configured: false, worker_enabled: before?.worker_enabled ?? false };
    },
    onSuccess: async (connection, { action }) => {
      dropDependents();
      await putAnswer(client, queryKey, connection);
      onDone(action);
    },
    onError: (failure, { action }) => {
      if (!isRefusal(failure)) {
        dropDependents();
        void doubt();
      }
      onFailure(failure, action);
    },
  });

  // The backend may have stored it long before its answer comes.
  const leave = useEffectEvent(() => {
    if (!write.pending) return;
    dropDependents();
    void doubt();
  });
  useEffect(() => () => leave(), []);

  return write;
}
