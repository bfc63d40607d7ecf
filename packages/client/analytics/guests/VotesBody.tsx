/*
 * Shows how guests voted: the share of yes with a sentence on the counts, then the group and solo
 * choices. The percent is taken from the votes and never reckoned here; when it is null, a line
 * says that there are too few. Votes that weren't counted end in one line of text.
 */
import { Text, View } from "react-native";
import type { GuestAnalytics } from "../../core/api/reports/analytics";
import { Stat } from "../kit/figures/Stat";
import { count } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { countOrNoData } from "./guestTexts";

type VotesBodyProps = { frame: AnalyticsFrame; votes: GuestAnalytics["votes"]; days: number };

export function VotesBody({ frame: { copy }, votes, days }: VotesBodyProps) {
  const texts = copy.guests.votes;
  // No votes, zero counted days or a missing side all end here, but a side of 0 passes: 0 yes and
  // 5 no is a result.
  if (!votes?.counted_days || votes.yes == null || votes.no == null) {
    return (
      <Text testID="analytics-votes-none" style={kit.few}>
        {votes?.counted_since ? texts.noneSince(votes.counted_since) : texts.none}
      </Text>
    );
  }
  // Already text, not a number: 7 yes and 3 no give "10" for both sentences.
  const total = count(votes.yes + votes.no);
  // The coverage note needs fewer counted days than the period has, such as 5 of 7.
  return (
    <>
      {votes.yes_percent == null ? (
        <Text testID="analytics-votes-few" style={kit.few}>
          {texts.few(total)}
        </Text>
      ) : (
        <View>
          <Text testID="analytics-votes-share" style={kit.big}>{`${votes.yes_percent}%`}</Text>
          <Text style={kit.body}>{texts.sentence(count(votes.yes), total)}</Text>
        </View>
      )}
      <View style={kit.stats}>
        <Stat roomy label={texts.group} value={countOrNoData(copy, votes.group_choices)} />
        <Stat roomy label={texts.solo} value={countOrNoData(copy, votes.solo_choices)} />
      </View>
      {votes.counted_days < days ? (
        <Text style={kit.meta}>{copy.guests.coverage(votes.counted_days, days)}</Text>
      ) : null}
      <Text style={kit.meta}>{texts.note}</Text>
    </>
  );
}
