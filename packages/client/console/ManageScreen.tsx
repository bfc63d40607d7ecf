/*
 * Shows the manage section for a venue; a changed `managerId` remounts `ManageMode` with fresh
 * state.
 */
import { VorodazeScreen } from "../vorodaze/frame/VorodazeScreen";
import { ManageMode } from "./entry/ManageMode";

export function ManageScreen() {
  return (
    <VorodazeScreen section="manage" head={() => ({ parent: { page: "bookings" } })}>
      {(venue) => <ManageMode key={`manage:${venue.managerId}`} venue={venue} />}
    </VorodazeScreen>
  );
}
