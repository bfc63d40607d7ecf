/*
 * Puts short texts on badges, either in a given tone or plain on a line of their own.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "../../../ui/text/Badge";

export type TagTone = "neutral" | "warn" | "danger" | "out" | "sky" | "done";

/**
 * Without a tone the badge falls back to its own default plate.
 */
export function Tag({ text, tone, testID }: { text: string; tone?: TagTone; testID?: string }) {
  return <Badge label={text} plate={tone} testID={testID} />;
}

/** A grey tag on a line of its own. */
export function SoftTag({ text, centered }: { text: string; centered?: boolean }) {
  return (
    <View style={centered ? styles.centered : styles.start}>
      <Badge label={text} />
    </View>
  );
}

/**
 * `alignSelf` keeps the tag as wide as its text instead of stretching over the column.
 */
const styles = StyleSheet.create({
  start: { alignSelf: "flex-start", maxWidth: "100%" },
  centered: { alignSelf: "center", maxWidth: "100%" },
});
