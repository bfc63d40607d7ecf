/*
 * Draws one report section as a card: in columns under a head when `columnar` is true, otherwise
 * as stacked items with each value beside its column's name. The rows arrive as ready strings, so
 * nothing is calculated or formatted here. The card cuts the rows to a first few until the reader
 * asks for all, then hands each one to `Row`, which pairs cells with column names by position.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { amongCards } from "../../ui/lists/amongCards";
import { colors, spacing, textStyle } from "../../ui/tokens";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { Card, kit, LinkAction, Note } from "../kit/kit";
import { SpokenAsOne } from "../kit/period/SpokenAsOne";
import type { TableTexts } from "./reportTables";

/**
 * With 10 rows all of them show and there is no link; with 11 the last is held back and the link
 * offers all 11.
 */
const FIRST_ROWS = 10;
/** With more columns a sum of millions needs the small type to stay in one line on a tablet. */
const ROOMY_COLUMNS = 5;

export function ReportTable({
  c,
  id,
  title,
  lead,
  columns,
  rows,
  columnar,
}: TableTexts & { c: TillTexts; columnar: boolean }) {
  // Nothing here sets it back, so the table stays unfolded for as long as it is mounted.
  const [all, setAll] = useState(false);
  const shown = all ? rows : rows.slice(0, FIRST_ROWS);
  return (
    <Card title={title} subtitle={lead} testID={`till-report-${id}`} style={amongCards}>
      {rows.length === 0 ? (
        <Note>{c.reports.nothing}</Note>
      ) : (
        <View style={columnar ? null : kit.form}>
          {columnar ? (
            <View aria-hidden style={styles.head}>
              {columns.map((column, at) => (
                <Text key={column} style={[kit.groupLabel, at === 0 ? styles.name : styles.cell]}>
                  {column}
                </Text>
              ))}
            </View>
          ) : null}
          {shown.map((row, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: rows have no ids, and two may bear one name
            <Row key={at} row={row} columns={columns} columnar={columnar} />
          ))}
        </View>
      )}
      {shown.length < rows.length ? (
        <LinkAction icon="chevron-down" label={c.reports.showAll(rows.length)} onPress={() => setAll(true)} />
      ) : null}
    </Card>
  );
}

/**
 * The first string is the name and the rest are values, so value `at` belongs to column `at + 1`:
 * the value at 0 goes with the second column. A row must therefore keep its cells in the order of
 * `columns`.
 */
function Row({ row: [name, ...values], columns, columnar }: { row: string[]; columns: string[]; columnar: boolean }) {
  const cells = values.map((value, at) => ({ column: columns[at + 1], value }));
  // The head is hidden from screen readers, so each value carries its column's name here.
  const parts = [name, ...cells.map(({ column, value }) => `${column}: ${value}`)];
  return (
    <SpokenAsOne parts={parts} style={columnar ? styles.row : [kit.item, styles.item]}>
      <Text style={[kit.itemTitle, columnar && styles.name]}>{name}</Text>
      {cells.map(({ column, value }) =>
        columnar ? (
          <Text key={column} style={[textStyle(columns.length > ROOMY_COLUMNS ? "meta" : "body"), styles.cell]}>
            {value}
          </Text>
        ) : (
          <Text key={column} style={kit.itemMeta}>
            {column}: <Text style={styles.value}>{value}</Text>
          </Text>
        ),
      )}
    </SpokenAsOne>
  );
}

/**
 * The head and each row are separate flex rows. They line up because both use the same `name` and
 * `cell` shares, zero basis and gap: with three columns the name takes 1.3 of 3.3 parts.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "flex-end", gap: spacing.sm, paddingBottom: spacing.sm },
  row: {
    flexDirection: "row",
    alignItems: "baseline",
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.surfaceTertiary,
  },
  item: { gap: spacing.xs / 2 },
  name: { flexGrow: 1.3, flexShrink: 1, flexBasis: 0 },
  cell: { flex: 1, textAlign: "right", fontVariant: ["tabular-nums"] },
  value: { color: colors.ink },
});
