import type { QueryState } from "@tanstack/react-query";
import { almatyDay } from "../kit/period/periods";

type Read = Pick<QueryState<{ generated_at: string }>, "data" | "dataUpdatedAt" | "errorUpdatedAt" | "fetchStatus">;

/**
 * Whether the answer's day has ended and it is time to ask again, once a minute at most.
 * The device's clock may be wrong: it only tells how long ago the answer came.
 */
export function dayRanOut({ data, dataUpdatedAt, errorUpdatedAt, fetchStatus }: Read, now: number): boolean {
  if (!data || fetchStatus !== "idle" || now - Math.max(dataUpdatedAt, errorUpdatedAt) < 60_000) return false;
  const made = Date.parse(data.generated_at);
  return almatyDay(made + now - dataUpdatedAt) > almatyDay(made);
}
