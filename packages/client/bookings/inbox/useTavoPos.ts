/*
 * Decides in two steps: known features without an available till mean no, and otherwise the till
 * summary answers. The summary is asked for only where the person manages the venue and has the
 * till right.
 */
import { useQuery } from "@tanstack/react-query";
import { getTillSummary } from "../../core/b2b/tillClient";
import { venueKey } from "../../core/cache/venueKey";
import { useB2BFeatures } from "../../vorodaze/gate/useB2BFeatures";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";

/** Whether the venue's own Tavo till gets the catalogue pre-orders. Null while nobody here can know. */
export function useTavoPos(venue: VorodazeVenue): boolean | null {
  const { managerId, place, token, tillAvailable, managesVenue, can } = venue;
  const { features } = useB2BFeatures(token);
  const { data } = useQuery({
    queryKey: [...venueKey(managerId, "till", place.id), "summary"],
    queryFn: ({ signal }) => getTillSummary(place.id, token, signal),
    enabled: tillAvailable && managesVenue && can("till"),
    staleTime: 60_000,
    retry: false,
  });
  if (features && !tillAvailable) return false;
  // Settings with 0 devices give false; without a loaded summary the answer stays null.
  return data ? Boolean(data.settings) && data.devices > 0 : null;
}
