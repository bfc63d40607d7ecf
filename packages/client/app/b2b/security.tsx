/*
 * Loads the account's security screen on demand, with its named export as the default.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../account/security/VorodazeSecurityScreen")).VorodazeSecurityScreen,
});

export default function VorodazeSecurityRoute() {
  return <DeferredScreen load={load} />;
}
