/*
 * Decides venue claims: an approval ties the applicant's account to a place, a rejection only
 * records the outcome. Both go through `pendingClaim`, so a claim can be decided once.
 * `approveClaim` runs its checks before it changes `world`, so a refusal leaves claims and
 * accounts as they were.
 */
import { randomUUID } from "node:crypto";
import type { ManageClaim } from "../../../client/core/api/console";
import { secret } from "../../account/sessions";
import { INVITATION_MS } from "../../account/teamArea";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { found } from "../../refusals";
import type { Account, World } from "../../world";

export type Claim = ManageClaim;

type Approval = { admin_notes: string | null; attach_existing_manager: boolean; place_id?: string | null };

function pendingClaim(world: World, claimId: string): Claim {
  const claim = found(world.claims, claimId, "claim");
  if (claim.status !== "pending") throw new Refusal(409, "CLAIM_STATE", "The claim has been decided.");
  return claim;
}

export function rejectClaim(world: World, claimId: string, adminNotes: string | null) {
  const claim = pendingClaim(world, claimId);
  claim.status = "rejected";
  claim.admin_notes = adminNotes;
}

/**
 * The address is lower-cased because `approveClaim` looks accounts up in that form. `place_ids`
 * starts empty, and `approveClaim` adds the venue.
 */
function invitedOwner(world: World, claim: Claim): Account {
  return {
    id: randomUUID(),
    name: claim.applicant_name,
    email: claim.applicant_email.toLowerCase(),
    password: null,
    is_active: false,
    role: "venue_manager",
    venue_role: "owner",
    place_ids: [],
    team: claim.id,
    invitation: { token: secret(), ends: world.clock() + INVITATION_MS },
    two_factor: { on: false, setup: null, backup_codes: [] },
  };
}

/** Gives the venue to the applicant's account, or to a new owner whose invitation link, on `origin`, is answered. */
export function approveClaim(world: World, claimId: string, approval: Approval, origin: string) {
  const claim = pendingClaim(world, claimId);
  // The claim's own venue wins; the approval's counts only when the claim has none, as with a
  // `new_place`.
  const placeId = claim.place_id ?? approval.place_id;
  if (!placeId) throw new Refusal(409, "CLAIM_PLACE_REQUIRED", "Choose the venue in the catalogue.");
  if (!world.places.some(({ id }) => id === placeId)) throw new Refusal(404, "NOT_FOUND", "No such venue.");
  const known = world.accounts.find(({ email }) => email === claim.applicant_email.toLowerCase());
  // Attaching a venue to an existing account needs the approver's explicit flag.
  if (known && !approval.attach_existing_manager)
    throw new Refusal(409, "CLAIM_ACCOUNT_EXISTS", "This e-mail address has an account.");

  const manager = known ?? invitedOwner(world, claim);
  if (!known) world.accounts.push(manager);
  // An account that already holds the venue doesn't get it twice.
  if (!manager.place_ids.includes(placeId)) manager.place_ids.push(placeId);
  claim.status = "approved";
  claim.place_id = placeId;
  claim.admin_notes = approval.admin_notes;
  // An account that existed before gets no link here, even if it still has an invitation of its
  // own.
  const invitation = known ? null : manager.invitation;
  // Browsers don't send the part after `#` to the server, so the token stays out of the page
  // request.
  return {
    applicant_name: claim.applicant_name,
    manager: { name: manager.name },
    manager_invite: invitation && {
      url: `${origin}/invite#token=${invitation.token}`,
      expires_at: instant(invitation.ends),
    },
  };
}
