import type { QueryState } from "@tanstack/react-query";
import { refused } from "../states/failures";
import { almatyDay } from "./periods";

type Read = Pick<QueryState<{ generated_at: string }>, "data" | "dataUpdatedAt">;

/** Whether the answer's day has ended. The device's clock may be wrong: it only tells how long ago the answer came. */
export function dayRanOut({ data, dataUpdatedAt }: Read, now: number): boolean {
  if (!data) return false;
  const made = Date.parse(data.generated_at);
  return almatyDay(made + now - dataUpdatedAt) > almatyDay(made);
}

/** Once a minute at most, and not after a refusal. */
export const mayAskAgain = (
  { fetchStatus, error, errorUpdatedAt }: Pick<QueryState, "fetchStatus" | "error" | "errorUpdatedAt">,
  now: number,
): boolean => fetchStatus === "idle" && !refused(error) && now - errorUpdatedAt >= 60_000;
