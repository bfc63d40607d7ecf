/*
 * Edits and sends the venue's reply to one review. The draft, with its keys and last refusal,
 * belongs to the parent: typing goes out through onChange and comes back as a new draft. Known
 * problems stop a send before any request. When the server refuses the text itself, the refusal is
 * put into the draft and explained at the field, while other failures get a note of their own.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { replyToReview } from "../../core/b2b/reviewsClient";
import { ApiError } from "../../core/http/ApiError";
import { codeOf } from "../../core/http/failure";
import { useWrite } from "../../core/write/useWrite";
import { CompactButton } from "../../ui/buttons/CompactButton";
import { Field } from "../../ui/fields/Field";
import { formStyles } from "../../ui/formStyles";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing } from "../../ui/tokens";
import { REVIEW_TEXT_MAX } from "../vocabulary/reviewLimits";
import { joinProblems, refusedProblems } from "../vocabulary/reviewRules";
import { problemsOf, type ReplyDraft } from "./replyDrafts";
import { reviewFailure } from "./reviewFailure";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

type ReplyComposerProps = {
  token: string;
  copy: ReviewsCopy;
  reviewId: string;
  /**
   * Kept in the page's store, so the text and its send keys outlast this component.
   */
  draft: ReplyDraft;
  /** False for a composer that only comes back with its card. */
  takesFocus: boolean;
  /**
   * Carries only the fields that change; the parent has to merge them into the draft.
   */
  onChange: (change: Partial<ReplyDraft>) => void;
  onSent: () => void;
  onCancel: () => void;
};

/**
 * Used twice: to put the refusal into the draft, and to keep that failure out of the general note,
 * where it would be told a second time.
 */
const isTextRefusal = (failure: unknown): failure is ApiError =>
  failure instanceof ApiError && codeOf(failure) === "TEXT_NOT_ALLOWED";

export function ReplyComposer({
  token,
  copy,
  reviewId,
  draft,
  takesFocus,
  onChange,
  onSent,
  onCancel,
}: ReplyComposerProps) {
  const input = useRef<TextInput>(null);
  // React attaches refs before it runs effects, so the input is there on mount. Depending on
  // takesFocus alone, the effect doesn't take the focus again at each typed letter.
  useEffect(() => {
    if (takesFocus) input.current?.focus();
  }, [takesFocus]);

  const write = useWrite({
    // The text is already trimmed here, so spaces added at either end ask for a key with the same
    // string.
    call: (text: string) => replyToReview(token, reviewId, text, draft.keys.take(text)),
    onSuccess: onSent,
    // The keys hear of each failure, since cancelling asks them whether a send is in doubt. A
    // refusal is stored together with the text it was given for, so that it can be told from a
    // text edited since.
    onError: (failure, text) => {
      draft.keys.failed(failure);
      if (isTextRefusal(failure))
        onChange({ attempted: true, refusal: { text, kinds: refusedProblems(failure.problem?.errors) } });
    },
  });

  const text = draft.text.trim();
  const problems = problemsOf(draft);
  const objection = problems.length > 0 ? copy.replyFilter(joinProblems(problems, copy.kinds, copy.and)) : "";
  // An empty reply is objected to only after an attempt, but problems in the text show while it is
  // typed. With "   " the trimmed text is empty: before a press on send the objection stands, if
  // there is one, and afterwards replyEmpty.
  const message = draft.attempted && !text ? copy.replyEmpty : objection;

  const send = () => {
    // The trimmed text goes out, not the draft's own. Otherwise the press only marks the attempt,
    // which turns the message into an alert.
    if (text && problems.length === 0) return write.send(text);
    write.reset();
    onChange({ attempted: true });
  };

  // The message note is rendered even when empty, because a live region announces changes to
  // something already on the screen. It becomes an alert only after an attempt, so typing isn't
  // interrupted by one.
  return (
    <View testID="vorodaze-reply-composer" style={formStyles.group}>
      <Field
        ref={input}
        label={copy.replyLabel}
        placeholder={copy.replyPlaceholder}
        multiline
        maxLength={REVIEW_TEXT_MAX}
        value={draft.text}
        editable={!write.pending}
        aria-invalid={message !== ""}
        onChangeText={(typed) => {
          // A failure belongs to the text that was sent, so an edit resets the write before the
          // draft changes.
          write.reset();
          onChange({ text: typed });
        }}
        style={message ? styles.invalid : undefined}
        testID="vorodaze-reply-text"
      />
      <View style={styles.below}>
        <NoteText
          tone="alert"
          alert={draft.attempted && message !== ""}
          live
          style={styles.message}
          testID="vorodaze-reply-filter"
        >
          {message}
        </NoteText>
        <NoteText>{copy.counter(draft.text.length, REVIEW_TEXT_MAX)}</NoteText>
      </View>
      <NoteText>{copy.replyHint}</NoteText>
      {write.error && !isTextRefusal(write.error) ? (
        <NoteText tone="alert">{reviewFailure(write.error, copy)}</NoteText>
      ) : null}
      <View style={formStyles.wrap}>
        <CompactButton
          tone="primary"
          label={copy.sendReply}
          busy={write.pending}
          onPress={send}
          testID="vorodaze-reply-send"
        />
        <CompactButton label={copy.cancel} disabled={write.pending && !write.waiting} onPress={onCancel} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  invalid: { borderColor: colors.danger, outlineStyle: "solid" },
  below: { flexDirection: "row", gap: spacing.md },
  message: { flex: 1 },
});
