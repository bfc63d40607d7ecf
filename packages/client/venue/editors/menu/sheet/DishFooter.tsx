/*
 * Closes the dish sheet with a Done button, next to a button that deletes or restores a published
 * dish, and shows an alert above them. Deleting only flips the dish's deleted flag through
 * editor.edit, so the dish stays in the form and the same button can bring it back.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "../../../../ui/buttons/Button";
import { spacing } from "../../../../ui/tokens";
import { useEditorCopy } from "../../copy/editorCopy";
import { TextAction } from "../../kit";
import type { MenuDishForm } from "../menuForm";
import { updateDish } from "../menuMoves";
import { NotePlate } from "../NotePlate";
import type { MenuEditorModel } from "../useMenuEditor";

export function DishFooter({ editor, dish }: { editor: MenuEditorModel; dish: MenuDishForm }) {
  const copy = useEditorCopy();
  const { note, setNote } = editor.desk;
  const { id, deleted } = dish;
  // The desk holds one note for the whole editor. A note with photoFor is shown on that dish's
  // sheet alone; an alert without it is taken to concern the dish that is open.
  const ownNote = note?.tone === "alert" && (note.photoFor ?? id) === id ? note : null;
  return (
    <View style={styles.footer}>
      {ownNote ? <NotePlate note={ownNote} onClose={() => setNote(null)} /> : null}
      <View style={styles.buttons}>
        {editor.editable && dish.published ? (
          <TextAction
            icon={deleted ? "undo" : "delete"}
            danger={!deleted}
            label={deleted ? copy.restoreDish : copy.deleteDish}
            onPress={() => editor.edit((now) => updateDish(now, id, () => ({ deleted: !deleted })))}
            style={styles.remove}
          />
        ) : null}
        <Button label={copy.done} onPress={editor.closeDish} style={styles.done} testID="dish-done" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flex: 1, gap: spacing.sm },
  buttons: { flexDirection: "row", gap: spacing.md },
  remove: { flexShrink: 1, alignSelf: "center" },
  done: { marginLeft: "auto", minWidth: 112 },
});
