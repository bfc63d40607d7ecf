/*
 * Shows the kitchen report as one card of counts and stations and a second one of slow dishes. The
 * wording of a station, with or without a measured time, is left to stationLine.
 */
import { Text, View } from "react-native";
import type { KitchenReport } from "../../../../core/api/reports/salesAnalytics";
import { Stat } from "../../../kit/figures/Stat";
import { count, decimal } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardGrid } from "../../../kit/parts/CardGrid";
import { CardHead } from "../../../kit/parts/CardHead";
import { Empty } from "../../../kit/parts/Empty";
import { Lines } from "../../../kit/parts/Lines";
import { stationLine } from "./reportRules";

export function KitchenBody({ frame, answer }: { frame: AnalyticsFrame; answer: KitchenReport }) {
  const texts = frame.words.kitchen;
  // Built ahead of the branch because both the empty card and the full one open with it.
  const lead = <Text style={kit.meta}>{texts.lead}</Text>;
  // Covers a missing count as well as 0. The return also leaves out the stations and the slow
  // dishes, whatever their lists hold.
  if (!answer.tickets) {
    return (
      <Card>
        {lead}
        <Empty text={texts.none} testID="analytics-kitchen-none" />
      </Card>
    );
  }
  // The names of the three figures serve as fields of the answer, as keys of texts.counts and as
  // ends of the test IDs, so a new figure needs a field and a text of the same name. A missing
  // figure is shown as 0.
  return (
    <CardGrid>
      <Card testID="analytics-kitchen">
        {lead}
        <View style={kit.stats}>
          {(["tickets", "measured", "late"] as const).map((figure) => (
            <Stat
              key={figure}
              label={texts.counts[figure]}
              value={count(answer[figure] ?? 0)}
              testID={`analytics-kitchen-${figure}`}
            />
          ))}
        </View>
        <Lines
          rows={answer.stations}
          line={(station, position) => ({ ...stationLine(frame, station), testID: `analytics-station-${position}` })}
        />
      </Card>
      <Card testID="analytics-kitchen-slow">
        <CardHead title={texts.slow} />
        <Lines
          rows={answer.dishes}
          none={texts.slowNone}
          line={({ name, tickets, median_minutes }) => ({
            title: name,
            sub: texts.tickets(tickets, count(tickets)),
            value: texts.median(decimal(median_minutes, frame.locale)),
          })}
        />
      </Card>
    </CardGrid>
  );
}
