/*
 * Tells what went wrong, and offers a refresh link for the problems that call for one.
 */
import { View } from "react-native";
import { TextButton } from "../../../ui/buttons/TextButton";
import { NoteText } from "../../../ui/text/NoteText";
import type { TillTexts } from "../copy/tillSetupCopy";
import { needsRefresh, problemText, type TillProblem } from "../tillProblem";

type ProblemNoteProps = { problem: TillProblem | null; c: TillTexts; onRefresh?: () => void };

export function ProblemNote({ problem, c, onRefresh }: ProblemNoteProps) {
  if (!problem) return null;
  // The link needs a handler as well, so a caller without `onRefresh` gets the text alone. The
  // arrow function keeps the press event from reaching `onRefresh`.
  return (
    <View>
      <NoteText tone="alert">{problemText(problem, c)}</NoteText>
      {onRefresh && needsRefresh(problem) ? (
        <TextButton label={c.refresh} icon="refresh" onPress={() => onRefresh()} />
      ) : null}
    </View>
  );
}
