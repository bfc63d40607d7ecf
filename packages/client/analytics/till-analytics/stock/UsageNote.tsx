import { Text } from "react-native";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";

const USAGE_DAYS = 14;

/** Says so when the average stands on fewer days than usual. */
export function UsageNote({ frame, days }: { frame: AnalyticsFrame; days: number | null | undefined }) {
  const { usage, usageNone } = frame.words.stock;
  if (days == null || days >= USAGE_DAYS) return null;
  return (
    <Text testID="analytics-stock-usage" style={kit.meta}>
      {days ? usage(days) : usageNone}
    </Text>
  );
}
