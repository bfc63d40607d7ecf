import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { spacing } from "../ui/tokens";

/** The buttons of a card, dimmed while one of them is at work. */
export function ButtonRow({ busy = false, children }: { busy?: boolean; children: ReactNode }) {
  return <View style={[styles.row, busy && styles.busy]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  busy: { opacity: 0.6 },
});
