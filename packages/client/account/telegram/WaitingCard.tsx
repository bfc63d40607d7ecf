/*
 * Tells the user that the page is waiting for a group to be chosen, and offers to copy the link or
 * cancel it. It neither polls nor notices the end of the wait: the caller takes the card away. The
 * polite live region lets a screen reader announce changes without cutting off what it is saying.
 */
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { CardActions } from "../CardActions";
import { cardStyles } from "../cardStyles";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

type WaitingCardProps = {
  copy: TeamTelegramTexts;
  /**
   * Disables cancelling only, so the link can still be copied while the cancel request runs.
   */
  busy: boolean;
  onCopy: () => void;
  onCancel: () => void;
  wide: boolean;
};

/** A link is out, and nobody has chosen a group yet. */
export function WaitingCard({ copy, busy, onCopy, onCancel, wide }: WaitingCardProps) {
  // The spinner carries the waiting title as its label, since the moving circle alone says nothing
  // to a screen reader.
  return (
    <View accessibilityLiveRegion="polite">
      <Surface testID="telegram-waiting" style={cardStyles.parts}>
        <View style={styles.texts}>
          <View style={styles.head}>
            <ActivityIndicator accessibilityLabel={copy.waitingTitle} color={colors.accent} />
            <Text {...heading(2)} style={[textStyle("heading", colors.ink, "700"), styles.title]}>
              {copy.waitingTitle}
            </Text>
          </View>
          <Text style={textStyle("body")}>{copy.waitingText}</Text>
        </View>
        <CardActions
          wide={wide}
          last={{ role: "link", testID: "telegram-cancel", label: copy.cancel, disabled: busy, onPress: onCancel }}
        >
          <Button variant="secondary" testID="telegram-copy" label={copy.copyLink} onPress={onCopy} />
        </CardActions>
        <NoteText>{copy.linkLife}</NoteText>
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: spacing.sm },
  head: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  title: { flex: 1 },
});
