/*
 * Draws strings as a list with a small round dot before each one.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors, radii, spacing } from "../../../ui/tokens";
import { kit } from "../kit";

/** A bulleted list; its lines must differ. */
export function Gives({ lines }: { lines: readonly string[] }) {
  // The text itself is the React key, which is why two equal lines would clash.
  return (
    <View role="list" style={styles.list}>
      {lines.map((line) => (
        <View key={line} role="listitem" style={styles.item}>
          <View style={styles.dot} />
          <Text style={[kit.body, kit.grow]}>{line}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The dot is lowered from the top of its row, not centred, so it stays near the start of a text
 * that wraps.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.sm },
  item: { flexDirection: "row", gap: spacing.sm },
  dot: { width: 6, height: 6, marginTop: spacing.sm, borderRadius: radii.pill, backgroundColor: colors.muted },
});
