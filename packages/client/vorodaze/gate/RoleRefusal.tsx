/*
 * Draws a card that tells an account it was refused, with one button that leads on. `refusalExit`
 * picks the target from the venue's rights, and the press goes through `venue.open`, which runs
 * the leave guard and puts the venue into the address.
 */
import { StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Button } from "../../ui/buttons/Button";
import { colors, layoutWidths, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import { vorodazeShellCopy } from "../shellCopy";
import type { VorodazeVenue } from "../vorodazeVenue";
import { refusalExit } from "./refusalExit";

/** Stands in the frame instead of a page that the account may not use. `inColumn`: the page has its margins already. */
export function RoleRefusal({ venue, inColumn }: { venue: VorodazeVenue; inColumn?: boolean }) {
  const copy = vorodazeShellCopy[useI18n().locale];
  // `exit.label` is a key of the copy, not a text: an account that isn't limited to reports and
  // may use the bookings gets page `bookings` and key `toBookings`.
  const exit = refusalExit(venue);
  return (
    <View style={inColumn ? undefined : styles.page}>
      <View style={styles.card} testID="vorodaze-role-refusal">
        <Text accessibilityRole="alert" style={styles.text}>
          {copy.roleRefusal}
        </Text>
        <Button label={copy[exit.label]} onPress={() => venue.open({ page: exit.page })} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: spacing.lg },
  card: {
    width: "100%",
    alignSelf: "center",
    maxWidth: layoutWidths.phone,
    padding: spacing.xxl,
    gap: spacing.xl,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  text: { ...textStyle("body"), textAlign: "center" },
});
