/*
 * Picks the body for a topic and gives it the block it needs. The same choice serves the topic's
 * own page and the card in the overview, so neither heading nor card is drawn here. A topic whose
 * block is missing falls through to one line of text.
 */
import { Text } from "react-native";
import type { GuestAnalytics } from "../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { AnswersBody } from "./AnswersBody";
import { DemandBody } from "./DemandBody";
import type { GuestTopic } from "./guestViews";
import { MoneyBody } from "./MoneyBody";
import { VotesBody } from "./VotesBody";
import { WhenBody } from "./WhenBody";

export type TopicFigures = Pick<GuestAnalytics, "period" | "weekdays" | "votes" | "requests" | "money" | "demand">;

type TopicBodyProps = { frame: AnalyticsFrame; topic: GuestTopic; answer: TopicFigures };

export function TopicBody({ frame, topic, answer }: TopicBodyProps) {
  const { period, weekdays, votes, requests, money, demand } = answer;
  if (topic === "when" && weekdays) return <WhenBody frame={frame} block={weekdays} />;
  // Votes are passed on even when missing, because VotesBody words that case itself. Without a
  // period the days become 0, which keeps its coverage note away.
  if (topic === "votes") return <VotesBody frame={frame} votes={votes} days={period?.days ?? 0} />;
  if (topic === "answers" && requests) return <AnswersBody frame={frame} block={requests} />;
  if (topic === "money" && money) return <MoneyBody frame={frame} block={money} />;
  if (topic === "demand" && demand) return <DemandBody frame={frame} demand={demand} />;
  // Missing demand is worded as still being collected, other topics as having no data.
  return <Text style={kit.few}>{topic === "demand" ? frame.copy.guests.collect : frame.copy.noData}</Text>;
}
