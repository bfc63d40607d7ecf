/*
 * Draws the days of a week as a radio group, the oldest on the left, each with its weekday, its
 * date and a badge for the number of findings. It holds no choice of its own: the marked day comes
 * in as `chosen`, and a press only reports the day through onChoose. Colour is not the only sign,
 * as the label of each day also carries the count and whether it is chosen.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Day } from "../../../core/api/common";
import type { ControlDay } from "../../../core/api/reports/control";
import { radioChecked } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { weekdayOf } from "../../kit/period/periods";
import type { ControlCopy } from "../copy/controlCopy";

type Props = {
  copy: ControlCopy;
  /**
   * Newest first, as the feed lists them.
   */
  days: ControlDay[];
  /**
   * With undefined no day is checked.
   */
  chosen: Day | undefined;
  today: Day;
  onChoose: (day: Day) => void;
};

/**
 * The list is copied before it is reversed, because reverse works in place and would turn round
 * the feed's own list, where the first day is taken as the newest.
 */
export function WeekRow({ copy: { feed }, days, chosen, today, onChoose }: Props) {
  // Dates are text in the form 2026-03-04: slice(8) leaves "04", and Number drops the zero to show
  // 4. The badge is drawn even at a count of 0, without colour or text, so its least height keeps
  // the days aligned.
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={feed.days} style={styles.row} testID="control-week-row">
      {[...days].reverse().map(({ day, count, state }) => (
        <FocusPressable
          key={day}
          accessibilityRole="radio"
          accessibilityLabel={feed.dayLabel(weekdayOf(day), day, count, day === chosen)}
          {...radioChecked(day === chosen)}
          onPress={() => onChoose(day)}
          testID={`control-day-${day}`}
          style={[
            styles.day,
            (state === "before" || state === "off") && styles.uncounted,
            day === chosen && styles.chosen,
          ]}
        >
          <Text style={[styles.weekday, day === today && styles.today]}>{feed.short(weekdayOf(day))}</Text>
          <Text style={styles.date}>{Number(day.slice(8))}</Text>
          <View style={[styles.badge, count > 0 && styles.found]}>
            {count > 0 && <Text style={styles.count}>{count}</Text>}
          </View>
        </FocusPressable>
      ))}
    </View>
  );
}

/**
 * In the style list of a day `chosen` comes after `uncounted`, so its background wins when an
 * uncounted day is chosen. The transparent border of `day` is as wide as the accent one, so
 * choosing a day does not shift its content.
 */
const styles = StyleSheet.create({
  // Reaches into the card's padding: seven days of 44 hardly fit a phone.
  row: { flexDirection: "row", gap: 2, marginHorizontal: -spacing.sm },
  day: {
    flex: 1,
    minHeight: 64,
    alignItems: "center",
    gap: 2,
    paddingVertical: 6,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  uncounted: { backgroundColor: colors.surfaceSecondary },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  weekday: textStyle("tileLabel", colors.muted),
  today: { color: colors.ink, textDecorationLine: "underline" },
  date: textStyle("heading", colors.ink, "700"),
  badge: {
    minWidth: 20,
    minHeight: 20,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.xs,
    borderRadius: radii.pill,
  },
  found: { backgroundColor: colors.ink },
  count: textStyle("tileLabel", colors.surface, "700"),
});
