/*
 * Draws a padded, rounded box in one of four background tints, neutral unless told otherwise, and
 * hands the remaining props, ref and children included, to the View.
 */
import type { ReactNode, Ref } from "react";
import { StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { colors, radii, spacing } from "../../ui/tokens";

type Tint = "neutral" | "wish" | "warning" | "danger";

type TintedBoxProps = Pick<ViewProps, "accessibilityRole" | "testID"> & {
  tint?: Tint;
  ref?: Ref<View>;
  children: ReactNode;
};

/** A part of a booking card that stands out from it. */
export function TintedBox({ tint = "neutral", ...rest }: TintedBoxProps) {
  return <View {...rest} style={[styles.box, tints[tint]]} />;
}

/**
 * The Record type makes the compiler ask for a colour here as soon as a name is added to Tint.
 */
const tints = StyleSheet.create<Record<Tint, ViewStyle>>({
  neutral: { backgroundColor: colors.surfaceSecondary },
  wish: { backgroundColor: colors.sand },
  warning: { backgroundColor: colors.warningSoft },
  danger: { backgroundColor: colors.dangerSoft },
});

const styles = StyleSheet.create({ box: { gap: spacing.sm, padding: spacing.md, borderRadius: radii.control } });
