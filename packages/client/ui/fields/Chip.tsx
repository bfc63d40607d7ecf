/*
 * Draws one choice as a pill with a label and an optional caption below it. The caller owns the
 * selection: a press only calls onPress, and the look changes when `selected` comes back changed.
 * Just the focus is kept here, to colour the border.
 */
import { useState } from "react";
import { Pressable, StyleSheet, Text } from "react-native";
import { radioChecked } from "../a11y";
import { useReducedMotion } from "../motion/MotionPreferences";
import { colors, radii, spacing, textStyle } from "../tokens";

export type ChipProps = {
  label: string;
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Shown below the label and spoken after it: "Friday" with "2 left" is read as "Friday, 2 left".
   * An empty caption counts as none.
   */
  caption?: string;
  /** the chip is as wide as its row allows, and its label needs the room */
  filled?: boolean;
  /**
   * Replaces both the label and the caption in what is spoken, so a caption that matters has to be
   * part of it.
   */
  accessibilityLabel?: string;
  testID?: string;
};

/** A pill-shaped choice; stands inside a group with the role "radiogroup". */
export function Chip(props: ChipProps) {
  const { label, selected, onPress, disabled = false, caption, filled, accessibilityLabel, testID } = props;
  const [focused, setFocused] = useState(false);
  // With reduced motion a press only dims the chip; otherwise it shrinks a little too.
  const reduced = useReducedMotion();
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel ?? (caption ? `${label}, ${caption}` : label)}
      testID={testID}
      accessibilityState={{ selected, disabled }}
      {...radioChecked(selected)}
      disabled={disabled}
      onPress={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={({ pressed }) => [
        styles.chip,
        filled && styles.filled,
        selected && styles.selected,
        focused && styles.focused,
        disabled && styles.disabled,
        pressed && styles.pressed,
        pressed && !reduced && styles.shrunk,
      ]}
    >
      <Text style={[textStyle("meta", selected ? colors.surface : colors.ink, "700"), styles.text]}>{label}</Text>
      {caption ? (
        <Text style={[textStyle("meta", captionColor(selected, disabled), "600"), styles.text]}>{caption}</Text>
      ) : null}
    </Pressable>
  );
}

/**
 * The selection is asked first, because the warning and muted colours are meant for the light
 * chip, not for the accent behind a selected one. So a chip both selected and disabled keeps the
 * surface colour here and is faded by its opacity alone.
 */
function captionColor(selected: boolean, disabled: boolean): string {
  if (selected) return colors.surface;
  return disabled ? colors.muted : colors.warningText;
}

/**
 * The order in which the chip lists these matters: `focused` comes after `selected`, so the ink
 * border shows on a chosen chip too. The border is 2 wide in all states, so a change of colour
 * moves nothing.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    borderRadius: radii.pill,
    borderWidth: 2,
    borderColor: colors.border,
    backgroundColor: colors.surface,
    outlineWidth: 0,
  },
  filled: { flexGrow: 1, paddingHorizontal: spacing.xs },
  selected: { borderColor: colors.accent, backgroundColor: colors.accent },
  focused: { borderColor: colors.ink },
  disabled: { opacity: 0.38 },
  pressed: { opacity: 0.85 },
  shrunk: { transform: [{ scale: 0.99 }] },
  text: { textAlign: "center" },
});
