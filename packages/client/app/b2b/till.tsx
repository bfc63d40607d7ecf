/*
 * Loads the till's hub screen on demand through a dynamic import.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({ default: (await import("../../till/hub/TillScreen")).TillScreen });

export default function TillRoute() {
  return <DeferredScreen load={load} />;
}
