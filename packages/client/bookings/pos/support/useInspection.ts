/*
 * Keeps one cache entry filled in two ways: a query reads the latest comparison every ten seconds,
 * and a check asks for a new one and puts its answer in the same place. The two must not overlap,
 * so a check first cancels a read under way, and polling rests while it runs.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useRef } from "react";
import type { PosInspection } from "../../../core/api/pos";
import { useAdminAuthStore } from "../../../core/session/adminAuthStore";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import { getPosInspection, inspectPosOrder } from "../posClient";
import { readFailed } from "./readFailed";

const POLL_MS = 10_000;

export type InspectedOperation = {
  placeId: string;
  bookingId: string;
  operationId: string;
  managerId: string;
  token: string;
};

/** The latest comparison of an order with the outside POS, and the way to ask for a new one. */
export function useInspection({ placeId, bookingId, operationId, managerId, token }: InspectedOperation) {
  const client = useQueryClient();
  const key = ["b2b", managerId, "pos-inspection", placeId, bookingId, operationId];
  // Holds the controller of the latest check. The cleanup below looks it up only on unmount, so it
  // aborts the check running at that time.
  const running = useRef<AbortController | null>(null);
  useEffect(() => () => running.current?.abort(), []);

  const check = useWrite<void, PosInspection>({
    call: async () => {
      // An aborted controller stays aborted, so each check needs a new one.
      running.current = new AbortController();
      const { signal } = running.current;
      // A read that began earlier could otherwise land after the check and put an older comparison
      // over its answer.
      await client.cancelQueries({ queryKey: key, exact: true });
      // The token may have been renewed since the card was drawn.
      return inspectPosOrder(placeId, bookingId, operationId, useAdminAuthStore.getState().token, signal);
    },
    offline: "now",
    onSuccess: async (answer) => {
      // Once the card is gone, a late answer is not written to the cache.
      if (!running.current?.signal.aborted) await putAnswer(client, key, answer);
    },
  });

  const inspection = useQuery({
    queryKey: key,
    queryFn: ({ signal }) => getPosInspection(placeId, bookingId, operationId, token, signal),
    refetchInterval: check.pending ? false : POLL_MS,
    retry: false,
    gcTime: 0,
  });
  // Stays true while a failed first read is repeated, so the card keeps showing the failure
  // instead of going back to loading.
  const unread = readFailed(inspection);
  const failed = unread || check.error !== null;

  return {
    loading: inspection.isPending && !unread,
    reading: inspection.isFetching,
    checking: check.pending,
    failed,
    canCheck: unread ? null : (inspection.data?.can_check ?? null),
    report: check.pending || failed ? null : (inspection.data?.report ?? null),
    check: () => check.send(),
    reload: () => {
      // An error of the check also counts as `failed`, so it is cleared before reading again.
      check.reset();
      inspection.refetch();
    },
  };
}
