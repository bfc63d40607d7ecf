import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { TextButtonProps } from "../ui/buttons/TextButton";
import { spacing } from "../ui/tokens";
import { TextAction } from "./kit";

type CardActionsProps = {
  /** in a row, not under each other */
  wide: boolean;
  /** the last and least of them */
  last: TextButtonProps;
  children: ReactNode;
};

/** What can be done with the thing that a card shows. */
export function CardActions({ wide, last, children }: CardActionsProps) {
  return (
    <View style={wide ? styles.row : styles.column}>
      {children}
      <TextAction {...last} style={styles.last} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.lg, rowGap: spacing.sm },
  // The last label stands in the middle of a tall press area.
  column: { gap: spacing.sm, marginBottom: -spacing.sm },
  last: { alignSelf: "center" },
});
