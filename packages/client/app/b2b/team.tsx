import { DeferredScreen } from "../../ui/deferred";

const load = async () => ({
  default: (await import("../../account/team/VorodazeTeamScreen")).VorodazeTeamScreen,
});

export default function VorodazeTeamRoute() {
  return <DeferredScreen load={load} />;
}
