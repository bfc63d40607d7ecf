/*
 * Draws one booking with its status, guest, facts, pre-orders, notes, answers and visit marks.
 * BookingCard wraps FullCard in Contained and gives it BareCard to show instead, so a record that
 * breaks the full drawing can still be answered. The venue and the replace function come from the
 * inbox context, not from props. Replace is passed on to the visit marks, which report a changed
 * record through it.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Contained } from "../../ui/loading/Contained";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { colors, textStyle } from "../../ui/tokens";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { bookingStatusText, bookingStatusTone } from "../bookingStatusText";
import { TintedBox } from "../card/TintedBox";
import { LazyPosOrderSupport } from "../pos/support/LazyPosOrderSupport";
import { BookingPreorder } from "../preorder/BookingPreorder";
import { takeawayVorodazeCopy } from "../preorder/takeawayVorodazeCopy";
import { proposeServing } from "../proposalsClient";
import { LazyServingAgreement } from "../serving/LazyServingAgreement";
import { VorodazeVisitMarks } from "../visits/VorodazeVisitMarks";
import { VorodazeVisitSignals } from "../visits/VorodazeVisitSignals";
import { ChangeOutcome } from "./answers/ChangeOutcome";
import { StatusActions } from "./answers/StatusActions";
import { isOver } from "./answers/statusChange";
import { BookingFacts } from "./BookingFacts";
import { BookingStatusBadge } from "./BookingStatusBadge";
import { bookingTitle } from "./bookingTitle";
import { CardCatalogPreorder } from "./CardCatalogPreorder";
import { GuestLine } from "./GuestLine";
import { useInbox, useInboxState } from "./inboxContext";

type BookingCardProps = {
  booking: VorodazeBooking;
  /** stands alone, in the side sheet or the detail pane */
  detail?: boolean;
};

/** A booking with all that the venue can see and do. Drawn anew only when its record changes. */
export const BookingCard = memo(function BookingCard({ booking, detail = false }: BookingCardProps) {
  return (
    <Contained record={booking} instead={<BareCard booking={booking} />}>
      <FullCard booking={booking} detail={detail} />
    </Contained>
  );
});

/** Of a record that can't be drawn in full: enough to know it by, and to answer it. */
function BareCard({ booking }: { booking: VorodazeBooking }) {
  // Keep this card to few fields of the record. What it draws must not depend on the parts that
  // may have failed in FullCard, such as the pre-orders or visits.
  const copy = b2bDashboardCopy[useI18n().locale];
  return (
    <Surface
      title={bookingTitle(booking, copy)}
      subtitle={bookingStatusText(booking, copy)}
      testID={`booking-card-${booking.code}`}
    >
      <NoteText tone="alert">{copy.bookingUnreadable}</NoteText>
      <StatusActions booking={booking} />
    </Surface>
  );
}

function FullCard({ booking, detail }: Required<BookingCardProps>) {
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { venue, replace } = useInbox();
  const { managesVenue, managerId, token } = venue;
  // Reduced to a yes or no about this booking, since the inbox state holds a single confirmed
  // entry for all cards.
  const justConfirmed = useInboxState(({ confirmed }) => confirmed?.bookingId === booking.id);
  const { preorder, catalog_preorder: catalogPreorder } = booking;
  // Only a pending or confirmed booking is open. This gates the price offer and the takeaway hint,
  // while BookingPreorder takes its closed flag from isOver instead, so the two tests should not
  // be merged without comparing them.
  const open = booking.status === "pending" || booking.status === "confirmed";
  // The parts follow conditions of their own. The serving agreement needs the right to manage the
  // venue. POS support needs that right too, and a pre-order whose delivery_status is anything but
  // "not_sent". The outcome of the last change is drawn inside the card only when it stands alone.
  return (
    <Surface
      testID={`booking-card-${booking.code}`}
      style={[styles.card, booking.status === "pending" && styles.pending]}
    >
      <BookingStatusBadge
        booking={booking}
        text={bookingStatusText(booking, copy)}
        tone={bookingStatusTone(booking)}
        justConfirmed={justConfirmed}
      />
      <GuestLine booking={booking} copy={copy} titled={detail} />
      <View style={styles.divider} />
      <BookingFacts booking={booking} locale={locale} />
      <BookingPreorder preorder={preorder} locale={locale} closed={isOver(booking)} />
      {catalogPreorder ? (
        <CardCatalogPreorder preorder={catalogPreorder} booking={booking} open={open} locale={locale} />
      ) : null}
      {booking.kind === "takeaway" && open ? <NoteText>{takeawayVorodazeCopy[locale].hint}</NoteText> : null}
      {managesVenue ? (
        <LazyServingAgreement booking={booking} role="manager" propose={proposeServing} locale={locale} />
      ) : null}
      {managesVenue && preorder && preorder.delivery_status !== "not_sent" ? (
        <LazyPosOrderSupport
          booking={booking}
          placeId={booking.place_id}
          bookingId={booking.id}
          managerId={managerId}
          token={token}
        />
      ) : null}
      {booking.special_requests ? (
        <TintedBox tint="wish">
          <Text style={textStyle("meta", colors.muted)}>{copy.guestWishes}</Text>
          <Text style={textStyle("body")}>{`«${booking.special_requests}»`}</Text>
        </TintedBox>
      ) : null}
      {booking.hostess_notes ? (
        <TintedBox>
          <Text style={textStyle("meta", colors.muted)}>{copy.notesTitle}</Text>
          <Text style={textStyle("body")}>{booking.hostess_notes}</Text>
        </TintedBox>
      ) : null}
      <StatusActions booking={booking} />
      <VorodazeVisitSignals booking={booking} locale={locale} />
      <VorodazeVisitMarks booking={booking} managerId={managerId} locale={locale} onChanged={replace} />
      {detail ? <ChangeOutcome bookingId={booking.id} /> : null}
    </Surface>
  );
}

/**
 * The card has a 2-wide border in the surface colour even when nothing is pending. The pending
 * style changes only the colour, so a card keeps its size when its status changes.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 2, borderColor: colors.surface },
  pending: { borderColor: colors.warning },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: colors.border },
});
