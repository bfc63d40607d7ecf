/*
 * Searches for the current text and remembers the texts that had a top result. The list is stored
 * under the manager and not the place, so it is shared between the manager's venues.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useShownOnce } from "../../../core/cache/useShownOnce";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { HUB_STALE_MS, RECENT_FINDS_MAX } from "../hub/hubRules";
import { reportsKeys, searchReports } from "../hub/reportsClient";

/**
 * A repeated query moves to the front instead of standing twice: "b" added to ["a", "b"] gives
 * ["b", "a"].
 */
export const withRecent = (recent: string[], q: string): string[] =>
  [q, ...recent.filter((each) => each !== q)].slice(0, RECENT_FINDS_MAX);

/** The answer to a query, and the queries that found something before: kept in the account's cache, they go with it. */
export function useSearch({ managerId, place, token }: VorodazeVenue, q: string) {
  const [recent, keepRecent] = useShownOnce<string[]>(["b2b", managerId, "recent-finds"]);
  const query = useQuery({
    queryKey: reportsKeys.search(managerId, place.id, q),
    queryFn: ({ signal }) => searchReports(place.id, token, q, signal),
    enabled: q !== "",
    retry: false,
    staleTime: HUB_STALE_MS,
  });
  const fruitful = query.data?.top ? (query.data.q ?? q) : null;
  // Reads the latest list without being a dependency of the effect: withRecent returns a new array
  // each time, so depending on the list would start the effect again after each store.
  const remember = useEffectEvent((text: string) => keepRecent(withRecent(recent ?? [], text)));
  useEffect(() => {
    if (fruitful) remember(fruitful);
  }, [fruitful]);
  return { query, recent: recent ?? [] };
}
