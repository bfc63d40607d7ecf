import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { PosOperations, PosResolutionRequest } from "../../../core/api/pos";
import { useAdminAuthStore } from "../../../core/session/adminAuthStore";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import { recheckPosOperation, resolvePosOperation } from "../posClient";
import { posOperationsKey } from "./posOperationsKey";

/** An outcome recorded by hand; without a record the outside POS is asked once more. */
type OperationWrite = { operationId: string; record?: PosResolutionRequest };

/** After a lost answer the operations tell whether the write got through. */
function isDone({ operationId, record }: OperationWrite, { items }: PosOperations): boolean {
  const operation = items.find(({ id }) => id === operationId);
  if (!operation) return false;
  const { resolution, can_recheck } = operation;
  return record ? resolution?.outcome === record.outcome && resolution.note === record.note : !can_recheck;
}

/** The panel's writes, of which one runs at a time. */
export function useOperationWrites(
  managerId: string,
  placeId: string,
  bookingId: string,
  operations: PosOperations | undefined,
) {
  const client = useQueryClient();
  const [last, setLast] = useState<OperationWrite | null>(null);
  const queryKey = posOperationsKey(managerId, placeId, bookingId);

  const { send, pending, error } = useWrite<OperationWrite, PosOperations>({
    offline: "now",
    call: async (write) => {
      setLast(write);
      const { operationId, record } = write;
      const { token } = useAdminAuthStore.getState();
      try {
        return await (record
          ? resolvePosOperation(placeId, bookingId, operationId, token, record)
          : recheckPosOperation(placeId, bookingId, operationId, token));
      } catch (failure) {
        await client.invalidateQueries({ queryKey });
        const now = client.getQueryData<PosOperations>(queryKey);
        if (now && isDone(write, now)) return now;
        throw failure;
      }
    },
    onSuccess: async (answer) => {
      await putAnswer(client, queryKey, answer);
      client.invalidateQueries({ queryKey });
      client.invalidateQueries({ queryKey: ["b2b", managerId, "bookings", placeId] });
    },
  });

  const failed = error !== null && last !== null && !(operations && isDone(last, operations));
  return {
    busy: pending,
    rechecking: pending && !last?.record,
    savingId: pending && last?.record ? last.operationId : null,
    recheckFailed: failed && !last.record,
    saveFailed: failed && last.record !== undefined,
    recheck: (operationId: string) => send({ operationId }),
    save: (operationId: string, record: PosResolutionRequest) => send({ operationId, record }),
  };
}
