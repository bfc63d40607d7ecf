/*
 * Asks for the second press before a no-show mark is sent. It keeps no state: confirming goes
 * through the shared `send`, and closing the question means setting `asking` to false in the same
 * draft that opened it. If the guest had said he was near, the question also tells what that does
 * to the mark.
 */
import { Text } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { heading } from "../../ui/a11y";
import { ButtonRow } from "../../ui/buttons/ButtonRow";
import { colors, textStyle } from "../../ui/tokens";
import { QuestionBox } from "../card/QuestionBox";
import { ActionButton } from "../kit";
import { almatyTime } from "./almatyTime";
import type { VisitMarks } from "./useVisitMarks";
import { visitMarksCopy, visitSignalsCopy } from "./visitCopy";

type NoShowQuestionProps = { booking: VorodazeBooking; locale: Locale; marks: VisitMarks };

/** A mark reaches the guest at once, so it takes a second press. */
export function NoShowQuestion({ booking, locale, marks }: NoShowQuestionProps) {
  const copy = visitMarksCopy[locale].vorodaze;
  const { sending, change, send, takeBack } = marks;
  // Without signals or without a tap this is empty and the extra paragraph is left out.
  const approachingAt = booking.guest_signals?.approaching_at;
  // While a write is under way, cancel can be pressed only if there is a `takeBack`; otherwise the
  // button is disabled, since closing the question would not stop the write.
  const cancel = () => {
    if (takeBack) takeBack();
    change({ asking: false });
  };
  return (
    <QuestionBox testID={`visit-no-show-ask-${booking.code}`}>
      <Text {...heading(2)} style={textStyle("body", colors.ink, "700")}>
        {copy.confirmTitle}
      </Text>
      <Text accessibilityRole="alert" style={textStyle("body")}>
        {copy.confirmText}
      </Text>
      {approachingAt ? (
        <Text style={textStyle("body")}>
          {visitSignalsCopy[locale].vorodaze.markApproach(almatyTime(approachingAt))}
        </Text>
      ) : null}
      <ButtonRow>
        <ActionButton
          label={copy.confirmYes}
          tone="danger"
          grow
          disabled={sending}
          onPress={() => send({ kind: "mark" })}
          testID={`visit-no-show-confirm-${booking.code}`}
        />
        <ActionButton label={copy.cancel} disabled={sending && !takeBack} onPress={cancel} />
      </ButtonRow>
    </QuestionBox>
  );
}
