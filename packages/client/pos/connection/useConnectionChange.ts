import { useQueryClient } from "@tanstack/react-query";
import { deletePosConnection, savePosConnection } from "../../bookings/pos/posClient";
import type { PosConnection, PosConnectionPayload } from "../../core/api/pos";
import { factReads } from "../../core/cache/facts";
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

/** Dropped, not only marked stale: a table made from the old answer would lack its POS link for good. */
const MISLEADING_READS = [
  posKeys.cataloguePos,
  posKeys.tableNames,
  posKeys.dispatchOptions,
  posKeys.orderSettings,
  menuEditorKey,
];

/**
 * Saves or removes the connection. The keys stay in the running request alone, which goes on when its page is left; of
 * its result the other pages then learn only that there is something to read.
 */
export function useConnectionChange({ placeId, managerId }: Scope, { onDone, onFailure }: Outcomes) {
  const client = useQueryClient();
  const queryKey = posKeys.connection(managerId, placeId);
  const leaveSignal = useLeaveSignal();
  const left = () => leaveSignal()?.aborted === true;

  const tellPages = () => {
    for (const keyOf of MISLEADING_READS) client.resetQueries({ queryKey: keyOf(managerId, placeId) });
    // This page has its answer. Without one a read would most likely fail too, and take the form away.
    const refetchType = left() ? "active" : "none";
    for (const read of factReads(managerId, placeId, "pos")) {
      client.invalidateQueries({ queryKey: read, refetchType });
    }
  };

  return useWrite<ConnectionChange, PosConnection>({
    offline: "now",
    call: async (change) => {
      // Before its answer comes, the change may be made and other pages opened.
      tellPages();
      await client.cancelQueries({ queryKey });
      if (change.action === "save") return savePosConnection(placeId, currentToken(), change.body);
      await deletePosConnection(placeId, currentToken());
      const before = client.getQueryData<PosConnection>(queryKey);
      return { place_id: placeId, configured: false, worker_enabled: before?.worker_enabled ?? false };
    },
    onSuccess: async (connection, { action }) => {
      tellPages();
      if (left()) return;
      await putAnswer(client, queryKey, connection);
      onDone(action);
    },
    onError: (failure, { action }) => {
      if (!isRefusal(failure)) tellPages();
      onFailure(failure, action);
    },
  });
}
