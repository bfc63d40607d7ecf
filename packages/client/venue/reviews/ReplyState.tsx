/*
 * Shows a reply by its status: waiting, with its text; published, with date and text; or rejected,
 * with the reason and the team's comment but not the text. The checks run in order, and a reply
 * that fits none of them renders nothing.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ReviewReply } from "../../core/api/reviews";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { reviewDate } from "../vocabulary/reviewRules";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

/** What became of the venue's reply. */
export function ReplyState({ reply, copy, locale }: { reply: ReviewReply; copy: ReviewsCopy; locale: Locale }) {
  if (reply.status === "pending") {
    return (
      <View style={[styles.box, styles.pending]}>
        <Text style={textStyle("meta", colors.warningText, "700")}>{copy.replyPending}</Text>
        <Text style={textStyle("body")}>{reply.text}</Text>
      </View>
    );
  }
  // The heading needs the date. A published reply without one falls through, and as it isn't
  // rejected either, nothing is shown.
  if (reply.status === "published" && reply.published_at) {
    return (
      <View style={styles.box}>
        <Text style={textStyle("meta", colors.ink, "700")}>
          {copy.replyPublished(reviewDate(reply.published_at, locale))}
        </Text>
        <Text style={textStyle("body")}>{reply.text}</Text>
        <NoteText>{copy.replyFinal}</NoteText>
      </View>
    );
  }
  if (reply.status !== "rejected") return null;
  // Two fallbacks: a missing reason counts as "other", and a reason that has no text in the copy
  // gets the text of "other".
  const reason = copy.teamReasons[reply.reason ?? "other"] ?? copy.teamReasons.other;
  return (
    <View style={styles.lines}>
      <NoteText tone="alert" alert={false}>
        {copy.replyRejected(reason)}
      </NoteText>
      {reply.note ? <NoteText>{copy.teamComment(reply.note)}</NoteText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: spacing.xs, padding: spacing.md, borderRadius: radii.control, backgroundColor: colors.background },
  pending: { backgroundColor: colors.warningSoft },
  lines: { gap: spacing.xs },
});
