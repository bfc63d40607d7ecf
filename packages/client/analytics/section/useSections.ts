import { focusManager, useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import type { AnalyticsSections } from "../../core/api/reports/analytics";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { analyticsKeys, getAnalyticsSections } from "../kit/analyticsClient";
import { dayRanOut } from "./dayRanOut";

const LOOK_EVERY_MS = 10_000;

/** Which tabs the venue has, and the server's day. When that day is over, the venue's reports are read again. */
export function useSections({ managerId, place, token }: VorodazeVenue) {
  const client = useQueryClient();
  const placeId = place.id;

  useEffect(() => {
    const look = () => {
      const state = client.getQueryState<AnalyticsSections>(analyticsKeys.sections(managerId, placeId));
      if (!state || !focusManager.isFocused() || !dayRanOut(state, Date.now())) return;
      void client.invalidateQueries({ queryKey: analyticsKeys.place(managerId, placeId) });
    };
    // One timer set for midnight would oversleep it together with the tablet.
    const timer = setInterval(look, LOOK_EVERY_MS);
    const unsubscribe = focusManager.subscribe(look);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [client, managerId, placeId]);

  return useQuery({
    queryKey: analyticsKeys.sections(managerId, placeId),
    queryFn: ({ signal }) => getAnalyticsSections(placeId, token, signal),
    retry: false,
    staleTime: 60_000,
  });
}
