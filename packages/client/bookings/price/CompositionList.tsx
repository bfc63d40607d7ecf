/*
 * Lays out the dishes of an order as a column of rows, each drawn by DishLine with its portions
 * and modifiers.
 */
import { StyleSheet, View } from "react-native";
import type { CompositionItem } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { spacing } from "../../ui/tokens";
import { DishLine } from "../serving/DishLine";

/** A whole order, numbered. */
export function CompositionList({ items, locale }: { items: CompositionItem[]; locale: Locale }) {
  return (
    <View style={styles.list}>
      {items.map(({ name, quantity, modifiers }, index) => {
        // Serves as the key too, because a name may occur twice in an order; the first dish gets
        // 1, not 0.
        const number = index + 1;
        return (
          <DishLine
            key={number}
            number={number}
            name={name}
            portions={quantity}
            modifiers={modifiers}
            locale={locale}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.xs / 2 } });
