import { StyleSheet } from "react-native";
import { colors, layoutWidths, radii, spacing } from "../ui/tokens";

/** A form or a list of codes inside a card, and the row of its buttons. */
export const formStyles = StyleSheet.create({
  form: { gap: spacing.md },
  actions: { flexDirection: "row", flexWrap: "wrap", gap: spacing.md },
  action: { flexGrow: 1, flexBasis: layoutWidths.pairedAction, minHeight: 52 },
  value: {
    padding: spacing.md,
    borderRadius: radii.inner,
    overflow: "hidden",
    backgroundColor: colors.surfaceSecondary,
  },
});
