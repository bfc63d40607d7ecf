import { QueryClient } from "@tanstack/react-query";
import { statusOf } from "../http/failure";

/** An answer below 500 would come again; anything else may pass. */
export function shouldRetryQuery(failureCount: number, error: unknown): boolean {
  return failureCount < 2 && (statusOf(error) ?? 500) >= 500;
}

export const createAppQueryClient = (): QueryClient =>
  new QueryClient({
    defaultOptions: {
      queries: { retry: shouldRetryQuery, staleTime: 30_000, gcTime: 600_000, refetchOnWindowFocus: false },
      mutations: { retry: false },
    },
  });
