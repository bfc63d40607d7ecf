/*
 * Draws a padlock from two plain views, an open-bottomed outline above a filled block, without an
 * icon or an image.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "../../../ui/tokens";

/** A small padlock; `on` a selected tab it is white. */
export function LockMark({ on }: { on: boolean }) {
  // One colour serves the shackle's border and the body's fill, so both change together.
  const color = on ? colors.surface : colors.subtle;
  return (
    <View aria-hidden style={styles.lock}>
      <View style={[styles.shackle, { borderColor: color }]} />
      <View style={[styles.body, { backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  lock: { width: 8, alignItems: "center" },
  shackle: {
    width: 6,
    height: 4,
    borderWidth: 1.5,
    borderBottomWidth: 0,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
  },
  body: { width: 8, height: 6, borderRadius: 1.5 },
});
