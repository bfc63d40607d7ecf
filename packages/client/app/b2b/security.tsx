import { DeferredScreen } from "../../ui/deferred";

const load = async () => ({
  default: (await import("../../account/VorodazeSecurityScreen")).VorodazeSecurityScreen,
});

export default function VorodazeSecurityRoute() {
  return <DeferredScreen load={load} />;
}
