/*
 * Lets a venue pick a reason, add a note if it likes, and complain to the team about one review.
 * Sending goes through useWrite with a key taken for the body, and the same keys tell on
 * cancelling whether an earlier send may have arrived. The sheet doesn't take itself away: it
 * reports an ending through onEnd, and the parent unmounts it.
 */
import { useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ReviewComplaintBody } from "../../core/api/reviews";
import { complainToTeam } from "../../core/b2b/reviewsClient";
import { useWrite } from "../../core/write/useWrite";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { Field } from "../../ui/fields/Field";
import { OptionRow } from "../../ui/fields/OptionRow";
import { formStyles } from "../../ui/formStyles";
import { BottomSheet } from "../../ui/sheets/BottomSheet";
import { NoteText } from "../../ui/text/NoteText";
import { colors, layoutWidths, textStyle } from "../../ui/tokens";
import { REVIEW_NOTE_MAX } from "../vocabulary/reviewLimits";
import { reviewFailure } from "./reviewFailure";
import { sendKeys } from "./sendKeys";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

type Reason = ReviewComplaintBody["reason"];
/**
 * The order here is the order of the radio rows. The type rejects a reason the API doesn't know
 * but doesn't notice one left out.
 */
const REASONS: Reason[] = ["not_visited", "offensive", "personal", "spam", "other"];

/** "unknown": given up after a send that may have arrived. */
export type ComplaintEnding = "sent" | "cancelled" | "unknown";

type ComplaintDialogProps = {
  token: string;
  copy: ReviewsCopy;
  reviewId: string;
  onEnd: (ending: ComplaintEnding) => void;
};

export function ComplaintDialog({ token, copy, reviewId, onEnd }: ComplaintDialogProps) {
  const [reason, setReason] = useState<Reason | null>(null);
  const [note, setNote] = useState("");
  // Set by a press on send without a reason. The error also asks for a missing reason, so choosing
  // one hides it without resetting this.
  const [attempted, setAttempted] = useState(false);
  // The function itself is passed, so React calls it on mount and the keys live through later
  // renders. Fresh keys on each render would forget a send whose fate is still open.
  const [keys] = useState(sendKeys);
  // A ref, so that cancel reads the present value and not the one from the last render.
  const sending = useRef(false);
  const write = useWrite({
    // The key is taken for the whole serialized body, so a changed reason or note counts as
    // another complaint, while the same body asks with the same string.
    call: (body: Required<ReviewComplaintBody>) =>
      complainToTeam(token, reviewId, body.reason, body.note, keys.take(JSON.stringify(body))),
    onSuccess: () => onEnd("sent"),
    onError: keys.failed,
    guard: sending,
  });

  // Without a reason nothing is sent. The note is trimmed only on its way out: the field keeps "
  // rude  " while "rude" is sent, and a blank note goes as an empty string.
  const send = () => (reason ? write.send({ reason, note: note.trim() }) : setAttempted(true));
  const cancel = () => {
    // The sheet's own closing comes here too, so the disabled button alone wouldn't be enough. A
    // send under way blocks leaving unless the write is waiting. The ending matters to
    // ReviewsPage: it reads the reviews again after "unknown" but not after "cancelled".
    if (!sending.current || write.waiting) onEnd(keys.inDoubt() ? "unknown" : "cancelled");
  };

  // Reasons and note are locked while the write is pending, so the form goes on showing what was
  // sent.
  return (
    <BottomSheet label={copy.complainTitle} onClose={cancel} testID="vorodaze-complaint">
      <Text {...heading(2)} style={formStyles.formTitle}>
        {copy.complainTitle}
      </Text>
      <Text style={textStyle("body", colors.muted)}>{copy.complainLead}</Text>
      <View role="radiogroup" aria-label={copy.reasonLabel}>
        {REASONS.map((each) => (
          <OptionRow
            key={each}
            kind="radio"
            label={copy.reasons[each]}
            checked={each === reason}
            disabled={write.pending}
            onPress={() => setReason(each)}
            style={styles.reason}
          />
        ))}
      </View>
      {attempted && !reason ? <NoteText tone="alert">{copy.reasonError}</NoteText> : null}
      <View style={formStyles.group}>
        <Field
          label={`${copy.noteLabel} (${copy.optional})`}
          accessibilityLabel={`${copy.noteLabel}, ${copy.optional}`}
          placeholder={copy.notePlaceholder}
          multiline
          maxLength={REVIEW_NOTE_MAX}
          value={note}
          editable={!write.pending}
          onChangeText={setNote}
          testID="vorodaze-complaint-note"
        />
        <NoteText style={styles.counter}>{copy.counter(note.length, REVIEW_NOTE_MAX)}</NoteText>
      </View>
      {write.error ? <NoteText tone="alert">{reviewFailure(write.error, copy)}</NoteText> : null}
      <SteadyView style={formStyles.wrap}>
        <Button
          label={copy.sendComplaint}
          loading={write.pending}
          onPress={send}
          style={styles.action}
          testID="vorodaze-complaint-send"
        />
        <Button
          label={copy.cancel}
          variant="secondary"
          disabled={write.pending && !write.waiting}
          onPress={cancel}
          style={styles.action}
        />
      </SteadyView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  action: { flexGrow: 1, flexBasis: layoutWidths.pairedAction },
  reason: { minHeight: 44 },
  counter: { textAlign: "right" },
});
