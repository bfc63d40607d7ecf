import { ScrollView, StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../core/api/bookings";
import { useI18n } from "../core/i18n/I18nProvider";
import { Badge } from "../ui/Badge";
import { BusyRow } from "../ui/BusyRow";
import { Failure } from "../ui/Failure";
import type { Plate } from "../ui/plates";
import { Surface } from "../ui/Surface";
import { colors, layoutWidths, spacing, textStyle } from "../ui/tokens";
import { bookingCalendarLabel } from "../vorodaze/bookingSummary";
import { useBookingSignal } from "../vorodaze/frameReads";
import { VorodazeFrame } from "../vorodaze/VorodazeFrame";
import type { VorodazeVenue } from "../vorodaze/vorodazeVenue";
import { type B2BDashboardTexts, b2bDashboardCopy } from "./b2bDashboardCopy";

/** The venue's latest bookings, to read. */
export function BookingsPage({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { data, isError, refetch } = useBookingSignal(venue, true);
  const bookings = data?.items ?? [];

  return (
    <VorodazeFrame
      venue={venue}
      section="bookings"
      pendingBookings={bookings.filter((booking) => booking.status === "pending").length}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Surface title={copy.requestsList}>
          {isError ? (
            <Failure text={copy.bookingsLoadError} action={{ label: copy.retry, onPress: () => void refetch() }} />
          ) : data === undefined ? (
            <BusyRow label={copy.loadingBookings} />
          ) : bookings.length === 0 ? (
            <Text style={textStyle("body", colors.muted)}>{copy.emptyBookings}</Text>
          ) : null}
          {bookings.map((booking) => {
            const status = statusOf(booking, copy);
            const guests = booking.kind === "takeaway" ? copy.takeaway : copy.guestsCount(booking.guests_count);
            return (
              <View key={booking.id} style={styles.row}>
                <View style={styles.when}>
                  <Text style={styles.time}>{booking.booking_time}</Text>
                  <Text style={styles.quiet}>{bookingCalendarLabel(booking.booking_date, locale)}</Text>
                </View>
                <View style={styles.who}>
                  <Text style={textStyle("body", colors.ink, "600")}>
                    {booking.guest_removed ? copy.guestRemoved : booking.guest_name}
                  </Text>
                  <Text style={styles.quiet}>{`#${booking.code} · ${guests}`}</Text>
                </View>
                <Badge label={status.text} plate={status.plate} />
              </View>
            );
          })}
        </Surface>
      </ScrollView>
    </VorodazeFrame>
  );
}

function statusOf(booking: VorodazeBooking, copy: B2BDashboardTexts): { text: string; plate: Plate } {
  switch (booking.status) {
    case "pending":
      return { text: copy.statusPending, plate: "warn" };
    case "confirmed": {
      const detail = booking.kind === "takeaway" ? copy.takeaway : booking.table_number || copy.tableNotSet;
      return { text: copy.statusConfirmed(detail), plate: "done" };
    }
    case "completed":
      return { text: copy.statusCompleted, plate: "neutral" };
    case "rejected":
      return {
        text: booking.status_reason === "pending_expired" ? copy.statusExpired : copy.statusRejected,
        plate: "danger",
      };
    case "cancelled":
      return { text: copy.statusCancelled, plate: "danger" };
    case "no_show":
      return { text: copy.statusNoShow, plate: "danger" };
    default:
      return { text: copy.statusUnknown, plate: "neutral" };
  }
}

const styles = StyleSheet.create({
  page: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", padding: spacing.lg },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.lg,
    rowGap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
  when: { width: 84 },
  time: { ...textStyle("heading", colors.ink, "700"), fontVariant: ["tabular-nums"] },
  who: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  quiet: textStyle("meta", colors.muted),
});
