/*
 * Lays out the hours report as two cards, the heat map and the tables. The heat card is left out
 * when the answer has no heat, while the tables card stays and falls back to an empty text.
 */
import { Text, View } from "react-native";
import type { HoursReport } from "../../../../core/api/reports/salesAnalytics";
import { count, decimal, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardGrid } from "../../../kit/parts/CardGrid";
import { CardHead } from "../../../kit/parts/CardHead";
import { Empty } from "../../../kit/parts/Empty";
import { Lines } from "../../../kit/parts/Lines";
import { HeatCard } from "./HeatCard";

/**
 * The two parts are independent: a missing heat doesn't touch the tables card, and missing tables
 * don't touch the heat map.
 */
export function HoursBody({ frame, heat, tables }: { frame: AnalyticsFrame } & Pick<HoursReport, "heat" | "tables">) {
  const { words, locale } = frame;
  const texts = words.hours;
  // A missing tables part and a count of 0 orders both lead to the empty text. The sitting time
  // and the turns are compared with null instead, so a figure of 0 still gets its line and a
  // missing one drops just its own.
  return (
    <CardGrid>
      {heat ? <HeatCard frame={frame} heat={heat} /> : null}
      <Card testID="analytics-tables">
        <CardHead title={texts.tables} />
        {tables?.orders ? (
          <>
            <View>
              <Text style={kit.strong}>{texts.orders(tables.orders, count(tables.orders))}</Text>
              {tables.sit_minutes == null ? null : (
                <Text style={kit.body}>{texts.sit(decimal(tables.sit_minutes, locale))}</Text>
              )}
              {tables.turns == null ? null : <Text style={kit.body}>{texts.turns(decimal(tables.turns, locale))}</Text>}
            </View>
            <Lines
              rows={tables.tables}
              line={({ name, checks, average_minor, revenue_minor }) => ({
                title: name,
                sub: texts.tableLine(words.checks(checks, count(checks)), money(average_minor)),
                value: money(revenue_minor),
              })}
            />
          </>
        ) : (
          <Empty text={texts.tablesNone} testID="analytics-tables-none" />
        )}
      </Card>
    </CardGrid>
  );
}
