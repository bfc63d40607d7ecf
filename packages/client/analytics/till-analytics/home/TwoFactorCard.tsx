/*
 * Suggests two-step sign-in for as long as the nudge hook says so. One button opens that section
 * of the security page, the other calls the hook's `later`. The card keeps no state, so whether it
 * goes away rests on `shown` alone.
 */
import { StyleSheet, Text, View } from "react-native";
import { useTwoFactorNudge } from "../../../account/security/useTwoFactorNudge";
import { spacing } from "../../../ui/tokens";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { kit } from "../../kit/kit";
import { MainButton, QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import type { HomeTexts } from "./homeCopy";

export function TwoFactorCard({ venue, text: { twoFactor } }: { venue: VorodazeVenue; text: HomeTexts }) {
  const { shown, later } = useTwoFactorNudge(venue);
  // `Home` mounts the card without a condition, above the data check, so it can also stand over a
  // skeleton or a failure.
  if (!shown) return null;
  return (
    <Card testID="home-two-factor" style={styles.card}>
      <View style={styles.texts}>
        <CardHead icon="privacy" title={twoFactor.title} />
        <Text style={kit.meta}>{twoFactor.text}</Text>
      </View>
      <View style={kit.wrapRow}>
        <MainButton
          label={twoFactor.turnOn}
          said={twoFactor.turnOnSaid}
          onPress={() => venue.open({ page: "security", section: "two-factor" })}
          testID="home-two-factor-on"
        />
        <QuietButton
          label={twoFactor.later}
          said={twoFactor.laterSaid}
          onPress={later}
          testID="home-two-factor-later"
        />
      </View>
    </Card>
  );
}

/**
 * The text asks for 320 first. If the buttons do not fit beside that, they wrap below, and the
 * text grows to fill its line.
 */
const styles = StyleSheet.create({
  // Where there is room the buttons stand beside the text, and the day's figures start higher.
  card: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xxl },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 320, gap: spacing.sm },
});
