/*
 * Shows a number field for a duration with a warning below it for as long as readDuration gives
 * null for the text; the text itself belongs to the parent, and an invalid one is still passed up
 * through onChange.
 */
import { Field } from "../../ui/fields/Field";
import { NoteText } from "../../ui/text/NoteText";
import { readDuration } from "../tables/tablePick";

type DurationFieldProps = {
  label: string;
  invalid: string;
  value: string;
  onChange: (text: string) => void;
  disabled: boolean;
};

/** For how many minutes a booking takes its table. */
export function DurationField({ label, invalid, value, onChange, disabled }: DurationFieldProps) {
  return (
    <>
      <Field
        label={label}
        value={value}
        onChangeText={onChange}
        maxLength={4}
        keyboardType="number-pad"
        editable={!disabled}
      />
      {readDuration(value) === null ? <NoteText tone="alert">{invalid}</NoteText> : null}
    </>
  );
}
