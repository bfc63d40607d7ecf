/*
 * Chooses what stands in the place of the list: a loading row, a failure with a retry, the
 * bookings, or a card that says there are none. The checks run in that order and the first that
 * fits wins.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { SoftIcon } from "../../../ui/icons/SoftIcon";
import { BusyRow } from "../../../ui/loading/BusyRow";
import { Surface } from "../../../ui/text/Surface";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { RequestFailure } from "../../RequestFailure";
import { useInbox } from "../inboxContext";
import type { InboxFilter } from "../inboxView";
import type { BookingsList } from "./useBookingsList";

type ListAreaProps = { list: BookingsList; filter: InboxFilter; empty: boolean; children: ReactNode };

/** The bookings, or why there are none. What was typed on a card comes back with it. */
export function ListArea({ list, filter, empty, children }: ListAreaProps) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { venue } = useInbox();
  if (list.isPending) return <BusyRow label={copy.loadingBookings} />;
  // Comes before the check for emptiness, so a failure takes the place of the bookings even when
  // some are loaded.
  if (list.isError) {
    return (
      <Surface>
        <RequestFailure
          error={list.error}
          fallback={copy.bookingsLoadError}
          retry={() => void list.refetch()}
          retrying={list.isFetching}
          venue={venue}
          testID="bookings-failure"
        />
      </Surface>
    );
  }
  // `empty` speaks of the filtered bookings, so the card below can appear although the list has
  // loaded others.
  if (!empty) return children;
  // The hint for pending requests needs the last page to be loaded: while hasNextPage is true, a
  // pending booking may still be among the earlier ones, and the general hint is shown instead.
  return (
    <EmptyCard
      title={copy.emptyBookings}
      text={filter === "pending" && !list.hasNextPage ? copy.emptyPendingHint : copy.emptyBookingsHint}
    />
  );
}

/**
 * Without a title, the text stands directly under the icon.
 */
export function EmptyCard({ title, text }: { title?: string; text: string }) {
  return (
    <View style={styles.card}>
      <SoftIcon name="booking" size={44} />
      {title ? <Text style={textStyle("heading")}>{title}</Text> : null}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: spacing.sm,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.xxxl,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
  },
  text: { ...textStyle("body", colors.muted), textAlign: "center" },
});
