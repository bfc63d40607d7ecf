/*
 * Decides which rows the hub shows an account, and in what order. Each list is written as
 * conditions joined to rows with &&, so a failed condition leaves false in its place, and shown
 * then drops it. Link rows carry all they need to open a page, while the other kinds carry only
 * their name.
 */
import type { SoftIconName } from "../../ui/icons/SoftIcon";
import type { PageTarget } from "../../vorodaze/routes";
import type { VenueRights } from "../../vorodaze/vorodazeVenue";
import type { B2BDashboardTexts } from "../b2bDashboardCopy";

/** A row that only opens its page. The rows of the other kinds draw themselves. */
export type LinkRow = {
  kind: "link";
  icon: SoftIconName;
  label: string;
  target: PageTarget;
  note?: string;
  testID?: string;
};
export type HubRow = LinkRow | { kind: "reviews" | "telegram" | "claim" | "push" | "signOut" };

const link = (icon: SoftIconName, label: string, target: PageTarget, note?: string, testID?: string): LinkRow => ({
  kind: "link",
  icon,
  label,
  target,
  note,
  testID,
});

/** The hub's rows about the venue, for this account. */
export function managementRows(venue: VenueRights, copy: B2BDashboardTexts): HubRow[] {
  const { role, can, editor, managesVenue, analyticsOn } = venue;
  // An account that only sees reports gets no venue rows at all.
  if (venue.reportsOnly) return [];
  // A venue manager without the "venue" right, such as the hostess, loses the profile row and gets
  // the tables page in its "blocks" view instead.
  const withoutVenue = role === "venue_manager" && !can("venue");
  // Order settings and the POS connection appear together or not at all.
  const ownsPos = managesVenue && venue.posAvailable && can("owner");
  return shown([
    analyticsOn && venue.answersReviews && { kind: "reviews" },
    !withoutVenue &&
      link("home", analyticsOn ? copy.venueProfile : copy.restaurantProfile, { page: editor ? "profile" : "edit" }),
    editor && role === "admin" && link("document", copy.settings, { page: "edit" }),
    managesVenue && link("booking", analyticsOn ? copy.venueSchedule : copy.schedule, { page: "schedule" }),
    managesVenue &&
      link("restaurant", analyticsOn ? copy.venueTables : copy.tables, { page: "tables" }, copy.tablesNote),
    ownsPos && link("filters", copy.orderSettings, { page: "order-settings" }),
    ownsPos && link("catalogue", copy.posConnection, { page: "pos" }),
    managesVenue &&
      venue.tillAvailable &&
      can("till") &&
      link("bolt", copy.tavoTill, { page: "till" }, copy.tavoTillNote),
    withoutVenue && link("restaurant", copy.tableBlocks, { page: "tables", view: "blocks" }, copy.tableBlocksNote),
    role !== "curator" && { kind: "telegram" },
    can("owner") && link("star", copy.promotion, { page: "promotion" }, copy.promotionNote, "vorodaze-promotion-row"),
  ]);
}

/** The hub's rows about the account. Beside the side rail, which has its own, there is no sign-out. */
export function accountRows(venue: VenueRights, copy: B2BDashboardTexts, sideNav: boolean): HubRow[] {
  // Claiming is offered to whoever owns the team or has no venue role: a curator gets it, a
  // manager does not.
  return shown([
    venue.ownsTeam && link("profile", copy.team, { page: "team" }, copy.teamNote, "vorodaze-team-row"),
    link("privacy", copy.security, { page: "security" }, copy.securityNote, "vorodaze-security-row"),
    (venue.ownsTeam || venue.venueRole === null) && { kind: "claim" },
    !venue.reportsOnly && { kind: "push" },
    !sideNav && { kind: "signOut" },
  ]);
}

/**
 * The order of the rows is kept. A condition must be a real boolean, since a stray undefined would
 * not fit the parameter type.
 */
function shown(rows: readonly (HubRow | false)[]): HubRow[] {
  return rows.filter((row) => row !== false);
}
