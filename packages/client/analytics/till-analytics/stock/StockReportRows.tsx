/*
 * Lists the stock reports as rows that open them, in the order of STOCK_REPORTS. Each row takes
 * its title from the words and its second line from the summary of that report, and hands the
 * report's name to onOpen when pressed.
 */
import type { StockAnswer } from "../../../core/api/reports/stockAnalytics";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { OpenerRow } from "../../kit/parts/OpenerRow";
import { RowGroup } from "../../kit/parts/Row";
import { STOCK_REPORTS, type StockReportName } from "../../kit/reportNames";

type Summaries = NonNullable<StockAnswer["reports"]>;
type RowsProps = { frame: AnalyticsFrame; summaries: Summaries; onOpen: (report: StockReportName) => void };

const ICONS = { products: "leaf", suppliers: "taxi", cost: "bolt" } as const;

/**
 * Gives a row its test id, so "cost" becomes "analytics-report-cost".
 */
export const stockRowID = (report: StockReportName) => `analytics-report-${report}`;

export const StockReportRows = (props: RowsProps) => (
  <RowGroup>
    {STOCK_REPORTS.map((report, index) => (
      <ReportRow key={report} {...props} report={report} first={index === 0} />
    ))}
  </RowGroup>
);

function ReportRow({
  frame,
  summaries,
  onOpen,
  report,
  first,
}: RowsProps & { report: StockReportName; first: boolean }) {
  return (
    <OpenerRow
      icon={ICONS[report]}
      title={frame.words.reports[report].title}
      sub={subOf(frame, summaries, report)}
      onPress={() => onOpen(report)}
      first={first}
      testID={stockRowID(report)}
    />
  );
}

/**
 * A report without a summary gets an empty result here, and its row still stands with icon and
 * title. Suppliers have two wordings: with a last receipt day both the count and the day are told,
 * without one the count goes into the noReceipt text.
 */
function subOf(
  { words: { reports } }: AnalyticsFrame,
  { products, suppliers, cost }: Summaries,
  report: StockReportName,
) {
  if (report === "products") return products && reports.products.sub(money(products.value_minor));
  if (report === "cost") return cost && reports.cost.sub(cost.high, money(cost.written_off_minor));
  if (suppliers?.last_receipt_day) return reports.suppliers.sub(suppliers.suppliers, suppliers.last_receipt_day);
  return suppliers && reports.suppliers.noReceipt(suppliers.suppliers);
}
