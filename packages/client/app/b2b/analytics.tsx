import { DeferredScreen } from "../../ui/loading/deferred";

const loadSection = async () => ({ default: (await import("../../analytics/screens")).VorodazeAnalyticsSection });

export default function VorodazeAnalyticsRoute() {
  return <DeferredScreen load={loadSection} />;
}
