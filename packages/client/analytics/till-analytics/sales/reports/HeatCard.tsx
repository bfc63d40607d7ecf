/*
 * Draws a card with a grid of weekdays by hours, where the tint of a cell tells how its check
 * figure compares with heat.max. HeatGrid turns figures into levels through heatLevel, and shade
 * turns levels into colours for both the cells and the legend, so a swatch matches the cells of
 * its level. While heat.ready is false, an empty text takes the place of grid, legend and peak,
 * and names the days left if the answer has them.
 */
import { StyleSheet, Text, View } from "react-native";
import type { HeatMap } from "../../../../core/api/reports/salesAnalytics";
import { colors, spacing, textStyle } from "../../../../ui/tokens";
import { decimal } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardHead } from "../../../kit/parts/CardHead";
import { Empty } from "../../../kit/parts/Empty";
import { hourName } from "../hourName";
import { HEAT_LEVELS, heatLevel } from "./reportRules";

type HeatProps = { frame: AnalyticsFrame; heat: HeatMap };

/**
 * Runs from 1 to HEAT_LEVELS and leaves out 0, so the legend has no swatch for an empty hour.
 */
const LEVELS = Array.from({ length: HEAT_LEVELS }, (_, index) => index + 1);

/**
 * Opacity is the level's part of HEAT_LEVELS: of 5 levels, level 2 gives 0.4 and level 5 gives 1.
 * It fades the whole view, so a text put inside a cell would fade too. Level 0 takes another
 * colour, as an opacity of 0 would make the cell vanish.
 */
const shade = (level: number) =>
  level > 0
    ? { backgroundColor: colors.accent, opacity: level / HEAT_LEVELS }
    : { backgroundColor: colors.surfaceSecondary };

export function HeatCard({ frame, heat }: HeatProps) {
  const texts = frame.words.hours;
  // The hour is compared with null further down because 0 is a valid hour; a plain truth test
  // would hide a peak there.
  const { peak_weekday, peak_hour } = heat;
  return (
    <Card testID="analytics-heat">
      <CardHead title={texts.heat} />
      {heat.ready ? (
        <>
          <Text style={kit.meta}>{texts.heatLead}</Text>
          <HeatGrid frame={frame} heat={heat} />
          <View aria-hidden style={styles.legend}>
            <Text style={styles.label}>{texts.low}</Text>
            {LEVELS.map((level) => (
              <View key={level} style={[styles.swatch, shade(level)]} />
            ))}
            <Text style={styles.label}>{texts.high}</Text>
          </View>
          {peak_weekday && peak_hour != null ? (
            <Text style={kit.strong} testID="analytics-heat-peak">
              {texts.peak(peak_weekday, hourName(peak_hour))}
            </Text>
          ) : null}
        </>
      ) : (
        <Empty
          text={heat.days_left == null ? frame.words.reports.hours.few : texts.few(heat.days_left)}
          testID="analytics-heat-few"
        />
      )}
    </Card>
  );
}

/**
 * Hours and checks are matched by position: checks[4] belongs to hours[4]. The header names
 * columns 0, 3, 6 and so on. Header and weekday names are hidden from screen readers, since the
 * label of a cell already says its weekday, hour and figure.
 */
function HeatGrid({ frame: { copy, words, locale }, heat }: HeatProps) {
  const { hours } = heat;
  return (
    <View role="group" accessibilityLabel={words.hours.heat} style={styles.grid}>
      <View aria-hidden style={styles.row}>
        <View style={styles.weekday} />
        {hours.map((hour, column) => (
          <View key={hour} style={styles.hour}>
            {column % 3 === 0 ? <Text style={[styles.label, styles.hourName]}>{hour}</Text> : null}
          </View>
        ))}
      </View>
      {heat.rows.map(({ weekday, checks }) => (
        <View key={weekday} style={styles.row}>
          <Text aria-hidden style={[styles.label, styles.weekday]}>
            {copy.date.short(weekday)}
          </Text>
          {checks.map((value, column) => (
            <View
              key={hours[column] ?? `beyond ${column}`}
              accessible
              role="img"
              accessibilityLabel={words.hours.cell(weekday, hourName(hours[column] ?? 0), decimal(value, locale))}
              style={[styles.cell, shade(heatLevel(value, heat.max))]}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Header and rows line up because they share the row gap and the weekday width, and because hour
 * and cell both have flex 1. Change these together.
 */
const styles = StyleSheet.create({
  grid: { gap: 3 },
  row: { flexDirection: "row", alignItems: "center", gap: 3 },
  label: textStyle("tileLabel", colors.muted, "400"),
  weekday: { width: 28 },
  hour: { flex: 1, minWidth: 0, alignItems: "center" },
  // Wider than a column of a phone, whose neighbours are blank.
  hourName: { width: 24, textAlign: "center" },
  cell: { flex: 1, height: 26, borderRadius: 5 },
  legend: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: spacing.xs },
  swatch: { width: 14, height: 14, borderRadius: 4 },
});
