import { DeferredScreen } from "../ui/deferred";

const load = async () => ({ default: (await import("../vorodaze/VorodazeNotFound")).VorodazeNotFound });

export default function NotFound() {
  return <DeferredScreen load={load} />;
}
