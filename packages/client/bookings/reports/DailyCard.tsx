/*
 * Draws one column per day for a chosen series, in a row that scrolls sideways, and spells out a
 * tapped day in the line underneath. Two pieces of state drive it: the series decides the values
 * and their scale, the chosen day decides which bar stays bright. Days that were not counted are
 * kept apart from zeros: they get a dashed empty track and a dash.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import type { VenueReportDay } from "../../core/api/reports/reports";
import { dayText } from "../../core/time/almaty";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { Pill } from "../../ui/fields/Pill";
import { formStyles } from "../../ui/formStyles";
import { PartialCountNote } from "../../ui/text/PartialCountNote";
import { Surface } from "../../ui/text/Surface";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { dayValue, type Series } from "./reportRules";
import { reportStyles as text } from "./reportStyles";
import type { ReportCopy } from "./vorodazeReportCopy";

/**
 * Each pair is a series and the copy key of its pill, in the order shown.
 */
const SERIES = [
  ["bookings", "tabBookings"],
  ["choices", "tabChoices"],
  ["likes", "likes"],
  ["impressions", "tabImpressions"],
] as const;
/**
 * The track style and the bar's height share this number, so a value equal to the scale fills its
 * track exactly.
 */
const TRACK = 100;

type DailyCardProps = { daily: VenueReportDay[]; copy: ReportCopy; partial: boolean };

export function DailyCard({ daily, copy, partial }: DailyCardProps) {
  const [series, setSeries] = useState<Series>("bookings");
  const [chosenDay, setChosenDay] = useState<string | null>(null);
  const chart = useRef<ScrollView>(null);
  const days = daily.map((day) => ({ date: day.date, value: dayValue(day, series) }));
  // With values 4, null and 8 the scale is 8, and the bar for 4 gets 4 / 8 * 100 = 50. The floor
  // of 1 keeps a row of zeros from dividing by zero.
  const scale = Math.max(1, ...days.map(({ value }) => value ?? 0));
  // Undefined too when new data no longer has the chosen day; then the hint returns and no bar is
  // dimmed.
  const chosen = days.find(({ date }) => date === chosenDay);
  const hint = series === "impressions" ? copy.dailyMissingHint : copy.zeroHint;
  // The chosen day is dropped with the old series, so the line below goes back to a hint.
  const show = (next: Series) => {
    setSeries(next);
    setChosenDay(null);
  };
  // The chart jumps to its last column whenever its content changes size, as on first layout.
  // Column labels cut the date to five characters: 01.10.2026 becomes 01.10.
  return (
    <Surface title={copy.dailyTitle}>
      <View style={formStyles.wrap}>
        {SERIES.map(([key, label]) => (
          <Pill key={key} label={copy[label]} selected={key === series} onPress={() => show(key)} />
        ))}
      </View>
      <Text style={text.hint}>{copy.dailyHint}</Text>
      <ScrollView
        ref={chart}
        horizontal
        onContentSizeChange={() => chart.current?.scrollToEnd({ animated: false })}
        contentContainerStyle={styles.chart}
      >
        {days.map(({ date, value }) => (
          <FocusPressable
            key={date}
            {...selectionButton(date === chosenDay)}
            accessibilityLabel={`${dayText(date)}: ${value ?? copy.noData}`}
            onPress={() => setChosenDay(date)}
            style={styles.column}
          >
            <Text style={styles.value}>{value ?? "—"}</Text>
            {value === null ? (
              <View testID="day-not-counted" style={[styles.track, styles.notCounted]} />
            ) : (
              <View style={styles.track}>
                <View
                  style={[
                    styles.bar,
                    { height: (value / scale) * TRACK },
                    chosen && date !== chosenDay && styles.dimmed,
                  ]}
                />
              </View>
            )}
            <Text style={styles.date}>{dayText(date).slice(0, 5)}</Text>
          </FocusPressable>
        ))}
      </ScrollView>
      <Text accessibilityLiveRegion="polite" style={chosen ? text.strong : text.hint}>
        {chosen ? `${dayText(chosen.date)} — ${chosen.value ?? copy.noData}` : hint}
      </Text>
      {series === "impressions" && partial ? <PartialCountNote text={copy.impressionsPartial} /> : null}
    </Surface>
  );
}

/**
 * Columns grow to fill the width when there are few, and scroll at no less than 44 each when there
 * are many.
 */
const styles = StyleSheet.create({
  chart: { flexGrow: 1 },
  column: {
    minWidth: 44,
    flexGrow: 1,
    alignItems: "center",
    gap: spacing.xs,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  value: textStyle("tileLabel"),
  date: textStyle("tileLabel", colors.muted, "400"),
  track: {
    width: 24,
    height: TRACK,
    justifyContent: "flex-end",
    overflow: "hidden",
    borderRadius: 6,
    backgroundColor: colors.surfaceSecondary,
  },
  notCounted: { borderWidth: 1, borderStyle: "dashed", borderColor: colors.muted, backgroundColor: "transparent" },
  bar: { borderRadius: 6, backgroundColor: colors.accent },
  dimmed: { opacity: 0.45 },
});
