import type { QueryClient, QueryKey, UseQueryResult } from "@tanstack/react-query";

/**
 * An edit goes on from the answer at hand, though a later read has failed: the version that the save sends tells
 * whether that answer still holds. It stays as old as it is, so the page reads again when it is opened next.
 */
export function forgetFailedRead<T>(client: QueryClient, queryKey: QueryKey, read: UseQueryResult<T>): void {
  const { data, isError, dataUpdatedAt } = read;
  if (!isError || data === undefined) return;
  client.setQueryData(queryKey, data, { updatedAt: dataUpdatedAt });
  void client.invalidateQueries({ queryKey, refetchType: "none" });
}
