/*
 * Draws a column of rows, each with the same icon and one of the given texts.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../ui/icons/AppIcon";
import type { IconName } from "../ui/icons/iconGlyphs";
import { colors, spacing, textStyle } from "../ui/tokens";

/**
 * Each text is also its row's React key, so no two points may be alike.
 */
type PointListProps = { icon: IconName; points: readonly string[] };

/** Short statements, each behind the same green mark. */
export function PointList({ icon, points }: PointListProps) {
  return (
    <View style={styles.list}>
      {points.map((point) => (
        <View key={point} style={styles.point}>
          <AppIcon name={icon} color={colors.accent} />
          <Text style={[textStyle("body"), styles.text]}>{point}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The text takes the rest of the row and wraps there, not under the icon.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.sm },
  point: { flexDirection: "row", gap: spacing.md },
  text: { flex: 1 },
});
