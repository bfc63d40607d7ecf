import {
  type QueryClient,
  type QueryKey,
  queryOptions,
  type UseQueryOptions,
  useQuery,
  useQueryClient,
} from "@tanstack/react-query";
import { createContext, use, useEffect } from "react";
import { type Fact, factReads } from "../../core/cache/facts";
import { getTillSummary } from "./client";
import type { TillSetupContext } from "./context";
import { tillKeys } from "./tillKeys";

type Venue = Pick<TillSetupContext, "managerId" | "placeId" | "token">;
type Read<T> = (placeId: string, token: string, signal: AbortSignal) => Promise<T>;
type Options<T> = Pick<UseQueryOptions<T>, "enabled" | "refetchInterval" | "refetchOnMount">;

export const keysOf = ({ managerId, placeId }: Venue) => tillKeys(managerId, placeId);

/** All reads, of other pages too, that show what a write of these facts changes. */
export const shownBy = ({ managerId, placeId }: Venue, ...facts: Fact[]) => factReads(managerId, placeId, ...facts);

/** Visited tabs stay mounted. What has changed while one was hidden is read when it is chosen again. */
export const TabShown = createContext(true);

/** A read of the till with its key, which knows what may be put into the cache. It is never repeated by itself. */
export const tillQuery = <T>({ placeId, token }: Venue, queryKey: QueryKey, read: Read<T>) =>
  queryOptions({ queryKey, queryFn: ({ signal }) => read(placeId, token, signal), retry: false });

export type TillQuery<T> = ReturnType<typeof tillQuery<T>>;

/** A poll goes on behind another tab. */
export function useTillQuery<T>(query: TillQuery<T>, options: Options<T> = {}) {
  const shown = use(TabShown);
  const { enabled = true, refetchInterval } = options;
  return useQuery({ ...query, ...options, enabled: enabled && (shown || refetchInterval !== undefined) });
}

export const useTillRead = <T>(ctx: Venue, queryKey: QueryKey, read: Read<T>, options?: Options<T>) =>
  useTillQuery(tillQuery(ctx, queryKey, read), options);

export const summaryQuery = (ctx: Venue) => tillQuery(ctx, keysOf(ctx).summary, getTillSummary);

/** All tabs share one answer, however old: it changes by a save or by "Refresh". */
export const useTillSummary = (ctx: Venue) => useTillQuery(summaryQuery(ctx), { refetchOnMount: false });

/**
 * What the till shows also changes elsewhere: by a publication of the menu, or by a transfer or a shared record of
 * another place. So whatever a visit has read is read again at the next one.
 */
export function useFreshVisits({ managerId, placeId }: Venue): void {
  const client = useQueryClient();
  useEffect(
    () => () => void client.invalidateQueries({ queryKey: tillKeys(managerId, placeId).all, refetchType: "none" }),
    [client, managerId, placeId],
  );
}

/**
 * Puts a write's answer into the cached list or record. A read that was running or due starts anew: it would bring
 * back the older state, and without it a write of unknown outcome would stay unseen.
 */
export function changeCached<T>(
  client: QueryClient,
  { queryKey }: Pick<TillQuery<T>, "queryKey">,
  change: (cached: T) => NoInfer<T>,
): void {
  const state = client.getQueryState(queryKey);
  if (!state) return;
  client.setQueryData<T>(queryKey, (cached) => cached && change(cached));
  if (state.data === undefined) client.resetQueries({ queryKey, exact: true });
  else if (state.isInvalidated || state.fetchStatus !== "idle") client.invalidateQueries({ queryKey, exact: true });
}
