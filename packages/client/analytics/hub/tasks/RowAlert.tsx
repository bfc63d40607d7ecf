import { StyleSheet } from "react-native";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";

/** A failure under a row of a row group. */
export const RowAlert = ({ text }: { text: string }) => (
  <NoteText tone="alert" style={styles.alert}>
    {text}
  </NoteText>
);

const styles = StyleSheet.create({ alert: { paddingHorizontal: spacing.lg, paddingBottom: spacing.md } });
