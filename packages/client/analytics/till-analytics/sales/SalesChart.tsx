/*
 * Puts the sales tab's words around SeriesBars: the chart's kind picks the title for hours or
 * days, and `metric` decides which figure each point gives.
 */
import type { Day } from "../../../core/api/common";
import type { SalesPoint } from "../../../core/api/reports/salesAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { SeriesBars } from "./SeriesBars";
import { pointFigure, type SalesMetric } from "./salesWording";
import type { Series } from "./seriesPoints";

type SalesChartProps = {
  frame: AnalyticsFrame;
  chart: Series<SalesPoint>;
  metric: SalesMetric;
  /**
   * Null picks the legend without a date. Either legend is drawn only if some point was not
   * counted, which SeriesBars decides.
   */
  countedSince: Day | null;
};

export function SalesChart({ frame, chart, metric, countedSince }: SalesChartProps) {
  const { chart: texts, labels } = frame.words.sales;
  // Also opens the hint, so both name the metric drawn.
  const name = (chart.kind === "hours" ? texts.hours : texts.days)(labels[metric]);
  return (
    <SeriesBars
      frame={frame}
      series={chart}
      figureOf={(point) => pointFigure(frame, metric, point)}
      label={name}
      hint={`${name}. ${texts.tap}`}
      legend={countedSince ? texts.legend(countedSince) : texts.legendPlain}
      idPrefix="analytics-sales"
      testID="analytics-sales-chart"
    />
  );
}
