/*
 * Draws one button in two shapes: a tile with icon and label for the rail, or a 44-point round
 * icon elsewhere. `selected` colours it and marks it as the current page; what a press does is
 * left to the caller.
 */
import { StyleSheet, Text } from "react-native";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import type { ShellTexts } from "../shellCopy";

type ConsoleEntryProps = { copy: ShellTexts; selected: boolean; inRail: boolean; onPress: () => void };

/** Leads the service's admins to their console. */
export function ConsoleEntry({ copy, selected, inRail, onPress }: ConsoleEntryProps) {
  // The round shape has no visible text, so the accessibility label is its only name.
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={copy.manage}
      accessibilityHint={inRail ? copy.manageHint : undefined}
      aria-current={selected ? "page" : undefined}
      onPress={onPress}
      style={inRail ? styles.inRail : styles.round}
      testID="manage-entry"
    >
      <AppIcon name="shield-check" size={inRail ? 26 : 24} color={selected ? colors.accent : colors.navIdle} />
      {inRail ? (
        <Text numberOfLines={2} style={[styles.label, selected && styles.selected]}>
          {copy.manage}
        </Text>
      ) : null}
    </FocusPressable>
  );
}

/**
 * The transparent border takes up its 2 points at all times, so colouring it moves nothing. `as
 * const` keeps the literal types that the style sheet expects; plain strings would not type-check.
 */
const centred = { alignItems: "center", justifyContent: "center", borderWidth: 2, borderColor: "transparent" } as const;

const styles = StyleSheet.create({
  inRail: { ...centred, width: 96, minHeight: 68, gap: spacing.xs, borderRadius: radii.control },
  round: {
    ...centred,
    width: 44,
    height: 44,
    flexShrink: 0,
    borderRadius: radii.pill,
    backgroundColor: colors.surfaceSecondary,
  },
  label: { ...textStyle("tileLabel", colors.muted), textAlign: "center" },
  selected: { color: colors.accentText, fontWeight: "700" },
});
