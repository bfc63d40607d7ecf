/*
 * Builds text, plate and row styles for reports from the shared UI tokens.
 */
import { StyleSheet } from "react-native";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";

/**
 * Tabular figures give digits one width, so numbers don't shift as they change. caution sets
 * colours alone, so padding and type must come from a style beside it. minWidth 0 lets grow shrink
 * below its content's width.
 */
export const reportStyles = StyleSheet.create({
  body: textStyle("body"),
  strong: { ...textStyle("body", colors.ink, "700"), fontVariant: ["tabular-nums"] },
  hint: textStyle("meta", colors.muted),
  change: textStyle("meta", colors.ink, "600"),
  large: { ...textStyle("display", colors.ink, "800"), fontVariant: ["tabular-nums"] },
  plate: {
    ...textStyle("meta"),
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.surfaceSecondary,
  },
  caution: { color: colors.warningText, backgroundColor: colors.warningSoft },
  lines: { gap: spacing.xs },
  row: { flexDirection: "row", alignItems: "baseline", gap: spacing.md },
  ruled: { paddingTop: spacing.md, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border },
  grow: { flex: 1, minWidth: 0 },
});
