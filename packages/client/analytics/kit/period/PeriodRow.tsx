/*
 * Draws the chosen period's name as a button between two arrows. It decides nothing about dates:
 * the parent supplies the name, says which arrow is disabled and handles each press. The layout
 * follows the size class from `useLayout`.
 */
import type { Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../../ui/buttons/press";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { colors, radii, shadows, spacing, textStyle } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";

/**
 * What one arrow needs; `label` is its spoken name, since it shows just an icon.
 */
export type PeriodStep = { label: string; disabled: boolean; onPress: () => void };

type PeriodRowProps = {
  label: string;
  name: string;
  earlier: PeriodStep;
  later: PeriodStep;
  onChoose: () => void;
  /**
   * Lets the parent move the focus to the name button when an arrow is about to be disabled.
   */
  chooseRef?: Ref<View>;
};

/**
 * A compact screen gets the `small` text on up to two lines, others one line of `large`. The name
 * button fills the space between the arrows except on an expanded screen, where it starts from 280
 * instead. Its label joins both texts, as in "Period: April", and the polite live region lets a
 * new name be announced after a step.
 */
export function PeriodRow({ label, name, earlier, later, onChoose, chooseRef }: PeriodRowProps) {
  const { sizeClass } = useLayout();
  const compact = sizeClass === "compact";
  return (
    <View style={styles.row}>
      <Arrow {...earlier} icon="chevron-left" testID="analytics-period-earlier" />
      <FocusPressable
        ref={chooseRef}
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${name}`}
        onPress={onChoose}
        testID="analytics-period"
        style={[styles.button, styles.name, sizeClass === "expanded" ? styles.fixed : styles.stretched]}
      >
        <Text
          numberOfLines={compact ? 2 : 1}
          accessibilityLiveRegion="polite"
          style={[compact ? styles.small : styles.large, styles.text]}
        >
          {name}
        </Text>
        <AppIcon name="chevron-down" size={18} color={colors.muted} />
      </FocusPressable>
      <Arrow {...later} icon="chevron-right" testID="analytics-period-later" />
    </View>
  );
}

type ArrowProps = PeriodStep & { icon: "chevron-left" | "chevron-right"; testID: string };

/**
 * `disabled` is given twice: once to stop the press, once in the accessibility state.
 */
function Arrow({ label, disabled, onPress, icon, testID }: ArrowProps) {
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.button, styles.arrow]}
    >
      <AppIcon name={icon} size={24} />
    </FocusPressable>
  );
}

/**
 * `button` is shared by the arrows and the name, which keeps the three at the same minimum height
 * of 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.sm },
  button: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  arrow: { width: 44, backgroundColor: colors.surfaceTertiary },
  name: { gap: spacing.xs, paddingHorizontal: spacing.sm, backgroundColor: colors.surface, ...shadows.card },
  stretched: { flex: 1, minWidth: 0 },
  fixed: { minWidth: 280, flexShrink: 1 },
  text: { flexShrink: 1, textAlign: "center" },
  small: textStyle("meta", colors.ink, "600"),
  large: textStyle("button"),
});
