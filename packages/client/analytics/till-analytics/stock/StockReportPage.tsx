/*
 * Shows one stock report, chosen by name. The page pairs each name with the client call that reads
 * it and the body that draws it; the generic part runs the query and hands its data to that body
 * inside the common report page.
 */
import { useQuery } from "@tanstack/react-query";
import type { ReactNode } from "react";
import type { AnalyticsHead } from "../../../core/api/reports/analytics";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { ReportPage } from "../../kit/ReportPage";
import type { StockReportName } from "../../kit/reportNames";
import { helpOf } from "../../kit/states/help";
import { getStockCost, getStockProducts, getStockSuppliers } from "../analyticsTillClient";
import { CostBody } from "./CostBody";
import { ProductsBody } from "./ProductsBody";
import { SuppliersBody } from "./SuppliersBody";

type PageProps = { frame: AnalyticsFrame; report: StockReportName; onBack: () => void };

/**
 * Each branch passes a reader and a body of the same data type, which is how T is inferred.
 * Whatever is neither products nor suppliers ends at the cost report.
 */
export function StockReportPage(page: PageProps) {
  if (page.report === "products") return <Report {...page} read={getStockProducts} Body={ProductsBody} />;
  if (page.report === "suppliers") return <Report {...page} read={getStockSuppliers} Body={SuppliersBody} />;
  return <Report {...page} read={getStockCost} Body={CostBody} />;
}

type ReportProps<T> = PageProps & {
  read: (placeId: string, token: string, signal: AbortSignal) => Promise<T>;
  Body: (props: { frame: AnalyticsFrame; data: T }) => ReactNode;
};

function Report<T extends AnalyticsHead>({ frame, report, onBack, read, Body }: ReportProps<T>) {
  const { venue, words } = frame;
  // The report is part of the key because all three branches render the same component, so its
  // query has to tell the answers apart. The token is not in the key: a new token alone starts no
  // new read.
  const query = useQuery<T>({
    queryKey: analyticsTillKeys.stockReport(venue.managerId, venue.place.id, report),
    queryFn: ({ signal }) => read(venue.place.id, venue.token, signal),
    retry: false,
  });
  const help = helpOf(frame, report === "cost" ? "prices" : "stock");
  return (
    <ReportPage<T>
      frame={frame}
      section="stock"
      query={query}
      head={{ eyebrow: words.stock.title, title: words.reports[report].title, help, onBack }}
      narrow={report !== "cost"}
      testID="analytics-report-page"
    >
      {(data) => <Body frame={frame} data={data} />}
    </ReportPage>
  );
}
