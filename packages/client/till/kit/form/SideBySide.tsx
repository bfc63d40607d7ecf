import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { kit } from "../kit";

type SideBySideProps = {
  first: ReactNode;
  second: ReactNode;
  /** labels and values are short, so they share a line on a phone too */
  short?: boolean;
};

/** Two fields of one width, level with each other however their labels wrap. */
export function SideBySide({ first, second, short = false }: SideBySideProps) {
  const half = [kit.gridItem, short && styles.short];
  return (
    <View style={[kit.grid, styles.level]}>
      <View style={half}>{first}</View>
      <View style={half}>{second}</View>
    </View>
  );
}

const styles = StyleSheet.create({ level: { alignItems: "flex-end" }, short: { flexBasis: 130 } });
