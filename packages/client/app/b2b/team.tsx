/*
 * Loads the team screen on demand and renames its export to default.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../account/team/VorodazeTeamScreen")).VorodazeTeamScreen,
});

export default function VorodazeTeamRoute() {
  return <DeferredScreen load={load} />;
}
