/*
 * Wraps the query library's hooks for the console, taking the tokens from the manage context and
 * putting the account's id into the cache key, so accounts don't share answers. Callers' keys must
 * name whatever else changes the answer, such as filters.
 */
import { useInfiniteQuery, useQuery } from "@tanstack/react-query";
import { manageKey, useManage } from "../manageContext";

/** Every read keeps the mode open on the backend, so none goes out unasked. */
export const ONLY_WHEN_ASKED = { retry: false, refetchOnReconnect: false, meta: { onlyWhenAsked: true } } as const;

export function useManageRead<T>(key: string[], read: (token: string, csrf: string) => Promise<T>) {
  const { adminId, token, csrf } = useManage();
  return useQuery({ queryKey: manageKey(adminId, ...key), queryFn: () => read(token, csrf), ...ONLY_WHEN_ASKED });
}

export function useManagePages<T>(
  key: string[],
  read: (token: string, csrf: string, cursor: string | null) => Promise<T>,
  nextOf: (page: T) => string | null | undefined,
) {
  const { adminId, token, csrf } = useManage();
  return useInfiniteQuery({
    queryKey: manageKey(adminId, ...key),
    // The first page has an empty parameter, sent as a null cursor.
    queryFn: ({ pageParam }) => read(token, csrf, pageParam || null),
    initialPageParam: "",
    // A missing, null or empty cursor ends the paging.
    getNextPageParam: (page) => nextOf(page) || null,
    ...ONLY_WHEN_ASKED,
  });
}
