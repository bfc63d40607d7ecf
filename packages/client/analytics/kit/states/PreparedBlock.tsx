/*
 * Shows the copy's "soon" text in a card of readable width.
 */
import { Text } from "react-native";
import type { AnalyticsFrame } from "../frame";
import { kit } from "../kit";
import { Card } from "../parts/Card";

export function PreparedBlock({ frame }: { frame: AnalyticsFrame }) {
  return (
    <Card testID="analytics-soon" style={kit.readable}>
      <Text style={kit.body}>{frame.copy.soon}</Text>
    </Card>
  );
}
