/*
 * Lays out a title and help text beside a switch, whose own props are passed through untouched.
 */
import { StyleSheet, Text, View } from "react-native";
import { TavoSwitch, type TavoSwitchProps } from "../../ui/fields/TavoSwitch";
import { formStyles } from "../../ui/formStyles";
import { EditorCard, Note } from "./kit";

/** A setting that applies at once, beside the draft. */
export function SwitchCard({ title, help, ...toggle }: TavoSwitchProps & { title: string; help: string }) {
  // The switch reports changes straight to its caller; no state is held here.
  return (
    <EditorCard style={styles.card}>
      <View style={styles.texts}>
        <Text style={formStyles.subTitle}>{title}</Text>
        <Note text={help} />
      </View>
      <TavoSwitch {...toggle} />
    </EditorCard>
  );
}

/**
 * The flexible text column takes the spare width and wraps, leaving the switch its own size.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center" },
  texts: { flex: 1 },
});
