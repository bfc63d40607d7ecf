/*
 * Draws the summary of the feed: the total of the shown day, the total of the week, the row of
 * days and the two arrows between weeks. It keeps no state, so the parent decides which day is
 * shown. A tap in the row goes out through onChoose and stays within the loaded days, while an
 * arrow goes out through onDay and asks for another week. The targets of the arrows come from
 * weekSteps, and the card only disables the ones that lead nowhere.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Day } from "../../../core/api/common";
import type { ControlDay, ControlFeed } from "../../../core/api/reports/control";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";
import { money } from "../../kit/formats";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { almatyClock, weekdayOf } from "../../kit/period/periods";
import type { ControlCopy } from "../copy/controlCopy";
import { weekSteps } from "./feedRules";
import { WeekRow } from "./WeekRow";

type Props = {
  copy: ControlCopy;
  feed: ControlFeed;
  /**
   * Undefined when the feed lists no days; the card then has no heading, no day is marked in the
   * row and the total reads as none.
   */
  shown: ControlDay | undefined;
  onChoose: (day: Day) => void;
  /**
   * Null asks for the current week.
   */
  onDay: (day: Day | null) => void;
};

export function DayCard({ copy, feed, shown, onChoose, onDay }: Props) {
  const words = copy.feed;
  const { today, week, as_of } = feed;
  // A null step disables its arrow, but a step holding the day null is a real one, to the current
  // week. That is why the handlers test the step and not its day. With today 2026-03-18, the week
  // up to 2026-03-11 gives later as { day: null }, and the current week gives later as null.
  const { earlier, later } = weekSteps(feed);
  return (
    <Card testID="control-day">
      {shown && (
        <CardHead title={shown.day === today ? words.today(today) : words.day(weekdayOf(shown.day), shown.day)} />
      )}
      <View style={styles.totals}>
        <Text style={kit.answer} accessibilityLiveRegion="polite" testID="control-day-total">
          {shown?.count ? `${words.count(shown.count)} · ${words.on(money(shown.amount_minor ?? 0))}` : words.none}
        </Text>
        <NoteText testID="control-week">
          {week?.count ? words.week(week.count, money(week.amount_minor ?? 0)) : words.weekNone}
        </NoteText>
      </View>
      <WeekRow copy={copy} days={feed.days ?? []} chosen={shown?.day} today={today} onChoose={onChoose} />
      <View style={styles.steps}>
        <View style={styles.step}>
          <QuietButton
            small
            label={`‹ ${words.earlier}`}
            said={words.earlier}
            disabled={!earlier}
            onPress={() => earlier && onDay(earlier.day)}
            testID="control-week-earlier"
          />
        </View>
        <View style={styles.step}>
          <QuietButton
            small
            label={`${words.later} ›`}
            said={words.later}
            disabled={!later}
            onPress={() => later && onDay(later.day)}
            testID="control-week-later"
          />
        </View>
      </View>
      <NoteText>{words.thresholdOnly}</NoteText>
      {shown?.live && as_of ? <NoteText testID="control-live">{words.live(almatyClock(as_of))}</NoteText> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  totals: { gap: spacing.xs },
  // On a narrow phone one goes under the other, rather than break its label.
  steps: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  step: { flexGrow: 1 },
});
