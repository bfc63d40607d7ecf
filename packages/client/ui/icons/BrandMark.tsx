/*
 * Writes the word mark with an accent dot after it. Inverting recolours the word only; the dot
 * keeps its accent colour.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors, radii } from "../tokens";

export function BrandMark({ inverted = false }: { inverted?: boolean }) {
  return (
    <View style={styles.row}>
      <Text style={[styles.word, inverted && styles.inverted]}>tavo</Text>
      <View style={styles.dot} />
    </View>
  );
}

/**
 * The row aligns to the bottom of the 28-high line, so the dot's margin lifts it off that edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 5 },
  word: { color: colors.ink, fontSize: 24, lineHeight: 28, fontWeight: "700", letterSpacing: -0.8 },
  inverted: { color: colors.surface },
  dot: { width: 7, height: 7, marginBottom: 4, borderRadius: radii.pill, backgroundColor: colors.accent },
});
