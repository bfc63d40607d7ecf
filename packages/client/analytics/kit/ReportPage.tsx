import type { ReactNode } from "react";
import { View } from "react-native";
import type { AnalyticsHead, AnalyticsTab } from "../../core/api/reports/analytics";
import { useRetry } from "../../core/cache/useRetry";
import { useLayout } from "../../ui/useLayout";
import type { AnalyticsFrame } from "./frame";
import { kit } from "./kit";
import { PageHead, type PageHeadProps } from "./parts/PageHead";
import { ClosedBlock } from "./states/ClosedBlock";
import { Drawn } from "./states/Drawn";
import { FailedState } from "./states/FailedState";
import { type ReadState, staleOf } from "./states/failures";
import { Skeleton } from "./states/Skeleton";
import { StaleBand } from "./states/StaleBand";

type ReportPageProps<T> = {
  frame: AnalyticsFrame;
  /** names the card of a closed answer */
  section: AnalyticsTab;
  query: ReadState<T> & { refetch: () => unknown; dataUpdatedAt: number };
  /** of a sub-page */
  head?: Omit<PageHeadProps, "back">;
  /** stays in its place while another period loads, and with it the focus */
  period?: ReactNode;
  /** its body is one column at every width */
  narrow?: boolean;
  testID?: string;
  children: (answer: T) => ReactNode;
};

/** A component of its own, so that a failure of `children` itself stays inside too. */
function Body<T>({ answer, children }: { answer: T; children: (answer: T) => ReactNode }) {
  return children(answer);
}

/** A page of the reports: its head, the band over stale figures, its period, then the body or why there is none. */
export function ReportPage<T extends object>(props: ReportPageProps<T & Partial<AnalyticsHead>>) {
  const { frame, section, query, head, period, narrow, testID, children } = props;
  const { sideNav } = useLayout();
  const { data: answer, error, isPaused } = query;
  const stale = staleOf(query);
  const retry = useRetry(query.refetch);
  const closed = answer?.access?.open === false ? answer.access : null;

  const body = () => {
    if (closed) return <ClosedBlock frame={frame} section={section} access={closed} />;
    if (answer) {
      return (
        <Drawn frame={frame} query={query}>
          <Body answer={answer}>{children}</Body>
        </Drawn>
      );
    }
    if (error || isPaused) return <FailedState frame={frame} error={error} paused={isPaused} retry={retry} />;
    return <Skeleton label={frame.copy.loading} />;
  };
  return (
    <View testID={testID} style={[sideNav ? kit.wideContent : kit.phoneContent, narrow && kit.readable]}>
      {head ? <PageHead back={frame.copy.back} {...head} /> : null}
      {stale ? (
        <StaleBand frame={frame} kind={stale} generatedAt={answer?.generated_at ?? query.dataUpdatedAt} retry={retry} />
      ) : null}
      {closed && !(answer && "period" in answer) ? null : period}
      {body()}
    </View>
  );
}
