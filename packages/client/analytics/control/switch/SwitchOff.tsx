/*
 * Offers to switch Control off for a place and asks once more before doing it. The asking flag
 * decides whether the question is on the page, and one write carries the request with its pending
 * and error states. Focus goes along: into the question when it opens, back to the opening button
 * when it closes.
 */
import { useEffect, useRef, useState } from "react";
import { Text, View } from "react-native";
import { useOnline } from "../../../core/cache/useOnline";
import { useWrite } from "../../../core/write/useWrite";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import { focusView } from "../../../ui/focus";
import { NoteText } from "../../../ui/text/NoteText";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton, QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { controlKeys, switchControlOff } from "../controlClient";
import type { ControlCopy } from "../copy/controlCopy";
import { useControlRefresh } from "../useControlRefresh";

export function SwitchOff({ frame, copy: { switchOff: words } }: { frame: AnalyticsFrame; copy: ControlCopy }) {
  const { managerId, place, token } = frame.venue;
  const online = useOnline();
  const refresh = useControlRefresh(frame);
  const opener = useRef<View>(null);
  const [asking, setAsking] = useState(false);
  const question = useRef<View>(null);
  // It opens at the very foot of the page, mostly out of sight.
  useEffect(() => {
    // The question's ref is filled only once the card is rendered, so the focus has to move in an
    // effect and not in the press itself.
    if (asking) focusView(question);
  }, [asking]);
  const { send, pending, error, reset } = useWrite<void, unknown>({
    offline: "now",
    touches: [controlKeys.all(managerId, place.id)],
    call: () => switchControlOff(place.id, token),
    onSuccess: () => {
      // The question closes at once, without waiting for the refresh.
      setAsking(false);
      return refresh();
    },
  });
  // Serves both the opening button and the cancel button. The reset clears the error of an earlier
  // try, so a question opened again starts without the failure note. On closing, the focus stays
  // on the opener, as the cancel button that was pressed disappears; on opening, the effect above
  // moves it on. Both buttons are disabled while a write is pending, so it cannot be reset midway.
  const toggle = () => {
    reset();
    setAsking(!asking);
    focusView(opener);
  };

  return (
    <>
      <View style={kit.wrapRow}>
        <QuietButton
          onGrey
          small
          label={words.action}
          buttonRef={opener}
          disabled={pending}
          onPress={toggle}
          testID="control-switch-off"
        />
      </View>
      {asking && (
        <View ref={question}>
          <Card testID="control-switch-off-ask">
            <CardHead title={words.title} />
            <Text style={kit.body}>{words.text}</Text>
            {error !== null && <NoteText tone="alert">{words.failed}</NoteText>}
            {!online && <NoteText>{words.offline}</NoteText>}
            <ButtonRow>
              <MainButton
                label={pending ? words.acting : words.confirm}
                said={words.action}
                disabled={pending || !online}
                onPress={() => send()}
                testID="control-switch-off-confirm"
              />
              <QuietButton
                label={words.cancel}
                disabled={pending}
                onPress={toggle}
                testID="control-switch-off-cancel"
              />
            </ButtonRow>
          </Card>
        </View>
      )}
    </>
  );
}
