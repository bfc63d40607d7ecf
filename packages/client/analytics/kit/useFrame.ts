import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { vorodazeAnalyticsCopy } from "./copy/analyticsCopy";
import { vorodazeAnalyticsTillCopy } from "./copy/analyticsTillCopy";
import type { AnalyticsFrame } from "./frame";

/** On its own, so that the frame stays the same record while its fields do: every card takes it. */
export function useFrame(
  venue: VorodazeVenue,
  locale: AnalyticsFrame["locale"],
  today: string,
  openHelp: AnalyticsFrame["openHelp"],
  openCard?: AnalyticsFrame["openCard"],
): AnalyticsFrame {
  "use memo";
  const copy = vorodazeAnalyticsCopy[locale];
  return { venue, copy, words: vorodazeAnalyticsTillCopy[locale], locale, today, openHelp, openCard };
}
