/*
 * Fetches the answer to a query through the query cache and, whenever one has a top match, puts
 * its text at the head of the recent list in that same cache.
 */
import { skipToken, useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { HUB_STALE_MS, RECENT_FINDS_MAX } from "../hubRules";
import { reportsKeys, searchReports } from "../reportsClient";

export const withRecent = (recent: string[], q: string): string[] =>
  [q, ...recent.filter((each) => each !== q)].slice(0, RECENT_FINDS_MAX);

/** The answer to a query, and the queries that found something before: kept in the account's cache, they go with it. */
export function useSearch({ managerId, place, token }: VorodazeVenue, q: string) {
  const client = useQueryClient();
  // Has no venue in it, so the manager's venues share one list.
  const recentKey = ["b2b", managerId, "recent-finds"];
  // skipToken means nothing is ever fetched: the list changes only through setQueryData, and the
  // infinite gcTime keeps it while no search is on screen.
  const { data: recent = [] } = useQuery<string[]>({
    queryKey: recentKey,
    queryFn: skipToken,
    gcTime: Number.POSITIVE_INFINITY,
  });
  const query = useQuery({
    queryKey: reportsKeys.search(managerId, place.id, q),
    queryFn: ({ signal }) => searchReports(place.id, token, q, signal),
    enabled: q !== "",
    retry: false,
    staleTime: HUB_STALE_MS,
  });
  // Prefers the text the server says it searched for over the text typed.
  const fruitful = query.data?.top ? (query.data.q ?? q) : null;
  const remember = useEffectEvent((text: string) => client.setQueryData(recentKey, withRecent(recent, text)));
  // Runs when the text changes, so refreshing the same answer doesn't write the list again.
  useEffect(() => {
    if (fruitful) remember(fruitful);
  }, [fruitful]);
  return { query, recent };
}
