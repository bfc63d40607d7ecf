/*
 * Loads the place edit screen on demand, from the same module as the claim screen.
 */
import { DeferredScreen } from "../../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../../venue/forms/venueForms")).VorodazePlaceEditScreen,
});

export default function VorodazePlaceEditRoute() {
  return <DeferredScreen load={load} />;
}
