import type { IssuedInvite, TeamInviteBody, TeamMember, TeamMemberChange, TeamView } from "../../core/api/team";
import { accountRequest } from "../../core/b2b/accountRequest";

const TEAM = "/api/v1/b2b/team";
const memberPath = (memberId: string) => `${TEAM}/${encodeURIComponent(memberId)}`;

export const teamKey = (accountId: string) => ["b2b", accountId, "team"] as const;
/** Not below `teamKey`: reading the team again must not touch the link that is shown once. */
export const teamLinkKey = (accountId: string) => ["b2b", accountId, "team-link"] as const;

export const getTeam = (token: string, signal?: AbortSignal): Promise<TeamView> =>
  accountRequest(token, TEAM, { signal });

export const inviteMember = (token: string, body: TeamInviteBody, idempotencyKey?: string): Promise<IssuedInvite> =>
  accountRequest(token, `${TEAM}/invites`, { method: "POST", body, idempotencyKey });

export const reissueMemberLink = (token: string, memberId: string, idempotencyKey?: string): Promise<IssuedInvite> =>
  accountRequest(token, `${memberPath(memberId)}/invite`, { method: "POST", idempotencyKey });

export const updateMember = (token: string, memberId: string, body: TeamMemberChange): Promise<TeamMember> =>
  accountRequest(token, memberPath(memberId), { method: "PATCH", body });

export const disableMember = (token: string, memberId: string): Promise<TeamMember> =>
  accountRequest(token, `${memberPath(memberId)}/disable`, { method: "POST" });
