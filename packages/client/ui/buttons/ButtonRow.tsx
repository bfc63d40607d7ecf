import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { spacing } from "../tokens";
import { InButtonRow } from "./fillsRow";
import { SteadyView } from "./SteadyView";

type ButtonRowProps = {
  busy?: boolean;
  /** as in `SteadyView` */
  aimed?: boolean;
  children: ReactNode;
};

/**
 * The buttons of a card, dimmed while one of them is at work. What one of them has done may put another in its place:
 * the second of two quick presses must not accept and complete a booking in one go.
 */
export function ButtonRow({ busy = false, aimed, children }: ButtonRowProps) {
  return (
    <SteadyView since={String(busy)} aimed={aimed} style={[styles.row, busy && styles.busy]}>
      <InButtonRow value>{children}</InButtonRow>
    </SteadyView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  busy: { opacity: 0.6 },
});
