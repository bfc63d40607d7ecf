/*
 * Draws the filters of the inbox as pills with the number of bookings behind each one. It keeps no
 * state: `filter` marks the selected pill, and a press shows only once onChoose has led to a new
 * `filter`. Wide layouts wrap the pills in a labelled group, narrow ones scroll them sideways.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { Pill } from "../../../ui/fields/Pill";
import { spacing } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import type { InboxFilter } from "../inboxView";

type FilterChipsProps = {
  bookings: readonly VorodazeBooking[];
  filter: InboxFilter;
  onChoose: (filter: InboxFilter) => void;
  wide: boolean;
};

export function FilterChips({ bookings, filter, onChoose, wide }: FilterChipsProps) {
  const copy = b2bDashboardCopy[useI18n().locale];
  // Counts run over the bookings given, whatever the filter. One pending, one confirmed and one
  // rejected booking give 3 for all, 1 for pending and 1 for confirmed: other statuses count
  // towards all alone.
  const count = (status: VorodazeBooking["status"]) => bookings.filter((booking) => booking.status === status).length;
  const labels: Record<InboxFilter, string> = {
    all: copy.filterAll(bookings.length),
    pending: copy.filterPending(count("pending")),
    confirmed: copy.filterConfirmed(count("confirmed")),
  };
  const order: InboxFilter[] = wide ? ["pending", "confirmed", "all"] : ["all", "pending", "confirmed"];
  const chips = order.map((key) => (
    <Pill
      key={key}
      label={labels[key]}
      selected={key === filter}
      onPress={() => onChoose(key)}
      testID={`bookings-filter-${key}`}
      style={!wide && styles.narrow}
    />
  ));
  return wide ? (
    <View role="group" accessibilityLabel={copy.filtersLabel} style={styles.wrapped}>
      {chips}
    </View>
  ) : (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.toTheEdges}
      contentContainerStyle={styles.line}
    >
      {chips}
    </ScrollView>
  );
}

/**
 * The padding of `line` equals the negative margin of `toTheEdges`, which brings the first chip
 * back in line with the page.
 */
const styles = StyleSheet.create({
  wrapped: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  // A chip that goes on is cut by the window's edge, not by the page's margin.
  toTheEdges: { marginHorizontal: -spacing.lg },
  line: { gap: spacing.sm, paddingHorizontal: spacing.lg },
  narrow: { flexShrink: 0, paddingHorizontal: spacing.md - 2 },
});
