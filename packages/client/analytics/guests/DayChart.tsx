/*
 * Draws the daily bars of one metric, with a line above them that tells of the chosen day. The
 * chosen key lives here: Bars reports a press, the key finds its point, and that point's words
 * replace the hint or the total. Notes below the bars explain days without a value and a period
 * that was counted only in part.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { GuestAnalytics, GuestMetric, GuestWay } from "../../core/api/reports/analytics";
import { typography } from "../../ui/tokens";
import { Bars } from "../kit/figures/Bars";
import { count } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { dayPoints } from "./guestTexts";

export type WayFigures = Pick<GuestAnalytics, "way" | "period"> & {
  frame: AnalyticsFrame;
  since: GuestAnalytics["counted_since"];
};

/**
 * `way` is required here, while WayFigures takes it as the answer has it, so a caller has to check
 * for it first.
 */
type DayChartProps = Pick<WayFigures, "frame" | "since"> & {
  way: GuestWay;
  metric: GuestMetric;
  days: number;
  /** said until a bar is chosen */
  total?: number | null;
};

/** Give it a key of its metric and period: a chosen bar belongs to one chart. */
export function DayChart({ frame: { copy }, way, metric, days, since, total }: DayChartProps) {
  const texts = copy.guests;
  // Holds the key and not the point, so the words are looked up among the current points; a key
  // that is no longer there brings back the hint or total.
  const [chosen, setChosen] = useState<string | null>(null);
  const points = dayPoints(copy, way, metric);
  const said = points.find(({ key }) => key === chosen)?.said;
  // With 10 counted days out of 30 the coverage note appears; with 0 or all 30 it doesn't.
  // Requests are exempt from it.
  const partly = metric !== "requests" && way.counted_days > 0 && way.counted_days < days;
  // A total of 0 is said like any other; only a missing one gives way to the hint to tap.
  return (
    <View testID="analytics-way-chart" style={kit.stack}>
      <View style={kit.line} />
      <View>
        <Text style={kit.subhead}>{texts.byDays(texts.way[metric])}</Text>
        <Text
          accessibilityLiveRegion="polite"
          testID="analytics-way-day"
          style={said ? kit.strong : total == null ? styles.hint : kit.body}
        >
          {said ?? (total == null ? texts.tap : texts.total(count(total)))}
        </Text>
      </View>
      <Bars
        points={points}
        chosen={chosen}
        onChoose={setChosen}
        label={`${texts.chart}. ${texts.way[metric]}`}
        testID="analytics-way-bars"
      />
      {points.some(({ value }) => value === null) ? (
        <Text style={kit.meta}>{since ? texts.noDataLegend(since) : texts.noDataLegendPlain}</Text>
      ) : null}
      {partly ? <Text style={kit.meta}>{texts.coverage(way.counted_days, days)}</Text> : null}
    </View>
  );
}

// As high as what is said of a bar, so that the bars stay under the finger.
const styles = StyleSheet.create({ hint: { ...kit.meta, lineHeight: typography.body.lineHeight } });
