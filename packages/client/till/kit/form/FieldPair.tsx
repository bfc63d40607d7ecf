import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { kit } from "../kit";

/** A text and a number side by side, or one under the other where there is no room. */
export function FieldPair({ long, short }: { long: ReactNode; short: ReactNode }) {
  return (
    <View style={kit.grid}>
      <View style={styles.long}>{long}</View>
      <View style={styles.short}>{short}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  long: { flexGrow: 4, flexShrink: 1, flexBasis: 160 },
  short: { flexGrow: 1, flexShrink: 1, flexBasis: 100 },
});
