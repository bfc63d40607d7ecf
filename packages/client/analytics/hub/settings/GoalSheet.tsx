/*
 * Lets the manager type, pick or remove the monthly goal in a sheet. The field holds text until
 * saving, when it is read into minor units and sent only if valid. Presets fill the field without
 * sending, while removal sends at once. One state line reports the outcome, with a typing mistake
 * ahead of a failed request, and both ahead of success. The sheet stays open after saving, so that
 * line can be seen.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { ReportGoal } from "../../../core/api/reports/reportsHub";
import { addDays } from "../../../core/time/almaty";
import { Field } from "../../../ui/fields/Field";
import { NoteText } from "../../../ui/text/NoteText";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton, QuietButton } from "../../kit/parts/buttons";
import { Sheet } from "../../kit/parts/Sheet";
import { reportsWords } from "../copy/reportsCopy";
import { onSheet } from "../onSheet";
import { StateLine } from "../StateLine";
import { readGoal, typedGoal } from "./settingsRules";
import { useSettingsWrite } from "./useReportSettings";

type Props = { frame: AnalyticsFrame; goal: ReportGoal; onClose: () => void };

export function GoalSheet({ frame, goal, onClose }: Props) {
  const { goal: words, close } = reportsWords(frame);
  // Filled once, when the sheet opens; a goal that changes later doesn't overwrite what is being
  // typed.
  const [typed, setTyped] = useState(() => typedGoal(goal.goal_minor));
  const [wrong, setWrong] = useState(false);
  const { send, pending, error, succeeded } = useSettingsWrite(frame);
  // The server's day comes first, with the frame's day as a fallback.
  const day = goal.today ?? frame.today;
  // The order matters: the first suggestion goes to the "last" preset and the second to "more".
  // Neither is shown unless both are present and above zero.
  const [same, more] = goal.suggested_minor ?? [];

  // "150 000" is sent as 15_000_000, while "1,5" reads as null, marks the field wrong and sends
  // nothing. A valid value clears the mark first, so an old mistake can't hide the new result.
  const save = () => {
    const goal_minor = readGoal(typed);
    setWrong(goal_minor === null);
    if (goal_minor !== null) send({ goal_minor });
  };
  // Null is the value that removes a goal; readGoal also gives null for bad input, which is why
  // save never passes its null on.
  const remove = () => {
    setWrong(false);
    send({ goal_minor: null });
  };
  // Formats the amount the way the field expects, so saving reads it back like typed text. The
  // spoken label adds the sum, which the visible one leaves out.
  const preset = (name: "last" | "more", minor: number, testID: string) => (
    <QuietButton
      onGrey
      small
      label={words.presets[name]}
      said={`${words.presets[name]}: ${money(minor)}`}
      disabled={pending}
      onPress={() => setTyped(typedGoal(minor))}
      testID={testID}
    />
  );
  const failure = wrong ? words.wrong : error === null ? null : words.failed;
  // Worded from the goal passed in, not from the typed text, so it names the amount the settings
  // hold at this render.
  const success = goal.goal_minor == null ? words.removed : words.saved(money(goal.goal_minor));

  return (
    <Sheet title={words.title(day)} close={close} onClose={onClose} testID="reports-goal-sheet">
      <Text style={kit.body}>{words.lead}</Text>
      <Field
        label={words.field}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={save}
        keyboardType="number-pad"
        editable={!pending}
        style={onSheet.field}
        testID="reports-goal-input"
      />
      <NoteText>{words.hint}</NoteText>
      {goal.last_month_minor ? (
        <Text style={kit.body}>{words.last(money(goal.last_month_minor), addDays(goal.month ?? day, -1))}</Text>
      ) : null}
      {same && more ? (
        <View style={kit.wrapRow}>
          {preset("last", same, "reports-goal-last")}
          {preset("more", more, "reports-goal-more")}
        </View>
      ) : null}
      <StateLine text={failure ?? (succeeded ? success : null)} failed={failure !== null} testID="reports-goal-state" />
      <MainButton label={words.save} disabled={pending} onPress={save} testID="reports-goal-save" />
      {goal.goal_minor != null && (
        <QuietButton onGrey label={words.remove} disabled={pending} onPress={remove} testID="reports-goal-remove" />
      )}
    </Sheet>
  );
}
