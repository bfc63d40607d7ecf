/*
 * Passes the imported module on unchanged, so it needs a default export.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = () => import("../../venue/reviews/VorodazeReviewsScreen");

export default function VorodazeReviewsRoute() {
  return <DeferredScreen load={load} />;
}
