/*
 * Draws the home card for bookings from two sources: `latest`, the list of requests with its own
 * ready and failed flags, and `day`, the counts for today and tomorrow. The pending requests are
 * sorted first, and the one at the head decides the headline, the line about its wait and the
 * answer button. The same strings feed the visible lines and the spoken label, so a wording change
 * reaches both. The list of tables is left out of the spoken label.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Day } from "../../../core/api/common";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { colors, spacing, textStyle } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import type { FrameBookings } from "../../../vorodaze/signal/useFrameBookings";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { kit, tabular } from "../../kit/kit";
import { MainButton } from "../../kit/parts/buttons";
import { type BookingsDay, bookedLine, bookedTables, longestLine, waitingRequests } from "./bookingsWording";
import { HomeBlock } from "./HomeBlock";
import type { HomeTexts } from "./homeCopy";
import { spokenLabel } from "./spokenLabel";

type BookingsBlockProps = {
  venue: VorodazeVenue;
  text: HomeTexts;
  day: BookingsDay;
  /**
   * Loaded apart from `day`, so the counts can be on screen while this list is still loading or
   * has failed.
   */
  latest: FrameBookings;
  today: Day;
  /** waiting times are reckoned up to this moment */
  asOf: number;
  /** also names today's first tables */
  listed: boolean;
};

export function BookingsBlock({ venue, text, day, latest, today, asOf, listed }: BookingsBlockProps) {
  const { bookings } = text;
  const narrow = useLayout().width < 375;
  const waiting = waitingRequests(latest.items);
  // Undefined when nobody waits. The action, the wait line and the styling of the headline all
  // hang on it.
  const [first] = waiting;
  // Null until the list is ready, so that a list still loading is not reported as calm. Once it is
  // ready, three pending requests give the phrase for 3, and none gives the calm phrase with a
  // check mark.
  const headline = latest.ready ? (first ? bookings.waiting(waiting.length) : bookings.calm) : null;
  const longest = first && longestLine(text, first, today, asOf);
  // A failure is told only while no list is ready. If one fails after that, the headline stays and
  // this remains null.
  const unknown = !latest.ready && latest.failed ? bookings.unknown : null;
  const booked = bookedLine(text, day);

  return (
    <HomeBlock
      icon="booking"
      title={bookings.title}
      label={spokenLabel(bookings.title, headline, longest, unknown, booked, text.opens(text.sections.bookings))}
      onPress={() => venue.open({ page: "bookings" })}
      action={
        first && (
          <MainButton
            small={narrow}
            label={bookings.answer}
            said={bookings.answerSaid}
            onPress={() => venue.open({ page: "bookings", request: first.id })}
            testID="home-answer"
          />
        )
      }
      hot={waiting.length > 0}
      testID="home-bookings"
    >
      {/* Keeps its room while the requests load, so that the blocks below stay where they are. */}
      <View style={styles.headline}>
        {headline && !first ? <AppIcon name="check-circle" size={22} color={colors.accent} /> : null}
        {headline ? (
          <Text style={[first ? styles.waiting : kit.answer, kit.grow]} testID="home-waiting">
            {headline}
          </Text>
        ) : null}
        {unknown ? (
          <Text style={[styles.unknown, kit.grow]} testID="home-waiting-unknown">
            {unknown}
          </Text>
        ) : null}
      </View>
      {longest ? (
        <Text style={kit.body} testID="home-longest">
          {longest}
        </Text>
      ) : null}
      <Text style={kit.meta} testID="home-booked">
        {booked}
      </Text>
      {listed ? <BookedList text={text} {...bookedTables(text, latest.items, day, today)} /> : null}
    </HomeBlock>
  );
}

/**
 * Takes what `bookedTables` returns, spread into props, so a change to that result changes these
 * props as well.
 */
function BookedList({ text, lines, more }: { text: HomeTexts } & ReturnType<typeof bookedTables>) {
  // Returns before `more` is looked at: with no lines but a count of 2 left over, nothing is
  // drawn, not even the ruled edge.
  if (lines.length === 0) return null;
  return (
    <View testID="home-booked-list" style={[styles.list, kit.ruled]}>
      {lines.map((line) => (
        <View key={line.id} style={styles.line}>
          <Text style={[kit.strong, tabular]}>{line.time}</Text>
          <Text numberOfLines={1} style={[kit.body, kit.grow]}>
            {line.text}
          </Text>
        </View>
      ))}
      {more > 0 ? <Text style={kit.meta}>{text.bookings.more(more)}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  headline: { flexDirection: "row", alignItems: "center", gap: spacing.sm, minHeight: 30 },
  waiting: textStyle("figure"),
  unknown: textStyle("body", colors.warningText),
  list: { gap: spacing.xs, marginTop: spacing.xs, paddingTop: spacing.md },
  line: { flexDirection: "row", gap: spacing.md },
});
