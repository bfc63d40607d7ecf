/*
 * Turns the points of a sales series into bars for the chart, each with a value, a spoken text and
 * an axis label. The caller's `figureOf` picks the metric, so the same code serves all of them; a
 * null from it leaves the bar without a value and with a reason instead.
 */
import type { SalesPoint } from "../../../core/api/reports/salesAnalytics";
import { type BarPoint, dayAxis } from "../../kit/figures/barLayout";
import type { AnalyticsFrame } from "../../kit/frame";
import { almatyClock, almatyDay, weekdayOf } from "../../kit/period/periods";
import { hourName } from "./hourName";

export type SeriesPoint = Pick<SalesPoint, "at" | "hour" | "day" | "counted" | "live">;
export type Series<P> = { kind: "hours" | "days"; points: readonly P[] };
/** Of a point; null where it has no figures. */
export type FigureOf<P> = (point: P) => { value: number; text: string } | null;

export function seriesPoints<P extends SeriesPoint>(
  { copy, words }: Pick<AnalyticsFrame, "copy" | "words">,
  { kind, points }: Series<P>,
  figureOf: FigureOf<P>,
): BarPoint[] {
  const { chart } = words.sales;
  return (points ?? []).map((point, index) => {
    const figure = figureOf(point);
    const uncounted = point.counted === false;
    const text = figure?.text ?? (uncounted ? copy.noData : chart.notYet);
    // Applies only when there is no figure: a point not explicitly marked as uncounted is taken to
    // lie ahead.
    const missing = uncounted ? "uncounted" : "ahead";
    const bar = { key: point.at, value: figure?.value ?? null, missing: figure ? undefined : missing } as const;

    if (kind === "hours") {
      // Without an hour from the server it is read off the Almaty clock: 04:00 UTC gives "09:00",
      // then "09", then 9.
      const hour = point.hour ?? Number(almatyClock(point.at).slice(0, 2));
      return { ...bar, said: chart.hourPoint(hourName(hour), text), axis: String(hour) };
    }
    const day = point.day ?? almatyDay(point.at);
    const weekday = weekdayOf(day);
    const said = chart.dayPoint(weekday, day, point.live ? `${text}, ${chart.liveDay}` : text);
    return { ...bar, said, axis: dayAxis(day, index, points.length, copy.date.short(weekday)) };
  });
}
