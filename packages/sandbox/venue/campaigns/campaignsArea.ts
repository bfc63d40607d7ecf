import type { PlaceCampaign } from "../../../client/core/api/campaigns";
import { type Area, inPlace, keyed, type PlaceCall } from "../../area";
import { Refusal } from "../../Refusal";
import { listOf, oneOf, optional, record, text, whole } from "../../read";
import type { World } from "../../world";
import { campaignsOf, decideCampaign, isOpen, newCampaign } from "./campaigns";

const readRequest = record({
  plan: oneOf("lift_basic", "beacon_max"),
  duration_days: oneOf(30),
  impressions_limit: whole(),
  surfaces: optional(listOf(oneOf("group", "solo"), 2)),
});
const readAct = record({
  place_id: text(),
  state: oneOf("requested", "running", "declined", "ended", "limit_reached", "stopped"),
});

const campaignsAt = (world: World, placeId: string) =>
  campaignsOf(world).filter(({ place_id }) => place_id === placeId);

function request({ world, place, body }: PlaceCall) {
  const { plan, impressions_limit, surfaces = ["group"] } = readRequest(body);
  const campaign = newCampaign(place.id, plan, surfaces, world.clock());
  if (
    impressions_limit !== campaign.placements_limit ||
    surfaces.length === 0 ||
    (surfaces.includes("solo") && !world.features.solo_promotions)
  ) {
    throw new Refusal(422, "VALIDATION_ERROR", "No such package is offered.");
  }
  if (campaignsAt(world, place.id).some(isOpen))
    throw new Refusal(409, "CAMPAIGN_ALREADY_OPEN", "The venue has an open campaign.");
  world.campaigns.unshift(campaign);
}

/** Leads the venue's open campaign, or a new one, to the state by the staff's own steps. */
function putCampaign(world: World, body: unknown) {
  const { place_id, state } = readAct(body);
  let campaign = campaignsAt(world, place_id).find(isOpen);
  if (!campaign) {
    campaign = newCampaign(place_id, "lift_basic", ["group"], world.clock());
    world.campaigns.unshift(campaign);
  }
  if (state === "requested") return campaign;
  if (campaign.state === "requested" && state !== "declined") decideCampaign(world, campaign.id, "running");
  return campaign.state === state ? campaign : decideCampaign(world, campaign.id, state);
}

export const campaignsArea: Area = {
  routes: [
    inPlace("GET", "/campaigns", "owner", ({ world, place }): PlaceCampaign[] => campaignsAt(world, place.id)),
    keyed(inPlace("POST", "/campaigns", "owner", request)),
  ],
  acts: { campaign: putCampaign },
};
