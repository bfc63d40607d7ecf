/*
 * Lays out a loaded feed: the day card on one side, and on the other the findings of the shown
 * day, the remaining days, the notes and the foot. The chosen day is kept here and shared by the
 * row in the card and the list of other days, so a tap in either changes both. Stepping to another
 * week is left to the parent through onDay, which leads to a new answer. The openers remember
 * which control had the keyboard, so that it can be given back after a return or a load.
 */
import { StyleSheet, View } from "react-native";
import type { Day } from "../../../core/api/common";
import type { ControlDay, ControlFeed } from "../../../core/api/reports/control";
import { focusView } from "../../../ui/focus";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { TextRow } from "../../kit/parts/TextRow";
import { weekdayOf } from "../../kit/period/periods";
import { useOpener } from "../../kit/useOpener";
import type { OpenControl } from "../controlView";
import type { ControlCopy } from "../copy/controlCopy";
import { DayCard } from "./DayCard";
import { DayFindings } from "./DayFindings";
import { FeedFoot } from "./FeedFoot";
import { dayStateText, shownDay } from "./feedRules";
import { openerKey, useChosenDay } from "./useChosenDay";

/** In a narrower window the day card leaves the findings no room beside it. */
const SIDE_BY_SIDE_FROM = 800;

type Props = {
  frame: AnalyticsFrame;
  copy: ControlCopy;
  feed: ControlFeed;
  onOpen: OpenControl;
  onDay: (day: Day | null) => void;
};

export function Feed({ frame, copy, feed, onOpen, onDay }: Props) {
  // This key lacks the prefix that useChosenDay looks for, so a return to the card after a step
  // between weeks chooses no day, and the new week opens on its default one.
  const [dayCard, rememberCard] = useOpener("week");
  // After the openers: it forgets the one that nobody has taken.
  const [chosen, choose] = useChosenDay();
  // A window of exactly 800 already gets the two columns.
  const beside = useLayout().width >= SIDE_BY_SIDE_FROM;
  // Worked out afresh from each answer: a chosen day that a new answer no longer lists gives way
  // to a listed one, and the stored choice need not be reset.
  const shown = shownDay(feed, chosen);
  // Comparing by reference works because shownDay returns an element of this same list, not a
  // copy.
  const others = feed.days?.filter((day) => day !== shown) ?? [];
  // The row leaves its list, and the day's findings appear far above it.
  const chooseFromList = (day: Day) => {
    choose(day);
    focusView(dayCard);
  };
  // The card goes while another week loads, and takes the keyboard when it is back.
  const stepTo = (day: Day | null) => {
    rememberCard();
    onDay(day);
  };

  // The findings need a shown day, but the notes, the marked row and the foot stand without one.
  // The payments note appears only on an explicit false, so an answer without that field says
  // nothing about payments.
  return (
    <View style={beside ? kit.columns : kit.stack}>
      <View ref={dayCard} style={beside && styles.side}>
        <DayCard copy={copy} feed={feed} shown={shown} onChoose={choose} onDay={stepTo} />
      </View>
      <View style={beside ? kit.column : kit.stack}>
        {shown && <DayFindings copy={copy} day={shown} onOpen={onOpen} />}
        {others.length > 0 && <OtherDays copy={copy} days={others} onChoose={chooseFromList} />}
        {feed.payments === false && <NoteText testID="control-payments">{copy.feed.payments}</NoteText>}
        {feed.marked ? (
          <MarkedRow copy={copy} count={feed.marked} day={shown?.day ?? feed.today} onOpen={onOpen} />
        ) : null}
        <FeedFoot frame={frame} copy={copy} state={feed.switch} />
      </View>
    </View>
  );
}

/**
 * Keeps the order of the feed, newest first, and leaves out the day shown above. The choice is
 * handed up, as the parent must also move the focus.
 */
function OtherDays({ copy, days, onChoose }: { copy: ControlCopy; days: ControlDay[]; onChoose: (day: Day) => void }) {
  return (
    <Card testID="control-days" style={styles.rows}>
      <CardHead title={copy.feed.days} />
      {days.map((each, index) => (
        <TextRow
          key={each.day}
          first={index === 0}
          title={copy.feed.day(weekdayOf(each.day), each.day)}
          sub={dayStateText(copy, each)}
          onPress={() => onChoose(each.day)}
          testID={`control-row-${each.day}`}
        />
      ))}
    </Card>
  );
}

/**
 * Leads to the list of marked findings. The count is for the whole feed answer, so the row stays
 * the same whichever day is shown; the day serves only the key of the opener.
 */
function MarkedRow({ copy, count, day, onOpen }: Pick<Props, "copy" | "onOpen"> & { count: number; day: Day }) {
  // With 2026-03-17 shown the key is "control 2026-03-17 marked", so coming back from the list
  // shows that day again and not the default one.
  const [row, remember] = useOpener(openerKey(day, "marked"));
  const open = () => {
    remember();
    onOpen({ view: "marked" });
  };
  return (
    <Card testID="control-marked-row" style={styles.oneRow}>
      <TextRow
        first
        title={copy.feed.marked(count)}
        sub={copy.feed.markedSub}
        rowRef={row}
        onPress={open}
        testID="control-open-marked"
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  side: { width: 380 },
  rows: { gap: 0, paddingBottom: spacing.xs },
  oneRow: { paddingVertical: spacing.xs },
});
