/*
 * Loads the bookings screen on demand and passes its named export as the default.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../bookings/inbox/VorodazeBookingsScreen")).VorodazeBookingsScreen,
});

export default function VorodazeBookingsRoute() {
  return <DeferredScreen load={load} />;
}
