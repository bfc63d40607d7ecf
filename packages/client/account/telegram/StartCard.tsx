/*
 * Introduces the connection to Telegram and lists the steps for making it. Those who may manage
 * the venue get a button that calls onConnect; the others get a note in its place. The view
 * decides the wording of the button and whether a remark about the bot stands under it, while the
 * steps are the same for everybody.
 */
import { StyleSheet, Text, View } from "react-native";
import type { TeamTelegramView } from "../../core/api/telegram";
import { hiddenFromReaders } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { BrandLogo } from "../../ui/icons/BrandLogo";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { colors, providerColors, radii, spacing, textStyle } from "../../ui/tokens";
import { cardStyles } from "../cardStyles";
import { Note } from "../Note";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

type StartCardProps = {
  copy: TeamTelegramTexts;
  /**
   * Two fields are read: state "removed" makes the button say reconnect instead of connect, and a
   * false bot_configured adds the remark without disabling the button.
   */
  view: TeamTelegramView;
  manage: boolean;
  busy: boolean;
  onConnect: () => void;
};

/** No group is connected. */
export function StartCard({ copy, view, manage, busy, onConnect }: StartCardProps) {
  // The drawn number is index + 1, so the first step shows 1, and it is hidden from screen
  // readers. Each step's text is also its React key, so two steps with the same words would clash.
  return (
    <Surface testID="telegram-start" style={cardStyles.parts}>
      <View style={styles.lead}>
        <View style={styles.mark}>
          <BrandLogo name="telegram" size={28} />
        </View>
        <Text style={[textStyle("body"), styles.text]}>{copy.lead}</Text>
      </View>
      {manage ? (
        <View style={styles.action}>
          <Button
            testID="telegram-connect"
            label={view.state === "removed" ? copy.reconnect : copy.connect}
            loading={busy}
            onPress={onConnect}
          />
          {view.bot_configured ? null : <NoteText>{copy.notConfigured}</NoteText>}
        </View>
      ) : (
        <Note text={copy.hostessNote} />
      )}
      <View role="group" accessibilityLabel={copy.howTitle} style={styles.steps}>
        {copy.how.map((step, index) => (
          <View key={step} style={styles.step}>
            <View {...hiddenFromReaders(true)} style={styles.number}>
              <Text style={textStyle("meta", colors.ink, "700")}>{index + 1}</Text>
            </View>
            <Text style={[textStyle("body"), styles.text]}>{step}</Text>
          </View>
        ))}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  lead: { flexDirection: "row", gap: spacing.lg },
  mark: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: providerColors.telegram,
  },
  text: { flex: 1 },
  action: { gap: spacing.sm },
  steps: { gap: spacing.md },
  step: { flexDirection: "row", gap: spacing.md },
  number: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.accentSoft,
  },
});
