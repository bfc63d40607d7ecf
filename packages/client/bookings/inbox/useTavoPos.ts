import { useQuery } from "@tanstack/react-query";
import { getTillSummary } from "../../core/b2b/tillClient";
import { venueKey } from "../../core/cache/venueKey";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";

/** Whether the venue has set up its own Tavo till, which then gets the catalogue pre-orders. */
export function useTavoPos({ managerId, place, token, tillAvailable, managesVenue, can }: VorodazeVenue): boolean {
  const { data } = useQuery({
    queryKey: [...venueKey(managerId, "till", place.id), "summary"],
    queryFn: ({ signal }) => getTillSummary(place.id, token, signal),
    enabled: tillAvailable && managesVenue && can("till"),
    staleTime: 60_000,
    retry: false,
  });
  return Boolean(data?.settings) && (data?.devices ?? 0) > 0;
}
