/*
 * Lets the venue set when one dish of a pre-order is served, either whole at one offset from the
 * visit's start or portion by portion over several offsets. It keeps no state: choices come in
 * from the parent, and presses send a partial update back through onChange. An entry in splits for
 * the dish's index switches the view from offset chips to rows with plus and minus. Offsets and
 * splits are both keyed by that index, so the order of the dishes must stay the same while the
 * choices live.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ServingOffset } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { ActionButton } from "../kit";
import { times } from "../preorder/menuMoney";
import { OffsetChips, offsetText } from "./OffsetChips";
import { servingAgreementCopy } from "./servingAgreementCopy";
import type { ServingItem } from "./servingItems";
import { momentAfter } from "./servingMoment";
import {
  countPortions,
  dishOffset,
  dishPortions,
  type Portions,
  SERVING_OFFSETS,
  type ServingChoices,
  withPortion,
} from "./servingPlan";

type DishServingProps = {
  dish: ServingItem;
  index: number;
  start: number;
  choices: ServingChoices;
  onChange: (choices: Partial<ServingChoices>) => void;
  sending: boolean;
  locale: Locale;
};

/** When one dish comes: whole, or some portions at a time. */
export function DishServing({ dish, index, start, choices, onChange, sending, locale }: DishServingProps) {
  const copy = servingAgreementCopy[locale];
  const { offsets, splits } = choices;
  // Undefined means the dish is served whole. The index is zero-based and the label adds 1, so
  // index 0 shows as 1.
  const split = splits[index];
  const offset = dishOffset(choices, index);
  const numbered = `${index + 1}. ${dish.name}`;
  const splitLabel = split ? copy.wholeLine : copy.splitPortions;

  // Works on a copy so that the splits held by the parent aren't mutated. Passing undefined drops
  // the key, which brings back the whole-dish view; offsets are left as they were.
  const setSplit = (portions: Portions | undefined) => {
    const others = { ...splits };
    delete others[index];
    onChange({ splits: portions ? { ...others, [index]: portions } : others });
  };

  const step = (at: ServingOffset, by: 1 | -1) => {
    // Without a split, or when withPortion gives nothing for this step, next is falsy: the button
    // is disabled and a press does nothing.
    const next = split && withPortion(split, at, by, dish.quantity);
    const sign = by > 0 ? "+" : "−";
    return (
      <ActionButton
        label={sign}
        accessibilityLabel={`${sign} ${numbered}: ${offsetText(at, locale)}`}
        disabled={sending || !next}
        onPress={() => next && setSplit(next)}
      />
    );
  };

  // The split button needs at least two portions. With a quantity of 4 and 3 counted in the split,
  // 1 is shown as remaining; an offset missing from the split shows 0.
  return (
    <View style={styles.dish}>
      <Text style={textStyle("body", colors.ink, "600")}>{times(numbered, dish.quantity)}</Text>
      {dish.modifiers.length > 0 ? <NoteText>{dish.modifiers.join("\n")}</NoteText> : null}
      {dish.quantity > 1 ? (
        <ActionButton
          label={splitLabel}
          accessibilityLabel={`${numbered}: ${splitLabel}`}
          disabled={sending}
          onPress={() => setSplit(split ? undefined : dishPortions(choices, dish, index))}
        />
      ) : null}
      {split ? (
        <>
          <NoteText>{copy.splitHint}</NoteText>
          <NoteText live>{copy.remaining(dish.quantity - countPortions(split))}</NoteText>
          {SERVING_OFFSETS.map((at) => (
            <View key={at} style={styles.portions}>
              <Text style={styles.moment}>
                {`${momentAfter(start, at, locale)} · ${copy.portions(split[at] ?? 0)}`}
              </Text>
              {step(at, -1)}
              {step(at, 1)}
            </View>
          ))}
        </>
      ) : (
        <>
          <OffsetChips
            value={offset}
            onChange={(next) => onChange({ offsets: { ...offsets, [index]: next } })}
            disabled={sending}
            locale={locale}
            dish={numbered}
          />
          <Text style={textStyle("body")}>{momentAfter(start, offset, locale)}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dish: {
    gap: spacing.sm,
    marginTop: spacing.xs,
    paddingTop: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
  portions: { flexDirection: "row", alignItems: "center", gap: spacing.sm },
  moment: { ...textStyle("meta"), flex: 1 },
});
