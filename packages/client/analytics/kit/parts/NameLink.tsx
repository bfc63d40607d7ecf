/*
 * Draws an underlined name that acts as a button, small enough to stand in a line of text yet easy
 * to hit.
 */
import { StyleSheet, Text } from "react-native";
import { FocusPressable } from "../../../ui/buttons/press";
import { radii, spacing } from "../../../ui/tokens";
import { kit } from "../kit";

/**
 * `label` is spoken in place of the name, for instance to say what the press opens.
 */
type NameLinkProps = { name: string; label?: string; onPress: () => void; strong?: boolean; testID?: string };

/**
 * The link is at least 30 high, and a hitSlop of 7 above and below brings the touch area to 44.
 */
export function NameLink({ name, label, onPress, strong, testID }: NameLinkProps) {
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={label ?? name}
      hitSlop={7}
      onPress={onPress}
      testID={testID}
      style={styles.link}
    >
      <Text style={[strong ? kit.strong : kit.body, styles.name]}>{name}</Text>
    </FocusPressable>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: 30,
    maxWidth: "100%",
    alignSelf: "flex-start",
    justifyContent: "center",
    // Room for the ring, without moving the name away from the line below it.
    marginHorizontal: -spacing.xs,
    paddingHorizontal: 2,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  name: { textDecorationLine: "underline" },
});
