/*
 * Shows the team page to a venue with `ownsTeam` and a refusal otherwise; the key remounts the
 * page for another manager, dropping its local state.
 */
import { RESTAURANT_BACK, VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../../vorodaze/gate/RoleRefusal";
import { TeamPage } from "./TeamPage";

export function VorodazeTeamScreen() {
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) => (venue.ownsTeam ? <TeamPage key={venue.managerId} venue={venue} /> : <RoleRefusal venue={venue} />)}
    </VorodazeScreen>
  );
}
