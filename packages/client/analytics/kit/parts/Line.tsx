/*
 * Lays out one line of a card's list: an optional rank, the texts, a value and whatever the caller
 * puts at the right. Parts that are missing take no room, and on a narrow card the later ones wrap
 * below the text.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { kit, tabular } from "../kit";

type LineProps = {
  title?: string;
  /** in place of the title, a `NameLink` as a rule */
  name?: ReactNode;
  /**
   * null and an empty string both draw nothing; the same holds for `value`.
   */
  sub?: string | null;
  value?: string | null;
  right?: ReactNode;
  /**
   * Leaves out the `kit.ruled` style that the other lines get.
   */
  first?: boolean;
  /**
   * Hidden from screen readers. The number 0 counts as no rank, so counting has to start at 1.
   */
  rank?: number | string;
  testID?: string;
};

/** A line of a list inside a card. */
export function Line({ title, name, sub, value, right, first, rank, testID }: LineProps) {
  return (
    <View testID={testID} style={[styles.line, !first && kit.ruled]}>
      {rank ? (
        <View aria-hidden style={styles.rank}>
          <Text style={styles.rankText}>{rank}</Text>
        </View>
      ) : null}
      <View style={styles.text}>
        {name ?? <Text style={kit.body}>{title}</Text>}
        {sub ? <Text style={kit.meta}>{sub}</Text> : null}
      </View>
      {value ? <Text style={styles.value}>{value}</Text> : null}
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: 52,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.md,
    rowGap: spacing.xs,
    paddingVertical: spacing.sm,
    alignContent: "center",
  },
  // Rather than squeeze the name below this, what stands beside it goes under it.
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 110, minWidth: 0 },
  rank: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.surfaceSecondary,
  },
  rankText: { ...textStyle("meta", colors.ink, "700"), ...tabular },
  value: { ...textStyle("body", colors.ink, "700"), ...tabular, flexShrink: 0, textAlign: "right" },
});
