/*
 * Builds the cache keys for sales, shifts and stock, under the same place key as the other
 * analytics. React Query matches a key by its beginning, so the order of the parts decides what
 * one invalidation reaches: the period comes before the report name, and "stock" before anything
 * about stock.
 */
import type { Day, Lang } from "../../core/api/common";
import type { ReceiptsFilter } from "../../core/api/reports/salesAnalytics";
import type { OrderDays } from "../../core/api/reports/stockAnalytics";
import { analyticsKeys } from "./analyticsClient";
import type { PeriodAsk } from "./period/periods";
import type { SalesReportName, StockReportName } from "./reportNames";

/**
 * Always four parts, each with its own slot, so a shift can never be mistaken for a date. Shift
 * "s1" gives null, null, "s1", null; a month's span gives its two dates, null, "month".
 */
function askParts(ask: PeriodAsk | undefined) {
  if (!ask) return [null, null, null, null] as const;
  if ("shift" in ask) return [null, null, ask.shift, null] as const;
  return [ask.from, ask.to, null, ask.month ? "month" : null] as const;
}

const sales = (managerId: string, placeId: string, ask: PeriodAsk | undefined) =>
  [...analyticsKeys.place(managerId, placeId), "sales", ...askParts(ask)] as const;
const stock = (managerId: string, placeId: string) => [...analyticsKeys.place(managerId, placeId), "stock"] as const;

/** The keys nest: reading a period's sales or the stock again also renews the reports and cards below it. */
export const analyticsTillKeys = {
  sales,
  // A missing filter is written as null, so the unfiltered report has one fixed key beside its
  // filtered ones.
  report: (managerId: string, placeId: string, name: SalesReportName, ask: PeriodAsk, filter?: ReceiptsFilter) =>
    [...sales(managerId, placeId, ask), name, filter ?? null] as const,
  salesCard: (managerId: string, placeId: string, kind: "dish" | "staff", id: string, ask: PeriodAsk) =>
    [...sales(managerId, placeId, ask), "card", kind, id] as const,
  shifts: (managerId: string, placeId: string, from: Day, to: Day) =>
    [...analyticsKeys.place(managerId, placeId), "shifts", from, to] as const,
  stock,
  // Both the number of days and the language are in the key, so a change of either reads a new
  // answer instead of showing the old one.
  order: (managerId: string, placeId: string, days: OrderDays, lang: Lang) =>
    [...stock(managerId, placeId), "order", days, lang] as const,
  stockReport: (managerId: string, placeId: string, name: StockReportName) =>
    [...stock(managerId, placeId), name] as const,
  // The language is optional here; left out, it is stored as null, an entry apart from those with
  // a language.
  stockCard: (managerId: string, placeId: string, kind: "product" | "supplier", id: string, lang?: Lang) =>
    [...stock(managerId, placeId), "card", kind, id, lang ?? null] as const,
};
