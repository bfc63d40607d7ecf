import { DeferredScreen } from "../../ui/deferred";

const load = async () => ({
  default: (await import("../../bookings/VorodazeRestaurantScreen")).VorodazeRestaurantScreen,
});

export default function VorodazeRestaurantRoute() {
  return <DeferredScreen load={load} />;
}
