/*
 * Lays out a fixed page of texts from the frame's copy: a card on top that says the feature comes
 * later, then two cards that list what it will show. Nothing is requested here.
 */
import { Text, View } from "react-native";
import { useLayout } from "../../../ui/useLayout";
import type { AnalyticsFrame } from "../frame";
import { kit } from "../kit";
import { Card } from "../parts/Card";
import { CardHead } from "../parts/CardHead";
import { Gives } from "../parts/Gives";
import { SoftTag } from "../parts/Tag";
import { StateCard, StateText } from "./StateCard";

/** Tells what Control will show, while the service has it switched off. */
export function ControlPage({ frame }: { frame: AnalyticsFrame }) {
  const texts = frame.copy.control;
  // With the side navigation the two lower cards stand in columns, otherwise one under the other.
  // When sideNav is false the cards' style is false too, which React Native ignores.
  const { sideNav } = useLayout();
  return (
    <View testID="analytics-control" style={kit.stack}>
      <StateCard art="profile_b2b" title={texts.title}>
        <SoftTag centered text={texts.soon} />
        <StateText text={texts.lead} />
        <StateText quiet text={texts.later} />
      </StateCard>
      <View style={sideNav ? kit.columns : kit.stack}>
        <Card testID="analytics-control-shows" style={sideNav && kit.column}>
          <CardHead title={texts.showsTitle} />
          <Gives lines={texts.shows} />
        </Card>
        <Card testID="analytics-control-each" style={sideNav && kit.column}>
          <CardHead title={texts.eachTitle} />
          <Gives lines={texts.each} />
          <Text style={kit.meta}>{texts.honest}</Text>
        </Card>
      </View>
    </View>
  );
}
