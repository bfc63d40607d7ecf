/*
 * Shows one metric on a card: its total, how it compares, a reason where there is one, and the
 * daily chart. The metric's entry is picked from the totals, while the chart gets the whole `way`
 * and finds its days there. If the way, the entry or the period is missing, the card holds just a
 * no-data line, under the same testID.
 */
import { Text } from "react-native";
import type { GuestMetric } from "../../core/api/reports/analytics";
import { PartialCountNote } from "../../ui/text/PartialCountNote";
import { tavoComparison } from "../kit/comparisons";
import { ComparisonLine } from "../kit/figures/ComparisonLine";
import { count } from "../kit/formats";
import { kit } from "../kit/kit";
import { Card } from "../kit/parts/Card";
import { CardHead } from "../kit/parts/CardHead";
import { DayChart, type WayFigures } from "./DayChart";
import { countOrNoData, reasonsOf } from "./guestTexts";
import { GUEST_ICONS } from "./guestViews";

export function MetricPage({ frame, metric, way, period, since }: WayFigures & { metric: GuestMetric }) {
  const { copy } = frame;
  const testID = `analytics-way-page-${metric}`;
  // No entry for the metric is not the same as an entry with a null value: the latter keeps the
  // full card and prints the no-data words in small type.
  const total = way?.totals?.find((each) => each.metric === metric);
  if (!way || !total || !period) {
    return (
      <Card testID={testID}>
        <Text style={kit.few}>{copy.guests.cmp.nodata}</Text>
      </Card>
    );
  }
  const phrase = tavoComparison(copy, total.comparison);
  // reasonsOf takes a list of totals; given just this one, its first reason is enough, and
  // undefined hides the line.
  const [reason] = reasonsOf(copy, [total]);
  const seen = metric === "impressions";
  // The key is made of the period's days, so a new period remounts the chart and clears the chosen
  // bar. No total is passed, as the card states it above, so the chart starts with its hint.
  return (
    <Card testID={testID}>
      <CardHead icon={GUEST_ICONS[metric]} title={copy.guests.way[metric]} />
      <Text style={total.value == null ? kit.meta : kit.hero}>{countOrNoData(copy, total.value)}</Text>
      {phrase ? <ComparisonLine {...phrase} /> : null}
      {reason ? <Text style={kit.meta}>{reason}</Text> : null}
      {seen && way.impressions_promoted ? (
        <Text style={kit.meta}>{copy.guests.promoLong(count(way.impressions_promoted))}</Text>
      ) : null}
      {seen && way.impressions_partial ? <PartialCountNote text={copy.guests.cmp.partial} /> : null}
      <DayChart
        key={`${period.first_day} ${period.last_day}`}
        frame={frame}
        way={way}
        metric={metric}
        days={period.days}
        since={since}
      />
      <Text style={kit.meta}>{copy.guests.wayNote}</Text>
    </Card>
  );
}
