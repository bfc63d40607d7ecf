import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { PosOperations, PosResolutionRequest } from "../../../core/api/pos";
import { useAdminAuthStore } from "../../../core/session/adminAuthStore";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import { recheckPosOperation, resolvePosOperation } from "../posClient";
import { posOperationsKey } from "./posOperationsKey";

type ManualRecord = { operationId: string; request: PosResolutionRequest };

/** The panel's writes, of which one runs at a time. */
export function useOperationWrites(managerId: string, placeId: string, bookingId: string) {
  const client = useQueryClient();
  const guard = useRef(false);
  const [savedId, setSavedId] = useState<string | null>(null);
  const token = () => useAdminAuthStore.getState().token;
  const operations = posOperationsKey(managerId, placeId, bookingId);

  const readOperations = () => void client.invalidateQueries({ queryKey: operations });
  const show = async (answer: PosOperations) => {
    await putAnswer(client, operations, answer);
    readOperations();
    client.invalidateQueries({ queryKey: ["b2b", managerId, "bookings", placeId] });
  };

  const recheck = useWrite<string, PosOperations>({
    call: (operationId) => recheckPosOperation(placeId, bookingId, operationId, token()),
    offline: "now",
    guard,
    onSuccess: show,
    onError: readOperations,
  });
  const resolve = useWrite<ManualRecord, PosOperations>({
    call: ({ operationId, request }) => resolvePosOperation(placeId, bookingId, operationId, token(), request),
    offline: "now",
    guard,
    onSuccess: show,
    onError: readOperations,
  });

  return {
    busy: recheck.pending || resolve.pending,
    rechecking: recheck.pending,
    recheckFailed: recheck.error !== null,
    recheck: recheck.send,
    savingId: resolve.pending ? savedId : null,
    saveFailed: resolve.error !== null,
    save: (record: ManualRecord) => {
      setSavedId(record.operationId);
      resolve.send(record);
    },
  };
}
