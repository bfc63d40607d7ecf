/*
 * Defines the packages and surfaces a venue can pick, and turns the picked choice into the request
 * and its idempotency key.
 */
import type { CampaignRequest, CampaignSurface } from "../../core/api/campaigns";
import type { IdempotencyMemo } from "../../core/write/idempotencyMemo";

export const PACKAGES = [
  { name: "Lift Basic", terms: { plan: "lift_basic", duration_days: 30, impressions_limit: 2000 } },
  { name: "Beacon Max", terms: { plan: "beacon_max", duration_days: 30, impressions_limit: 5000 } },
] as const;

export const SURFACES: readonly CampaignSurface[] = ["group", "solo"];

export type CampaignChoice = { terms: (typeof PACKAGES)[number]["terms"]; surfaces: CampaignSurface[] };

export const FIRST_CHOICE: CampaignChoice = { terms: PACKAGES[0].terms, surfaces: ["group"] };

/**
 * Keeps a surface when exactly one of "chosen" and "pressed" holds. With ["solo"] chosen, pressing
 * "group" gives ["group", "solo"], in `SURFACES` order whatever the order of presses; pressing the
 * sole choice gives an empty list.
 */
export function toggleSurface(chosen: readonly CampaignSurface[], pressed: CampaignSurface): CampaignSurface[] {
  return SURFACES.filter((surface) => chosen.includes(surface) !== (surface === pressed));
}

/**
 * Without `solo` the surfaces are left out of the request altogether.
 */
export function campaignRequest({ terms, surfaces }: CampaignChoice, solo: boolean): CampaignRequest {
  return solo ? { ...terms, surfaces } : terms;
}

/** The same key for the same value until the memory is emptied. */
export function requestKeyFor(memory: IdempotencyMemo, value: object): string {
  // Property and list order count in this text.
  return memory.take(JSON.stringify(value));
}
