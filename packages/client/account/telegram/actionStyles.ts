import { StyleSheet } from "react-native";
import { spacing } from "../../ui/tokens";

/** The buttons at the end of a card: under each other, or in a row where the window is wide. */
export const actionStyles = StyleSheet.create({
  column: { gap: spacing.sm },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.lg, rowGap: spacing.sm },
  centred: { alignSelf: "center" },
});
