/*
 * Lays out a sales report that has already been read: tiles with the main figures, tables, the
 * state of the receipts and the list of risky checks. It fetches nothing and keeps no state. The
 * figures and tables are prepared by reportTiles and reportTables, and the columnar flag passes
 * down to both, choosing roomier tiles and the form of the tables.
 */
import { StyleSheet, Text, View } from "react-native";
import type { TillSalesReport } from "../../core/api/ownTill/tillReports";
import { joined } from "../../core/format/joined";
import { colors, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import type { Words } from "../kit/context";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { Card, kit, Note } from "../kit/kit";
import { MISSING } from "../kit/lines/stockTexts";
import { SpokenAsOne } from "../kit/period/SpokenAsOne";
import { keepingSums, minorText } from "../kit/tillFormats";
import { almatyTime } from "../kit/tillTime";
import { ReportTable } from "./ReportTable";
import { reportTables } from "./reportTables";
import { reportTiles, type TileTexts } from "./reportTiles";

export function Report({ c, locale, report, columnar }: Words & { report: TillSalesReport; columnar: boolean }) {
  const t = c.reports;
  const { sales, external, unpaid, refunds, receipts, risky } = report;
  // The note about an empty period needs all four counts to be 0; a single refund without sales is
  // enough to hide it. The tiles and cards are drawn in either case.
  return (
    <>
      {sales.count + external.count + unpaid.count + refunds.count === 0 ? <Note live>{t.empty}</Note> : null}
      <View style={kit.grid} testID="till-report-tiles">
        {reportTiles({ c, locale }, report).map((tile) => (
          <Tile key={tile.label} {...tile} roomy={columnar} />
        ))}
      </View>
      {reportTables({ c, locale }, report).map((table) => (
        <ReportTable key={table.id} c={c} {...table} columnar={columnar} />
      ))}
      <Card title={t.receipts}>
        <View style={styles.lines}>
          <Text style={textStyle("body")}>
            {t.receiptSales(receipts.sales.count, minorText(receipts.sales.total_minor))}
          </Text>
          <Text style={textStyle("body")}>
            {t.receiptRefunds(receipts.refunds.count, minorText(receipts.refunds.total_minor))}
          </Text>
          <Text style={textStyle("body", receipts.failed ? colors.danger : colors.ink)}>
            {t.receiptsWaiting(receipts.pending, receipts.failed)}
          </Text>
        </View>
      </Card>
      <Card title={t.risky} subtitle={t.riskyLead} testID="till-report-risky">
        {risky?.length ? (
          risky.map((check) => <RiskyCheck key={check.check_id} c={c} check={check} />)
        ) : (
          <Note>{t.noRisky}</Note>
        )}
      </Card>
    </>
  );
}

function Tile({ label, value, sub, roomy }: TileTexts & { roomy: boolean }) {
  // The parts repeat the text drawn inside, so the two have to be kept in step. Only the drawn sub
  // goes through keepingSums; the parts take it unchanged.
  return (
    <SpokenAsOne parts={[label, value, sub]} style={[styles.tile, roomy && styles.roomy]}>
      <Text style={kit.groupLabel}>{label}</Text>
      <Text style={textStyle(roomy ? "figure" : "heading", colors.ink, "700")}>{value}</Text>
      {sub ? <Text style={kit.itemMeta}>{keepingSums(sub)}</Text> : null}
    </SpokenAsOne>
  );
}

function RiskyCheck({ c: { reports: t }, check }: { c: TillTexts; check: TillSalesReport["risky"][number] }) {
  // A check without a table still gets a title, with MISSING in place of the table's name.
  const title = t.riskyLine(check.table ? t.tableName(check.table.name) : MISSING, check.check);
  // The loose comparison covers both null and undefined. A total of 0 is a real figure and is
  // still written out, which a plain truthiness test would lose.
  const last = check.precheck_total_minor == null ? "" : minorText(check.precheck_total_minor);
  const detail = t.riskyDetail(check.prechecks, last, minorText(check.total_minor));
  // The waiter and the closing time are each optional. With neither, the text is empty and its
  // line isn't drawn below.
  const meta = joined([check.waiter?.name, check.closed_at && almatyTime(check.closed_at)]);
  return (
    <SpokenAsOne parts={[title, detail, meta]} style={[kit.item, styles.lines]}>
      <Text style={kit.itemTitle}>{title}</Text>
      <Text style={textStyle("meta")}>{detail}</Text>
      {meta ? <Text style={kit.itemMeta}>{meta}</Text> : null}
    </SpokenAsOne>
  );
}

/**
 * Tiles grow to fill their row from a base width of 136. Roomy ones start at 22% instead: four
 * take 88% and leave space for the gaps, while five would need 110%. The minimum of 190 lowers
 * that number in a narrow container, since four tiles need at least 760 besides the gaps.
 */
const styles = StyleSheet.create({
  lines: { gap: spacing.xs / 2 },
  tile: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 136,
    gap: spacing.xs,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  roomy: { flexBasis: "22%", minWidth: 190 },
});
