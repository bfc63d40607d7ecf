import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { kit } from "../kit";

/** Two cards to a line in a wide window, where one would part every name from its figure. */
export function CardGrid({ children }: { children: ReactNode }) {
  const { sizeClass, sideNav } = useLayout();
  const wide = sizeClass === "expanded";
  return (
    <View style={wide ? styles.grid : sideNav ? kit.wideContent : kit.phoneContent}>
      {Children.map(children, (card) => card && <View style={wide && styles.cell}>{card}</View>)}
      {wide && Children.toArray(children).length % 2 === 1 ? <View style={styles.cell} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start", gap: spacing.lg },
  cell: { flexGrow: 1, flexBasis: "45%", minWidth: 0, gap: spacing.lg },
});
