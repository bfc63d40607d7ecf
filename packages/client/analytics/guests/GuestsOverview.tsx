/*
 * Arranges an answer's blocks in two groups, side by side when there is room and stacked
 * otherwise. `chosen` sets the mode: with it, the topic's card stands under the tiles and the rows
 * move below the way card; without it, the rows follow the tiles and a choice leads away. Choices
 * from all the parts go up through the same `onChoose`.
 */
import { useWindowDimensions, View } from "react-native";
import type { GuestAnalytics, GuestMetric } from "../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { Card } from "../kit/parts/Card";
import { CardHead } from "../kit/parts/CardHead";
import { GuestRows } from "./GuestRows";
import { GUEST_ICONS, type GuestTopic, type GuestView, viewHead } from "./guestViews";
import { TopicBody, type TopicFigures } from "./TopicBody";
import { TopicTiles } from "./TopicTiles";
import { WayCard } from "./WayCard";

type GuestsOverviewProps = {
  frame: AnalyticsFrame;
  answer: GuestAnalytics;
  /** null where a choice opens a page */
  chosen: { metric: GuestMetric; topic: GuestTopic } | null;
  onChoose: (view: GuestView) => void;
};

// Cards take the answer's blocks, never the answer: a block that came again unchanged is the same record.
export function GuestsOverview({ frame, answer, chosen, onChoose }: GuestsOverviewProps) {
  // Below this width two columns beside the rail break their words.
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale makes large text count as a narrower window: 1000 wide at a scale
  // of 1.5 is about 667, so the groups stack.
  const columns = width / fontScale >= 760;
  const { way, period, counted_since, weekdays, votes, requests, reviews, money, demand } = answer;
  // This record is new on each render; only the blocks inside it can keep their identity.
  const figures = { period, weekdays, votes, requests, money, demand };
  const metric = chosen?.metric;
  const topic = chosen?.topic;
  // Built once and placed in exactly one of two spots below, depending on whether a topic is
  // chosen.
  const rows = <GuestRows frame={frame} reviews={reviews} money={money} chosen={topic} onChoose={onChoose} />;
  return (
    <View style={columns ? kit.columns : kit.stack}>
      <View style={[columns ? kit.column : kit.stack, topic && kit.columnNarrow]}>
        <WayCard frame={frame} way={way} period={period} since={counted_since} chosen={metric} onChoose={onChoose} />
        {topic ? rows : null}
      </View>
      <View style={[columns ? kit.column : kit.stack, topic && kit.columnWide]}>
        <TopicTiles frame={frame} figures={figures} chosen={topic} onChoose={onChoose} />
        {topic ? <TopicCard frame={frame} topic={topic} figures={figures} /> : rows}
      </View>
    </View>
  );
}

/**
 * Adds the heading that a topic's own page gets from its page head, which is why TopicBody draws
 * none itself.
 */
function TopicCard({ frame, topic, figures }: { frame: AnalyticsFrame; topic: GuestTopic; figures: TopicFigures }) {
  return (
    <Card testID={`analytics-topic-${topic}`}>
      <CardHead icon={GUEST_ICONS[topic]} {...viewHead(frame, topic)} />
      <TopicBody frame={frame} topic={topic} answer={figures} />
    </Card>
  );
}
