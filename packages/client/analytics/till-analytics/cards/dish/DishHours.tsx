/*
 * Shows how a dish sells through the day: a sentence on the peak hours above a strip of bars, one
 * for each hour in the answer.
 */
import { Text } from "react-native";
import type { DishCard } from "../../../../core/api/reports/itemCards";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardHead } from "../../../kit/parts/CardHead";
import { hourName } from "../../sales/hourName";
import { ChosenBars } from "../ChosenBars";
import { portionsText } from "../cardWording";
import { cardsWords } from "../copy/cardsCopy";

export function DishHours({ frame, hours }: { frame: AnalyticsFrame; hours: NonNullable<DishCard["hours"]> }) {
  const texts = cardsWords(frame).dish;
  const { peak_from, peak_to } = hours;
  // A missing list gives an empty chart. Hour 14 becomes "14" as both key and axis label, while
  // the text for a chosen bar uses hourName.
  const points = (hours.hours ?? []).map(({ hour, quantity }) => ({
    key: String(hour),
    axis: String(hour),
    value: quantity,
    said: texts.hourPoint(hourName(hour), portionsText(frame, quantity)),
  }));
  // The peak needs both ends; checking for null lets hour 0 through, so a peak that starts at
  // midnight is still told.
  return (
    <Card testID="analytics-dish-hours">
      <CardHead title={texts.hours} />
      <Text testID="analytics-dish-peak" style={kit.body}>
        {peak_from == null || peak_to == null ? texts.peakFew : texts.peak(hourName(peak_from), hourName(peak_to))}
      </Text>
      <ChosenBars points={points} label={texts.hours} size="strip" testID="analytics-dish-hours-bars" />
    </Card>
  );
}
