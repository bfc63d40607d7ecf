/*
 * Translates a search match into a place in the app, without navigating itself. The kind picks the
 * page, the match's period becomes the span for pages that accept one, and the venue's rights
 * settle the one choice that depends on the reader.
 */
import type { ReportFound } from "../../../core/api/reports/reportsHub";
import type { VenueRights } from "../../../vorodaze/vorodazeVenue";
import { entryFor } from "../../kit/entryFor";
import type { AnalyticsSpan } from "../../kit/period/periods";
import type { FindTarget } from "../../kit/targets";

/**
 * Several names share a destination: "order" and "stock" both lead to the stock tab, "goal" and
 * "accountant" both to settings.
 */
const SCREENS: Record<NonNullable<ReportFound["screen"]>, FindTarget> = {
  order: { kind: "tab", tab: "stock" },
  accountant: { kind: "settings" },
  forecast: { kind: "tab", tab: "forecast" },
  reviews: { kind: "reviews" },
  stock: { kind: "tab", tab: "stock" },
  sales: { kind: "tab", tab: "sales" },
  guests: { kind: "tab", tab: "guests" },
  goal: { kind: "settings" },
  settings: { kind: "settings" },
  control: { kind: "tab", tab: "control" },
  receipts: { kind: "tab", tab: "sales", view: "receipts" },
};

export function foundSpan({ period }: ReportFound): AnalyticsSpan | undefined {
  if (!period) return undefined;
  const days = { from: period.first_day, to: period.last_day };
  // The month mark is added only when it is exactly true; otherwise the field is absent, not
  // false.
  return period.month === true ? { ...days, month: true } : days;
}

/** Null for a match that leads to no page. */
export function findTarget(found: ReportFound, venue: Pick<VenueRights, "can" | "reportsOnly">): FindTarget | null {
  const { kind, id, screen } = found;
  const span = foundSpan(found);
  switch (kind) {
    case "dish":
      return { kind: "card", card: "dish", id, span };
    case "waiter":
      return { kind: "card", card: "staff", id, span };
    case "product":
    case "supplier":
      // These two card names equal the match's kind, and the period is dropped even if the match
      // has one.
      return { kind: "card", card: kind, id };
    case "category":
      return { kind: "tab", tab: "sales", view: "dishes", span };
    case "period":
      // Sales needs the till right or a reports-only role. Somebody with neither is led to guests
      // for the same days.
      return { kind: "tab", tab: venue.can("till") || venue.reportsOnly ? "sales" : "guests", span };
    case "screen":
      // A screen name not in the table gives null, so an unfamiliar one leads nowhere instead of
      // failing.
      return (screen && entryFor(SCREENS, screen)) ?? null;
    default:
      // Checks land here along with unfamiliar kinds; FindResults opens checks in a sheet before
      // asking.
      return null;
  }
}
