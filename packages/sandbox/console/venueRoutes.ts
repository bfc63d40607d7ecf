// The decisions are the venue areas' own: what is decided here shows in the cabinet at once.

import type {
  ManageCampaign,
  ManageClaimApproval,
  ManageContentDetail,
  ManageContentLine,
  ManagePlaceManager,
} from "../../client/core/api/console";
import { endSessionsOf } from "../account/sessions";
import { issueLink, statusOf } from "../account/teamArea";
import type { Route, SignedInCall } from "../area";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { flag, nullable, record, text } from "../read";
import { type Campaign, campaignsOf, decideCampaign } from "../venue/campaigns/campaigns";
import { approveClaim, rejectClaim } from "../venue/claims/claims";
import { publishRequest, rejectRequest } from "../venue/content/decisions";
import { contentDetail, contentLine } from "../venue/content/requestDetail";
import { requestOf } from "../venue/content/requests";
import type { Account } from "../world";
import { checkConfirmed, inGroup, placeNamed } from "./inConsole";

/**
 * Each group has its own level in the open mode, so a person may decide on campaigns and yet only
 * read claims.
 */
const content = inGroup("content");
const campaigns = inGroup("campaigns");
const managers = inGroup("managers");
const claims = inGroup("claims");

/**
 * A content rejection must say why, whereas the notes on a claim's rejection may be null.
 */
const readNote = record({ note: text(1000, 1) });
const readRejection = record({ admin_notes: nullable(text()) });
/**
 * The three values together are both the confirmed payload and the input of `approveClaim`.
 */
const readApproval = record({
  admin_notes: nullable(text()),
  attach_existing_manager: flag,
  place_id: nullable(text()),
});

/**
 * Swaps the place's id for its name and leaves out `expires_at`; a campaign whose place is missing
 * gives 404.
 */
function campaignView(call: SignedInCall, { place_id, expires_at, ...campaign }: Campaign): ManageCampaign {
  return { ...campaign, place_name: placeNamed(call, place_id).name };
}

/**
 * Shared by the three campaign decisions. It asks for no passkey itself, so the route that sets
 * "running" must check the confirmation first.
 */
const decide = (call: SignedInCall, state: "running" | "declined" | "stopped") =>
  campaignView(call, decideCampaign(call.world, call.param("campaignId"), state));

function managersOf(call: SignedInCall): Account[] {
  // Looks the place up first, so an unknown place gives 404 and not an empty list.
  const { id } = placeNamed(call, call.param("placeId"));
  // A manager may hold several places, so the same account can appear in the lists of more than
  // one.
  return call.world.accounts.filter(({ role, place_ids }) => role === "venue_manager" && place_ids.includes(id));
}

function managerView({ world }: SignedInCall, manager: Account): ManagePlaceManager {
  const { id, name, email, invitation } = manager;
  // Worked out once, so that the status and the expiry below agree.
  const status = statusOf(world, manager);
  // The expiry is shown only while the status is "invited"; an invitation still stored on an
  // account with another status gives null.
  return {
    id,
    name,
    email,
    status,
    invite_expires_at: status === "invited" && invitation ? instant(invitation.ends) : null,
  };
}

function confirmedManager(call: SignedInCall, action: "manager_invite" | "manager_remove"): Account {
  // The target joins both ids, so an answer for "p1/m7" does not serve for "p2/m7". The action is
  // part of the purpose too, which keeps an invitation's answer from removing anyone.
  checkConfirmed(call, action, `${call.param("placeId")}/${call.param("managerId")}`, {});
  // Searches this place's managers only, so a manager of another place counts as not found.
  const manager = managersOf(call).find(({ id }) => id === call.param("managerId"));
  if (!manager) throw new Refusal(404, "MANAGER_NOT_FOUND", "No such manager at this venue.");
  return manager;
}

/**
 * The lists differ in their defaults. Content requests show the submitted ones unless "all" is
 * asked for, campaigns need a `state` or "all" to show anything, and claims match the given
 * `status` exactly, with no "all". Reversing the content requests is harmless to the stored list,
 * as `filter` and `map` have made a new one.
 */
export const venueRoutes: Route[] = [
  content.read("/content-requests", ({ world, query }) => ({
    items: world.content.requests
      .filter(({ status }) => query.get("status") === "all" || status === "submitted")
      .map((request): ManageContentLine => contentLine(world, request))
      .reverse(),
  })),
  content.read(
    "/content-requests/:requestId",
    ({ world, param }): ManageContentDetail => contentDetail(world, requestOf(world, param("requestId"))),
  ),
  content.low("/content-requests/:requestId/reject", ({ world, param, body }) =>
    rejectRequest(world, param("requestId"), readNote(body).note),
  ),
  content.high("/content-requests/:requestId/publish", (call) => {
    // The request's id is the whole of what is confirmed; the payload is empty, and the passkey's
    // answer must match that.
    checkConfirmed(call, "content_publish", call.param("requestId"), {});
    publishRequest(call.world, call.param("requestId"));
  }),

  campaigns.read("/campaigns", (call) => ({
    items: campaignsOf(call.world)
      .filter(({ state }) => [state, "all"].includes(call.query.get("state") ?? ""))
      .map((campaign) => campaignView(call, campaign)),
  })),
  campaigns.low("/campaigns/:campaignId/decline", (call) => decide(call, "declined")),
  campaigns.low("/campaigns/:campaignId/stop", (call) => decide(call, "stopped")),
  campaigns.high("/campaigns/:campaignId/activate", (call) => {
    // Of the three decisions only this one is confirmed; declining and stopping take the low level
    // alone.
    checkConfirmed(call, "campaign_activate", call.param("campaignId"), {});
    return decide(call, "running");
  }),

  managers.read("/places/:placeId/managers", (call) => ({
    items: managersOf(call).map((manager) => managerView(call, manager)),
  })),
  managers.high("/places/:placeId/managers/:managerId/invite", (call) => {
    const manager = confirmedManager(call, "manager_invite");
    // Only the name and the invitation go out, not the whole account, which also holds the
    // password.
    return { manager: { name: manager.name }, invite: issueLink(call, manager).invite };
  }),
  managers.high("/places/:placeId/managers/:managerId/remove", (call) => {
    const manager = confirmedManager(call, "manager_remove");
    // Takes away this place alone: a manager with "p1" and "p2" who is removed from "p1" keeps
    // "p2", and the account stays.
    manager.place_ids = manager.place_ids.filter((id) => id !== call.param("placeId"));
    // Runs even when the manager has other places left, so they have to sign in again there too.
    endSessionsOf(call.world, manager.id);
  }),

  claims.read("/claims", ({ world, query }) => ({
    items: world.claims.filter(({ status }) => status === query.get("status")),
  })),
  claims.low("/claims/:claimId/reject", ({ world, param, body }) =>
    rejectClaim(world, param("claimId"), readRejection(body).admin_notes),
  ),
  claims.high("/claims/:claimId/approve", (call): ManageClaimApproval => {
    // Read before the confirmation because it is part of it: changing the notes, the flag or the
    // place after the passkey's answer gives 409.
    const approval = readApproval(call.body);
    checkConfirmed(call, "claim_approve", call.param("claimId"), approval);
    return approveClaim(call.world, call.param("claimId"), approval, call.origin);
  }),
];
