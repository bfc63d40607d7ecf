/*
 * Draws one dish in the menu list, with photo, texts, price and, when editable, its buttons. The
 * card changes nothing itself: every action goes through `act` with the dish's id. After a move it
 * also takes the keyboard focus and reports back with "arrived". It is memoized, so its props,
 * `act` included, should keep their identity between renders.
 */
import { memo, useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { focusView } from "../../../../ui/focus";
import { colors, radii, shadows, spacing, textStyle } from "../../../../ui/tokens";
import { useEditorCopy } from "../../copy/editorCopy";
import { Note, OrderButtons, SmallButton } from "../../kit";
import { dishPrice, editorMoney } from "../prices";
import { DishCardPhoto, type DishCardPhotoProps } from "./DishCardPhoto";

type DishCardProps = DishCardPhotoProps & {
  first: boolean;
  last: boolean;
  /** how it has just been moved */
  moved: "earlier" | "later" | null;
};

/** Every letter typed in the sheet makes a new list; without `memo` it would draw every mounted card. */
export const DishCard = memo(function DishCard(props: DishCardProps) {
  const { dish, before, width, editable, first, last, moved, act } = props;
  const copy = useEditorCopy();
  // A blank name falls back to the new-dish text, which the button labels then use too.
  const label = dish.name.trim() || copy.newDish;
  // Either an amount, null, or "invalid" for a price that can't be read.
  const price = dishPrice(dish);
  const earlier = useRef<View>(null);
  const later = useRef<View>(null);

  // In another line the card is mounted anew; the focus goes along, to the arrow that can go on.
  useEffect(() => {
    if (!moved) return;
    // The last card takes the earlier arrow, since its later one is disabled. A dish moved up to
    // second place keeps the earlier arrow, but one that reaches first place gets the later one.
    focusView(last || (moved === "earlier" && !first) ? earlier : later);
    act("arrived", dish.id);
  }, [moved, first, last, act, dish.id]);

  // The old price is struck through only if it differs from the present one. A missing
  // `price_minor` counts as null, so a dish that had no price and still has none shows no change.
  // An invalid price appears as typed, beside the old one.
  return (
    <View testID={`dish-${dish.id}`} style={[styles.card, { width }]}>
      <DishCardPhoto {...props} label={label} />
      <View style={styles.body}>
        <Text numberOfLines={2} style={[textStyle("body", colors.ink, "700"), dish.deleted && styles.struck]}>
          {label}
        </Text>
        {dish.description ? (
          <Text numberOfLines={2} style={styles.muted}>
            {dish.description}
          </Text>
        ) : null}
        {dish.alcohol ? <Note tone="warn" text={copy.alcohol} /> : null}
        <View style={styles.figures}>
          <Text numberOfLines={1} style={[styles.muted, styles.portion]}>
            {dish.portion}
          </Text>
          <Text style={styles.price}>
            {before && price !== (before.price_minor ?? null) ? (
              <>
                <Text style={styles.oldPrice}>{editorMoney(before.price_minor, copy)}</Text>{" "}
              </>
            ) : null}
            {price === "invalid" ? dish.price : editorMoney(price, copy)}
          </Text>
        </View>
      </View>
      {editable ? (
        <View style={styles.foot}>
          <OrderButtons
            earlier={{
              ref: earlier,
              label: copy.dishUp(label),
              disabled: first,
              // The same arrow direction comes back as `moved`, which tells the effect above where
              // the focus belongs.
              onPress: () => act("earlier", dish.id),
            }}
            later={{ ref: later, label: copy.dishDown(label), disabled: last, onPress: () => act("later", dish.id) }}
          />
          <SmallButton
            icon="pencil-outline"
            label={copy.edit}
            accessibilityLabel={copy.editA11y(label)}
            onPress={() => act("open", dish.id)}
            testID={`dish-edit-${dish.id}`}
          />
        </View>
      ) : null}
    </View>
  );
});

/**
 * `body` grows and `figures` has an automatic top margin, so portion and price sit at the bottom
 * even when a card is stretched beyond its text.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    overflow: "hidden",
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  struck: { color: colors.muted, textDecorationLine: "line-through" },
  body: { flexGrow: 1, gap: spacing.xs, padding: spacing.md },
  muted: textStyle("meta", colors.muted),
  figures: { marginTop: "auto", flexDirection: "row", alignItems: "baseline", gap: spacing.sm, paddingTop: spacing.xs },
  portion: { flex: 1 },
  price: { ...textStyle("body", colors.ink, "700"), flexShrink: 1 },
  oldPrice: { ...textStyle("meta", colors.muted), textDecorationLine: "line-through" },
  foot: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.md,
  },
});
