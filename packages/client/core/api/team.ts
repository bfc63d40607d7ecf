import type { Instant } from "./common";
import type { VenueRole } from "./session";

export type TeamMember = {
  id: string;
  name: string;
  email: string;
  venue_role: VenueRole;
  place_ids: string[];
  me: boolean;
  status: "invited" | "invite_expired" | "active" | "disabled";
  invite_expires_at?: Instant | null; // with "invited"
};
export type TeamBranch = { id: string; name: string; branch_title?: string | null };
export type TeamView = { members: TeamMember[]; branches: TeamBranch[] }; // the whole team of the account, its owner included
export type TeamInviteBody = {
  name: string;
  email: string;
  venue_role: "manager" | "hostess" | "accountant";
  place_ids: string[];
};
export type TeamMemberChange = { venue_role: "manager" | "hostess"; place_ids: string[] };
export type InviteLink = { url: string; expires_at: Instant }; // shown once; no read gives it again
export type IssuedInvite = { member: TeamMember; invite: InviteLink };
