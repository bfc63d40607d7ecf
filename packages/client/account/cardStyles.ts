import { StyleSheet } from "react-native";
import { layoutWidths, spacing } from "../ui/tokens";

export const cardStyles = StyleSheet.create({
  /** A form, a question or another card of several parts. */
  parts: { gap: spacing.lg },
  actions: { flexDirection: "row", flexWrap: "wrap", gap: spacing.md },
  action: { flexGrow: 1, flexBasis: layoutWidths.pairedAction, minHeight: 52 },
});
