import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/NoteText";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { visitSignalsCopy } from "../visitCopy";
import { signalLines } from "./signalLines";

export function VorodazeVisitSignals({ booking, locale }: { booking: VorodazeBooking; locale: Locale }) {
  const { approaching, notes } = signalLines(booking, visitSignalsCopy[locale].vorodaze);
  if (!approaching && notes.length === 0) return null;
  return (
    <View
      testID={`${approaching ? "guest-approaching" : "guest-signals"}-${booking.code}`}
      style={[styles.box, approaching !== null && styles.approaching]}
    >
      {approaching ? (
        <Text accessibilityRole={booking.status === "confirmed" ? "alert" : undefined} style={styles.strong}>
          {approaching}
        </Text>
      ) : null}
      {notes.map((note) => (
        <NoteText key={note}>{note}</NoteText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: spacing.xs, padding: spacing.md, borderRadius: radii.control, backgroundColor: colors.surfaceSecondary },
  approaching: { backgroundColor: colors.warningSoft },
  strong: textStyle("body", colors.ink, "700"),
});
