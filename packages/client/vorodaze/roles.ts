import type { AdminAccount, Capability, VenueRole } from "../core/api/session";

const ROLE_CAPABILITIES: Record<VenueRole, readonly Capability[]> = {
  owner: ["bookings", "venue", "till", "owner"],
  manager: ["bookings", "venue", "till"],
  hostess: ["bookings"],
  accountant: ["reports"],
};

type RoleSection = "bookings" | "menu" | "till" | "analytics" | "team" | "branches";

/** What the team page says that each role may open. */
export const ROLE_SECTIONS: Record<VenueRole, readonly RoleSection[]> = {
  owner: ["bookings", "menu", "till", "analytics", "team", "branches"],
  manager: ["bookings", "menu", "till"],
  hostess: ["bookings"],
  accountant: ["analytics"],
};

/** The account's role in its venue; null for the service's own staff. */
export function venueRoleOf(account: AdminAccount): VenueRole | null {
  return account.role === "venue_manager" ? (account.venue_role ?? "owner") : null;
}

/** The list that the backend sent, even an empty one, goes before what follows from the roles. */
export function vorodazeCapabilities(account: AdminAccount): Set<string> {
  if (account.capabilities) return new Set(account.capabilities);
  // A backend newer than this build may send a role that the table lacks: such an account gets nothing.
  return new Set<string>(ROLE_CAPABILITIES[venueRoleOf(account) ?? "owner"] ?? []);
}
