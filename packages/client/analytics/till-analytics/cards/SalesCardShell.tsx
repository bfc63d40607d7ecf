/*
 * Frames the cards built on sales data. It turns the asked period into the page's period control,
 * heads the page and leaves the content to a function that receives the loaded answer.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import type { ReactNode } from "react";
import type { SalesHead } from "../../../core/api/reports/salesAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import type { PeriodAsk } from "../../kit/period/periods";
import { ReportPage } from "../../kit/ReportPage";
import { UNBOUNDED, useSalesPeriod } from "../sales/useSalesPeriod";
import { cardsWords } from "./copy/cardsCopy";

export type SalesCardProps = {
  frame: AnalyticsFrame;
  id: string;
  ask: PeriodAsk;
  onAsk: (ask: PeriodAsk) => void;
  onBack: () => void;
};

type ShellProps<T> = SalesCardProps & {
  kind: "dish" | "staff";
  query: UseQueryResult<T>;
  children: (answer: T) => ReactNode;
};

/**
 * T must carry the sales head and a name, since the period and the title are read from the answer
 * itself. Until it arrives, or when the name is null, the wording for the kind serves as the
 * title.
 */
export function SalesCardShell<T extends SalesHead & { name: string | null }>(props: ShellProps<T>) {
  const { frame, kind, ask, query, onAsk, onBack, children } = props;
  const eyebrow = cardsWords(frame).kinds[kind];
  const period = useSalesPeriod({ frame, ask, period: query.data?.period, countedSince: UNBOUNDED, onAsk });
  return (
    <ReportPage<T>
      frame={frame}
      section="sales"
      query={query}
      head={{ eyebrow, title: query.data?.name ?? eyebrow, onBack }}
      period={period}
      testID="analytics-card-page"
    >
      {children}
    </ReportPage>
  );
}
