/*
 * Draws ratings in three forms: a read-only row, a row of radio buttons to choose from, and a
 * number with a single star. The rating isn't kept here: it comes in as a prop, and a press only
 * reports the number.
 */
import { StyleSheet, Text, View } from "react-native";
import { radioChecked } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";

const STARS = [1, 2, 3, 4, 5];

function Star({ lit, size }: { lit: boolean; size: number }) {
  return <AppIcon name="star" size={size} color={lit ? colors.warning : colors.surfaceTertiary} />;
}

/**
 * A star is lit up to the value without rounding: 3 lights three, and so does 3.7, since 4 is
 * above it. The row counts as one image for screen readers, so the label has to name the rating.
 */
export function ReviewStars({ value, label, size = 16 }: { value: number; label: string; size?: number }) {
  return (
    <View accessible role="img" aria-label={label} style={styles.stars}>
      {STARS.map((star) => (
        <Star key={star} lit={star <= value} size={size} />
      ))}
    </View>
  );
}

type StarInputProps = {
  /**
   * Null while nothing is chosen: no star is lit or checked.
   */
  value: number | null;
  label: string;
  starLabel: (stars: number) => string;
  onChange: (stars: number) => void;
};

/**
 * Lit and checked differ: at 4 the first four stars are lit, but only the fourth radio is checked.
 * Pressing the chosen star reports the same number again and doesn't clear it.
 */
export function StarInput({ value, label, starLabel, onChange }: StarInputProps) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.stars}>
      {STARS.map((star) => (
        <FocusPressable
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={starLabel(star)}
          accessibilityState={{ checked: star === value }}
          {...radioChecked(star === value)}
          onPress={() => onChange(star)}
          style={styles.choice}
        >
          <Star lit={star <= (value ?? 0)} size={32} />
        </FocusPressable>
      ))}
    </View>
  );
}

export function StarCount({ count }: { count: number }) {
  return (
    <View style={styles.count}>
      <Text style={textStyle("meta", colors.ink, "700")}>{count}</Text>
      <Star lit size={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: "row", gap: 1 },
  choice: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  count: { flexDirection: "row", alignItems: "center", gap: spacing.xs },
});
