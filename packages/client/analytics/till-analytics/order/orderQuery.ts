import { type QueryClient, queryOptions } from "@tanstack/react-query";
import type { OrderDays, StockOrder } from "../../../core/api/reports/stockAnalytics";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { getStockOrder } from "../analyticsTillClient";

export const orderQuery = ({ venue: { managerId, place, token }, locale }: AnalyticsFrame, days: OrderDays) =>
  queryOptions({
    queryKey: analyticsTillKeys.order(managerId, place.id, days, locale),
    queryFn: ({ signal }) => getStockOrder(place.id, token, days, locale, signal),
    retry: false,
  });

/** The order as it is now, or a failure: never one at hand or on its way, and without a connection it does not wait. */
export async function readOrderNow(client: QueryClient, query: ReturnType<typeof orderQuery>): Promise<StockOrder> {
  await client.cancelQueries({ queryKey: query.queryKey });
  return client.fetchQuery({ ...query, staleTime: 0, networkMode: "always" });
}
