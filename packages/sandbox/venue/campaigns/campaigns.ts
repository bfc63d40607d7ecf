import { randomUUID } from "node:crypto";
import type { CampaignCounts, CampaignRequest, CampaignSurface } from "../../../client/core/api/campaigns";
import type { Instant, Uuid } from "../../../client/core/api/common";
import { DAY, HOUR } from "../../almaty";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { found } from "../../refusals";
import type { World } from "../../world";

export type Campaign = CampaignCounts & {
  id: Uuid;
  place_id: Uuid;
  plan: CampaignRequest["plan"];
  duration_days: number;
  requested_at: Instant;
  expires_at: Instant | null;
};

const PLAN_LIMITS = { lift_basic: 2000, beacon_max: 5000 };
const DURATION_DAYS = 30;
const PLACEMENTS_AN_HOUR = 3;

export const isOpen = ({ state }: Campaign) => state === "requested" || state === "running";

export function newCampaign(
  place_id: string,
  plan: Campaign["plan"],
  surfaces: CampaignSurface[],
  at: number,
): Campaign {
  return {
    id: randomUUID(),
    place_id,
    plan,
    surfaces,
    state: "requested",
    duration_days: DURATION_DAYS,
    requested_at: instant(at),
    expires_at: null,
    placements_limit: PLAN_LIMITS[plan],
    placements_counted: 0,
    placements_group: 0,
    placements_solo: 0,
    placements_unmeasured: 0,
    views_group_v1: 0,
    views_solo_v1: 0,
    views_group_v2: 0,
    views_solo_v2: 0,
  };
}

/** A running campaign collects placements by the hour until its limit or its end. */
function catchUp(campaign: Campaign, now: number) {
  if (campaign.state !== "running" || !campaign.expires_at) return;
  const ends = Date.parse(campaign.expires_at);
  const hours = (Math.min(now, ends) - ends + campaign.duration_days * DAY) / HOUR;
  const counted = Math.min(Math.floor(hours * PLACEMENTS_AN_HOUR), campaign.placements_limit);
  place(campaign, counted);
  if (counted === campaign.placements_limit) campaign.state = "limit_reached";
  else if (now >= ends) campaign.state = "ended";
}

function place(campaign: Campaign, counted: number) {
  const soloShare = campaign.surfaces.includes("solo") ? 1 / campaign.surfaces.length : 0;
  const solo = Math.floor(counted * soloShare);
  campaign.placements_counted = counted;
  campaign.placements_solo = solo;
  campaign.placements_group = counted - solo;
  campaign.views_solo_v2 = Math.floor(solo * 0.7);
  campaign.views_group_v2 = Math.floor((counted - solo) * 2.4);
}

/** All campaigns as they stand now, newest first. */
export function campaignsOf(world: World): Campaign[] {
  for (const campaign of world.campaigns) catchUp(campaign, world.clock());
  return world.campaigns;
}

/** The staff's decision: a request is switched on or declined, a running campaign is brought to its end. */
export function decideCampaign(
  world: World,
  campaignId: string,
  state: Exclude<Campaign["state"], "requested">,
): Campaign {
  const campaign = found(campaignsOf(world), campaignId, "campaign");
  const from = state === "running" || state === "declined" ? "requested" : "running";
  if (campaign.state !== from) throw new Refusal(409, "CAMPAIGN_STATE", `The campaign is not ${from}.`);
  campaign.state = state;
  if (state === "limit_reached") place(campaign, campaign.placements_limit);
  if (state === "running") campaign.expires_at = instant(world.clock() + campaign.duration_days * DAY);
  return campaign;
}
