/*
 * Checks which hub rows each kind of account gets, and in what order. Each case goes through the
 * real venueRights, then through managementRows and accountRows, and the rows are flattened to
 * short strings for comparison. The base account has no venue_role, and that is the owner of the
 * table below.
 */
import type { AdminAccount } from "../../core/api/session";
import type { B2BFeatures } from "../../core/api/venues";
import { venueRights } from "../../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { accountRows, managementRows } from "./hubRows";

const account: AdminAccount = { id: "a", email: "a@tavo.example", role: "venue_manager", is_active: true };
const everything: B2BFeatures = { editor: true, pos: true, till: true, reviews: true, analytics: true };

/**
 * A link is written as its page, with "+" added when its target has a view, so the hostess's
 * blocks row reads "tables+". Rows of other kinds are written as their kind.
 */
function hub(fields: Partial<AdminAccount>, features: B2BFeatures = everything, sideNav = false): string[] {
  const venue = venueRights({ ...account, ...fields }, features);
  const copy = b2bDashboardCopy.en;
  return [managementRows(venue, copy), accountRows(venue, copy, sideNav)].map((rows) =>
    rows.map((row) => (row.kind === "link" ? row.target.page + (row.target.view ? "+" : "") : row.kind)).join(" "),
  );
}

test.each<[string, Partial<AdminAccount>, string, string]>([
  [
    "owner",
    {},
    "reviews profile schedule tables order-settings pos till telegram promotion",
    "team security claim push signOut",
  ],
  ["manager", { venue_role: "manager" }, "reviews profile schedule tables till telegram", "security push signOut"],
  ["hostess", { venue_role: "hostess" }, "tables+ telegram", "security push signOut"],
  ["accountant", { venue_role: "accountant" }, "", "security signOut"],
  [
    "admin",
    { role: "admin" },
    "profile edit schedule tables order-settings pos till telegram promotion",
    "security claim push signOut",
  ],
  ["curator", { role: "curator" }, "edit promotion", "security claim push signOut"],
])("the rows of the %s", (_, fields, management, own) => {
  expect(hub(fields)).toEqual([management, own]);
});

// A feature left out is not the same as false for every area: the admin with {} keeps
// "order-settings pos" but loses "till".
test("areas that are switched off have no rows, and the side rail has the sign-out", () => {
  expect(hub({}, { pos: false }, true)).toEqual([
    "edit schedule tables telegram promotion",
    "team security claim push",
  ]);
  expect(hub({ role: "admin" }, {})[0]).toBe("edit schedule tables order-settings pos telegram promotion");
});
