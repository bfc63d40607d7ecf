/*
 * Draws what `signalLines` returns, or nothing when it has neither an approach line nor notes. An
 * approach line turns the box to the warning tint and changes its test id from `guest-signals` to
 * `guest-approaching`. The line stays visible in other statuses, but only a confirmed booking
 * gives it the alert role for screen readers. Notes serve as React keys and so must differ.
 */
import { Text } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { TintedBox } from "../card/TintedBox";
import { signalLines } from "./signalLines";
import { visitSignalsCopy } from "./visitCopy";

export function VorodazeVisitSignals({ booking, locale }: { booking: VorodazeBooking; locale: Locale }) {
  const { approaching, notes } = signalLines(booking, visitSignalsCopy[locale].vorodaze);
  if (!approaching && notes.length === 0) return null;
  return (
    <TintedBox
      tint={approaching ? "warning" : "neutral"}
      testID={`${approaching ? "guest-approaching" : "guest-signals"}-${booking.code}`}
    >
      {approaching ? (
        <Text
          accessibilityRole={booking.status === "confirmed" ? "alert" : undefined}
          style={textStyle("body", colors.ink, "700")}
        >
          {approaching}
        </Text>
      ) : null}
      {notes.map((note) => (
        <NoteText key={note}>{note}</NoteText>
      ))}
    </TintedBox>
  );
}
