/*
 * Draws a pressable pill with a label and optional content on either side of it. It can be
 * announced as a radio or as a button that is selected or not; the look is the same for both, and
 * the caller holds the selection.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { radioChecked, selectionButton } from "../a11y";
import { FocusPressable, type Press } from "../buttons/press";
import { colors, radii, spacing, textStyle } from "../tokens";

export type PillProps = Press & {
  selected: boolean;
  /**
   * Set it when the pill is one choice of a group; otherwise selectionButton supplies the role and
   * the state.
   */
  radio?: boolean;
  /**
   * The label is cut off after this many lines; without it the label wraps freely.
   */
  lines?: number;
  before?: ReactNode;
  after?: ReactNode;
};

/** A pill-shaped button that is chosen or not. */
export function Pill(props: PillProps) {
  const {
    label,
    accessibilityLabel = label,
    selected,
    radio,
    lines,
    disabled = false,
    style,
    before,
    after,
    ...rest
  } = props;
  // The caller's remaining props come first, so they can't replace the role, the state or
  // `disabled`; only `style` comes last and may override the look.
  return (
    <FocusPressable
      {...rest}
      {...(radio
        ? { accessibilityRole: "radio", accessibilityState: { selected, disabled }, ...radioChecked(selected) }
        : selectionButton(selected, disabled))}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      style={[styles.pill, selected && styles.selected, style]}
    >
      {before}
      <Text
        numberOfLines={lines}
        style={[textStyle("meta", selected ? colors.surface : colors.ink, "700"), styles.label]}
      >
        {label}
      </Text>
      {after}
    </FocusPressable>
  );
}

/**
 * The label may shrink, so a long one wraps or is cut instead of pushing what stands before or
 * after it out of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.xs,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    borderRadius: radii.pill,
    borderWidth: 2,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  selected: { borderColor: colors.accent, backgroundColor: colors.accent },
  label: { flexShrink: 1, textAlign: "center" },
});
