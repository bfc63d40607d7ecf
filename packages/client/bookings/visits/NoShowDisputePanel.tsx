/*
 * Shows an undecided dispute over a no-show mark and, while `can_answer` holds, takes the venue's
 * answer. The comment and the sending state belong to the parent's `marks`: typing goes through
 * `change`, and both buttons pass the comment through the same `send`. When no answer can be
 * given, only an earlier "no_show" answer adds a line under the title.
 */
import { Text } from "react-native";
import type { NoShowDispute, VorodazeBooking } from "../../core/api/bookings";
import { bookingCalendarLabel } from "../../core/format/bookingCalendarLabel";
import type { Locale } from "../../core/i18n/locale";
import { ButtonRow } from "../../ui/buttons/ButtonRow";
import { Field } from "../../ui/fields/Field";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { TintedBox } from "../card/TintedBox";
import { ActionButton } from "../kit";
import { answerBy } from "./almatyTime";
import type { VisitMarks } from "./useVisitMarks";
import { visitMarksCopy, visitSignalsCopy } from "./visitCopy";
import { disputeAnswer } from "./visitMarkAction";

type NoShowDisputePanelProps = { booking: VorodazeBooking; dispute: NoShowDispute; locale: Locale; marks: VisitMarks };

/** The guest says that he did come, and the venue answers. */
export function NoShowDisputePanel({ booking, dispute, locale, marks }: NoShowDisputePanelProps) {
  const copy = visitMarksCopy[locale].vorodaze;
  // The text lives in the draft of `useVisitMarks`, so it isn't tied to this panel being mounted,
  // and the hook empties it after a recorded answer. While `sending` is true the field and both
  // buttons are locked, which keeps the text on screen equal to the one being sent.
  const { comment, sending, change, send } = marks;
  const { code } = booking;
  // Picks a function, not a text: both candidates take code, day and time in this order, so the
  // call below fits either. A dispute with the channel "approach" gets the title about the guest's
  // tap.
  const title = dispute.channel === "approach" ? visitSignalsCopy[locale].vorodaze.disputeApproach : copy.disputeTitle;
  return (
    <TintedBox tint="warning" accessibilityRole="alert" testID={`no-show-dispute-${code}`}>
      <Text style={textStyle("body", colors.ink, "700")}>
        {title(code, bookingCalendarLabel(booking.booking_date, locale), booking.booking_time)}
      </Text>
      {dispute.can_answer ? (
        <>
          <Text style={textStyle("body")}>{copy.disputeDue(answerBy(dispute.answer_due_at, locale))}</Text>
          <Field
            label={copy.commentLabel}
            value={comment}
            onChangeText={(text) => change({ comment: text })}
            maxLength={500}
            multiline
            editable={!sending}
            style={{ minHeight: 80, backgroundColor: colors.surface, textAlignVertical: "top" }}
          />
          <NoteText>{copy.commentHint}</NoteText>
          <ButtonRow>
            <ActionButton
              label={copy.answerNoShow}
              tone="danger"
              grow
              disabled={sending}
              onPress={() => send(disputeAnswer("no_show", comment))}
              testID={`no-show-answer-no-show-${code}`}
            />
            <ActionButton
              label={copy.answerMistake}
              grow
              disabled={sending}
              onPress={() => send(disputeAnswer("mistake", comment))}
              testID={`no-show-answer-mistake-${code}`}
            />
          </ButtonRow>
        </>
      ) : dispute.answer === "no_show" ? (
        <Text style={textStyle("body")}>{copy.answered}</Text>
      ) : null}
    </TintedBox>
  );
}
