/*
 * Builds the target that opens a finding's trail: the trail's kind picks the view, and the
 * finding's own id travels beside the trail's.
 */
import type { ControlFinding } from "../../../core/api/reports/control";
import type { ControlTarget } from "../../kit/targets";

export const trailTarget = ({ id, trail }: ControlFinding): ControlTarget => ({
  view: trail.kind,
  id: trail.id,
  finding: id,
});
