/*
 * Shows the average of each weekday as bars, with a sentence on the peak and the quiet day, and
 * the state of the count by hours below. A choice in the bars is kept in local state as a key, and
 * the line under them reads out that day. Bars appear when the block is ready and names both days;
 * otherwise a text built from `days_left` takes their place. The hours part is drawn in both
 * cases.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { GuestWeekdays } from "../../core/api/reports/analytics";
import { Bars } from "../kit/figures/Bars";
import { decimal } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { SoftTag } from "../kit/parts/Tag";

export function WhenBody({ frame: { copy, locale }, block }: { frame: AnalyticsFrame; block: GuestWeekdays }) {
  const texts = copy.guests.when;
  const [chosen, setChosen] = useState<string | null>(null);
  const { ready, peak_weekday: peak, quiet_weekday: quiet } = block;
  // The average is formatted once, so the figure over the bar and the one in the spoken sentence
  // cannot differ. The key is a string because `chosen` holds one.
  const points = block.weekdays.map(({ weekday, average }) => {
    const top = decimal(average, locale);
    return {
      key: String(weekday),
      value: average,
      top,
      axis: copy.date.short(weekday),
      said: texts.dayPoint(weekday, top),
    };
  });
  // Looked up on each render instead of being stored, so new figures or another language update
  // the line. With no choice nothing matches, and the line falls back to `daysLead`.
  const said = points.find(({ key }) => key === chosen)?.said;
  return (
    <>
      {ready && peak && quiet ? (
        <>
          <Text testID="analytics-when-answer" style={kit.answer}>
            {texts.sentence(peak, quiet)}
          </Text>
          {/* The line changes its length with the choice: below the bars it moves none from under the finger. */}
          <Text style={kit.subhead}>{texts.days}</Text>
          <Bars
            size="weekdays"
            points={points}
            chosen={chosen}
            onChoose={setChosen}
            label={texts.days}
            testID="analytics-when-bars"
          />
          <Text accessibilityLiveRegion="polite" style={said ? kit.strong : kit.meta}>
            {said ?? texts.daysLead}
          </Text>
        </>
      ) : (
        <Text testID="analytics-when-soon" style={kit.few}>
          {texts.soon(block.days_left)}
        </Text>
      )}
      <View style={kit.line} />
      <View style={kit.wrapRow}>
        <Text style={kit.subhead}>{texts.hours}</Text>
        <SoftTag text={copy.guests.collect} />
      </View>
      <Text testID="analytics-when-hours" style={kit.meta}>
        {texts.hoursLead(block.hours_counted_days)}
      </Text>
    </>
  );
}
