import { StyleSheet, type ViewStyle } from "react-native";
import { spacing } from "../tokens";

const MANY = 100;

// Such a row cuts off what sticks out of it, so it leaves room at its sides for the focus rings of its links.
const skippedFromAfar = {
  contentVisibility: "auto",
  containIntrinsicSize: "auto 64px",
  marginHorizontal: -spacing.sm,
  paddingHorizontal: spacing.sm,
};
const styles = StyleSheet.create({ skippedFromAfar });

/** For a closed row of a list of `count` rows: in a long list the browser lays out and paints only those near sight. */
export const amongRows = (count: number): ViewStyle | undefined => (count > MANY ? styles.skippedFromAfar : undefined);
