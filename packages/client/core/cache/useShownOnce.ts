import {
  type Query,
  type QueryClient,
  type QueryKey,
  skipToken,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";

const KEPT_MS = 600_000;

/**
 * What the backend shows only once outlives its page here for ten minutes, but not its account. It is never read from
 * the backend and never stored on the device. `renewable`: who reloads the page gets another one.
 */
export function useShownOnce<T>(queryKey: QueryKey, renewable = false): [T | null, (value: T | null) => void] {
  const client = useQueryClient();
  useState(() => client.removeQueries({ queryKey, predicate: isOver }));
  const { data } = useQuery<T | null>({
    queryKey,
    queryFn: skipToken,
    initialData: null,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: KEPT_MS,
    meta: { lostOnReload: !renewable },
  });
  const noteLeaving = useEffectEvent(() =>
    client.setQueryData<T | null>(queryKey, (held) => held, { updatedAt: Date.now() }),
  );
  useEffect(() => () => void noteLeaving(), []);
  return [data ?? null, (value) => client.setQueryData<T | null>(queryKey, value)];
}

/** The cache's own timer stands still while the phone sleeps. */
const isOver = (query: Query): boolean =>
  query.getObserversCount() === 0 && Date.now() - query.state.dataUpdatedAt >= KEPT_MS;

export const holdsShownOnce = (client: QueryClient): boolean =>
  client.getQueryCache().findAll({
    predicate: (query) => Boolean(query.meta?.lostOnReload && query.state.data) && !isOver(query),
  }).length > 0;
