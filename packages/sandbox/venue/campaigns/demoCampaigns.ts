import { DAY } from "../../almaty";
import { demoId, placeId } from "../../demoPlaces";
import { instant } from "../../instant";
import { type Campaign, newCampaign } from "./campaigns";

/** The first venue has never had one. */
export function demoCampaigns(now: number): Campaign[] {
  const campaigns: Campaign[] = [
    newCampaign(placeId(4), "lift_basic", ["group"], now - DAY),
    {
      ...newCampaign(placeId(3), "beacon_max", ["group", "solo"], now - 13 * DAY),
      state: "running",
      expires_at: instant(now + 18 * DAY),
    },
    {
      ...newCampaign(placeId(2), "lift_basic", ["group"], now - 75 * DAY),
      state: "ended",
      expires_at: instant(now - 44 * DAY),
      placements_counted: 1642,
      placements_group: 1642,
      placements_unmeasured: 118,
      views_group_v1: 412,
      views_group_v2: 3305,
    },
  ];
  return campaigns.map((campaign, index) => ({ ...campaign, id: demoId("d4f60000", index + 1) }));
}
