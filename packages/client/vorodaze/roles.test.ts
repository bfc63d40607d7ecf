/*
 * Checks which role and capabilities follow from an account's fields, each row laid over the same
 * active venue manager.
 */
import type { AdminAccount } from "../core/api/session";
import { venueRoleOf, vorodazeCapabilities } from "./roles";

const account: AdminAccount = { id: "a", email: "a@tavo.example", role: "venue_manager", is_active: true };

// An admin has no venue role yet gets the owner's list, while the unknown `sommelier` gets
// nothing. `JSON.parse` returns `any`, which lets that role past the type check.
test.each<[Partial<AdminAccount>, string | null, string[]]>([
  [{}, "owner", ["bookings", "venue", "till", "owner"]],
  [{ venue_role: "hostess" }, "hostess", ["bookings"]],
  [{ role: "admin", venue_role: "hostess" }, null, ["bookings", "venue", "till", "owner"]],
  [{ venue_role: "owner", capabilities: ["reports"] }, "owner", ["reports"]],
  [{ capabilities: [] }, "owner", []],
  [JSON.parse('{ "venue_role": "sommelier" }'), "sommelier", []],
])("an account with %j has the role %s and may %j", (fields, role, capabilities) => {
  expect(venueRoleOf({ ...account, ...fields })).toBe(role);
  expect([...vorodazeCapabilities({ ...account, ...fields })]).toEqual(capabilities);
});
