import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { Button } from "../../ui/Button";
import { NoteText } from "../../ui/NoteText";
import { Surface } from "../../ui/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { TextAction } from "../kit";
import { actionStyles } from "./actionStyles";
import type { TeamTelegramTexts } from "./teamTelegramCopy";

type WaitingCardProps = {
  copy: TeamTelegramTexts;
  busy: boolean;
  onCopy: () => void;
  onCancel: () => void;
  wide: boolean;
};

/** A link is out, and nobody has chosen a group yet. */
export function WaitingCard({ copy, busy, onCopy, onCancel, wide }: WaitingCardProps) {
  return (
    <View accessibilityLiveRegion="polite">
      <Surface testID="telegram-waiting" style={styles.card}>
        <View style={styles.texts}>
          <View style={styles.head}>
            <ActivityIndicator color={colors.accent} />
            <Text accessibilityRole="header" style={[textStyle("heading", colors.ink, "700"), styles.title]}>
              {copy.waitingTitle}
            </Text>
          </View>
          <Text style={textStyle("body")}>{copy.waitingText}</Text>
        </View>
        <View style={wide ? actionStyles.row : actionStyles.column}>
          <Button variant="secondary" testID="telegram-copy" label={copy.copyLink} onPress={onCopy} />
          <TextAction
            testID="telegram-cancel"
            label={copy.cancel}
            disabled={busy}
            onPress={onCancel}
            style={actionStyles.centred}
          />
        </View>
        <NoteText>{copy.linkLife}</NoteText>
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.xl, padding: spacing.xl },
  texts: { gap: spacing.sm },
  head: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  title: { flex: 1 },
});
