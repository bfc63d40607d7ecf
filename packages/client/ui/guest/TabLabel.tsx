/*
 * Writes a tab's label below or beside its icon. Below, it stays on one line and may shrink to 0.8
 * of its size, from 11 to 8.8.
 */
import { StyleSheet, Text } from "react-native";
import { colors, spacing, textStyle } from "../tokens";

type TabLabelProps = { label: string; selected: boolean; beside?: boolean };

export function TabLabel({ label, selected, beside = false }: TabLabelProps) {
  // Comes last in the style arrays, so its colour and weight override the muted ones; false adds
  // nothing.
  const chosen = selected && styles.selected;
  if (beside) return <Text style={[styles.beside, chosen]}>{label}</Text>;
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.8} style={[styles.below, chosen]}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  below: {
    ...textStyle("tileLabel", colors.muted, "500"),
    fontSize: 11,
    lineHeight: 15,
    marginTop: spacing.xs,
    textAlign: "center",
  },
  beside: { ...textStyle("body", colors.muted, "500"), flexShrink: 1 },
  selected: { color: colors.accentText, fontWeight: "700" },
});
