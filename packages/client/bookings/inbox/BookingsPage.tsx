/*
 * Builds the bookings page in three layouts from one list and one view state. Compact screens show
 * full cards, medium ones show rows with the chosen booking in a side sheet, and expanded ones
 * show rows with a detail pane beside them. BookingsPage loads the list and gives it to the
 * provider and to Inbox, so that both work on the same bookings. Choosing a row marks the booking
 * as seen and selects it in the view, from which the sheet or the pane draws its card.
 */
import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { bookingCalendarLabel } from "../../core/format/bookingCalendarLabel";
import { dotted } from "../../core/format/joined";
import { useI18n } from "../../core/i18n/I18nProvider";
import { parkFocus } from "../../ui/keepFocus";
import { WindowedItems } from "../../ui/lists/WindowedItems";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import { VorodazeFrame } from "../../vorodaze/frame/VorodazeFrame";
import { almatyBookingDate } from "../../vorodaze/signal/bookingDates";
import { NewBookingAnnouncer } from "../../vorodaze/signal/NewBookingAnnouncer";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { ConfirmedAnnouncer } from "./answers/ConfirmedAnnouncer";
import { TableAssignmentDialog } from "./answers/TableAssignmentDialog";
import { BookingCard } from "./BookingCard";
import { DetailPane } from "./DetailPane";
import { InboxProvider } from "./InboxProvider";
import { shownBookings } from "./inboxView";
import type { SelectBooking } from "./list/BookingRow";
import { InboxColumn } from "./list/InboxColumn";
import { NewBookingNotice } from "./list/NewBookingNotice";
import { useArrivals } from "./list/useArrivals";
import { type BookingsList, useBookingsList } from "./list/useBookingsList";
import { VorodazeBookingList } from "./list/VorodazeBookingList";
import { RequestSheet } from "./RequestSheet";
import { useInboxView } from "./useInboxView";

/** Where the venue answers its guests. */
export function BookingsPage({ venue }: { venue: VorodazeVenue }) {
  // Called above InboxProvider because the provider needs the bookings too.
  const list = useBookingsList(venue);
  return (
    <InboxProvider venue={venue} bookings={list.bookings}>
      <Inbox venue={venue} list={list} />
      <TableAssignmentDialog />
    </InboxProvider>
  );
}

/**
 * The key ties a card's local state to its booking, so showing another booking in the sheet starts
 * a new card.
 */
const renderBookingCard = (booking: VorodazeBooking, detail = false) => (
  <BookingCard key={booking.id} booking={booking} detail={detail} />
);

function Inbox({ venue, list }: { venue: VorodazeVenue; list: BookingsList }) {
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { sizeClass } = useLayout();
  // Compact gives neither flag, medium gives only wide, and expanded gives both.
  const wide = sizeClass !== "compact";
  const beside = sizeClass === "expanded";

  const { bookings } = list;
  const placeId = venue.place.id;
  const view = useInboxView(placeId, bookings, beside);
  const { open } = view;
  const { fresh, seen, text: arrived, spoken } = useArrivals(venue, list);
  // The row that was pressed, to which the sheet returns the focus on closing.
  const openedFrom = useRef<View>(null);
  // The card in the detail pane. It is null while no booking is chosen or the pane is not drawn.
  const openCard = useRef<View>(null);

  const today = almatyBookingDate();
  // Looked up in the loaded bookings on each render, so the open card follows fresh data. If the
  // booking is no longer among them this is null: the sheet closes and the pane shows its
  // placeholder.
  const selected = bookings.find(({ id }) => id === view.selected) ?? null;
  // Props shared by both forms of the column. The openId is set when a card stands open next to
  // the list: with the pane, or on a wide screen while the sheet is open. On a medium screen with
  // the sheet closed it is undefined.
  const column = {
    list,
    shown: shownBookings(view, bookings),
    filter: view.filter,
    onChoose: view.choose,
    placeId,
    wide,
    openId: beside || (wide && view.sheetOpen) ? selected?.id : undefined,
  };
  // The row is stored before the booking opens, so the sheet has a place to return the focus to.
  // The timeout lets the pane draw the new card first; openCard read at once would still hold the
  // earlier card or null.
  const openBooking: SelectBooking = (booking, row) => {
    seen(booking.id);
    openedFrom.current = row;
    open(booking.id);
    // Else the keyboard would have to pass every other row on its way to the card.
    if (beside) setTimeout(() => parkFocus(openCard.current));
  };

  // This and rows are functions so that only the layout in use is built.
  const cards = () => (
    <InboxColumn {...column}>
      {(shown) => (
        <WindowedItems list={shown} itemStyle={() => styles.card} aimed>
          {(booking) => renderBookingCard(booking)}
        </WindowedItems>
      )}
    </InboxColumn>
  );
  const rows = () => (
    <InboxColumn {...column} notices={<NewBookingNotice text={arrived} />} pane={beside}>
      {(shown) => (
        <VorodazeBookingList
          label={copy.requestsList}
          bookings={shown}
          today={today}
          selectedId={beside ? view.selected : null}
          fresh={fresh}
          onSelect={openBooking}
        />
      )}
    </InboxColumn>
  );
  const day = copy.todayDate(bookingCalendarLabel(today, locale));

  // Only the medium size uses the sheet, and it needs a selected booking as well as the open flag.
  // The pending count given to the frame covers all loaded bookings, whatever the filter, and
  // stays undefined while the list is loading, so that "not known yet" is not taken for zero.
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
            <Text style={styles.day}>{dotted(venue.place.address, day)}</Text>
            <View style={styles.panes}>
              {rows()}
              {beside ? <DetailPane booking={selected} cardRef={openCard} /> : null}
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
