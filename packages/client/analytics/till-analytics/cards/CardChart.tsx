/*
 * Draws one series of a card as titled bars, leaving the caller to say how a point is measured and
 * put into words.
 */
import type { CardPoint, CardSeries } from "../../../core/api/reports/itemCards";
import type { AnalyticsFrame } from "../../kit/frame";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { SeriesBars } from "../sales/SeriesBars";

type CardChartProps = {
  frame: AnalyticsFrame;
  chart: CardSeries;
  title: string;
  value: (point: CardPoint) => number;
  said: (point: CardPoint) => string;
  testID: string;
};

/**
 * A point without revenue gets no figure, whatever the caller measures, so value and said are
 * never called for it. Zero revenue still counts as a figure.
 */
export function CardChart({ frame, chart, title, value, said, testID }: CardChartProps) {
  const { tap, legendPlain } = frame.words.sales.chart;
  return (
    <Card testID={testID}>
      <CardHead title={title} />
      <SeriesBars
        frame={frame}
        series={chart}
        figureOf={(point) => (point.revenue_minor == null ? null : { value: value(point), text: said(point) })}
        label={title}
        hint={tap}
        legend={legendPlain}
        idPrefix={testID}
      />
    </Card>
  );
}
