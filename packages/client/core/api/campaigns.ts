/*
 * Shapes for ordering a place's promotion and reading back its progress. The counts are shared by
 * the place's own view and the console's list.
 */
import type { Instant } from "./common";

export type CampaignSurface = "group" | "solo";
/**
 * Each plan is tied to its own limit, so "beacon_max" with 2000 impressions does not compile.
 */
export type CampaignRequest = (
  | { plan: "lift_basic"; duration_days: 30; impressions_limit: 2000 }
  | { plan: "beacon_max"; duration_days: 30; impressions_limit: 5000 }
) & { surfaces?: CampaignSurface[] }; // only with the flag solo_promotions
export type CampaignCounts = {
  state: "requested" | "running" | "declined" | "ended" | "limit_reached" | "stopped";
  surfaces: CampaignSurface[];
  placements_limit: number;
  placements_counted: number;
  placements_group: number;
  placements_solo: number;
  placements_unmeasured: number;
  views_group_v1: number;
  views_solo_v1: number;
  views_group_v2: number;
  views_solo_v2: number; // v1 the earlier measure, v2 the strict one
};
export type PlaceCampaign = CampaignCounts & { requested_at?: Instant | null; expires_at?: Instant | null };
