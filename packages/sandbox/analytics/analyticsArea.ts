/*
 * Routes a venue's analytics and lets an act set the access to a tab. The list of sections and the
 * tab routes both ask `tabAccess`, so they agree on what is open.
 */
import type { AnalyticsSections, AnalyticsTab } from "../../client/core/api/reports/analytics";
import { type Area, inPlace, type PlaceCall } from "../area";
import { instant } from "../instant";
import { flag, oneOf, optional, record, text } from "../read";
import { inReports, inTab, tabAccess } from "./access";
import { guestAnalytics } from "./guests/guestAnalytics";
import { requestsReport, venueReport } from "./guests/olderReports";
import { today } from "./today";

/**
 * The sections are answered in this order.
 */
const SHOWN_TABS: AnalyticsTab[] = ["guests", "sales", "stock", "forecast", "control"];

function sections(call: PlaceCall): AnalyticsSections {
  return {
    generated_at: instant(call.world.clock()),
    sections: SHOWN_TABS.map((id) => ({ id, access: tabAccess(call, id) })),
  };
}

const readAccessAct = record({
  place_id: text(),
  tab: oneOf("guests", "sales", "stock", "forecast", "control"),
  access: record({
    open: flag,
    reason: optional(oneOf("role", "till")),
    till: optional(oneOf("none", "later", "check", "live")),
  }),
});

export const analyticsArea: Area = {
  routes: [
    inReports("GET", "/analytics/sections", sections),
    inReports("GET", "/analytics/today", today),
    inTab("guests", "/analytics/guests", guestAnalytics),
    inPlace("GET", "/analytics", "owner", venueReport),
    inPlace("GET", "/requests-report", "owner", requestsReport),
  ],
  acts: {
    "analytics-access": (world, body) => {
      const { place_id, tab, access } = readAccessAct(body);
      // The key must be spelt as in `tabAccess`: venue id, space, tab. What is set here goes
      // before both the role and the till, so it holds for whoever asks.
      world.analytics.access.set(`${place_id} ${tab}`, access);
    },
  },
};
