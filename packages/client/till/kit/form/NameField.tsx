/*
 * Draws a name input with its complaint beneath, judged anew from `value` on each render.
 */
import { View } from "react-native";
import { Field } from "../../../ui/fields/Field";
import type { TillTexts } from "../copy/tillSetupCopy";
import { NAME_LENGTH, readName } from "../tillFormats";
import { FieldNote } from "./controls";
import { kit } from "./kitStyles";

type NameFieldProps = { c: TillTexts; label: string; value: string; locked: boolean; onChange: (name: string) => void };

export function NameField({ c, label, value, locked, onChange }: NameFieldProps) {
  // An empty field brings no complaint, so a fresh form opens quietly; whether an empty name may
  // be sent is for the form to decide.
  return (
    <View style={kit.group}>
      <Field label={label} value={value} onChangeText={onChange} maxLength={NAME_LENGTH} editable={!locked} />
      <FieldNote problem={value !== "" && readName(value) === null && c.nameInvalid} />
    </View>
  );
}
