/*
 * Draws a warning icon and a text side by side on a tinted plate; the wording comes from the
 * caller.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../tokens";

/** Warns that a count covers only part of the data. */
export function PartialCountNote({ text }: { text: string }) {
  return (
    <View testID="partial-count-note" style={styles.plate}>
      <AppIcon name="alert-circle-outline" size={18} color={colors.warningText} />
      <Text style={[textStyle("meta", colors.warningText), styles.text]}>{text}</Text>
    </View>
  );
}

/**
 * The text takes the width left by the icon and wraps within it, while the icon stays at the first
 * line.
 */
const styles = StyleSheet.create({
  plate: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    backgroundColor: colors.warningSoft,
  },
  text: { flex: 1 },
});
