/*
 * Fetches the venue's sections under a key of manager and venue, so neither shares an answer with
 * another; a failure surfaces at once, without retries.
 */
import { useQuery } from "@tanstack/react-query";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { analyticsKeys, getAnalyticsSections } from "../kit/analyticsClient";
import { useDayEnd } from "../kit/period/useDayEnd";

/** Which tabs the venue has, and the server's day. */
export function useSections(venue: VorodazeVenue) {
  const { managerId, place, token } = venue;
  useDayEnd(venue, "sections");
  return useQuery({
    queryKey: analyticsKeys.sections(managerId, place.id),
    // Passing the signal on lets the query cancel its request.
    queryFn: ({ signal }) => getAnalyticsSections(place.id, token, signal),
    retry: false,
    staleTime: 60_000,
  });
}
