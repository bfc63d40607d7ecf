/*
 * Shows the revenue of a period with its comparison, the pinned figures and the chart. One
 * `metric` ties them together: a press on the revenue or on a pinned metric calls `onMetric`, and
 * the value that the parent hands back moves the comparison and the chart. The large figure stays
 * the revenue whatever is chosen. PinnedFigures draws two kinds of pins, those that can be chosen
 * as the metric and sums that are only shown.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ReportFigureKey } from "../../../core/api/reports/reportsHub";
import type { SalesAnswer } from "../../../core/api/reports/salesAnalytics";
import { selectionButton } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { reportsWords } from "../../hub/copy/reportsCopy";
import { GoalLine } from "../../hub/settings/GoalLine";
import { useReportSettings } from "../../hub/settings/useReportSettings";
import { ComparisonLine } from "../../kit/figures/ComparisonLine";
import { Stat, StatButton } from "../../kit/figures/Stat";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { helpOf } from "../../kit/states/help";
import { SalesChart } from "./SalesChart";
import { metricText, type SalesMetric, salesComparison } from "./salesWording";

/**
 * Used while the settings are not there and when they hold no pins. An empty saved list is kept as
 * it is, because `??` passes over only null and undefined.
 */
const USUAL_PINS: readonly ReportFigureKey[] = ["checks", "average", "guests"];
/**
 * Leads from a pin that is no metric to the field of the answer that holds its sum. `as const`
 * keeps the field names literal, so the compiler checks the lookup in the answer.
 */
const PINNED_SUMS = { refunds: "refunds_minor", discounts: "discount_minor", per_guest: "per_guest_minor" } as const;

type HeroCardProps = {
  frame: AnalyticsFrame;
  answer: SalesAnswer;
  /** the figure that is compared and drawn */
  metric: SalesMetric;
  onMetric: (metric: SalesMetric) => void;
};

export function HeroCard({ frame, answer, metric, onMetric }: HeroCardProps) {
  const { sales } = frame.words;
  const { totals, period, chart, counted_since, refunds, refunds_minor, discount_minor } = answer;
  // The totals are a list, so a metric is found by its name and may be missing. Zero is still a
  // figure: the muted style is for null and undefined only.
  const revenue = totals.find((total) => total.metric === "revenue")?.value;
  const revenueText = metricText(frame, "revenue", revenue);
  // Follows the chosen metric and not the revenue above it. With "checks" chosen the line beneath
  // the revenue compares checks, which is why its text is then led by the metric's label.
  const comparison = totals.find((total) => total.metric === metric)?.comparison;
  const phrase = comparison && period && salesComparison(frame, comparison, period);

  // The goal is shown for a single day that includes today, not for longer periods. The chart's
  // key joins metric, start and kind, since SeriesBars keeps its chosen bar in state: a change of
  // any of them mounts it anew with none chosen. The refunds line needs both a count and a sum, so
  // a zero in either leaves it out.
  return (
    <Card testID="analytics-sales-hero">
      <CardHead icon="bolt" title={sales.revenue} help={helpOf(frame, "sales")} />
      <View style={styles.revenue}>
        <FocusPressable
          {...selectionButton(metric === "revenue")}
          accessibilityLabel={sales.show(sales.labels.revenue, revenueText)}
          onPress={() => onMetric("revenue")}
          testID="analytics-sales-revenue"
          style={styles.press}
        >
          <Text style={revenue == null ? styles.missing : kit.hero}>{revenueText}</Text>
        </FocusPressable>
        {phrase ? (
          <ComparisonLine
            kind={phrase.kind}
            text={metric === "revenue" ? phrase.text : sales.cmp.of(sales.labels[metric], phrase.text)}
            testID="analytics-sales-comparison"
          />
        ) : null}
      </View>
      {frame.venue.sliceC && period?.kind === "day" && period.includes_today ? <GoalLine frame={frame} /> : null}
      <PinnedFigures frame={frame} answer={answer} metric={metric} onMetric={onMetric} />
      {chart && period ? (
        <SalesChart
          key={`${metric} ${period.starts_at} ${chart.kind}`}
          frame={frame}
          chart={chart}
          metric={metric}
          countedSince={counted_since}
        />
      ) : null}
      {refunds && refunds_minor ? (
        <Text style={kit.meta} testID="analytics-sales-refunds">
          {sales.refunds(refunds, money(refunds_minor))}
        </Text>
      ) : null}
      {discount_minor ? (
        <Text style={kit.meta} testID="analytics-sales-discounts">
          {sales.discounts(money(discount_minor))}
        </Text>
      ) : null}
    </Card>
  );
}

function PinnedFigures({ frame, answer, metric, onMetric }: HeroCardProps) {
  const { sales } = frame.words;
  // Falls back without waiting, so the row of figures is there at once and may change when the
  // settings arrive.
  const pins = useReportSettings(frame, true).data?.pins ?? USUAL_PINS;
  return (
    <View style={kit.stats}>
      {pins.map((pin) => {
        // Written out rather than as a lookup in a list, so that TypeScript narrows `pin`: in here
        // it is a metric that `onMetric` takes, and after the return it is a key of PINNED_SUMS. A
        // new kind of pin has to go to one side or the other.
        if (pin === "checks" || pin === "average" || pin === "guests") {
          const label = sales.labels[pin];
          const value = metricText(frame, pin, answer.totals.find((total) => total.metric === pin)?.value);
          return (
            <StatButton
              key={pin}
              label={label}
              value={value}
              said={sales.show(label, value)}
              on={metric === pin}
              onPress={() => onMetric(pin)}
              testID={`analytics-sales-${pin}`}
            />
          );
        }
        // A pin without a label is left out rather than drawn nameless. The sums are worded as
        // "revenue" because they too are money in minor units.
        const label = reportsWords(frame).pins.labels[pin];
        return label ? (
          <Stat
            key={pin}
            label={label}
            value={metricText(frame, "revenue", answer[PINNED_SUMS[pin]])}
            testID={`analytics-sales-pin-${pin}`}
          />
        ) : null;
      })}
    </View>
  );
}

/**
 * The transparent border of `press` takes up its two points at all times, so giving it a colour
 * moves nothing around it.
 */
const styles = StyleSheet.create({
  revenue: { gap: spacing.xs },
  press: {
    minHeight: 44,
    alignSelf: "flex-start",
    justifyContent: "center",
    marginHorizontal: -6,
    paddingHorizontal: spacing.xs,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  missing: textStyle("figure", colors.muted, "600"),
});
