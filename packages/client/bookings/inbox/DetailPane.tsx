/*
 * Shows the chosen booking as a full card in a scrolling pane, or a hint to pick one when there is
 * none. The cardRef is attached to the region around the card, which lets the page move the focus
 * there; without a booking it points to nothing.
 */
import type { Ref } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useBottomInset } from "../../ui/insets";
import { layoutWidths, spacing } from "../../ui/tokens";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { BookingCard } from "./BookingCard";
import { EmptyCard } from "./list/ListArea";

/** The chosen booking beside the list. */
export function DetailPane({ booking, cardRef }: { booking: VorodazeBooking | null; cardRef: Ref<View> }) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const bottomInset = useBottomInset();
  // The key makes a new ScrollView for each booking. Without it, the next card would open at the
  // scroll position of the last one.
  return (
    <ScrollView
      key={booking?.id}
      style={styles.pane}
      contentContainerStyle={[styles.content, { paddingBottom: spacing.xxl + bottomInset }]}
    >
      {booking ? (
        <View ref={cardRef} role="region" accessibilityLabel={copy.requestTitle(booking.code)}>
          <BookingCard booking={booking} detail />
        </View>
      ) : (
        <EmptyCard text={copy.pickRequest} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 3 },
  content: {
    width: "100%",
    maxWidth: layoutWidths.readable,
    paddingLeft: spacing.md,
    paddingRight: spacing.xxl,
    paddingTop: spacing.sm,
  },
});
