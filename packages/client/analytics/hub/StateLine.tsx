/*
 * Shows an alert line, bold for a failure and in the ink colour otherwise; a null or empty text
 * draws nothing.
 */
import { NoteText } from "../../ui/text/NoteText";
import { colors } from "../../ui/tokens";

type Props = { text: string | null; failed: boolean; testID: string };

/** How a sheet's action has ended. */
export function StateLine({ text, failed, testID }: Props) {
  if (!text) return null;
  return (
    <NoteText alert tone="warn" testID={testID} style={failed ? { fontWeight: "700" } : { color: colors.ink }}>
      {text}
    </NoteText>
  );
}
