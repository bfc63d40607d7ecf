/*
 * Lets an owner list, invite, change and switch off the members of a team, who are accounts in
 * `world.accounts` with the same `team`. A new member has no password and is inactive until the
 * link written by `issueLink` is accepted in the sign-in area. Handlers run their checks before
 * they write, and answer with `memberView`. A member's status is not stored: `statusOf` derives it
 * from the password, the active flag and the invitation.
 */
import { randomUUID } from "node:crypto";
import type { IssuedInvite, TeamMember, TeamView } from "../../client/core/api/team";
import { type Area, keyed, type Method, type SignedInCall, signedIn } from "../area";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { listOf, oneOf, record, text } from "../read";
import type { Account, World } from "../world";
import { accountOf, endSessionsOf, secret } from "./sessions";

/**
 * Two days, 172,800,000 ms.
 */
export const INVITATION_MS = 2 * 24 * 3600_000;

const readInvite = record({
  name: text(120, 1),
  email: text(254, 3),
  venue_role: oneOf("manager", "hostess", "accountant"),
  place_ids: listOf(text()),
});
/**
 * No accountant here, and `change` refuses a member who is one: that role is given by invitation
 * only.
 */
const readChange = record({ venue_role: oneOf("manager", "hostess"), place_ids: listOf(text()) });
const readMemberId = record({ member_id: text() });

/**
 * The order of the tests decides. An active member stays "active" while a new link is open.
 * Otherwise no invitation means "disabled", and one that ends at 1000 gives "invited" at 999 and
 * "invite_expired" at 1000.
 */
export function statusOf(world: World, { is_active, password, invitation }: Account): TeamMember["status"] {
  if (is_active && password !== null) return "active";
  if (!invitation) return "disabled";
  return invitation.ends > world.clock() ? "invited" : "invite_expired";
}

/**
 * `me` compares the objects themselves, so both accounts must come from `world.accounts`, not be
 * copies. The expiry is shown only while the status is "invited", hence it is null for an active
 * member with a new link.
 */
function memberView(world: World, member: Account, asking: Account): TeamMember {
  const { id, name, email, venue_role, place_ids, invitation } = member;
  const status = statusOf(world, member);
  return {
    id,
    name,
    email,
    venue_role,
    place_ids,
    status,
    me: member === asking,
    invite_expires_at: status === "invited" && invitation ? instant(invitation.ends) : null,
  };
}

/**
 * Members are listed whatever their status or venues, the owner included; the branches are only
 * those of the asking account.
 */
function teamView({ world, account }: SignedInCall): TeamView {
  return {
    members: world.accounts.filter(({ team }) => team === account.team).map((each) => memberView(world, each, account)),
    branches: world.places
      .filter(({ id }) => account.place_ids.includes(id))
      .map(({ id, name, branch_title }) => ({ id, name, branch_title })),
  };
}

/** A member whom the owner may change: one of the team, and no owner. */
function memberOf({ world, account, param }: SignedInCall): Account {
  // A member of another team gets the same 404 as an unknown id.
  const member = world.accounts.find(({ id, team }) => id === param("memberId") && team === account.team);
  if (!member) throw new Refusal(404, "MANAGER_NOT_FOUND", "No such member.");
  if (member.venue_role === "owner") throw new Refusal(403, "FORBIDDEN", "An owner's access stays as it is.");
  return member;
}

/**
 * The empty list needs its own test, because `every` is true for it. With venues a and b, an owner
 * may give [a], but neither [] nor [a, c].
 */
function checkPlaces(owner: Account, placeIds: string[]) {
  if (placeIds.length === 0 || !placeIds.every((id) => owner.place_ids.includes(id))) {
    throw new Refusal(422, "VALIDATION_ERROR", "Choose among your venues.", [{ location: ["body", "place_ids"] }]);
  }
}

/**
 * One shared venue is enough to clash: an accountant of [a, b] blocks [b, c]. An expired
 * invitation still holds the venue; only disabling frees it. `invited` leaves out the member whose
 * link is being renewed, who would otherwise block himself.
 */
function checkAccountant(world: World, placeIds: string[], invited?: Account) {
  const taken = world.accounts.some(
    (each) =>
      each !== invited &&
      each.venue_role === "accountant" &&
      statusOf(world, each) !== "disabled" &&
      each.place_ids.some((id) => placeIds.includes(id)),
  );
  if (taken) throw new Refusal(409, "TEAM_ACCOUNTANT_TAKEN", "The venue has an accountant already.");
}

/**
 * Overwrites the earlier invitation, so only the newest token works. The token stands after `#`, a
 * part of the address that browsers do not send to the server when they load the page.
 */
export function issueLink({ world, account, origin }: SignedInCall, member: Account): IssuedInvite {
  const invitation = { token: secret(), ends: world.clock() + INVITATION_MS };
  member.invitation = invitation;
  return {
    member: memberView(world, member, account),
    invite: { url: `${origin}/invite#token=${invitation.token}`, expires_at: instant(invitation.ends) },
  };
}

function invite(call: SignedInCall): IssuedInvite {
  const { world, account, body } = call;
  const { name, email, venue_role, place_ids } = readInvite(body);
  // Asks only for an @ with something on both sides and no spaces: "a@b" passes.
  if (!/^\S+@\S+$/.test(email)) {
    throw new Refusal(422, "VALIDATION_ERROR", "This is no e-mail address.", [{ location: ["body", "email"] }]);
  }
  checkPlaces(account, place_ids);
  if (venue_role === "accountant") checkAccountant(world, place_ids);
  // Looks through all teams and disabled members too, since sign-in finds an account by its
  // address alone.
  if (world.accounts.some((each) => each.email === email.toLowerCase())) {
    throw new Refusal(409, "TEAM_EMAIL_TAKEN", "This e-mail address has an account.");
  }
  const member: Account = {
    id: randomUUID(),
    name,
    email: email.toLowerCase(),
    password: null,
    is_active: false,
    role: "venue_manager",
    venue_role,
    place_ids,
    team: account.team,
    invitation: null,
    two_factor: { on: false, setup: null, backup_codes: [] },
  };
  // Added only after all the checks, so a refused invitation leaves no account behind.
  world.accounts.push(member);
  return issueLink(call, member);
}

function reissue(call: SignedInCall): IssuedInvite {
  const member = memberOf(call);
  // A disabled accountant no longer holds the venue, so another may have been invited since; a new
  // link has to ask again.
  if (member.venue_role === "accountant") checkAccountant(call.world, member.place_ids, member);
  return issueLink(call, member);
}

function change(call: SignedInCall): TeamMember {
  const { world, account, body } = call;
  const { venue_role, place_ids } = readChange(body);
  const member = memberOf(call);
  if (member.venue_role === "accountant") throw new Refusal(422, "VALIDATION_ERROR", "An accountant stays one.");
  checkPlaces(account, place_ids);
  Object.assign(member, { venue_role, place_ids });
  return memberView(world, member, account);
}

function disable(call: SignedInCall): TeamMember {
  const { world, account } = call;
  const member = memberOf(call);
  // Both must go: with the invitation left, the status would read "invited" and the link would
  // still let the member in. The password and venues are kept.
  Object.assign(member, { is_active: false, invitation: null });
  endSessionsOf(world, member.id);
  return memberView(world, member, account);
}

/** The service's staff have the owner's rights, but no team. */
const owners = (method: Method, path: string, handle: (call: SignedInCall) => unknown) =>
  signedIn(method, `/api/v1/b2b/team${path}`, "owner", (call) => {
    if (call.account.role !== "venue_manager") throw new Refusal(403, "FORBIDDEN", "Only the owner changes the team.");
    return handle(call);
  });

export const teamArea: Area = {
  routes: [
    owners("GET", "", teamView),
    keyed(owners("POST", "/invites", invite)),
    keyed(owners("POST", "/:memberId/invite", reissue)),
    owners("PATCH", "/:memberId", change),
    owners("POST", "/:memberId/disable", disable),
  ],
  acts: {
    invitation: (world, body) => {
      const { invitation } = accountOf(world, readMemberId(body).member_id);
      if (!invitation) throw new Refusal(409, "INVITE_INVALID", "This member has no open invitation.");
      // The token stays on the account, so accepting the link now answers INVITE_EXPIRED and not
      // INVITE_INVALID.
      invitation.ends = world.clock();
    },
  },
};
