/*
 * Draws one radio option with a title and a line below it. Whether it is chosen comes from the
 * parent, which must keep a single option of the group chosen.
 */
import { StyleSheet, Text } from "react-native";
import { radioChecked } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing } from "../../../ui/tokens";
import { kit } from "../kit";

type PeriodOptionProps = { title: string; sub: string; chosen: boolean; onPress: () => void; testID?: string };

/**
 * `radioChecked` is spread after `accessibilityState`, so where both set the same prop the
 * helper's value stands.
 */
export function PeriodOption({ title, sub, chosen, onPress, testID }: PeriodOptionProps) {
  return (
    <FocusPressable
      accessibilityRole="radio"
      accessibilityLabel={`${title}. ${sub}`}
      accessibilityState={{ checked: chosen }}
      {...radioChecked(chosen)}
      onPress={onPress}
      testID={testID}
      style={[styles.option, chosen && styles.chosen]}
    >
      <Text style={kit.answer}>{title}</Text>
      <Text style={kit.meta}>{sub}</Text>
    </FocusPressable>
  );
}

/**
 * The border is there, transparent, before the option is chosen; choosing only colours it, and
 * nothing moves.
 */
const styles = StyleSheet.create({
  option: {
    minHeight: 60,
    justifyContent: "center",
    paddingHorizontal: spacing.lg - 2,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accentPale },
});
