/*
 * Lays out the booking's date and time, guests, area and occasion as labelled pairs that wrap onto
 * new lines. A takeaway is worded differently: the date is labelled as the pick-up, and the guest
 * count gives way to the kind of order. Area and occasion are left out when empty.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { bookingCalendarLabel } from "../../core/format/bookingCalendarLabel";
import type { Locale } from "../../core/i18n/locale";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { takeawayVorodazeCopy } from "../preorder/takeawayVorodazeCopy";
import { bookingOccasionLabel } from "./bookingOccasionLabel";

/** When, how many, where and why. */
export function BookingFacts({ booking, locale }: { booking: VorodazeBooking; locale: Locale }) {
  const copy = b2bDashboardCopy[locale];
  // Serves both as the takeaway texts and as the switch: null means a booking that is not a
  // takeaway.
  const takeaway = booking.kind === "takeaway" ? takeawayVorodazeCopy[locale] : null;
  const when = copy.dateAt(bookingCalendarLabel(booking.booking_date, locale), booking.booking_time);
  return (
    <View style={styles.facts}>
      <Fact label={takeaway ? takeaway.pickedUp : copy.dateTime} value={when} />
      {takeaway ? (
        <Fact label={takeaway.kind} value={copy.takeaway} />
      ) : (
        <Fact label={copy.guests} value={copy.guestsCount(booking.guests_count)} />
      )}
      {booking.seating_area ? <Fact label={copy.area} value={booking.seating_area} /> : null}
      {booking.occasion ? <Fact label={copy.occasion} value={bookingOccasionLabel(booking.occasion, locale)} /> : null}
    </View>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.fact}>
      <Text style={textStyle("meta", colors.muted)}>{label}</Text>
      <Text style={textStyle("body", colors.ink, "600")}>{value}</Text>
    </View>
  );
}

/**
 * The gaps apply between facts and between wrapped lines. The width limit keeps a long value
 * within the card.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.xxl, rowGap: spacing.sm },
  fact: { maxWidth: "100%" },
});
