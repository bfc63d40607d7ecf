/*
 * Draws a row of two texts that is always a button, with room for a second control at its right.
 * The caller owns the press and may pass a ref to reach the pressable part, for instance to focus
 * it.
 */
import type { ReactNode, Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../../ui/buttons/press";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { kit } from "../kit";

type Props = {
  title: string;
  sub: string;
  /**
   * Spoken instead of "title. sub".
   */
  said?: string;
  first: boolean;
  onPress: () => void;
  /**
   * Stands outside the pressable, so pressing it doesn't press the row, and takes the chevron's
   * place.
   */
  action?: ReactNode;
  testID?: string;
  rowRef?: Ref<View>;
};

/** A pressable row inside a card; unlike the kit's row it has no picture. */
export function TextRow({ title, sub, said, first, onPress, action, testID, rowRef }: Props) {
  return (
    <View style={[styles.row, !first && styles.ruled]}>
      <FocusPressable
        ref={rowRef}
        accessibilityRole="button"
        accessibilityLabel={said ?? `${title}. ${sub}`}
        onPress={onPress}
        testID={testID}
        style={styles.press}
      >
        <View style={kit.grow}>
          <Text style={styles.title}>{title}</Text>
          <Text style={kit.meta}>{sub}</Text>
        </View>
        {action ? null : <AppIcon name="chevron-right" size={20} color={colors.muted} />}
      </FocusPressable>
      {action}
    </View>
  );
}

/**
 * The side margins of -2 cancel the 2 wide transparent border, so the texts stay level with the
 * card's other content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.sm },
  ruled: { borderTopWidth: 1, borderTopColor: colors.border },
  press: {
    flex: 1,
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    marginHorizontal: -2,
    paddingVertical: spacing.sm,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  title: textStyle("body", colors.ink, "600"),
});
