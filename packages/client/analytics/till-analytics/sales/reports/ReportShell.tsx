/*
 * Gives sales reports a common frame: title, way back, period control and the states of reading,
 * with the body drawn by children from the answer. PlainReport makes the single request and passes
 * its query to ReportShell; a report with a query of its own uses ReportShell directly.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import type { SalesAnswer, SalesHead } from "../../../../core/api/reports/salesAnalytics";
import { analyticsTillKeys } from "../../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../../kit/frame";
import type { PeriodAsk } from "../../../kit/period/periods";
import { ReportPage } from "../../../kit/ReportPage";
import type { SalesReportName } from "../../../kit/reportNames";
import type { ReadState } from "../../../kit/states/failures";
import { UNBOUNDED, useSalesPeriod } from "../useSalesPeriod";

export type ReportProps = {
  frame: AnalyticsFrame;
  report: SalesReportName;
  ask: PeriodAsk;
  onAsk: (ask: PeriodAsk) => void;
  onBack: () => void;
};

/**
 * Names just the parts of a query that the frame needs, so a useQuery result fits and so does an
 * object put together by hand.
 */
type ReportShellProps<T> = ReportProps & {
  query: ReadState<T> & { refetch: () => unknown; dataUpdatedAt: number };
  children: (answer: T) => ReactNode;
};

export function ReportShell<T extends SalesHead>({
  frame,
  report,
  ask,
  onAsk,
  onBack,
  query,
  children,
}: ReportShellProps<T>) {
  const { venue, words } = frame;
  // Only the tab's answer names the till's first day. It is not worth a request of its own.
  const sales = useQueryClient().getQueryData<SalesAnswer>(
    analyticsTillKeys.sales(venue.managerId, venue.place.id, ask),
  );
  // Three cases: no cached sales answer gives UNBOUNDED, an answer with a first day gives that
  // day, and an answer without one gives null.
  const countedSince = sales ? (sales.counted_since ?? null) : UNBOUNDED;
  // The period in the answer is undefined until the query has data, so the control must manage
  // with ask alone at first.
  const period = useSalesPeriod({ frame, ask, period: query.data?.period, countedSince, onAsk });
  return (
    <ReportPage
      frame={frame}
      section="sales"
      query={query}
      head={{ eyebrow: words.sales.title, title: words.reports[report].title, onBack }}
      period={period}
      narrow={report === "shifts"}
      testID="analytics-report-page"
    >
      {children}
    </ReportPage>
  );
}

type PlainReportProps<T> = ReportProps & {
  read: (placeId: string, token: string, ask: PeriodAsk, signal: AbortSignal) => Promise<T>;
  children: (answer: T) => ReactNode;
};

/** A report that comes in one answer. */
export function PlainReport<T extends SalesHead>({ read, ...shell }: PlainReportProps<T>) {
  const { frame, report, ask } = shell;
  const { managerId, place, token } = frame.venue;
  // The key holds the report name but not the read function, so one name must go with one read, or
  // two reports would share a cache entry. A failed request isn't repeated by itself.
  const query = useQuery<T>({
    queryKey: analyticsTillKeys.report(managerId, place.id, report, ask),
    queryFn: ({ signal }) => read(place.id, token, ask, signal),
    retry: false,
  });
  return <ReportShell {...shell} query={query} />;
}
