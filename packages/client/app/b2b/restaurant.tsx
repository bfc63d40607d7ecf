/*
 * Loads the restaurant screen on demand and hands its named export over as default.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../bookings/hub/VorodazeRestaurantScreen")).VorodazeRestaurantScreen,
});

export default function VorodazeRestaurantRoute() {
  return <DeferredScreen load={load} />;
}
