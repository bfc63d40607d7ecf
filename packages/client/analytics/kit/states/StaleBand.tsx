/*
 * Tells above older figures when they were made, by the Almaty clock, and offers to refresh them.
 * The kind only chooses between the offline and the stale wording; staleOf in failures works it
 * out.
 */
import type { Instant } from "../../../core/time/almaty";
import type { AnalyticsFrame } from "../frame";
import { almatyClock } from "../period/periods";
import { Band } from "./Band";
import type { StaleKind } from "./failures";

type StaleBandProps = { frame: AnalyticsFrame; kind: StaleKind; generatedAt: Instant; retry: () => void };

export function StaleBand({ frame, kind, generatedAt, retry }: StaleBandProps) {
  const { bands, refresh } = frame.copy;
  const time = almatyClock(generatedAt);
  const text = kind === "offline" ? bands.offline(time) : bands.stale(time);
  return <Band text={text} action={{ label: refresh, onPress: retry }} testID="analytics-stale" />;
}
