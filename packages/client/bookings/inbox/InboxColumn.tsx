/*
 * Scrolls the whole inbox list: pinned content, notices, the terms card, the filter, a refresh
 * link, the bookings, and a button for earlier ones. The bookings are cut to a window by
 * useListWindow, and the children function draws that window. The window also supplies props for
 * the ScrollView and the head, so these must stay attached for it to follow the scrolling.
 */
import { type ReactNode, use, useRef } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useBottomInset } from "../../ui/insets";
import { layoutWidths, spacing } from "../../ui/tokens";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { ActionButton, LinkButton } from "../kit";
import { ScrollerContext } from "../scroller";
import { GuestDataTermsCard } from "../terms/GuestDataTermsCard";
import { FilterChips } from "./FilterChips";
import { ChangeContext, useInbox } from "./inboxContext";
import type { InboxFilter } from "./inboxView";
import { ListArea } from "./ListArea";
import type { BookingsList } from "./useBookingsList";
import { useLasting } from "./useLasting";
import { useListWindow, type WindowedList } from "./useListWindow";

type InboxColumnProps = {
  list: BookingsList;
  shown: readonly VorodazeBooking[];
  filter: InboxFilter;
  onChoose: (filter: InboxFilter) => void;
  placeId: string;
  wide: boolean;
  /** stays in sight at the top */
  pinned?: ReactNode;
  /** above the filter */
  notices?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: (bookings: WindowedList<VorodazeBooking>) => ReactNode;
};

/** The scrolling column of the inbox: notices, the filter, the bookings, and the way to earlier ones. */
export function InboxColumn(props: InboxColumnProps) {
  const { list, shown, filter, onChoose, placeId, wide, pinned, notices, style, children } = props;
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  // Needed only for the terms card. That card appears when any loaded booking has visit marks on
  // but terms not accepted, even if the filter hides that booking, and accepting refetches the
  // list.
  const { managerId, token } = useInbox().venue;
  const { pending: changing } = use(ChangeContext);
  // Covers both a running fetch and a status change. The link says "refreshing" only for the
  // fetch.
  const busy = useLasting(list.isFetching || changing);
  const bottomInset = useBottomInset();
  // The first argument joins place and filter, so each pairing has its own identity for the
  // window.
  const bookings = useListWindow(`${placeId} ${filter}`, shown, wide ? ROWS : CARDS);
  const view = useRef<ScrollView>(null);
  const { scrolled } = bookings;
  // Passed through ScrollerContext, so that what is drawn in the list can reach this ScrollView.
  const scroller = { view, scrolled };
  // The order of the direct children matters. The pinned wrapper is child 0, which STICKY names,
  // and the head is child 1, where KEEP_PLACE starts. The wrapper is drawn even with nothing
  // pinned, as the indexes would shift without it.
  return (
    <ScrollView
      {...bookings.scroll}
      ref={view}
      stickyHeaderIndices={STICKY}
      maintainVisibleContentPosition={KEEP_PLACE}
      style={style}
      contentContainerStyle={[styles.column, { paddingBottom: spacing.xxl + bottomInset }]}
    >
      <View>{pinned}</View>
      <View {...bookings.head} style={styles.head}>
        {notices}
        {list.bookings.some(({ visit }) => visit?.marks_on && !visit.terms_accepted) ? (
          <GuestDataTermsCard
            placeId={placeId}
            managerId={managerId}
            token={token}
            locale={locale}
            onAccepted={() => void list.refetch()}
          />
        ) : null}
        <FilterChips bookings={list.bookings} filter={filter} onChoose={onChoose} wide={wide} />
        <LinkButton
          label={busy && list.isFetching ? copy.bookingsRefreshing : copy.refreshBookings}
          disabled={busy}
          onPress={() => {
            // Tests the two flags themselves, not busy, which has passed through useLasting.
            if (!list.isFetching && !changing) list.refetch();
          }}
          style={styles.refresh}
        />
      </View>
      <ListArea list={list} filter={filter} empty={shown.length === 0}>
        <ScrollerContext value={scroller}>{children(bookings)}</ScrollerContext>
      </ListArea>
      {list.hasNextPage ? (
        <ActionButton
          label={list.isFetchingNextPage ? copy.loadingBookings : copy.showMoreBookings}
          busy={list.isFetchingNextPage}
          onPress={() => void list.fetchNextPage()}
          style={styles.more}
          testID="bookings-more"
        />
      ) : null}
    </ScrollView>
  );
}

const ROWS = 5;
const CARDS = 1;
/**
 * Held outside the component, so each render passes the same array.
 */
const STICKY = [0];
/** A new request above must not push the card away that is about to be pressed. */
const KEEP_PLACE = { minIndexForVisible: 1 };

const styles = StyleSheet.create({
  column: {
    width: "100%",
    maxWidth: layoutWidths.readable,
    alignSelf: "center",
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.sm,
  },
  head: { gap: spacing.md, paddingBottom: spacing.md },
  // As high to the finger, less to the eye.
  refresh: { marginVertical: -spacing.sm },
  more: { minHeight: 48, marginTop: spacing.md },
});
