/*
 * Reads and saves the report settings of one place. Both hooks build the same cache key from the
 * manager and the place, so the answer to a save is handed to putAnswer under the key the settings
 * page reads from.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import type { ReportSettingsChange } from "../../../core/api/reports/reportsHub";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import type { AnalyticsFrame } from "../../kit/frame";
import { HUB_STALE_MS, managesHub } from "../hubRules";
import { getReportSettings, reportsKeys, saveReportSettings } from "../reportsClient";

export function useReportSettings({ venue }: AnalyticsFrame, on: boolean) {
  const { managerId, place, token } = venue;
  return useQuery({
    queryKey: reportsKeys.settings(managerId, place.id),
    // Passing the signal on lets React Query abort the request when nobody needs it any more.
    queryFn: ({ signal }) => getReportSettings(place.id, token, signal),
    enabled: on && managesHub(venue),
    retry: false,
    staleTime: HUB_STALE_MS,
  });
}

export function useSettingsWrite({ venue: { managerId, place, token } }: AnalyticsFrame) {
  const client = useQueryClient();
  const key = reportsKeys.settings(managerId, place.id);
  return useWrite({
    offline: "now",
    touches: [key],
    // The change holds just the fields to alter; the pins sheet, for one, sends only pins.
    call: (change: ReportSettingsChange) => saveReportSettings(place.id, token, change),
    onSuccess: (settings) => putAnswer(client, key, settings),
  });
}
