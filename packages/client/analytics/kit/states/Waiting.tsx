/*
 * Shows the skeleton while a first answer is on its way, and the failure card once the query has
 * an error or is paused, even if nothing has failed yet.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import type { AnalyticsFrame } from "../frame";
import { FailedState } from "./FailedState";
import { Skeleton } from "./Skeleton";

type Props = { frame: AnalyticsFrame; query: UseQueryResult; label: string };

/** Stands in for an answer that has not come. */
export function Waiting({ frame, query: { error, isPaused, refetch }, label }: Props) {
  if (!error && !isPaused) return <Skeleton label={label} />;
  return <FailedState frame={frame} error={error} paused={isPaused} retry={() => refetch()} />;
}
