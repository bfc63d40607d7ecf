/*
 * Lays out the scrolling column of the inbox and joins the parts that share its scroll view. The
 * bookings to show pass through useListWindow, and `children` draws the windowed result as it
 * likes. The window's scroll props, the kept place and the scroller context work on the same
 * ScrollView ref. ListArea decides whether the bookings are drawn at all, while the filter and the
 * refresh button stay in place above it.
 */
import { type ReactNode, use, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { useBottomInset } from "../../../ui/insets";
import { useListWindow, type WindowedList } from "../../../ui/lists/useListWindow";
import { layoutWidths, spacing } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { ScrollerContext } from "../../card/scroller";
import { ActionButton, LinkButton } from "../../kit";
import { GuestDataTermsCard } from "../../terms/GuestDataTermsCard";
import { ChangeOutcome } from "../answers/ChangeOutcome";
import { ChangeContext, useInbox } from "../inboxContext";
import type { InboxFilter } from "../inboxView";
import { useLasting } from "../useLasting";
import { FilterChips } from "./FilterChips";
import { keepFirstInSight } from "./keepFirstInSight";
import { ListArea } from "./ListArea";
import type { BookingsList } from "./useBookingsList";
import { useKeptPlace } from "./useKeptPlace";

type InboxColumnProps = {
  /**
   * Everything loaded so far: the chip counts and the guest data terms look here, so the filter
   * doesn't affect them.
   */
  list: BookingsList;
  /**
   * What is drawn under the current filter; when it is empty, ListArea explains why.
   */
  shown: readonly VorodazeBooking[];
  filter: InboxFilter;
  onChoose: (filter: InboxFilter) => void;
  placeId: string;
  wide: boolean;
  /** the booking whose card stands open beside the list or over it */
  openId?: string;
  /** above the filter */
  notices?: ReactNode;
  /** stands beside the open booking */
  pane?: boolean;
  children: (bookings: WindowedList<VorodazeBooking>) => ReactNode;
};

/** The scrolling column of the inbox: notices, the filter, the bookings, and the way to earlier ones. */
export function InboxColumn(props: InboxColumnProps) {
  const { list, shown, filter, onChoose, placeId, wide, openId, notices, pane, children } = props;
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { managerId, token } = useInbox().venue;
  const { pending: changing } = use(ChangeContext);
  // A status change under way blocks the refresh button too, but the button's label speaks of
  // refreshing only while the list itself is being fetched.
  const busy = useLasting(list.isFetching || changing);
  const bottomInset = useBottomInset();
  // Venue and filter together name the list, as in "p pending", so the window and the kept place
  // can tell one list from another.
  const name = `${placeId} ${filter}`;
  const bookings = useListWindow(name, shown, wide ? ROWS : CARDS);
  const view = useRef<ScrollView>(null);
  const { scrolled } = bookings;
  const scroller = { view, scrolled };
  // Its props are spread after those of the window: a prop of the same name in both would be taken
  // from here.
  const keptPlace = useKeptPlace(view, bookings, name, list.isError);
  // Runs once after mounting, when the ref is already set; whatever keepFirstInSight returns
  // serves as the cleanup.
  useEffect(() => keepFirstInSight(view.current), []);
  return (
    <ScrollView
      {...bookings.scroll}
      {...keptPlace}
      ref={view}
      stickyHeaderIndices={STICKY}
      maintainVisibleContentPosition={KEEP_PLACE}
      style={pane && styles.pane}
      contentContainerStyle={[
        styles.column,
        wide && styles.wideColumn,
        pane && styles.paneColumn,
        { paddingBottom: spacing.xxl + bottomInset },
      ]}
    >
      <View>
        <ChangeOutcome openId={openId} />
      </View>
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
          icon="refresh"
          label={busy && list.isFetching ? copy.bookingsRefreshing : copy.refreshBookings}
          disabled={busy}
          onPress={() => {
            // Asks the current states rather than `busy`, which has passed through useLasting and
            // need not match them at the moment of the press.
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
 * Both indices count the direct children of the ScrollView. 0 is the plain View around
 * ChangeOutcome, which is rendered even when there is no outcome, so the numbers hold; 1 is the
 * head. A child put before them must move both.
 */
const STICKY = [0];
/** A new request above must not push the card away that is about to be pressed. */
const KEEP_PLACE = { minIndexForVisible: 1 };

/**
 * `paneColumn` narrows just the right side, next to the open booking; the left keeps the wide
 * padding.
 */
const styles = StyleSheet.create({
  pane: { flex: 2, maxWidth: layoutWidths.phone },
  column: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm },
  wideColumn: { paddingHorizontal: spacing.xxl },
  paneColumn: { paddingRight: spacing.md },
  head: { gap: spacing.md, paddingBottom: spacing.md },
  // As high to the finger, less to the eye.
  refresh: { marginVertical: -spacing.sm },
  more: { minHeight: 48, marginTop: spacing.md },
});
