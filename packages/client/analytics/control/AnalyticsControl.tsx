/*
 * Chooses which page of the control section to show from the view and the id. Views that need an
 * id fall through to the feed when it is missing, so an incomplete address still shows something.
 */
import type { Day } from "../../core/api/common";
import type { AnalyticsFrame } from "../kit/frame";
import type { ControlView, OpenControl } from "./controlView";
import { ControlFeedView } from "./feed/ControlFeedView";
import { ControlFindingPage } from "./findings/ControlFindingPage";
import { ControlMarkedPage } from "./findings/ControlMarkedPage";
import { ControlTrailPage } from "./trail/ControlTrailPage";

type Props = {
  frame: AnalyticsFrame;
  view: ControlView | null;
  id: string | null;
  finding: string | null;
  day: Day | null;
  onOpen: OpenControl;
  onDay: (day: Day | null) => void;
  onBack: () => void;
};

export function AnalyticsControl({ frame, view, id, finding, day, onOpen, onDay, onBack }: Props) {
  if (view === "finding" && id)
    return <ControlFindingPage key={id} frame={frame} id={id} onOpen={onOpen} onBack={onBack} />;
  // finding goes along to the trail only. The key remounts the page for another id, so nothing it
  // held for the last one remains.
  if ((view === "order" || view === "shift") && id) {
    return <ControlTrailPage key={id} frame={frame} kind={view} id={id} finding={finding} onBack={onBack} />;
  }
  if (view === "marked") return <ControlMarkedPage frame={frame} onOpen={onOpen} onBack={onBack} />;
  return <ControlFeedView frame={frame} day={day} onOpen={onOpen} onDay={onDay} />;
}
