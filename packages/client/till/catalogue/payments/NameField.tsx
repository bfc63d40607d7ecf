/*
 * Draws a name input whose value the parent holds, with a note under it when `readName` can't
 * accept the text. An empty field shows no note, so an untouched form doesn't open with a
 * complaint.
 */
import { View } from "react-native";
import type { TillTexts } from "../../core/copy/tillSetupCopy";
import { FieldNote, kit, TextField } from "../../core/kit";
import { NAME_LENGTH, readName } from "../../core/tillFormats";

type NameFieldProps = { c: TillTexts; label: string; value: string; locked: boolean; onChange: (name: string) => void };

export function NameField({ c, label, value, locked, onChange }: NameFieldProps) {
  return (
    <View style={kit.group}>
      <TextField label={label} value={value} onChangeText={onChange} maxLength={NAME_LENGTH} editable={!locked} />
      <FieldNote problem={value !== "" && readName(value) === null && c.nameInvalid} />
    </View>
  );
}
