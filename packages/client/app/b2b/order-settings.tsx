/*
 * Loads the order settings on demand from the point-of-sale screens module.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({ default: (await import("../../pos/screens")).OrderSettingsScreen });

export default function VorodazeOrderSettingsRoute() {
  return <DeferredScreen load={load} />;
}
