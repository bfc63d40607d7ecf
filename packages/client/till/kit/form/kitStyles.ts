import { StyleSheet } from "react-native";
import { formStyles } from "../../../ui/formStyles";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../../ui/tokens";

export const kit = {
  ...formStyles,
  ...StyleSheet.create({
    readable: { width: "100%", maxWidth: layoutWidths.readable, gap: spacing.lg },
    form: { gap: spacing.md },
    fieldLabel: textStyle("meta", colors.ink, "700"),
    selfStart: { alignSelf: "flex-start", maxWidth: "100%" },
    selfCentre: { alignSelf: "center" },
    // A frame and no fill: the grey fields of a form would be lost on a tint.
    itemActive: {
      gap: spacing.md,
      padding: spacing.md,
      borderRadius: radii.control,
      borderWidth: 1,
      borderTopWidth: 1,
      borderColor: colors.accent,
      borderTopColor: colors.accent,
    },
  }),
};
