import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({ default: (await import("../../till/core/TillScreen")).TillScreen });

export default function TillRoute() {
  return <DeferredScreen load={load} />;
}
