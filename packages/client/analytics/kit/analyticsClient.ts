/*
 * Holds the cache keys and the read requests for a venue's analytics. The keys grow from one
 * shared beginning, and the getters go through readAnalytics, which builds the path for the place
 * and passes it to requestWhole. Keys and requests are made apart, so whatever changes an answer
 * has to go into both, as the span does for guests.
 */
import type { AnalyticsSections, AnalyticsToday, GuestAnalytics } from "../../core/api/reports/analytics";
import { placePath } from "../../core/b2b/accountRequest";
import { venueKey } from "../../core/cache/venueKey";
import { withQuery } from "../../core/http/withQuery";
import type { AnalyticsSpan, PeriodAsk } from "./period/periods";
import { type Lists, requestWhole } from "./requestWhole";

const place = (managerId: string, placeId: string) => venueKey(managerId, "analytics2", placeId);

/** Every answer of a venue's reports is kept under `place`, so that one refresh reaches them all. */
export const analyticsKeys = {
  place,
  sections: (managerId: string, placeId: string) => [...place(managerId, placeId), "sections"] as const,
  today: (managerId: string, placeId: string) => [...place(managerId, placeId), "today"] as const,
  // No span gives null, null, false at the end, so the period chosen by the server has an entry of
  // its own. The month flag is kept because it changes the comparison asked for, even with the
  // same two dates.
  guests: (managerId: string, placeId: string, span: AnalyticsSpan | null) =>
    [...place(managerId, placeId), "guests", span?.from ?? null, span?.to ?? null, span?.month ?? false] as const,
};

/**
 * A shift is sent alone, without dates or a comparison. A span from 2026-03-01 to 2026-03-31 with
 * month set gives those two dates and compare "month"; without month, compare is null. No ask at
 * all gives no parameters.
 */
export function periodQuery(ask: PeriodAsk | undefined): Record<string, string | null> {
  if (!ask) return {};
  return "shift" in ask ? { shift: ask.shift } : { from: ask.from, to: ask.to, compare: ask.month ? "month" : null };
}

/**
 * The lists argument mirrors the arrays in the answer, typed against T, and goes to requestWhole
 * untouched; an answer without lists passes an empty object.
 */
export const readAnalytics = <T extends object>(
  placeId: string,
  token: string,
  path: string,
  lists: Lists<T>,
  signal?: AbortSignal,
): Promise<T> => requestWhole(token, `${placePath(placeId)}/analytics/${path}`, lists, { signal });

export const getAnalyticsSections = (placeId: string, token: string, signal?: AbortSignal) =>
  readAnalytics<AnalyticsSections>(placeId, token, "sections", { sections: [] }, signal);

export const getAnalyticsToday = (placeId: string, token: string, signal?: AbortSignal) =>
  readAnalytics<AnalyticsToday>(placeId, token, "today", {}, signal);

/** Without a span the server chooses the period and names it in its answer. */
export const getAnalyticsGuests = (placeId: string, token: string, span: AnalyticsSpan | null, signal?: AbortSignal) =>
  readAnalytics<GuestAnalytics>(
    placeId,
    token,
    withQuery("guests", periodQuery(span)),
    {
      way: { totals: [], days: [] },
      weekdays: { weekdays: [] },
      demand: { occasions: [], bands: [], cuisines: [] },
    },
    signal,
  );
