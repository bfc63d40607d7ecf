import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { spacing } from "../tokens";
import { useNearRows } from "./useNearRows";

export type NearRowsProps = {
  rows: ReactElement[];
  /** the key of the row whose form is open */
  open?: string | null;
};

/** The rows of a card that may have thousands, of which only those near sight are mounted. */
export function NearRows({ rows, open = null }: NearRowsProps) {
  const { list, look, mounted, after, measure } = useNearRows(rows, open);
  return (
    <View ref={list} collapsable={false} onLayout={look} style={[styles.list, { paddingBottom: after }]}>
      {mounted.map(({ item, before }) => (
        <View key={item.key} onLayout={(event) => measure(item, event)} style={[styles.row, { marginTop: before }]}>
          {item}
        </View>
      ))}
    </View>
  );
}

// The room between rows belongs to them, so that their heights add up.
const styles = StyleSheet.create({ list: { marginTop: -spacing.md }, row: { paddingTop: spacing.md } });
