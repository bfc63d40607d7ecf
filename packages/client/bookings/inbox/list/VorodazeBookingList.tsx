/*
 * Draws the windowed bookings as one bordered list of rows. WindowedItems supplies the list items
 * and their dividers; selection and freshness are worked out here per booking and passed to
 * BookingRow.
 */
import { StyleSheet, View } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { WindowedList } from "../../../ui/lists/useListWindow";
import { WindowedItems } from "../../../ui/lists/WindowedItems";
import { colors, radii } from "../../../ui/tokens";
import { BookingRow, type SelectBooking } from "./BookingRow";

type VorodazeBookingListProps = {
  label: string;
  bookings: WindowedList<VorodazeBooking>;
  /** the Almaty day */
  today: string;
  /** the booking that stands open beside the list */
  selectedId: string | null;
  /**
   * Ids of the bookings to be marked as new.
   */
  fresh: ReadonlySet<string>;
  onSelect: SelectBooking;
};

export function VorodazeBookingList(props: VorodazeBookingListProps) {
  // Rows get booleans instead of selectedId and the set: when the selection moves from one booking
  // to another, `current` flips in those two, and memo can skip the rest while their other props
  // stay the same.
  const { label, bookings, today, selectedId, fresh, onSelect } = props;
  return (
    <View role="list" accessibilityLabel={label} style={styles.list}>
      <WindowedItems list={bookings} role="listitem" itemStyle={(first) => !first && styles.divided}>
        {(booking) => (
          <BookingRow
            booking={booking}
            today={today}
            current={booking.id === selectedId}
            fresh={fresh.has(booking.id)}
            onSelect={onSelect}
          />
        )}
      </WindowedItems>
    </View>
  );
}

/**
 * `overflow` cuts the square row backgrounds to the rounded corners.
 */
const styles = StyleSheet.create({
  list: {
    overflow: "hidden",
    borderRadius: radii.card,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border },
});
