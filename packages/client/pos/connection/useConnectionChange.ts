import { useQueryClient } from "@tanstack/react-query";
import { deletePosConnection, savePosConnection } from "../../bookings/pos/posClient";
import type { PosConnection, PosConnectionPayload } from "../../core/api/pos";
import { useDoubt } from "../../core/cache/useDoubt";
import { isRefusal } from "../../core/write/outcome";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import { menuEditorKey } from "../../venue/editors/editorClient";
import { posKeys } from "../posKeys";
import { currentToken, type Scope } from "../scope";
import { useLeaveSignal } from "../useLeaveSignal";

export type ConnectionChange = { action: "save"; body: PosConnectionPayload } | { action: "remove" };

type Outcomes = {
  onDone: (action: ConnectionChange["action"]) => void;
  onFailure: (failure: unknown, action: ConnectionChange["action"]) => void;
};

const DEPENDENT_KEYS = [
  posKeys.cataloguePos,
  posKeys.tableNames,
  posKeys.dispatchOptions,
  posKeys.orderSettings,
  menuEditorKey,
];

/** Saves or removes the connection. The keys stay in the running request alone. */
export function useConnectionChange({ placeId, managerId }: Scope, { onDone, onFailure }: Outcomes) {
  const client = useQueryClient();
  const queryKey = posKeys.connection(managerId, placeId);
  const leaveSignal = useLeaveSignal();
  const { doubt } = useDoubt(queryKey);

  // Dropped, not only marked stale: a table made from the old answer would lack its POS link for good.
  const dropDependents = () => {
    for (const keyOf of DEPENDENT_KEYS) void client.resetQueries({ queryKey: keyOf(managerId, placeId) });
  };

  return useWrite<ConnectionChange, PosConnection>({
    offline: "now",
    call: async (change) => {
      await client.cancelQueries({ queryKey });
      if (change.action === "save") return savePosConnection(placeId, currentToken(), change.body, leaveSignal());
      await deletePosConnection(placeId, currentToken(), leaveSignal());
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
}
