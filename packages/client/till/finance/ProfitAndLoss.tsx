import { StyleSheet, Text, View } from "react-native";
import type { TillFinanceReport } from "../../core/api/ownTill/tillFinance";
import { labelOf } from "../../core/format/labelOf";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { kit } from "../kit/kit";
import { minorText } from "../kit/tillFormats";
import type { FinanceTexts } from "./copy/ru";

export function ProfitAndLoss({ t, report }: { t: FinanceTexts; report: TillFinanceReport }) {
  const { cost_minor, profit_minor } = report;
  return (
    <View style={kit.group}>
      <Figure label={t.revenue} value={minorText(report.revenue_minor)} />
      <Figure label={t.cost} value={cost_minor == null ? t.noCost : minorText(cost_minor)} />
      <Figure result label={t.gross} value={minorText(report.gross_minor)} />
      {report.expenses?.map(({ category, amount_minor }) => (
        <Figure key={category} label={labelOf(t.categories, category)} value={minorText(amount_minor)} />
      ))}
      <Figure label={t.till} value={minorText(report.till_expenses_minor)} />
      <Figure label={t.fees} value={minorText(report.fees_minor)} />
      <Figure label={t.expenses} value={minorText(report.expenses_minor)} />
      <Figure label={t.income} value={minorText(report.income_minor)} />
      <Figure result label={profit_minor < 0 ? t.loss : t.profit} value={minorText(Math.abs(profit_minor))} />
    </View>
  );
}

function Figure({ label, value, result = false }: { label: string; value: string; result?: boolean }) {
  const text = result ? kit.subTitle : styles.plain;
  return (
    <View accessible style={[styles.row, result && styles.result]}>
      <Text style={[text, styles.label]}>{`${label}: `}</Text>
      <Text selectable style={[text, styles.value]}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", columnGap: spacing.sm },
  result: { paddingVertical: spacing.sm, borderTopWidth: 1, borderTopColor: colors.surfaceTertiary },
  plain: textStyle("body"),
  label: { flex: 1 },
  value: { fontVariant: ["tabular-nums"] },
});
