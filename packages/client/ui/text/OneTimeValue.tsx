/*
 * Draws a highlighted panel with a heading, a selectable value and whatever the caller puts below
 * them. The value is also what the focus hook watches: when it is replaced while the panel stays
 * up, the keyboard goes to the heading again.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../a11y";
import { colors, radii, spacing, textStyle } from "../tokens";
import { useFocusedHeading } from "../useFocusedHeading";

export type OneTimeValueProps = {
  title: string;
  value: string;
  valueID?: string;
  testID?: string;
  children: ReactNode;
};

/** A value that is shown once, to be copied by hand or with the caller's buttons. */
export function OneTimeValue({ title, value, valueID, testID, children }: OneTimeValueProps) {
  // The hook is called inside the JSX, which works because this heading is rendered on every path.
  // Behind a condition it would break the order of hooks.
  return (
    <View testID={testID} style={styles.panel}>
      <Text ref={useFocusedHeading(value)} {...heading(2)} style={textStyle("heading", colors.ink, "700")}>
        {title}
      </Text>
      <Text selectable testID={valueID} style={[textStyle("body", colors.ink, "600"), styles.value]}>
        {value}
      </Text>
      {children}
    </View>
  );
}

/**
 * On iOS the background of a Text follows its rounded corners only with the overflow hidden.
 */
const styles = StyleSheet.create({
  panel: {
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.accentPale,
  },
  value: {
    padding: spacing.md,
    borderRadius: radii.inner,
    overflow: "hidden",
    backgroundColor: colors.surface,
  },
});
