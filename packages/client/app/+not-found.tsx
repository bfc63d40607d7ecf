/*
 * Loads the not-found screen through a dynamic import when it is needed.
 */
import { DeferredScreen } from "../ui/loading/deferred";

const load = async () => ({ default: (await import("../vorodaze/gate/VorodazeNotFound")).VorodazeNotFound });

export default function NotFound() {
  return <DeferredScreen load={load} />;
}
