import { StyleSheet, View } from "react-native";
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
  const count = (status: VorodazeBooking["status"]) => bookings.filter((booking) => booking.status === status).length;
  const labels: Record<InboxFilter, string> = {
    all: copy.filterAll(bookings.length),
    pending: copy.filterPending(count("pending")),
    confirmed: copy.filterConfirmed(count("confirmed")),
  };
  const order: InboxFilter[] = wide ? ["pending", "confirmed", "all"] : ["all", "pending", "confirmed"];
  return (
    <View
      role={wide ? "group" : undefined}
      accessibilityLabel={wide ? copy.filtersLabel : undefined}
      style={styles.row}
    >
      {order.map((key) => (
        <Pill
          key={key}
          label={labels[key]}
          selected={key === filter}
          onPress={() => onChoose(key)}
          testID={`bookings-filter-${key}`}
          style={!wide && styles.narrow}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  narrow: { paddingHorizontal: spacing.md - 2 },
});
