/*
 * Frames the cards that rest on stock data. With stock available it hands the query and content to
 * the report page; otherwise it draws the same head over a stock notice and never calls the
 * content function.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { AnalyticsHead } from "../../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { PageHead } from "../../kit/parts/PageHead";
import { ReportPage } from "../../kit/ReportPage";
import { StockOff } from "../stock/StockOff";
import { cardsWords } from "./copy/cardsCopy";

export type StockCardProps = { frame: AnalyticsFrame; id: string; onBack: () => void };

type ShellProps<T> = StockCardProps & {
  kind: "product" | "supplier";
  title: string | undefined;
  query: UseQueryResult<T>;
  children: (answer: T) => ReactNode;
};

export function StockCardShell<T extends AnalyticsHead>({
  frame,
  kind,
  title,
  query,
  onBack,
  children,
}: ShellProps<T>) {
  const eyebrow = cardsWords(frame).kinds[kind];
  // title is undefined until the page's query has an answer, so the wording for the kind stands in
  // for it. Both branches below share this head.
  const head = { eyebrow, title: title ?? eyebrow, onBack };
  // The product and supplier pages disable their queries by this same flag, so there would be no
  // answer to wait for here.
  if (!frame.venue.stockAvailable) {
    return (
      <View testID="analytics-card-page" style={kit.stack}>
        <PageHead back={frame.copy.back} {...head} />
        <StockOff frame={frame} />
      </View>
    );
  }
  return (
    <ReportPage<T> frame={frame} section="stock" query={query} head={head} testID="analytics-card-page">
      {children}
    </ReportPage>
  );
}
