/*
 * Asks for a reason and an optional note, then runs the decision its parent supplies. The parent
 * decides what the request is and when the form is shown; the form holds the input, blocks a send
 * without a reason and shows the request's error. After a stored decision it renews the "reviews"
 * data itself, so parents only handle onDone and onCancel.
 */
import { type Ref, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ReviewReason } from "../../core/api/reviews";
import { OptionRow } from "../../ui/fields/OptionRow";
import { formStyles } from "../../ui/formStyles";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing } from "../../ui/tokens";
import { REVIEW_NOTE_MAX } from "../../venue/vocabulary/reviewLimits";
import { useAction } from "../actions/useAction";
import { ActionButton, Field, Heading, keysOf, Notice, styles } from "../kit";
import { useManage, useRenew } from "../manageContext";
import { useReviewTexts } from "./manageReviewsCopy";

type DecisionFormProps = {
  title: string;
  noteLabel: string;
  confirm: string;
  /**
   * The note is null when the field is empty or holds only spaces.
   */
  run: (reason: ReviewReason, note: string | null) => Promise<void>;
  onDone: () => void;
  onCancel: () => void;
  testID: string;
  /**
   * Attached to the outer group, so the parent can reach the form as a whole when it opens.
   */
  ref: Ref<View>;
};

/** Why a text is rejected or taken down; its writer will read it. */
export function DecisionForm({ title, noteLabel, confirm, run, onDone, onCancel, testID, ref }: DecisionFormProps) {
  const { copy } = useManage();
  const texts = useReviewTexts();
  const renew = useRenew();
  const [reason, setReason] = useState<ReviewReason | null>(null);
  const [note, setNote] = useState("");
  // Set by pressing confirm with no reason chosen. The error needs both this flag and a missing
  // reason, so it stays hidden at first and goes away as soon as a reason is picked.
  const [tried, setTried] = useState(false);
  const { send, busy, waits, error } = useAction({
    // The reason comes in as an argument because the confirm button has already ruled out null.
    // The note is trimmed here, while the counter below shows the untrimmed length, which is what
    // maxLength limits: " ok " counts as 4 and is sent as "ok".
    call: (chosen: ReviewReason) => run(chosen, note.trim() || null),
    onStored: () => renew("reviews"),
    onDone,
  });
  // The reasons, the note and the cancel button are locked while busy, so the input can't change
  // under a running request. Confirm is disabled by waits instead.
  return (
    <View ref={ref} role="group" aria-label={title} style={[formStyles.item, styles.wide]} testID={testID}>
      <Heading>{title}</Heading>
      <View role="radiogroup" aria-label={texts.reasonLabel}>
        {keysOf(texts.reasons).map((key) => (
          <OptionRow
            key={key}
            kind="radio"
            label={texts.reasons[key]}
            checked={key === reason}
            disabled={busy}
            onPress={() => setReason(key)}
            style={[own.reason, key === reason && own.chosen]}
            testID={`${testID}-${key}`}
          />
        ))}
      </View>
      <Notice text={tried && !reason ? texts.reasonError : null} tone="error" />
      <Field
        label={`${noteLabel}, ${texts.optional}`}
        placeholder={texts.notePlaceholder}
        value={note}
        onChangeText={setNote}
        editable={!busy}
        multiline
        maxLength={REVIEW_NOTE_MAX}
        testID={`${testID}-note`}
      />
      <NoteText style={own.counter}>{texts.counter(note.length, REVIEW_NOTE_MAX)}</NoteText>
      <View style={styles.row}>
        <ActionButton
          label={confirm}
          tone="danger"
          busy={busy}
          disabled={waits}
          onPress={() => (reason ? send(reason) : setTried(true))}
          testID={`${testID}-confirm`}
        />
        <ActionButton label={copy.cancel} disabled={busy} onPress={onCancel} />
      </View>
      <Notice text={error} tone="error" />
    </View>
  );
}

/**
 * The negative margin cancels the horizontal padding, so the row's content stays in line with the
 * rest of the form while the chosen row's background reaches past it.
 */
const own = StyleSheet.create({
  reason: { minHeight: 44, paddingHorizontal: spacing.sm, marginHorizontal: -spacing.sm },
  counter: { textAlign: "right" },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accentPale },
});
