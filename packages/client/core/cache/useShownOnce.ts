import { type QueryKey, skipToken, useQuery, useQueryClient } from "@tanstack/react-query";

/**
 * What the backend shows only once outlives its page here, but not its account. It is never read from the backend and
 * never stored on the device.
 */
export function useShownOnce<T>(queryKey: QueryKey): [T | null, (value: T | null) => void] {
  const client = useQueryClient();
  const { data } = useQuery<T | null>({
    queryKey,
    queryFn: skipToken,
    initialData: null,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return [data ?? null, (value) => client.setQueryData<T | null>(queryKey, value)];
}
