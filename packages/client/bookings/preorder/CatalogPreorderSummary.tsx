/*
 * Draws the card that both sides of a catalogue preorder see: the dishes, their total by the menu
 * and the agreed total if there is one. Below that the sides differ: `restaurant` brings the
 * venue's terms, `guest` the guest's. The card keeps no state, and offers or answers leave through
 * the callbacks in those two props.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { CatalogPreorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { CardBlock } from "../card/CardBlock";
import { catalogMenuCopy } from "./catalogMenuCopy";
import { type GuestSide, GuestTerms } from "./GuestTerms";
import { formatMenuMoney, times } from "./menuMoney";
import { type RestaurantSide, RestaurantTerms } from "./RestaurantTerms";

/**
 * The union asks for exactly one of `restaurant` and `guest`. That is why the card can test
 * `restaurant` alone and take `guest` as given otherwise.
 */
type CatalogPreorderSummaryProps = {
  preorder: CatalogPreorder;
  locale: Locale;
  booking: VorodazeBooking;
  /** nobody here may answer it */
  closed?: boolean;
} & ({ restaurant: RestaurantSide; guest?: undefined } | { guest: GuestSide; restaurant?: undefined });

/** Dishes that a guest ordered ahead from the catalogue's menu, and what they are to cost. */
export function CatalogPreorderSummary(props: CatalogPreorderSummaryProps) {
  const { preorder, locale, booking, closed = false, restaurant, guest } = props;
  const copy = catalogMenuCopy[locale];
  // Amounts come in minor units: 120,000 is shown as 1 200 ₸.
  const money = (minor: number) => formatMenuMoney(minor, locale);
  // What both kinds of terms need; the side's own props are spread after it.
  const terms = { preorder, locale, booking, closed };
  return (
    <CardBlock title={copy.preorderTitle}>
      {preorder.items.map((dish, index) => {
        // Keys by position let the same dish stand in two lines.
        const number = index + 1;
        // A portion of "300 g" follows the name as " (300 g)", inside the text that `times` joins
        // with the quantity.
        const portion = dish.portion && ` (${dish.portion})`;
        return (
          <View key={number}>
            <Text style={textStyle("body")}>
              {`${times(dish.name + portion, dish.quantity)}\u00a0—\u00a0${money(dish.total_minor)}`}
            </Text>
            {dish.combo?.length ? <NoteText>{dish.combo.join(", ")}</NoteText> : null}
          </View>
        );
      })}
      <Text style={styles.total}>{`${copy.byMenu}: ${money(preorder.total_minor)}`}</Text>
      {preorder.agreed_total_minor === null ? null : (
        <Text style={styles.total}>{`${copy.agreed}: ${money(preorder.agreed_total_minor)}`}</Text>
      )}
      {restaurant ? <RestaurantTerms {...terms} {...restaurant} /> : <GuestTerms {...terms} {...guest} />}
    </CardBlock>
  );
}

/**
 * Digits of equal width keep the two totals easy to compare, one under the other.
 */
const styles = StyleSheet.create({
  total: { ...textStyle("body", colors.ink, "700"), fontVariant: ["tabular-nums"] },
});
