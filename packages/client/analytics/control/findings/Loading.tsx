/*
 * Tells a finding or trail that is gone from one that has merely not arrived: a 404 gets a plain
 * card saying it is missing, and everything else goes to Waiting with the query.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import { statusOf } from "../../../core/http/failure";
import type { AnalyticsFrame } from "../../kit/frame";
import { StateCard } from "../../kit/states/StateCard";
import { Waiting } from "../../kit/states/Waiting";
import { controlWordsOf } from "../copy/controlCopy";

/** Stands in for a finding or a trail that has not come. */
export function Loading({ frame, query }: { frame: AnalyticsFrame; query: UseQueryResult }) {
  const copy = controlWordsOf(frame.locale);
  // Tested first, because this failure has words of its own here.
  if (statusOf(query.error) === 404) return <StateCard title={copy.page.missing} testID="control-missing" />;
  return <Waiting frame={frame} query={query} label={copy.feed.loading} />;
}
