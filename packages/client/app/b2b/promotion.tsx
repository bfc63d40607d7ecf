/*
 * Loads the promotion screen on demand, so its code waits until the route asks.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../venue/campaigns/VorodazePromotionScreen")).VorodazePromotionScreen,
});

export default function VorodazePromotionRoute() {
  return <DeferredScreen load={load} />;
}
