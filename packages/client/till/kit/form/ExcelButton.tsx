/*
 * Draws a button that starts an export, with a note under it on how the export stands. Both the
 * state and `start` come from the caller's `file`; the component keeps no state of its own.
 */
import { View } from "react-native";
import type { ExportState } from "../../../core/files/useExport";
import { Button } from "../../../ui/buttons/Button";
import { NoteText } from "../../../ui/text/NoteText";
import { kit } from "./kitStyles";

/**
 * Just the four texts used, so any copy object that has them will do.
 */
type ExcelTexts = Record<"excel" | "excelPreparing" | "excelReady" | "excelFailed", string>;
type ExcelButtonProps = { texts: ExcelTexts; file: { state: ExportState; start: () => void }; disabled?: boolean };

/** "Download Excel" for a file of `useExport`, and how it went. */
export function ExcelButton({ texts, file: { state, start }, disabled = false }: ExcelButtonProps) {
  // Looked up by `state`, so a new export state needs an entry here. A null means that no note is
  // drawn.
  const notes = {
    idle: null,
    preparing: texts.excelPreparing,
    ready: texts.excelReady,
    failed: texts.excelFailed,
  };
  return (
    <View style={kit.group}>
      <Button
        variant="secondary"
        icon="file-excel-outline"
        label={texts.excel}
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
