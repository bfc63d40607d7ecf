import { type QueryKey, useInfiniteQuery } from "@tanstack/react-query";
import { use } from "react";
import { TabShown } from "./useTillRead";

type Page<T> = { rows: T[] | null | undefined; next: string | null | undefined };

/** A list that the till gives a page at a time. Renewing its key reads all loaded pages again. */
export function usePagedRead<T>(queryKey: QueryKey, read: (before: string, signal: AbortSignal) => Promise<Page<T>>) {
  const { data, error, hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage, refetch } =
    useInfiniteQuery({
      queryKey,
      queryFn: ({ pageParam, signal }) => read(pageParam, signal),
      initialPageParam: "",
      getNextPageParam: (page) => page.next || null,
      retry: false,
      enabled: use(TabShown),
    });
  return {
    data: data?.pages.flatMap((page) => page.rows ?? []),
    error: isFetchNextPageError ? null : error,
    refetch,
    /** Null after the last page. */
    more: hasNextPage
      ? {
          load: () => fetchNextPage({ cancelRefetch: false }),
          loading: isFetchingNextPage,
          error: isFetchNextPageError && !isFetchingNextPage ? error : null,
        }
      : null,
  };
}
