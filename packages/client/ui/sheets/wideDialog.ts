import { StyleSheet } from "react-native";
import { layoutWidths, radii, spacing } from "../tokens";

/** Turns a bottom sheet into a centred dialog; added where navigation stands at the side. */
export const wideDialog = StyleSheet.create({
  overlay: { justifyContent: "center", padding: spacing.lg },
  sheet: { maxWidth: layoutWidths.dialog, borderRadius: radii.card, overflow: "hidden" },
});
