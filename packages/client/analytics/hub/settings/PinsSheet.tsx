/*
 * Lets the user tick which report figures are pinned, working on a local copy that is sent only
 * when the save button is pressed. Ticks go through togglePin, which gives a new list, the same
 * list or null when there is no room; saving sends the whole list through useSettingsWrite. A
 * write that succeeds closes the sheet from an effect. A full list and a failed write share one
 * note line, where the full list wins.
 */
import { useEffect, useState } from "react";
import { Text, View } from "react-native";
import type { ReportFigureKey, ReportSettings } from "../../../core/api/reports/reportsHub";
import { labelOf } from "../../../core/format/labelOf";
import { OptionRow } from "../../../ui/fields/OptionRow";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton } from "../../kit/parts/buttons";
import { Sheet } from "../../kit/parts/Sheet";
import { reportsWords } from "../copy/reportsCopy";
import { PINS_MAX } from "../hubRules";
import { StateLine } from "../StateLine";
import { togglePin } from "./settingsRules";
import { useSettingsWrite } from "./useReportSettings";

type Props = { frame: AnalyticsFrame; settings: ReportSettings; onClose: () => void };

export function PinsSheet({ frame, settings, onClose }: Props) {
  const { pins: words, close } = reportsWords(frame);
  // Seeded once when the sheet mounts, so settings read again while it is open do not overwrite
  // ticks not yet saved.
  const [chosen, setChosen] = useState(settings.pins);
  const [full, setFull] = useState(false);
  const { send, pending, error, succeeded, reset } = useSettingsWrite(frame);
  // Not in the write itself: by then another sheet may be open.
  useEffect(() => {
    if (succeeded) onClose();
  }, [succeeded, onClose]);

  const toggle = (figure: ReportFigureKey) => {
    const next = togglePin(chosen, figure);
    reset();
    // Null means one pin too many. Unticking the last pin gives back the same list instead, so its
    // box stays ticked and no limit note appears.
    setFull(next === null);
    if (next) setChosen(next);
  };
  const save = () => {
    // The limit text hides the failure text in the note below, so it has to go before a write that
    // may fail.
    setFull(false);
    send({ pins: chosen });
  };

  return (
    <Sheet title={words.title} close={close} onClose={onClose} testID="reports-pins-sheet">
      <Text style={kit.body}>{words.lead(PINS_MAX)}</Text>
      <View>
        {settings.pin_choices.map((figure) => (
          <OptionRow
            key={figure}
            kind="checkbox"
            label={labelOf(words.labels, figure)}
            accessibilityLabel={words.show(labelOf(words.labels, figure))}
            checked={chosen.includes(figure)}
            disabled={pending}
            onPress={() => toggle(figure)}
            testID={`reports-pin-${figure}`}
          />
        ))}
      </View>
      <StateLine
        failed
        text={full ? words.limit(PINS_MAX) : error === null ? null : words.failed}
        testID="reports-pins-note"
      />
      <MainButton label={words.save} disabled={pending} onPress={save} testID="reports-pins-save" />
    </Sheet>
  );
}
