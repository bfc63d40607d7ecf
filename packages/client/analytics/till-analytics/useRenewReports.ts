import { useQueryClient } from "@tanstack/react-query";
import { analyticsKeys } from "../kit/analyticsClient";
import type { AnalyticsFrame } from "../kit/frame";

/** After a quick action every figure of the venue may be another. */
export function useRenewReports({ venue }: AnalyticsFrame): () => void {
  const client = useQueryClient();
  return () => void client.invalidateQueries({ queryKey: analyticsKeys.place(venue.managerId, venue.place.id) });
}
