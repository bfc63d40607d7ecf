/*
 * Draws a label in a pill whose fill and text colours come as a pair from plates, the neutral pair
 * if none is named.
 */
import { StyleSheet, Text, View } from "react-native";
import { radii, spacing, textStyle } from "../tokens";
import { type Plate, plates } from "./plates";

export type BadgeProps = { label: string; plate?: Plate; testID?: string };

/** A small pill with a word or two. */
export function Badge({ label, plate = "neutral", testID }: BadgeProps) {
  const { fill, text } = plates[plate];
  return (
    <View testID={testID} style={[styles.badge, { backgroundColor: fill }]}>
      <Text style={textStyle("tileLabel", text, "700")}>{label}</Text>
    </View>
  );
}

/**
 * Neighbours in a row cannot squeeze the pill, and a long label stays within the parent's width.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: "center",
    flexShrink: 0,
    maxWidth: "100%",
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: radii.pill,
  },
});
