/*
 * Takes the opening and closing time of a section as free text and hands them on once they can be
 * read as hours. The text is held by the parent: a keystroke goes up through `onType`, comes back
 * in `typed` and is read anew on the next render. That one reading decides the alert, the state of
 * the "Done" button and the value passed to `onDone`.
 */
import { StyleSheet, View } from "react-native";
import type { SectionHours } from "../../../../core/api/content";
import { Field } from "../../../../ui/fields/Field";
import { formStyles } from "../../../../ui/formStyles";
import { layoutWidths, spacing } from "../../../../ui/tokens";
import { readHours } from "../../../vocabulary/servingHours";
import { useEditorCopy } from "../../copy/editorCopy";
import { EditorCard, Note, SmallButton, TextAction } from "../../kit";
import type { MenuView, TypedHours } from "../useMenuView";

type SectionHoursFormProps = {
  typed: TypedHours;
  firstField: MenuView["firstField"];
  /**
   * Each field sends only its own half, so the parent must merge it with the other.
   */
  onType: (typed: Partial<TypedHours>) => void;
  /** null: all day */
  onDone: (hours: SectionHours | null) => void;
  onCancel: () => void;
};

export function SectionHoursForm({
  typed: { opens, closes },
  firstField,
  onType,
  onDone,
  onCancel,
}: SectionHoursFormProps) {
  const copy = useEditorCopy();
  const hours = readHours(opens, closes);
  // The check is needed although the button is disabled for invalid times, because submitting from
  // the keyboard calls this too.
  const done = () => hours !== "invalid" && onDone(hours);
  const clock = {
    placeholder: copy.hours.placeholder,
    maxLength: 5,
    keyboardType: "numbers-and-punctuation",
    onSubmitEditing: done,
  } as const;

  // The alert waits until both fields have text, so "08:00" with the closing time still empty
  // raises no complaint.
  return (
    <EditorCard style={styles.form}>
      <Note text={copy.hours.hint} />
      <View style={styles.clocks}>
        <View style={formStyles.column}>
          <Field
            {...clock}
            {...firstField}
            label={copy.hours.opens}
            value={opens}
            onChangeText={(text) => onType({ opens: text })}
          />
        </View>
        <View style={formStyles.column}>
          <Field
            {...clock}
            label={copy.hours.closes}
            value={closes}
            onChangeText={(text) => onType({ closes: text })}
          />
        </View>
      </View>
      {hours === "invalid" && opens.trim() && closes.trim() ? <Note tone="alert" text={copy.hours.invalid} /> : null}
      <View style={formStyles.itemRow}>
        <SmallButton variant="primary" label={copy.done} disabled={hours === "invalid"} onPress={done} />
        <SmallButton label={copy.hours.allDay} onPress={() => onDone(null)} />
        <TextAction label={copy.cancel} onPress={onCancel} />
      </View>
    </EditorCard>
  );
}

const styles = StyleSheet.create({
  form: { maxWidth: layoutWidths.phone },
  clocks: { flexDirection: "row", gap: spacing.md },
});
