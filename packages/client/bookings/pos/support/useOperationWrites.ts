/*
 * Sends a recorded outcome or a recheck for an operation, and keeps the latest write, its progress
 * and its error in a card draft under the booking's id. When a call fails, the operations are read
 * again; if they show that the write took effect, they serve as its answer. Otherwise the error is
 * kept and later compared with the `operations` passed in, to decide what the panel reports as
 * failed.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { PosOperations, PosResolutionRequest } from "../../../core/api/pos";
import { factReads } from "../../../core/cache/facts";
import { useAdminAuthStore } from "../../../core/session/adminAuthStore";
import { putAnswer } from "../../../core/write/putAnswer";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import { type BookingWriteState, NOT_SENT } from "../../card/useBookingWrite";
import { draftArea, useCardDraft } from "../../card/useCardDraft";
import { isFinalRefusal } from "../../changedBooking";
import { recheckPosOperation, resolvePosOperation } from "../posClient";
import { posOperationsKey } from "./posOperationsKey";

/** An outcome recorded by hand; without a record the outside POS is asked once more. */
type OperationWrite = { operationId: string; record?: PosResolutionRequest };

/** After a lost answer the operations tell whether the write got through. */
function isDone({ operationId, record }: OperationWrite, { items }: PosOperations): boolean {
  const operation = items.find(({ id }) => id === operationId);
  // An operation that is no longer listed proves nothing, so the failure stands.
  if (!operation) return false;
  const { resolution, can_recheck } = operation;
  // A record has to match in both outcome and note, because a colleague may have recorded
  // something else. A recheck counts as done once the operation can't be rechecked.
  return record ? resolution?.outcome === record.outcome && resolution.note === record.note : !can_recheck;
}

const sentWrite = draftArea<BookingWriteState<OperationWrite>>(NOT_SENT);

/** The panel's writes, of which one runs at a time. */
export function useOperationWrites(
  managerId: string,
  placeId: string,
  bookingId: string,
  operations: PosOperations | undefined,
) {
  const client = useQueryClient();
  const [{ body: last, sending: pending, error }, change] = useCardDraft(sentWrite, bookingId);
  const queryKey = posOperationsKey(managerId, placeId, bookingId);

  const { send } = useWrite<OperationWrite, PosOperations>({
    offline: "now",
    call: (write) => {
      // The write is stored before the call, so the panel can tell at once which one is running
      // and later which one failed.
      change({ body: write, sending: true, error: null });
      const { operationId, record } = write;
      const { token } = useAdminAuthStore.getState();
      const sent = record
        ? resolvePosOperation(placeId, bookingId, operationId, token, record)
        : recheckPosOperation(placeId, bookingId, operationId, token);
      return sent.catch(async (failure) => {
        // Waiting here lets an active query finish reading, so that the next line sees the new
        // operations and not those from before the write.
        await client.invalidateQueries({ queryKey });
        const now = client.getQueryData<PosOperations>(queryKey);
        // A final refusal is passed on even if the operations match, since the match then can't
        // come from this write.
        if (now && !isFinalRefusal(failure) && isDone(write, now)) return now;
        throw failure;
      });
    },
    onSuccess: async (answer) => {
      await putAnswer(client, queryKey, answer);
      // The answer is already in the cache, so the state is cleared without waiting for these
      // reads.
      client.invalidateQueries({ queryKey });
      readAgain(client, factReads(managerId, placeId, "bookings"));
      change(NOT_SENT);
    },
    // `body` is left alone, because `failed` below needs the write that the error belongs to.
    onError: (failure) => change({ sending: false, error: failure }),
  });

  // An error that is not a final refusal disappears as soon as newer operations show the write as
  // done. Until there are operations to compare with, it stands.
  const failed =
    error !== null && last !== null && (isFinalRefusal(error) || !(operations && isDone(last, operations)));
  // Whether the last write has a record decides which flags it sets: with one it is a save,
  // without one a recheck.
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
