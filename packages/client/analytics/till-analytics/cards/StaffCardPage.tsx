/*
 * Shows one staff member's sales for a period: totals, a chart, the dishes sold and the shifts
 * worked. The page component fetches the answer for the asked period and passes it through the
 * sales shell to the body, which sets figures and chart on the left and the lists on the right.
 * Dish names in the list lead on to the dish's own card.
 */
import { useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import type { StaffCard } from "../../../core/api/reports/itemCards";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import { Stat } from "../../kit/figures/Stat";
import { count, money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { CardName } from "../../kit/parts/CardName";
import { Lines } from "../../kit/parts/Lines";
import { almatyClock, almatyDay } from "../../kit/period/periods";
import { getStaffCard } from "../analyticsTillClient";
import { CardChart } from "./CardChart";
import { Columns } from "./Columns";
import { checksText, portionsText } from "./cardWording";
import { cardsWords } from "./copy/cardsCopy";
import { type SalesCardProps, SalesCardShell } from "./SalesCardShell";

type BodyProps = { frame: AnalyticsFrame; data: StaffCard };

export function StaffCardPage(card: SalesCardProps) {
  const { frame, id, ask } = card;
  const { managerId, place, token } = frame.venue;
  // Kept in a constant because it serves twice: as the cache key of the query and, joined, as the
  // React key of the body.
  const queryKey = analyticsTillKeys.salesCard(managerId, place.id, "staff", id, ask);
  const query = useQuery({
    queryKey,
    queryFn: ({ signal }) => getStaffCard(place.id, token, id, ask, signal),
    retry: false,
  });
  // When the joined key changes, React mounts a new body and drops the state held below it, so a
  // choice made for one set of data isn't carried to another. A refetch under the same key keeps
  // that state.
  return (
    <SalesCardShell {...card} kind="staff" query={query}>
      {(data) => <StaffBody key={queryKey.join()} frame={frame} data={data} />}
    </SalesCardShell>
  );
}

function StaffBody(body: BodyProps) {
  return <Columns left={<StaffFigures {...body} />} right={<StaffLists {...body} />} />;
}

/**
 * Missing sums and counts are shown as zero, so they read the same as a real zero. The chart card
 * is left out when the answer has no chart; its title is by hour for the kind "hours" and by day
 * for everything else.
 */
function StaffFigures({ frame, data }: BodyProps) {
  const texts = cardsWords(frame).staff;
  const { chart } = data;
  return (
    <>
      <Card testID="analytics-staff-card">
        <View style={kit.stats}>
          <Stat roomy label={texts.revenue} value={money(data.revenue_minor ?? 0)} testID="analytics-staff-revenue" />
          <Stat roomy label={texts.checks} value={count(data.checks ?? 0)} testID="analytics-staff-checks" />
          <Stat roomy label={texts.average} value={money(data.average_minor ?? 0)} />
          <Stat roomy label={texts.tips} value={money(data.tips_minor ?? 0)} />
          <Stat roomy label={texts.cancels} value={count(data.cancels ?? 0)} />
        </View>
        <Text style={kit.meta}>{texts.note}</Text>
      </Card>
      {chart ? (
        <CardChart
          frame={frame}
          chart={chart}
          title={chart.kind === "hours" ? texts.byHour : texts.byDay}
          value={({ revenue_minor }) => revenue_minor ?? 0}
          said={({ revenue_minor, checks }) => texts.point(money(revenue_minor ?? 0), checksText(frame, checks))}
          testID="analytics-staff-chart"
        />
      ) : null}
    </>
  );
}

/**
 * A shift is dated by the day it opened: one that runs from 18:00 to 02:00 carries the first day's
 * date. While closed_at is empty, that empty value goes to shiftTime in place of a clock time, so
 * the wording has to cope with a shift that is still open.
 */
function StaffLists({ frame, data }: BodyProps) {
  const texts = cardsWords(frame).staff;
  return (
    <>
      <Card testID="analytics-staff-dishes">
        <CardHead icon="menu" title={texts.dishes} />
        <Lines
          rows={data.dishes}
          none={texts.noDishes}
          line={({ item_id, name, revenue_minor, quantity }, position) => ({
            rank: position,
            name: <CardName frame={frame} kind="dish" id={item_id} name={name} />,
            sub: money(revenue_minor),
            value: portionsText(frame, quantity),
            testID: `analytics-staff-dish-${position}`,
          })}
        />
      </Card>
      <Card testID="analytics-staff-shifts">
        <CardHead icon="history" title={texts.shifts} />
        <Lines
          rows={data.shifts}
          none={texts.noShifts}
          line={({ number, opened_at, closed_at, checks, revenue_minor }, position) => ({
            title: texts.shift(number, almatyDay(opened_at)),
            sub: `${texts.shiftTime(almatyClock(opened_at), closed_at && almatyClock(closed_at))} · ${checksText(frame, checks)}`,
            value: money(revenue_minor),
            testID: `analytics-staff-shift-${position}`,
          })}
        />
      </Card>
    </>
  );
}
