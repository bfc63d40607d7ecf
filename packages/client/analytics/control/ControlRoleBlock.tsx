/*
 * Shows a card with the manager wording of the control texts in the frame's language, in place of
 * content.
 */
import type { AnalyticsFrame } from "../kit/frame";
import { StateCard, StateText } from "../kit/states/StateCard";
import { controlWordsOf } from "./copy/controlCopy";

export function ControlRoleBlock({ frame }: { frame: AnalyticsFrame }) {
  const { title, text } = controlWordsOf(frame.locale).manager;
  return (
    <StateCard art="profile_b2b" title={title} testID="control-role">
      <StateText text={text} />
    </StateCard>
  );
}
