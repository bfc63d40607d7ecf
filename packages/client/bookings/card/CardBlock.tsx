/*
 * Draws a titled, bordered section whose children follow the title with an even gap; the title is
 * marked as a level 2 heading, so sections can be told apart without seeing the border.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../ui/a11y";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";

/** A part of a booking card under its own heading. */
export function CardBlock({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <Text {...heading(2)} style={textStyle("body", colors.ink, "700")}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radii.control,
    borderWidth: 1,
    borderColor: colors.border,
  },
});
