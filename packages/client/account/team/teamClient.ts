/*
 * Sends the team's requests and completes their answers. The server may leave lists out, so each
 * answer passes through one of the `complete` functions before a caller sees it, and the pages can
 * map over members and branches without checks. The cache keys for the list and the issued link
 * are kept here too.
 */
import type { Sparse } from "../../core/api/common";
import type { IssuedInvite, TeamInviteBody, TeamMember, TeamMemberChange, TeamView } from "../../core/api/team";
import { accountRequest } from "../../core/b2b/accountRequest";

const TEAM = "/api/v1/b2b/team";
/**
 * Encoding keeps the id within one path segment: "a/b" becomes "a%2Fb".
 */
const memberPath = (memberId: string) => `${TEAM}/${encodeURIComponent(memberId)}`;

/**
 * Invalidating a key also reaches longer keys that begin with the same elements. Elements are
 * compared whole, so "team" does not match "team-link".
 */
export const teamKey = (managerId: string) => ["b2b", managerId, "team"] as const;
/** Not below `teamKey`: reading the team again must not touch the link that is shown once. */
export const teamLinkKey = (managerId: string) => ["b2b", managerId, "team-link"] as const;

/**
 * `??` replaces both undefined and null, while a list that came empty stays as it is.
 */
const completeMember = (member: Sparse<TeamMember>): TeamMember => ({ ...member, place_ids: member.place_ids ?? [] });

const completeTeam = ({ members, branches }: Sparse<TeamView>): TeamView => ({
  members: (members ?? []).map(completeMember),
  branches: branches ?? [],
});

/**
 * Only the member is completed; the invite is passed on as received.
 */
const completeInvite = ({ member, invite }: Sparse<IssuedInvite>): IssuedInvite => ({
  member: completeMember(member),
  invite,
});

export const getTeam = (token: string, signal?: AbortSignal): Promise<TeamView> =>
  accountRequest<Sparse<TeamView>>(token, TEAM, { signal }).then(completeTeam);

export const inviteMember = (token: string, body: TeamInviteBody, idempotencyKey?: string): Promise<IssuedInvite> =>
  accountRequest<Sparse<IssuedInvite>>(token, `${TEAM}/invites`, { method: "POST", body, idempotencyKey }).then(
    completeInvite,
  );

/**
 * Callers pass the same idempotency key when repeating an attempt, so that the repeat can be
 * recognised as the same request.
 */
export const reissueMemberLink = (token: string, memberId: string, idempotencyKey?: string): Promise<IssuedInvite> =>
  accountRequest<Sparse<IssuedInvite>>(token, `${memberPath(memberId)}/invite`, {
    method: "POST",
    idempotencyKey,
  }).then(completeInvite);

export const updateMember = (token: string, memberId: string, body: TeamMemberChange): Promise<TeamMember> =>
  accountRequest<Sparse<TeamMember>>(token, memberPath(memberId), { method: "PATCH", body }).then(completeMember);

export const disableMember = (token: string, memberId: string): Promise<TeamMember> =>
  accountRequest<Sparse<TeamMember>>(token, `${memberPath(memberId)}/disable`, { method: "POST" }).then(completeMember);
