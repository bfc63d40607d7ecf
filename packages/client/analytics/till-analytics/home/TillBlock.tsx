/*
 * Draws the card of today's sales: revenue, its comparison and a line about the checks. Each
 * string is made once and goes both to the screen and into the spoken label.
 */
import { Text } from "react-native";
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import { tillComparison } from "../../kit/comparisons";
import { ComparisonLine } from "../../kit/figures/ComparisonLine";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { HomeBlock } from "./HomeBlock";
import type { HomeTexts } from "./homeCopy";
import { spokenLabel } from "./spokenLabel";

/**
 * The day cannot be null here: the caller has to check first, as `Day` does with `tillDay`.
 */
type TillBlockProps = { frame: AnalyticsFrame; text: HomeTexts; day: NonNullable<AnalyticsToday["till"]["day"]> };

export function TillBlock({ frame: { copy, venue }, text, day }: TillBlockProps) {
  const { checks, average_minor, guests } = day;
  const revenue = money(day.revenue_minor);
  const comparison = tillComparison(copy, day.comparison, day.day);
  // With 0 checks a plain sentence takes the place of the counts. With 12 checks, 30 guests and no
  // average it calls `line(12, null, 30)`, so `money` is not given an empty amount.
  const line =
    checks > 0
      ? text.till.line(checks, average_minor == null ? null : money(average_minor), guests)
      : text.till.noChecks;
  return (
    <HomeBlock
      icon="bolt"
      title={copy.till.today}
      label={spokenLabel(copy.till.today, revenue, comparison.text, line, text.opens(text.sections.sales))}
      onPress={() => venue.open({ page: "analytics", tab: "sales" })}
      testID="home-till"
    >
      <Text style={kit.hero} testID="home-till-revenue">
        {revenue}
      </Text>
      <ComparisonLine {...comparison} testID="home-till-comparison" />
      <Text style={kit.meta} testID="home-till-line">
        {line}
      </Text>
    </HomeBlock>
  );
}
