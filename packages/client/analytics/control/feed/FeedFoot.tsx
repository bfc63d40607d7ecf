/*
 * Closes the feed with who switched the control on and when, a link that unfolds the conditions,
 * and the way to switch it off. The first and the last depend on the switch state in the answer,
 * while the conditions can be opened in any case.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ControlSwitch } from "../../../core/api/reports/control";
import { NoteText } from "../../../ui/text/NoteText";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { LinkAction } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { almatyDay } from "../../kit/period/periods";
import type { ControlCopy } from "../copy/controlCopy";
import { ConditionsPanel } from "../switch/ConditionsPanel";
import { SwitchOff } from "../switch/SwitchOff";

type Props = { frame: AnalyticsFrame; copy: ControlCopy; state: ControlSwitch | null };

export function FeedFoot({ frame, copy, state }: Props) {
  // Kept only while the foot is mounted, so the conditions are folded again on a new visit. The
  // panel is mounted on opening, and so starts from the locale of the frame each time.
  const [terms, setTerms] = useState(false);
  const switched = state?.switched_on;
  return (
    <>
      <View style={[kit.foot, styles.foot]}>
        {switched && (
          <NoteText style={styles.switched} testID="control-switched-on">
            {copy.feed.switchedOn(switched.name, almatyDay(switched.at))}
          </NoteText>
        )}
        <LinkAction
          label={terms ? copy.switchOn.hide : copy.feed.terms}
          onPress={() => setTerms(!terms)}
          testID="control-terms-link"
        />
      </View>
      {terms && (
        <Card>
          <ConditionsPanel copy={copy} initial={frame.locale} />
        </Card>
      )}
      {state?.can_switch_off && <SwitchOff frame={frame} copy={copy} />}
    </>
  );
}

const styles = StyleSheet.create({ foot: { rowGap: 0 }, switched: { flexShrink: 1 } });
