/*
 * Draws a row of tappable bars from a list of points, with optional text above and below each bar.
 * `Bars` works out what the whole row must agree on (scale, gap, which label lines exist) and
 * hands every `Bar` its finished height and texts, so that a bar need not know its neighbours. The
 * choice belongs to the parent: a tap reports the point's key through `onChoose`, and the marked
 * bar changes only when a new `chosen` comes back. In a dense row the axis leaves the bars and
 * becomes a row of grouped labels below them.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../../ui/a11y";
import { colors, spacing, textStyle } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { tabular } from "../kit";
import { useCramped } from "../useCramped";
import { axisGroups, type BarPoint, barHeight, barScale, MOST_LABELLED } from "./barLayout";

export type { BarPoint };

/**
 * Each pair holds the height without and with the side navigation. The label lines inside the bars
 * share this height with the tracks; the grouped axis of a dense row is added below it.
 */
const HEIGHTS = { chart: [132, 168], strip: [64, 88], weekdays: [132, 152] } as const;

type BarsProps = {
  points: readonly BarPoint[];
  /**
   * The key of the marked point. Null, or a key that no point has, leaves the row without a mark.
   */
  chosen: string | null;
  onChoose: (key: string) => void;
  label: string;
  size?: keyof typeof HEIGHTS;
  testID?: string;
};

export function Bars({ points, chosen, onChoose, label, size = "chart", testID }: BarsProps) {
  const { sideNav } = useLayout();
  const cramped = useCramped();
  // The largest value, but at least 1. Values of 2, 4 and null give a scale of 4 and bars of 50,
  // 100 and 0 percent.
  const scale = barScale(points);
  const dense = points.length > MOST_LABELLED;
  // A quarter of a year on a phone: gaps of 2 would be wider than the bars.
  const hair = points.length > 45;
  // 10 points get a gap of 4, 30 get 2 and 90 get 1. Half of it pads each side of a bar, and the
  // row's negative margin takes back the two outer halves.
  const gap = hair ? 1 : dense ? 2 : 4;
  // Once one point has a top text, the others get an empty one that still takes up its line.
  // Without it their tracks would be taller, and equal percentages would no longer mean equal
  // heights.
  const hasTop = points.some(({ top }) => top !== undefined);
  const hasAxis = points.some(({ axis }) => axis !== undefined);
  // One axis text with a space is enough to give the whole row two lines, again to keep the tracks
  // equal: "Пн 9" then breaks at its space.
  const twoLines = (cramped || points.length > 7) && points.some(({ axis }) => axis?.includes(" "));
  return (
    <View>
      <View
        role="group"
        accessibilityLabel={label}
        testID={testID}
        style={[styles.row, { height: HEIGHTS[size][sideNav ? 1 : 0], marginHorizontal: -gap / 2 }]}
      >
        {points.map((point) => (
          <Bar
            key={point.key}
            point={point}
            height={barHeight(point.value, scale)}
            gap={gap}
            top={hasTop ? (point.top ?? "") : null}
            axis={hasAxis && !dense ? (point.axis ?? "") : null}
            twoLines={twoLines}
            chosen={point.key === chosen}
            onChoose={onChoose}
            testID={testID && `${testID}-${point.key}`}
          />
        ))}
      </View>
      {hasAxis && dense ? (
        <View aria-hidden style={styles.row}>
          {axisGroups(points).map(({ key, label, bars }) => (
            <Text key={key} style={[styles.label, styles.group, hair && styles.tiny, { flex: bars }]}>
              {label}
            </Text>
          ))}
        </View>
      ) : null}
    </View>
  );
}

type BarProps = Pick<BarsProps, "onChoose" | "testID"> & {
  point: BarPoint;
  height: number;
  gap: number;
  /**
   * Null leaves the line out, while an empty string keeps its room; the same goes for `axis`.
   */
  top: string | null;
  axis: string | null;
  twoLines: boolean;
  chosen: boolean;
};

// The gap belongs to the bar, so that no tap falls between two. It keeps the platform's outline: a ring would hide it.
function Bar({ point, height, gap, top, axis, twoLines, chosen, onChoose, testID }: BarProps) {
  const { key, value, missing, said } = point;
  // Zero and null both have no fill, so this mark alone tells them apart. A null without a reason
  // stays blank.
  const mark = value === 0 ? styles.zero : value == null && missing ? styles[missing] : null;
  return (
    <Pressable
      {...selectionButton(chosen)}
      accessibilityLabel={said}
      onPress={() => onChoose(key)}
      testID={testID}
      style={styles.bar}
    >
      {top === null ? null : (
        <Text numberOfLines={1} style={[styles.label, styles.top, chosen && styles.chosenLabel]}>
          {top}
        </Text>
      )}
      <View style={[styles.slot, { paddingHorizontal: gap / 2 }]}>
        <View style={[styles.track, chosen && styles.chosenTrack, mark]}>
          {height > 0 ? (
            <View
              style={[styles.fill, gap < 4 && styles.slim, chosen && styles.chosenFill, { height: `${height}%` }]}
            />
          ) : null}
        </View>
      </View>
      {axis === null ? null : (
        <Text numberOfLines={twoLines ? 2 : 1} style={[styles.label, styles.axis, chosen && styles.chosenLabel]}>
          {twoLines ? axis.replace(" ", "\n") : axis}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * `uncounted` and `ahead` must be named like the values of `missing`, because `Bar` looks the
 * style up by that value.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  bar: { flex: 1, minWidth: 0 },
  slot: { flex: 1, alignItems: "center" },
  track: {
    flex: 1,
    width: "100%",
    maxWidth: 56,
    justifyContent: "flex-end",
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  chosenTrack: { backgroundColor: colors.surfaceSecondary },
  fill: { borderTopLeftRadius: 6, borderTopRightRadius: 6, backgroundColor: colors.accent },
  slim: { borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  chosenFill: { backgroundColor: colors.ink },
  zero: { borderBottomWidth: 3, borderColor: colors.subtle },
  uncounted: { borderWidth: 1, borderStyle: "dashed", borderColor: colors.subtle, borderRadius: 3 },
  ahead: { borderBottomWidth: 2, borderStyle: "dotted", borderColor: colors.surfaceTertiary },
  label: { ...textStyle("tileLabel", colors.muted, "400"), ...tabular, fontSize: 11 },
  chosenLabel: { color: colors.ink },
  top: { minHeight: 20, textAlign: "center", fontWeight: "600" },
  axis: { minHeight: 20, paddingTop: spacing.xs, textAlign: "center" },
  group: { minWidth: 0, paddingTop: spacing.xs },
  tiny: { fontSize: 10 },
});
