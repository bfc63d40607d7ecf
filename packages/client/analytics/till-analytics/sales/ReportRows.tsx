/*
 * Lists the sales reports that the answer opens, each with a line of summary, and passes a pressed
 * one to `onOpen`. With the side navigation they stand in a grid of separate cells, otherwise in
 * one group of rows. Both layouts draw the same ReportRow, so a change to the row reaches both.
 */
import { StyleSheet, View } from "react-native";
import type { SalesAnswer } from "../../../core/api/reports/salesAnalytics";
import type { SoftIconName } from "../../../ui/icons/SoftIcon";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import type { AnalyticsFrame } from "../../kit/frame";
import { OpenerRow } from "../../kit/parts/OpenerRow";
import { RowGroup } from "../../kit/parts/Row";
import { SALES_REPORTS, type SalesReportName } from "../../kit/reportNames";
import { reportSub } from "./salesWording";

/**
 * The Record type makes the compiler ask for an icon as soon as a report name is added.
 */
const ICONS: Record<SalesReportName, SoftIconName> = {
  dishes: "menu",
  waiters: "profile",
  payments: "document",
  receipts: "catalogue",
  shifts: "history",
  kitchen: "restaurant",
  hours: "booking",
};

/**
 * BestWorst remembers this id as its opener, so it is more than a name for tests: the row and that
 * link must go on sharing it.
 */
export const reportRowID = (report: SalesReportName) => `analytics-report-${report}`;

type ReportRowsProps = {
  frame: AnalyticsFrame;
  summaries: NonNullable<SalesAnswer["reports"]>;
  onOpen: (report: SalesReportName) => void;
};

export function ReportRows({ frame, summaries, onOpen }: ReportRowsProps) {
  const { sideNav, sizeClass } = useLayout();
  // The order is that of SALES_REPORTS, not of the answer. A report with no summary, or with
  // closed access, gets no row at all.
  const reports = SALES_REPORTS.filter((report) => summaries[report]?.access?.open);
  const columns = sizeClass === "expanded" ? 3 : 2;
  // The empty cells below are counted from this: seven reports in three columns leave one in the
  // last row, so 3 - 1 = 2 blanks follow. Six leave none, and the outer remainder turns 3 - 0 into
  // 0. Two names are enough, as three columns never lack more than two.
  const cell = columns === 3 ? styles.third : styles.half;
  // Without these a last row would grow wider than its column.
  const blanks = ["first", "second"].slice(0, (columns - (reports.length % columns)) % columns);

  // In the grid each row is `first`, because it has a RowGroup to itself; in the list only the top
  // one is.
  return (
    <View
      role="group"
      accessibilityLabel={frame.words.sales.reports}
      testID="analytics-sales-reports"
      style={sideNav && styles.grid}
    >
      {sideNav ? (
        <>
          {reports.map((report) => (
            <View key={report} style={cell}>
              <RowGroup fill>
                <ReportRow frame={frame} summaries={summaries} onOpen={onOpen} report={report} first fill />
              </RowGroup>
            </View>
          ))}
          {blanks.map((blank) => (
            <View key={blank} style={cell} />
          ))}
        </>
      ) : (
        <RowGroup>
          {reports.map((report, index) => (
            <ReportRow
              key={report}
              frame={frame}
              summaries={summaries}
              onOpen={onOpen}
              report={report}
              first={index === 0}
            />
          ))}
        </RowGroup>
      )}
    </View>
  );
}

function ReportRow({
  frame,
  summaries,
  onOpen,
  report,
  first,
  fill,
}: ReportRowsProps & { report: SalesReportName; first: boolean; fill?: boolean }) {
  return (
    <OpenerRow
      icon={ICONS[report]}
      title={frame.words.reports[report].title}
      sub={reportSub(frame, summaries, report)}
      onPress={() => onOpen(report)}
      first={first}
      fill={fill}
      testID={reportRowID(report)}
    />
  );
}

/**
 * The bases stay under a half and a third to leave room for the gaps: three cells of 30% take 90%,
 * and growing shares out the rest.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: spacing.lg },
  half: { flexGrow: 1, flexBasis: "45%", minWidth: 0 },
  third: { flexGrow: 1, flexBasis: "30%", minWidth: 0 },
});
