import { StyleSheet } from "react-native";
import { colors, radii, spacing, textStyle } from "./tokens";

/** How the pages of lists and forms are laid out. */
export const formStyles = StyleSheet.create({
  stack: { gap: spacing.lg },
  columns: { flexDirection: "row", alignItems: "flex-start", gap: spacing.lg },
  column: { flex: 1, minWidth: 0, gap: spacing.lg },
  aside: { width: 360, gap: spacing.lg },
  narrowAside: { width: 340, gap: spacing.lg },
  hidden: { display: "none" },

  formTitle: textStyle("heading", colors.ink, "700"),
  subTitle: textStyle("body", colors.ink, "700"),
  group: { gap: spacing.sm },
  groupLabel: textStyle("meta", colors.muted, "600"),
  wrap: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.sm },
  actions: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.lg, rowGap: spacing.xs },
  grid: { flexDirection: "row", flexWrap: "wrap", gap: spacing.md },
  gridItem: { flexGrow: 1, flexShrink: 1, flexBasis: 200 },

  item: {
    gap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.surfaceTertiary,
  },
  itemOn: { padding: spacing.md, borderTopWidth: 0, borderRadius: radii.control, backgroundColor: colors.accentPale },
  itemRow: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.md, rowGap: spacing.xs },
  itemBody: { flexGrow: 1, flexShrink: 1, flexBasis: 180, gap: spacing.xs / 2 },
  itemHead: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.sm, rowGap: spacing.xs },
  itemTitle: { ...textStyle("body", colors.ink, "600"), flexShrink: 1 },
  itemMeta: textStyle("meta", colors.muted),
});
