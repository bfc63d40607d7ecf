/*
 * Draws the guest's part of the card: when the dishes are cooked, an offer that waits for an
 * answer or the outcome of the last one, and any error. `priceOffers` sorts the preorder's offers
 * into those roles. Nothing is stored here: a press goes out through `onAnswer`, and the new state
 * comes back with the props.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { CatalogPreorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { Button } from "../../ui/buttons/Button";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { servingWishMinutes } from "../serving/servingWish";
import { catalogMenuCopy } from "./catalogMenuCopy";
import { cooksOnArrival } from "./cooksOnArrival";
import { formatMenuMoney } from "./menuMoney";
import { priceOffers } from "./priceOffers";

export type GuestSide = {
  /**
   * While an answer is on its way, the accept button shows it and the decline button is disabled,
   * so that the guest can't send the opposite answer as well.
   */
  busy: boolean;
  /**
   * Shown below the terms whatever the state of the offers.
   */
  error?: string | null;
  /**
   * Gets the id of the offer on screen, so the answer is tied to the sum that the guest has read.
   */
  onAnswer: (offerId: string, accepted: boolean) => void;
};

type GuestTermsProps = GuestSide & {
  preorder: CatalogPreorder;
  locale: Locale;
  booking: VorodazeBooking;
  /**
   * Hides a waiting offer with its buttons; the cooking note and an earlier outcome do not depend
   * on it.
   */
  closed: boolean;
};

/** The same terms as the guest sees them, with the answer to an offered total. */
export function GuestTerms({ preorder, locale, booking, closed, busy, error, onAnswer }: GuestTermsProps) {
  const copy = catalogMenuCopy[locale];
  const money = (minor: number) => formatMenuMoney(minor, locale);
  // `inForce` is the sum that the waiting offer is compared with in its text.
  const { pending, answered, inForce } = priceOffers(preorder);
  // Null and zero mean different things: null is no wish and gets the general text, zero is a wish
  // for arrival, and any other number is the minutes passed to `wishLater`. A plain truth test
  // would mix up the first two.
  const wish = servingWishMinutes(preorder.serving_requested_at, booking.booking_time);
  // An answered offer is told only when none is pending. If the card is closed while an offer
  // waits, neither of the two blocks appears.
  return (
    <>
      {cooksOnArrival(booking) ? (
        <View style={styles.cooking}>
          <SoftIcon name="history" size={24} />
          <View style={styles.cookingTexts}>
            <Text style={textStyle("body", colors.ink, "600")}>{copy.cookMode}</Text>
            <NoteText>{wish === null ? copy.cookModeText : wish ? copy.wishLater(wish) : copy.wishArrival}</NoteText>
          </View>
        </View>
      ) : null}
      {pending && !closed ? (
        <>
          <Text accessibilityLiveRegion="polite" style={textStyle("body", colors.ink, "600")}>
            {copy.offerPending(money(pending.amount_minor), money(inForce), copy.offerReason[pending.reason])}
          </Text>
          <NoteText>{copy.offerHint}</NoteText>
          <Button label={copy.accept} loading={busy} onPress={() => onAnswer(pending.id, true)} />
          <Button
            variant="secondary"
            label={copy.decline}
            disabled={busy}
            onPress={() => onAnswer(pending.id, false)}
          />
        </>
      ) : null}
      {answered && !pending ? (
        <Text style={textStyle("body", colors.ink, "600")}>
          {answered.status === "accepted" ? copy.offerAccepted(money(answered.amount_minor)) : copy.offerDeclined}
        </Text>
      ) : null}
      {error ? <NoteText tone="alert">{error}</NoteText> : null}
    </>
  );
}

const styles = StyleSheet.create({
  cooking: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  cookingTexts: { flex: 1 },
});
