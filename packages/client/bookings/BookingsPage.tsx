/*
 * Draws the booking inbox by size class: cards when compact, rows with a request sheet when
 * medium, rows beside a detail pane when expanded. The list is read once and goes both to the
 * provider, which also encloses the table dialog, and to the inbox itself. Pressing a row marks
 * the booking as seen and opens its id in the view state. That id is looked up in the current list
 * at every render, so the sheet and the pane show the newest record.
 */
import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../core/api/bookings";
import { useI18n } from "../core/i18n/I18nProvider";
import { colors, spacing, textStyle } from "../ui/tokens";
import { useLayout } from "../ui/useLayout";
import { almatyBookingDate } from "../vorodaze/bookingDates";
import { bookingCalendarLabel } from "../vorodaze/bookingSummary";
import { NewBookingAnnouncer } from "../vorodaze/NewBookingAnnouncer";
import { VorodazeFrame } from "../vorodaze/VorodazeFrame";
import type { VorodazeVenue } from "../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "./b2bDashboardCopy";
import { BookingCard } from "./inbox/BookingCard";
import type { SelectBooking } from "./inbox/BookingRow";
import { ConfirmedAnnouncer } from "./inbox/ConfirmedAnnouncer";
import { DetailPane } from "./inbox/DetailPane";
import { InboxColumn } from "./inbox/InboxColumn";
import { InboxProvider } from "./inbox/InboxProvider";
import { shownBookings } from "./inbox/inboxView";
import { NewBookingNotice } from "./inbox/NewBookingNotice";
import { RequestSheet } from "./inbox/RequestSheet";
import { TableAssignmentDialog } from "./inbox/TableAssignmentDialog";
import { useArrivals } from "./inbox/useArrivals";
import { type BookingsList, useBookingsList } from "./inbox/useBookingsList";
import { useInboxView } from "./inbox/useInboxView";
import { VorodazeBookingList } from "./inbox/VorodazeBookingList";
import { WindowedItems } from "./inbox/WindowedItems";

/** Where the venue answers its guests. */
export function BookingsPage({ venue }: { venue: VorodazeVenue }) {
  const list = useBookingsList(venue);
  return (
    <InboxProvider venue={venue} bookings={list.bookings}>
      <Inbox venue={venue} list={list} />
      <TableAssignmentDialog />
    </InboxProvider>
  );
}

/**
 * The id as key gives another booking a card of its own, so no state of the former card is carried
 * over when the selection changes.
 */
const renderBookingCard = (booking: VorodazeBooking, detail = false) => (
  <BookingCard key={booking.id} booking={booking} detail={detail} />
);

function Inbox({ venue, list }: { venue: VorodazeVenue; list: BookingsList }) {
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { sizeClass } = useLayout();
  const wide = sizeClass !== "compact";
  const beside = sizeClass === "expanded";

  const { bookings } = list;
  const placeId = venue.place.id;
  const view = useInboxView(placeId, bookings, beside);
  const { open } = view;
  const { fresh, seen, text: arrived, spoken } = useArrivals(venue, list);
  // Remembers the pressed row, to which the sheet returns the focus when it closes.
  const openedFrom = useRef<View>(null);

  const today = almatyBookingDate();
  // Becomes null when the chosen booking is no longer in the list; the sheet then closes, even if
  // the view still says it is open.
  const selected = bookings.find(({ id }) => id === view.selected) ?? null;
  // What both layouts give to the column. An open id is passed while the booking is really on
  // show: always beside the pane, on a medium size only while the sheet is open, and never on a
  // compact one.
  const column = {
    list,
    shown: shownBookings(view, bookings),
    filter: view.filter,
    onChoose: view.choose,
    placeId,
    wide,
    openId: beside || (wide && view.sheetOpen) ? selected?.id : undefined,
  };
  // The row is kept before the view opens, so that the sheet already has its place of return.
  const select: SelectBooking = (booking, row) => {
    seen(booking.id);
    openedFrom.current = row;
    open(booking.id);
  };

  const cards = () => (
    <InboxColumn {...column}>
      {(shown) => (
        <WindowedItems list={shown} itemStyle={() => styles.card}>
          {(booking) => renderBookingCard(booking)}
        </WindowedItems>
      )}
    </InboxColumn>
  );
  // Only this layout has the notice of new bookings, and only beside the pane is a row marked as
  // selected, since the sheet covers the choice on a medium size.
  const rows = () => (
    <InboxColumn {...column} notices={<NewBookingNotice text={arrived} />} pane={beside}>
      {(shown) => (
        <VorodazeBookingList
          label={copy.requestsList}
          bookings={shown}
          today={today}
          selectedId={beside ? view.selected : null}
          fresh={fresh}
          onSelect={select}
        />
      )}
    </InboxColumn>
  );
  const day = copy.todayDate(bookingCalendarLabel(today, locale));

  // The sheet needs the medium size as well as the open state, so a window that grows to expanded
  // shows the booking in the pane instead. The count of pending bookings stays undefined until the
  // list is read, which keeps "not known yet" apart from 0.
  return (
    <RequestSheet
      open={sizeClass === "medium" && view.sheetOpen && selected !== null}
      title={selected ? copy.requestTitle(selected.code) : ""}
      closeLabel={copy.closeRequest}
      onClose={view.closeSheet}
      returnFocus={openedFrom}
      testID="vorodaze-request-sheet"
      sheet={selected && sizeClass === "medium" ? renderBookingCard(selected, true) : null}
    >
      <VorodazeFrame
        venue={venue}
        section="bookings"
        pendingBookings={list.isPending ? undefined : bookings.filter(({ status }) => status === "pending").length}
      >
        {wide ? (
          <>
            <Text style={styles.day}>{[venue.place.address, day].filter(Boolean).join(" · ")}</Text>
            <View style={styles.panes}>
              {rows()}
              {beside ? <DetailPane booking={selected} /> : null}
            </View>
          </>
        ) : (
          cards()
        )}
      </VorodazeFrame>
      {wide ? <NewBookingAnnouncer notice={spoken} /> : null}
      <ConfirmedAnnouncer bookings={bookings} />
    </RequestSheet>
  );
}

const styles = StyleSheet.create({
  day: { ...textStyle("meta", colors.muted), paddingHorizontal: spacing.xxl, paddingTop: spacing.sm },
  panes: { flex: 1, flexDirection: "row" },
  card: { paddingBottom: spacing.md },
});
