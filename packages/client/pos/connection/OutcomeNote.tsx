import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { focusView } from "../../ui/focus";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { Note } from "../kit";

/** How a save or a removal ended. It takes the focus: the button that was pressed has mostly gone by then. */
export function OutcomeNote({ text, failed = false }: { text: string; failed?: boolean }) {
  const plate = useRef<View>(null);
  useEffect(() => focusView(plate), []);
  return (
    <View ref={plate} style={[styles.plate, failed && styles.failed]}>
      <Note alert={failed} live={!failed} style={styles.text}>
        {text}
      </Note>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { padding: spacing.lg, borderRadius: radii.control, backgroundColor: colors.accentSoft },
  failed: { backgroundColor: colors.dangerSoft },
  text: textStyle("body"),
});
