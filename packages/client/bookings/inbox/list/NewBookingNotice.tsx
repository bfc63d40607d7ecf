/*
 * Shows the given text as a bordered strip, and renders nothing for null or an empty string, so
 * that an idle notice takes no room in the column.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";

/** To be seen only: NewBookingAnnouncer reads new requests out. */
export function NewBookingNotice({ text }: { text: string | null }) {
  return text ? (
    <View style={styles.notice}>
      <Text style={textStyle("meta", colors.ink, "600")}>{text}</Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  notice: {
    padding: spacing.md,
    borderRadius: radii.control,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.warning,
    backgroundColor: colors.sand,
  },
});
