/*
 * Derives what an account may do: a venue manager's list follows the venue role, and any other
 * account role gets the owner's list.
 */
import type { Capability } from "../../client/core/api/session";
import type { Account } from "../world";

const OF_ROLE: Record<Account["venue_role"], Capability[]> = {
  owner: ["bookings", "venue", "till", "owner"],
  manager: ["bookings", "venue", "till"],
  hostess: ["bookings"],
  accountant: ["reports"],
};

export function capabilitiesOf(account: Account): Capability[] {
  return OF_ROLE[account.role === "venue_manager" ? account.venue_role : "owner"];
}
