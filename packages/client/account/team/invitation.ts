import type { TeamBranch, TeamInviteBody } from "../../core/api/team";
import type { GivenRole } from "./givenRoles";

export type InvitationDraft = { name: string; email: string; role: GivenRole; branches: string[] };

/** The person most often invited is a hostess of the venue on the screen. */
export function newInvitation(branches: readonly TeamBranch[], placeId: string): InvitationDraft {
  const branch = branches.find(({ id }) => id === placeId) ?? branches[0];
  return { name: "", email: "", role: "hostess", branches: branch ? [branch.id] : [] };
}

/** What is sent; null while something is missing. The fields keep what was typed. */
export function invitationBody({ name, email, role, branches }: InvitationDraft): TeamInviteBody | null {
  const body = { name: name.trim(), email: email.trim().toLowerCase(), venue_role: role, place_ids: branches };
  const complete = body.name !== "" && /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(body.email) && branches.length > 0;
  return complete ? body : null;
}
