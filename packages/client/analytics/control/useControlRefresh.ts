import { useQueryClient } from "@tanstack/react-query";
import { analyticsKeys } from "../kit/analyticsClient";
import type { AnalyticsFrame } from "../kit/frame";
import { controlKeys } from "./controlClient";

/** Renews all of Control's answers, and the day summary, in which Home shows the findings. */
export function useControlRefresh({ venue: { managerId, place } }: AnalyticsFrame) {
  const client = useQueryClient();
  const keys = [controlKeys.all(managerId, place.id), analyticsKeys.today(managerId, place.id)];
  return () => Promise.all(keys.map((queryKey) => client.invalidateQueries({ queryKey })));
}
