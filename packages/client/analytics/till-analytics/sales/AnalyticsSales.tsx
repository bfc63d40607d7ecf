/*
 * Draws the sales tab of a venue from a single query: the hero card, the ranked dishes and the
 * report rows all read the same answer. The period comes in as `ask` and leaves through `onAsk`,
 * so the caller holds it, while the drawn metric and the stopped dishes are state of this tab. A
 * stop runs in a circle: BestWorst hands up a dish, which opens StopSheet, and the sheet's
 * `onDone` adds the id to `stopped`, which goes down to BestWorst again.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { SalesAnswer } from "../../../core/api/reports/salesAnalytics";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import type { PeriodAsk } from "../../kit/period/periods";
import { ReportPage } from "../../kit/ReportPage";
import type { SalesReportName } from "../../kit/reportNames";
import { refused } from "../../kit/states/failures";
import { getAnalyticsSales } from "../analyticsTillClient";
import { StopSheet } from "../quick/StopSheet";
import { BestWorst } from "./BestWorst";
import { HeroCard } from "./HeroCard";
import { ReportRows } from "./ReportRows";
import type { SalesMetric, Worst } from "./salesWording";
import { useSalesPeriod } from "./useSalesPeriod";

const POLL_MS = 60_000;

type AnalyticsSalesProps = {
  frame: AnalyticsFrame;
  ask: PeriodAsk;
  onAsk: (ask: PeriodAsk) => void;
  onOpen: (report: SalesReportName) => void;
};

export function AnalyticsSales({ frame, ask, onAsk, onOpen }: AnalyticsSalesProps) {
  const { managerId, place, token } = frame.venue;
  const { sideNav } = useLayout();
  const [metric, setMetric] = useState<SalesMetric>("revenue");
  // Holds the whole dish, since StopSheet is drawn from it. Null keeps the sheet unmounted, so
  // each opening starts afresh.
  const [stopping, setStopping] = useState<Worst["dishes"][number] | null>(null);
  // Grows by one id for each finished stop and is lost when the tab unmounts. It is kept apart
  // from the query's data, so a poll cannot overwrite it.
  const [stopped, setStopped] = useState<readonly string[]>([]);
  const query = useQuery({
    queryKey: analyticsTillKeys.sales(managerId, place.id, ask),
    queryFn: ({ signal }) => getAnalyticsSales(place.id, token, ask, signal),
    retry: false,
    // Polls only while the period takes in today and the last failure was not a refusal. Before
    // the first answer there is no period, so nothing is polled; after another kind of failure the
    // earlier data stay and the polling goes on.
    refetchInterval: ({ state }) => (state.data?.period?.includes_today && !refused(state.error) ? POLL_MS : false),
  });
  const { data } = query;
  // Undefined means no answer yet, null means an answer without such a date; `data &&` keeps the
  // two apart.
  const countedSince = data && (data.counted_since ?? null);
  const period = useSalesPeriod({ frame, ask, period: data?.period, countedSince, onAsk });

  // The period is withheld only when the answer says that access is closed, not while it is still
  // loading. StopSheet stands beside ReportPage, so it does not depend on the page drawing its
  // content.
  return (
    <>
      <ReportPage<SalesAnswer>
        frame={frame}
        section="sales"
        query={query}
        period={data?.access?.open === false ? null : period}
        testID="analytics-sales"
      >
        {(answer) => (
          <>
            <View style={sideNav ? styles.columns : kit.stack}>
              <View style={sideNav && styles.hero}>
                <HeroCard frame={frame} answer={answer} metric={metric} onMetric={setMetric} />
              </View>
              <View style={sideNav && styles.ranks}>
                <BestWorst
                  frame={frame}
                  best={answer.best}
                  worst={answer.worst}
                  period={answer.period}
                  stopped={stopped}
                  onStop={setStopping}
                  onOpen={onOpen}
                />
              </View>
            </View>
            {answer.reports ? <ReportRows frame={frame} summaries={answer.reports} onOpen={onOpen} /> : null}
          </>
        )}
      </ReportPage>
      {stopping ? (
        <StopSheet
          frame={frame}
          dish={stopping}
          onDone={(id) => setStopped((ids) => [...ids, id])}
          onClose={() => setStopping(null)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  // Where the rail leaves no room for both, the ranks go under the revenue.
  columns: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start", gap: spacing.lg },
  hero: { flexGrow: 3, flexBasis: 340, minWidth: 0 },
  ranks: { flexGrow: 1, flexBasis: 280, minWidth: 0 },
});
