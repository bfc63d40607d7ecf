/*
 * Shows the editor's current message with a close button, coloured by its tone. It keeps no state:
 * closing is left to the caller, who clears the note.
 */
import { StyleSheet, View } from "react-native";
import { IconButton } from "../../../ui/buttons/IconButton";
import { colors, radii, spacing } from "../../../ui/tokens";
import { useEditorCopy } from "../copy/editorCopy";
import { Note } from "../kit";
import type { EditorNote } from "../useEditorDesk";

/** The editor's message, in a place that doesn't scroll away. */
export function NotePlate({ note, onClose }: { note: EditorNote; onClose: () => void }) {
  const copy = useEditorCopy();
  const alert = note.tone === "alert";
  // The note is spread first, so `live` and `style` set here win over fields of the same name.
  // Alerts are passed with `live` off.
  return (
    <View style={[styles.plate, alert && styles.alert]} testID="menu-note">
      <Note {...note} live={!alert} style={styles.text} />
      <IconButton icon="close" label={copy.close} onPress={onClose} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: spacing.lg,
    borderRadius: radii.control,
    backgroundColor: colors.accentSoft,
  },
  alert: { backgroundColor: colors.dangerSoft },
  text: { flex: 1, paddingVertical: spacing.sm, color: colors.ink },
  close: { backgroundColor: "transparent" },
});
