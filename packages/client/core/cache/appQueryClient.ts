import { type InvalidateOptions, type InvalidateQueryFilters, QueryClient } from "@tanstack/react-query";
import { statusOf } from "../http/failure";

/** An answer below 500 would come again; anything else may pass. */
export function shouldRetryQuery(failureCount: number, error: unknown): boolean {
  return failureCount < 2 && (statusOf(error) ?? 500) >= 500;
}

class AppQueryClient extends QueryClient {
  /** The library lets a list's first read run on, and takes its answer from before the write for the newest. */
  override invalidateQueries(filters?: InvalidateQueryFilters, options?: InvalidateOptions): Promise<void> {
    if (filters?.refetchType !== "none") {
      for (const query of this.getQueryCache().findAll({ ...filters, fetchStatus: "fetching" })) {
        if (query.state.data === undefined) query.cancel({ revert: true });
      }
    }
    return super.invalidateQueries(filters, options);
  }
}

export const createAppQueryClient = (): QueryClient =>
  new AppQueryClient({
    defaultOptions: {
      queries: { retry: shouldRetryQuery, staleTime: 30_000, gcTime: 600_000, refetchOnWindowFocus: false },
      mutations: { retry: false },
    },
  });
