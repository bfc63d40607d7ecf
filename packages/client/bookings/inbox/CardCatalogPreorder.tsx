import { use } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { CatalogPreorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { catalogMenuCopy } from "../catalogMenuCopy";
import { CatalogPreorderSummary } from "../preorder/CatalogPreorderSummary";
import { useInbox } from "./inboxContext";
import { CatalogOffersContext } from "./useCatalogOffers";

type CardCatalogPreorderProps = { preorder: CatalogPreorder; booking: VorodazeBooking; open: boolean; locale: Locale };

export function CardCatalogPreorder({ preorder, booking, open, locale }: CardCatalogPreorderProps) {
  const { venue, tavoPos } = useInbox();
  const offers = use(CatalogOffersContext);
  const own = offers.bookingId === booking.id;
  return (
    <CatalogPreorderSummary
      preorder={preorder}
      locale={locale}
      booking={booking}
      closed={!venue.managesVenue || !open}
      restaurant={{
        busy: own && offers.pending,
        error: own && offers.failed ? catalogMenuCopy[locale].offerError : null,
        onOffer: (amount_minor, reason, expected_offer_id) =>
          offers.send(booking, { amount_minor, reason, expected_offer_id }),
        tavoPos,
        takeaway: booking.kind === "takeaway",
      }}
    />
  );
}
