import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { spacing, typography } from "../../../ui/tokens";
import { Bars } from "../../kit/figures/Bars";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit, tabular } from "../../kit/kit";
import { type FigureOf, type Series, type SeriesPoint, seriesPoints } from "./seriesPoints";

type SeriesBarsProps<P> = {
  frame: AnalyticsFrame;
  series: Series<P>;
  figureOf: FigureOf<P>;
  label: string;
  /** stands over the bars until one is chosen */
  hint: string;
  /** shown when some point was not counted */
  legend: string;
  /** followed by "-point" and "-bars" */
  idPrefix: string;
  testID?: string;
};

/** A chart of the till by hours or days. Key it by what it shows: it keeps its chosen bar. */
export function SeriesBars<P extends SeriesPoint>(props: SeriesBarsProps<P>) {
  const { frame, series, figureOf, label, hint, legend, idPrefix, testID } = props;
  const [chosen, setChosen] = useState<string | null>(null);
  const points = seriesPoints(frame, series, figureOf);
  const said = points.find(({ key }) => key === chosen)?.said;
  return (
    <View testID={testID} style={styles.chart}>
      <View accessibilityLiveRegion="polite" testID={`${idPrefix}-point`} style={styles.point}>
        <Text style={said ? [kit.strong, tabular] : kit.meta}>{said ?? hint}</Text>
      </View>
      <Bars points={points} chosen={chosen} onChoose={setChosen} label={label} testID={`${idPrefix}-bars`} />
      {series.points?.some(({ counted }) => counted === false) ? <Text style={kit.meta}>{legend}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: spacing.xs },
  // Room for two lines, so that the bars stay under the finger whatever is said of one.
  point: { minHeight: 2 * typography.body.lineHeight, justifyContent: "center" },
});
