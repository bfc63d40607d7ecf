import type { TeamMemberChange } from "../../core/api/team";

export type GivenRole = TeamMemberChange["venue_role"];

/** The roles that an owner gives on this page. */
export const GIVEN_ROLES: readonly GivenRole[] = ["manager", "hostess"];
