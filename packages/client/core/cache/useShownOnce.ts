import { type QueryClient, type QueryKey, skipToken, useQuery, useQueryClient } from "@tanstack/react-query";

/**
 * What the backend shows only once outlives its page here, but not its account. It is never read from the backend and
 * never stored on the device. `renewable`: who reloads the page gets another one.
 */
export function useShownOnce<T>(queryKey: QueryKey, renewable = false): [T | null, (value: T | null) => void] {
  const client = useQueryClient();
  const { data } = useQuery<T | null>({
    queryKey,
    queryFn: skipToken,
    initialData: null,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    meta: { lostOnReload: !renewable },
  });
  return [data ?? null, (value) => client.setQueryData<T | null>(queryKey, value)];
}

export const holdsShownOnce = (client: QueryClient): boolean =>
  client.getQueryCache().findAll({ predicate: ({ meta, state }) => Boolean(meta?.lostOnReload && state.data) }).length >
  0;
