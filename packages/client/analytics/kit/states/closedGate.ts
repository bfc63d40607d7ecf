import type { AnalyticsAccess, AnalyticsTab } from "../../../core/api/reports/analytics";
import type { VenueRights } from "../../../vorodaze/vorodazeVenue";
import type { AnalyticsCopy } from "../copy/analyticsCopy";

type Rights = Pick<VenueRights, "tillAvailable" | "posAvailable" | "can">;

/** What a tab says and offers that waits for the till; null when it is closed for the role, or for an unknown reason. */
export function closedGate({ gate }: AnalyticsCopy, venue: Rights, section: AnalyticsTab, access: AnalyticsAccess) {
  const { reason, till } = access;
  if (reason !== "till" || section === "guests") return null;
  if (till !== "none" && till !== "later" && till !== "check") return null;
  const noTill = till === "none";
  return {
    title: gate[till].title[section],
    text: section === "control" && !noTill ? gate.journal : gate[till].text,
    offersTill: noTill && venue.tillAvailable && venue.can("till"),
    offersPos: noTill && venue.posAvailable && venue.can("owner"),
  };
}
