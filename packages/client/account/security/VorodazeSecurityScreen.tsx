/*
 * Puts the security page into the restaurant section's frame, keyed by manager so that another
 * manager starts with fresh state.
 */
import { RESTAURANT_BACK, VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { SecurityPage } from "./SecurityPage";

export function VorodazeSecurityScreen() {
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) => <SecurityPage key={venue.managerId} venue={venue} />}
    </VorodazeScreen>
  );
}
