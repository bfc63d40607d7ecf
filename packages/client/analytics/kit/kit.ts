import { StyleSheet, type TextStyle } from "react-native";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../ui/tokens";

/** Digits of one width, so that figures line up and don't jump when they change. */
export const tabular: TextStyle = { fontVariant: ["tabular-nums"] };

/** The text and layout styles that all pages of the reports share. */
export const kit = StyleSheet.create({
  phoneContent: { gap: spacing.md },
  wideContent: { gap: spacing.lg },
  columns: { flexDirection: "row", alignItems: "flex-start", gap: spacing.lg },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 0, gap: spacing.md },
  columnWide: { flexGrow: 5 },
  columnNarrow: { flexGrow: 4 },
  stack: { gap: spacing.md },
  /** a page of one column in a wide window, where names and figures would drift apart */
  readable: { maxWidth: layoutWidths.readable },
  grow: { flex: 1, minWidth: 0 },
  wrapRow: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.sm },
  stats: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  foot: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.md },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.border },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border },
  liveDot: { width: 8, height: 8, borderRadius: radii.pill, backgroundColor: colors.accent },
  liveLine: { flexDirection: "row", alignItems: "center", gap: spacing.xs },

  body: textStyle("body"),
  fact: textStyle("body"),
  strong: textStyle("body", colors.ink, "700"),
  meta: textStyle("meta", colors.muted),
  answer: textStyle("heading", colors.ink, "700"),
  big: { ...textStyle("title", colors.ink, "800"), ...tabular },
  hero: { ...textStyle("display", colors.ink, "800"), ...tabular },
  subhead: textStyle("meta", colors.muted, "700"),
  /** in place of a figure, where there is little or no data */
  few: {
    ...textStyle("body", colors.muted),
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.surfaceSecondary,
  },
});
