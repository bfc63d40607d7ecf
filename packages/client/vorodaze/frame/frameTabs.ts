/*
 * Decides which navigation tabs an account sees and which one is lit for a section. The choice
 * depends on whether analytics are on and then on the venue rights; the hub closes the list in
 * every case.
 */
import type { SoftIconName } from "../../ui/icons/SoftIcon";
import type { PageTarget } from "../routes";
import type { ShellTexts } from "../shellCopy";
import type { VenueRights } from "../vorodazeVenue";

/**
 * `key` doubles as the page to open.
 */
export type FrameTab = { key: PageTarget["page"]; icon: SoftIconName; label: string };
/**
 * Wider than the tabs: "manage" has none, and "reviews" has one while analytics are off.
 */
export type FrameSection = "home" | "bookings" | "menu" | "reviews" | "analytics" | "restaurant" | "manage";

/** The cabinet's main pages that this account has. */
export function frameTabs(venue: VenueRights, copy: ShellTexts): FrameTab[] {
  const { analyticsOn } = venue;
  const home: FrameTab = { key: "home", icon: "home", label: copy.home };
  const reports: FrameTab = { key: "analytics", icon: "document", label: copy.reports };
  const bookings: FrameTab = { key: "bookings", icon: "booking", label: copy.bookings };
  const menu: FrameTab[] = venue.editor ? [{ key: "menu", icon: "menu", label: copy.menu }] : [];
  const hub: FrameTab = { key: "restaurant", icon: "restaurant", label: analyticsOn ? copy.venue : copy.restaurant };

  // Must come before the general analytics case, which would add bookings for an account that gets
  // reports alone.
  if (analyticsOn && venue.reportsOnly) return [reports, hub];
  // Without `readsNumbers` both home and reports go; a hostess is left with bookings and the hub.
  if (analyticsOn) return [...(venue.readsNumbers ? [home, reports] : []), bookings, ...menu, hub];

  const reviews: FrameTab[] = venue.answersReviews ? [{ key: "reviews", icon: "star", label: copy.reviews }] : [];
  // The same page as `reports` under another label, offered to owners alone while analytics are
  // off.
  const analytics: FrameTab[] = venue.can("owner") ? [{ ...reports, label: copy.analytics }] : [];
  return [bookings, ...menu, ...reviews, ...analytics, hub];
}

/** The tab that a page belongs to; the staff console has none. */
export function selectedTab(section: FrameSection, analyticsOn: boolean): FrameSection {
  return section === "reviews" && analyticsOn ? "restaurant" : section;
}
