/*
 * Reads the tasks of a place and reads them again every minute while the query is enabled, which
 * takes both the caller's flag and managesHub.
 */
import { useQuery } from "@tanstack/react-query";
import type { AnalyticsFrame } from "../../kit/frame";
import { refused } from "../../kit/states/failures";
import { HUB_STALE_MS, managesHub } from "../hubRules";
import { getTasks, reportsKeys } from "../reportsClient";

const POLL_MS = 60_000;

export function useTasks({ venue }: AnalyticsFrame, enabled: boolean) {
  const { managerId, place, token } = venue;
  return useQuery({
    queryKey: reportsKeys.tasks(managerId, place.id),
    queryFn: ({ signal }) => getTasks(place.id, token, signal),
    enabled: enabled && managesHub(venue),
    retry: false,
    staleTime: HUB_STALE_MS,
    // A refused read ends the polling. After other failures it goes on, which matters because
    // retries are off.
    refetchInterval: ({ state }) => (refused(state.error) ? false : POLL_MS),
  });
}
