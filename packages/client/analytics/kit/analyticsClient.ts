import type { AnalyticsSections, AnalyticsToday, GuestAnalytics } from "../../core/api/reports/analytics";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import type { AnalyticsSpan } from "./period/periods";

const place = (managerId: string, placeId: string) => ["b2b", managerId, "analytics2", placeId] as const;

/** Every answer of a venue's reports is kept under `place`, so that one refresh reaches them all. */
export const analyticsKeys = {
  place,
  sections: (managerId: string, placeId: string) => [...place(managerId, placeId), "sections"] as const,
  today: (managerId: string, placeId: string) => [...place(managerId, placeId), "today"] as const,
  guests: (managerId: string, placeId: string, span: AnalyticsSpan | null) =>
    [...place(managerId, placeId), "guests", span?.from ?? null, span?.to ?? null, span?.month ?? false] as const,
};

const read = <T>(placeId: string, token: string, path: string, signal?: AbortSignal): Promise<T> =>
  accountRequest(token, `${placePath(placeId)}/analytics/${path}`, { cache: "no-store", signal });

export const getAnalyticsSections = (placeId: string, token: string, signal?: AbortSignal) =>
  read<AnalyticsSections>(placeId, token, "sections", signal);

export const getAnalyticsToday = (placeId: string, token: string, signal?: AbortSignal) =>
  read<AnalyticsToday>(placeId, token, "today", signal);

/** Without a span the server chooses the period and names it in its answer. */
export function getAnalyticsGuests(placeId: string, token: string, span: AnalyticsSpan | null, signal?: AbortSignal) {
  const query = span && new URLSearchParams({ from: span.from, to: span.to, ...(span.month && { compare: "month" }) });
  return read<GuestAnalytics>(placeId, token, query ? `guests?${query}` : "guests", signal);
}
