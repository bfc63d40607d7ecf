/*
 * Draws today's figures with a line about yesterday beneath them, as a card that opens the guests
 * tab. Either day may be missing, and each has its own phrase for that.
 */
import { Text } from "react-native";
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import { Figures } from "../../kit/figures/Figures";
import { count } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { HomeBlock } from "./HomeBlock";
import type { HomeTexts } from "./homeCopy";
import { spokenLabel } from "./spokenLabel";

/**
 * The order on screen. Each key has to exist both in the day's figures and in `copy.way.short`.
 */
const METRICS = ["impressions", "opened", "menu", "contact", "requests"] as const;

type TavoBlockProps = { frame: AnalyticsFrame; text: HomeTexts; tavo: AnalyticsToday["tavo"] };

export function TavoBlock({ frame: { copy, venue }, text, tavo: { today, yesterday } }: TavoBlockProps) {
  // Only null and undefined count as missing, so a 0 is still shown as a figure.
  const figures =
    today &&
    METRICS.map((key) => ({ key, label: copy.way.short[key], value: today[key] == null ? null : count(today[key]) }));
  // Speaks the same items one by one, with the no-data phrase for a null value. Without figures it
  // is a list of one, so that the spread below works either way.
  const said = figures?.map(({ label, value }) => `${label}: ${value ?? copy.noData}`) ?? [copy.tavo.todayNone];
  const before = yesterday
    ? copy.tavo.yesterday(count(yesterday.impressions), count(yesterday.opened), yesterday.requests)
    : copy.tavo.yesterdayNone;
  return (
    <HomeBlock
      art="occasion_group"
      title={copy.tavo.today}
      label={spokenLabel(copy.tavo.today, ...said, before, text.opens(text.sections.guests))}
      onPress={() => venue.open({ page: "analytics", tab: "guests" })}
      testID="home-tavo"
    >
      {figures ? (
        <Figures items={figures} missing={copy.noData} />
      ) : (
        <Text style={kit.body}>{copy.tavo.todayNone}</Text>
      )}
      <Text style={kit.meta}>{before}</Text>
    </HomeBlock>
  );
}
