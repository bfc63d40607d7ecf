/*
 * Connects the summary of a catalogue pre-order to the sending of a price offer. The summary calls
 * onOffer, the offer goes out through useBookingWrite, and its progress is kept in a card draft
 * under the booking's id. The updated record is handed to the inbox through replace.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import type { CatalogPreorder, CatalogPriceOfferBody } from "../../core/api/preorders";
import { createRequestId } from "../../core/http/requestIdentity";
import type { Locale } from "../../core/i18n/locale";
import { type BookingWriteState, NOT_SENT, useBookingWrite } from "../card/useBookingWrite";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import { CatalogPreorderSummary } from "../preorder/CatalogPreorderSummary";
import { catalogMenuCopy } from "../preorder/catalogMenuCopy";
import { offerCatalogPrice } from "../proposalsClient";
import { useInbox } from "./inboxContext";

type CardCatalogPreorderProps = { preorder: CatalogPreorder; booking: VorodazeBooking; open: boolean; locale: Locale };

const sentOffer = draftArea<BookingWriteState<CatalogPriceOfferBody>>(NOT_SENT);

/** A pre-order from the guests' catalogue, with the venue's way to offer another price. */
export function CardCatalogPreorder({ preorder, booking, open, locale }: CardCatalogPreorderProps) {
  const { venue, tavoPos, replace } = useInbox();
  // Keyed by booking id, so each booking has an offer state of its own.
  const [state, change] = useCardDraft(sentOffer, booking.id);
  const { send, error } = useBookingWrite<CatalogPriceOfferBody>({
    offline: "now",
    booking,
    managerId: venue.managerId,
    state,
    change,
    send: (body) => offerCatalogPrice(booking.id, body),
    // The offer counts as made once its offer_id is among the record's price offers. A record
    // without a catalogue pre-order counts as not done.
    isDone: ({ offer_id }, { catalog_preorder: now }) => now?.price_offers.some(({ id }) => id === offer_id) ?? false,
    onChanged: replace,
  });
  return (
    <CatalogPreorderSummary
      preorder={preorder}
      locale={locale}
      booking={booking}
      closed={!venue.managesVenue || !open}
      restaurant={{
        busy: state.sending,
        error: error === null ? null : catalogMenuCopy[locale].offerError,
        // The id is created here, before sending, because isDone later looks for that same id.
        onOffer: (amount_minor, reason, expected_offer_id) =>
          send({ offer_id: createRequestId(), amount_minor, reason, expected_offer_id }),
        tavoPos,
        takeaway: booking.kind === "takeaway",
      }}
    />
  );
}
