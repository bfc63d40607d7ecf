import type { QueryState } from "@tanstack/react-query";
import { almatyDay } from "./periods";

type Read = Pick<QueryState<{ generated_at: string }>, "data" | "dataUpdatedAt">;

/** Whether the answer's day has ended. The device's clock may be wrong: it only tells how long ago the answer came. */
export function dayRanOut({ data, dataUpdatedAt }: Read, now: number): boolean {
  if (!data) return false;
  const made = Date.parse(data.generated_at);
  return almatyDay(made + now - dataUpdatedAt) > almatyDay(made);
}

/** Once a minute at most. */
export const mayAskAgain = (
  { fetchStatus, errorUpdatedAt }: Pick<QueryState, "fetchStatus" | "errorUpdatedAt">,
  now: number,
): boolean => fetchStatus === "idle" && now - errorUpdatedAt >= 60_000;
