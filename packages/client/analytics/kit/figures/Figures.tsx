/*
 * Lays figures out in a wrapping row with a thin rule between neighbours. Every cell draws the
 * rule on its left, and the row is shifted left under a clip, so that the rules which start a line
 * fall outside it. The window's size class sets the spacing and decides whether labels are
 * narrowed and broken after a comma.
 */
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { colors, spacing, textStyle, typography } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { kit, tabular } from "../kit";

/**
 * `value` is shown as it comes, already formatted; only null brings up the `missing` text.
 */
export type FigureItem = { key: string; value: string | null; label: string };

/**
 * The widest a label may be at font scale 1. It grows with the text: at 1.5 the limit is 90.
 */
const NARROW = 60;

/** Figures side by side, each over its label. */
export function Figures({ items, missing }: { items: readonly FigureItem[]; missing: string }) {
  const { sizeClass } = useLayout();
  const { fontScale } = useWindowDimensions();
  const roomy = sizeClass === "expanded";
  // The row's margin must follow this: a space of 6 gives -7, one for the rule and six for the
  // padding.
  const space = sizeClass === "medium" ? 5 : 6;
  return (
    <View style={styles.clip}>
      <View style={[styles.row, { marginLeft: -1 - space }]}>
        {items.map(({ key, value, label }, index) => (
          <View
            key={key}
            style={[styles.cell, { paddingLeft: space }, index < items.length - 1 && { paddingRight: space }]}
          >
            <View style={styles.slot}>
              {value === null ? (
                <Text style={kit.meta}>{missing}</Text>
              ) : (
                <Text numberOfLines={1} style={styles.value}>
                  {value}
                </Text>
              )}
            </View>
            <Text style={[styles.label, !roomy && { maxWidth: NARROW * fontScale }]}>
              {roomy ? label : label.replace(", ", ",\n")}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Hides the rule before the first figure of each row.
  clip: { overflow: "hidden" },
  row: { flexDirection: "row", flexWrap: "wrap", rowGap: spacing.md },
  cell: { flexGrow: 1, borderLeftWidth: 1, borderLeftColor: colors.border },
  slot: { minHeight: typography.figure.lineHeight, justifyContent: "center" },
  value: { ...textStyle("figure"), ...tabular },
  label: textStyle("tileLabel", colors.muted, "400"),
});
