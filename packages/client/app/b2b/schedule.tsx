/*
 * Renders the schedule editor, whose lazy loading is set up in lazyScreens.
 */
import { LazyScheduleEditor } from "../../pos/lazyScreens";

export default function ScheduleScreen() {
  return <LazyScheduleEditor />;
}
