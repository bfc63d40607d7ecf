/*
 * Draws the export button and, under it, a note on how the export stands. The state comes from
 * outside; this code only maps it to a spinner, a text and a tone.
 */
import { View } from "react-native";
import type { ExportState } from "../../../core/files/useExport";
import { Button } from "../../../ui/buttons/Button";
import { NoteText } from "../../../ui/text/NoteText";
import type { TillTexts } from "../copy/tillSetupCopy";
import { kit } from "./kitStyles";

type ExcelButtonProps = { c: TillTexts; file: { state: ExportState; start: () => void }; disabled?: boolean };

/** "Download Excel" for a file of `useExport`, and how it went. */
export function ExcelButton({ c: { reports }, file: { state, start }, disabled = false }: ExcelButtonProps) {
  // Each export state has its entry, so a new state needs one here. `idle` is null and shows no
  // note.
  const notes = {
    idle: null,
    preparing: reports.excelPreparing,
    ready: reports.excelReady,
    failed: reports.excelFailed,
  };
  // The spinner follows "preparing" alone, and `disabled` is the caller's own reason; only
  // "failed" gets the alert tone.
  return (
    <View style={kit.group}>
      <Button
        variant="secondary"
        icon="file-excel-outline"
        label={reports.excel}
        loading={state === "preparing"}
        disabled={disabled}
        onPress={start}
        style={kit.selfStart}
      />
      {notes[state] ? (
        <NoteText live tone={state === "failed" ? "alert" : "muted"}>
          {notes[state]}
        </NoteText>
      ) : null}
    </View>
  );
}
