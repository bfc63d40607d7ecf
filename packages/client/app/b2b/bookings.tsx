import { DeferredScreen } from "../../ui/deferred";

const load = async () => ({
  default: (await import("../../bookings/VorodazeBookingsScreen")).VorodazeBookingsScreen,
});

export default function VorodazeBookingsRoute() {
  return <DeferredScreen load={load} />;
}
