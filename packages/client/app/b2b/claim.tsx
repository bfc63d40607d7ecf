/*
 * Loads the claim screen on demand from the module of venue forms.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../venue/forms/venueForms")).VorodazeClaimScreen,
});

export default function VorodazeClaimRoute() {
  return <DeferredScreen load={load} />;
}
