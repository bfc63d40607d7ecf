/*
 * Shows a spinner beside a muted label, in a row at least 44 high.
 */
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { colors, spacing, textStyle } from "../tokens";

export type BusyRowProps = { label: string };

export function BusyRow({ label }: BusyRowProps) {
  return (
    <View style={styles.row}>
      <ActivityIndicator color={colors.accent} />
      <Text style={[textStyle("body", colors.muted), styles.label]}>{label}</Text>
    </View>
  );
}

/**
 * The label may shrink, so a long one wraps beside the spinner.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: spacing.md },
  label: { flexShrink: 1 },
});
