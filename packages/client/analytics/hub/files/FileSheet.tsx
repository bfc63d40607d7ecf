/*
 * Makes a report file for one period and shows how the export is going. The period is either fixed
 * by the caller or chosen here from a list of months; `start` from useExport then runs
 * exportReports with it. The export state drives both the text of the state line and the button,
 * and choosing another month resets it. The accountant part appears only when the month is chosen
 * here.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { useExport } from "../../../core/files/useExport";
import { heading } from "../../../ui/a11y";
import { NoteText } from "../../../ui/text/NoteText";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton } from "../../kit/parts/buttons";
import { Chips } from "../../kit/parts/Chips";
import { Sheet } from "../../kit/parts/Sheet";
import type { AnalyticsSpan } from "../../kit/period/periods";
import { spanName } from "../../kit/period/spanName";
import { reportsWords } from "../copy/reportsCopy";
import { vorodazeToday } from "../hubRules";
import { exportReports } from "../reportsClient";
import { StateLine } from "../StateLine";
import { AccountantAccess } from "./AccountantAccess";
import { monthOptions } from "./monthOptions";

type Props = {
  frame: AnalyticsFrame;
  /** The file's period; without one a month is chosen here. */
  fixed: AnalyticsSpan | null;
  /**
   * Has an effect only without a fixed period: true shows the accountant form, false a note that
   * it is for the owner.
   */
  invite: boolean;
  onClose: () => void;
};

export function FileSheet({ frame, fixed, invite, onClose }: Props) {
  const { place, token } = frame.venue;
  const { file: words, send, accountant, close } = reportsWords(frame);
  // The function itself is passed, so it runs once on mount and the list of months does not shift
  // while the sheet stays open.
  const [today] = useState(vorodazeToday);
  const [chosen, setChosen] = useState<string | null>(null);
  const options = monthOptions(words, today);
  // With no choice yet, or one no longer in the list, the first month is used. The list must not
  // be empty, as `month.id` is read below.
  const month = options.find(({ id }) => id === chosen) ?? options[0];
  const { state, start, reset } = useExport(
    () => exportReports(place.id, token, fixed ?? month.span, frame.locale),
    token,
  );
  const choose = (id: string) => {
    // Pressing the current month again keeps the export state. A different one clears it, so the
    // result for the previous month does not stand beside the new choice.
    if (id === month.id) return;
    reset();
    setChosen(id);
  };

  // State names other than "idle" double as keys into the words. The button is disabled only in
  // "preparing", so a failed export can be started again.
  return (
    <Sheet title={fixed ? send.period.title : words.title} close={close} onClose={onClose} testID="reports-file-sheet">
      <Text style={kit.body}>{fixed ? words.periodLead : words.lead}</Text>
      {fixed ? (
        <Text style={kit.strong}>{words.period(spanName(frame.copy, fixed, frame.today))}</Text>
      ) : (
        <Chips label={words.month} items={options} chosen={month.id} onChoose={choose} testID="reports-file-month" />
      )}
      <View>
        <Text {...heading(3)} style={kit.subhead}>
          {words.inside}
        </Text>
        {words.items.map((item) => (
          <Text key={item} style={kit.body}>{`· ${item}`}</Text>
        ))}
      </View>
      <NoteText>{words.note}</NoteText>
      <StateLine
        text={state === "idle" ? null : words[state]}
        failed={state === "failed"}
        testID="reports-file-state"
      />
      <MainButton label={words.make} disabled={state === "preparing"} onPress={start} testID="reports-file-make" />
      {!fixed && (invite ? <AccountantAccess frame={frame} /> : <NoteText>{accountant.ownerOnly}</NoteText>)}
    </Sheet>
  );
}
