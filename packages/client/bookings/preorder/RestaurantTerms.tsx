/*
 * Draws the venue's part of the card: the guest's wish for serving, the state of the latest offer,
 * a note about the till and the form for another total. `priceOffers` supplies the offers, the
 * total from which the form starts and the id of the latest offer. That id is added to what the
 * form sends, so the caller learns which offer the staff had before them.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { CatalogPreorder, CatalogPriceOffer } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { servingWishMinutes } from "../serving/servingWish";
import { catalogMenuCopy } from "./catalogMenuCopy";
import { cooksOnArrival } from "./cooksOnArrival";
import { formatMenuMoney } from "./menuMoney";
import { OfferForm } from "./OfferForm";
import { priceOffers } from "./priceOffers";
import { takeawayVorodazeCopy } from "./takeawayVorodazeCopy";

export type RestaurantSide = {
  /** an offer for this booking is on its way */
  busy: boolean;
  /** said after an offer for this booking has failed */
  error?: string | null;
  /**
   * `expectedOfferId` is null when the preorder has had no offer yet.
   */
  onOffer: (amountMinor: number, reason: CatalogPriceOffer["reason"], expectedOfferId: string | null) => void;
  /** whether the venue has a Tavo till; null: not known, and then nobody may be told to enter the order by hand */
  tavoPos: boolean | null;
  /**
   * A takeaway order has its own note, which takes the place of the one about the till.
   */
  takeaway: boolean;
};

type RestaurantTermsProps = RestaurantSide & {
  preorder: CatalogPreorder;
  locale: Locale;
  booking: VorodazeBooking;
  /**
   * Removes only the form. The state of the offers stays visible, a waiting one included.
   */
  closed: boolean;
};

/** What the venue needs to know about the order besides its dishes, and its way to offer another total. */
export function RestaurantTerms(props: RestaurantTermsProps) {
  const { preorder, locale, booking, closed, busy, error, onOffer, tavoPos, takeaway } = props;
  const copy = catalogMenuCopy[locale];
  // `pending` wins over `answered` below, so an old answer is not shown while a newer offer waits.
  const { pending, answered, latestId, inForce } = priceOffers(preorder);
  // Null leaves the wish out altogether, zero is a wish for arrival, and another number is told as
  // minutes later.
  const wish = servingWishMinutes(preorder.serving_requested_at, booking.booking_time);
  // Picks the offer in the same order as the texts below, so the sum belongs to the offer they
  // describe. With no offer the result is not used.
  const amount = formatMenuMoney((pending ?? answered)?.amount_minor, locale);
  // Three cases: no note while the till is not known, one for a venue with a Tavo till and another
  // for a venue without it.
  const ownTillNote = tavoPos === null ? null : tavoPos ? copy.tavoPosNote : copy.tillNote;
  // Takeaway is tested first, so its note appears even when `tavoPos` is null.
  const tillNote = takeaway ? takeawayVorodazeCopy[locale].note : ownTillNote;
  return (
    <>
      {cooksOnArrival(booking) ? (
        <View style={styles.cooking}>
          <NoteText>{copy.cookTitle}</NoteText>
          {wish === null ? null : (
            <Text style={textStyle("body")}>{wish ? copy.staffWishLater(wish) : copy.staffWishArrival}</Text>
          )}
          <Text style={textStyle("body", colors.ink, "600")}>{copy.staffCookMode}</Text>
          <NoteText>{copy.staffCookText}</NoteText>
        </View>
      ) : null}
      {pending ? (
        <Text style={textStyle("body", colors.warningText, "600")}>{copy.offerWaiting(amount)}</Text>
      ) : answered ? (
        <Text style={textStyle("body", colors.ink, "600")}>
          {answered.status === "accepted" ? copy.guestAccepted(amount) : copy.guestDeclined}
        </Text>
      ) : null}
      {tillNote === null ? null : <NoteText>{tillNote}</NoteText>}
      {closed ? null : (
        <OfferForm
          bookingId={booking.id}
          locale={locale}
          current={inForce}
          pending={pending !== undefined}
          busy={busy}
          onOffer={(minor, reason) => onOffer(minor, reason, latestId)}
        />
      )}
      {error ? <NoteText tone="alert">{error}</NoteText> : null}
    </>
  );
}

const styles = StyleSheet.create({ cooking: { gap: spacing.xs / 2 } });
