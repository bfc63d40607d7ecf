/*
 * Shows a row of options of which the one matching `value` is raised. It is controlled by the
 * caller: a press reports the option's key through onChange, and the raised segment moves only
 * when a new `value` comes in. The group and its segments take matching roles, either a toolbar of
 * buttons or a group of radios.
 */
import { StyleSheet, Text, View } from "react-native";
import { radioChecked, selectionButton } from "../a11y";
import { FocusPressable } from "../buttons/press";
import { TouchReach } from "../buttons/TouchReach";
import { colors, radii, shadows, spacing, textStyle } from "../tokens";

type Option<K extends string> = {
  /**
   * Has to be unique among the options: it identifies the segment for React, decides which one is
   * raised and ends its testID.
   */
  key: K;
  label: string;
  accessibilityLabel?: string;
  /** shows a small dot after the label */
  marked?: boolean;
};

export type SegmentedProps<K extends string> = {
  label?: string;
  /**
   * With "radio" the group also fits the arrow keys of radioKeys.web.ts, which look for a radio
   * inside a radiogroup and click the next one, so an arrow leads to onChange as a press does.
   */
  role?: "button" | "radio";
  value: K;
  /**
   * Called for a press on the segment already chosen too, so it should bear the same key twice.
   */
  onChange: (key: K) => void;
  options: readonly Option<K>[];
  disabled?: boolean;
  /**
   * Names the group; a segment adds its key, so "view" and the key "day" give "view-day". Without
   * it the segments have no testID either.
   */
  testID?: string;
};

/** One raised segment among flat ones. */
export function Segmented<K extends string>(props: SegmentedProps<K>) {
  const { label, role = "button", value, onChange, options, disabled = false, testID } = props;
  return (
    <View
      accessibilityRole={role === "radio" ? "radiogroup" : "toolbar"}
      accessibilityLabel={label}
      testID={testID}
      style={styles.group}
    >
      {options.map((option) => {
        const chosen = option.key === value;
        // A radio reports itself as checked, while a button gets its state from selectionButton.
        // `as const` keeps the role a literal type, which the prop asks for.
        const state =
          role === "radio"
            ? ({
                accessibilityRole: "radio",
                accessibilityState: { checked: chosen, disabled },
                ...radioChecked(chosen),
              } as const)
            : selectionButton(chosen, disabled);
        return (
          <FocusPressable
            key={option.key}
            {...state}
            accessibilityLabel={option.accessibilityLabel ?? option.label}
            testID={testID && `${testID}-${option.key}`}
            disabled={disabled}
            hitSlop={{ top: spacing.xs, bottom: spacing.xs }}
            onPress={() => onChange(option.key)}
            style={[styles.segment, chosen && styles.chosen]}
          >
            <TouchReach by={spacing.xs} />
            <Text style={[textStyle("meta", chosen ? colors.ink : colors.muted, "700"), styles.label]}>
              {option.label}
            </Text>
            {option.marked ? <View style={styles.dot} /> : null}
          </FocusPressable>
        );
      })}
    </View>
  );
}

/**
 * The border of 2 is taken off the horizontal padding, so together they make spacing.md. A segment
 * may shrink and its label wrap, as the group is never wider than its parent.
 */
const styles = StyleSheet.create({
  group: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    flexDirection: "row",
    padding: spacing.xs,
    gap: spacing.xs,
    borderRadius: radii.control,
    backgroundColor: colors.surfaceSecondary,
  },
  segment: {
    minWidth: 48,
    minHeight: 36,
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.xs,
    paddingHorizontal: spacing.md - 2,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  chosen: { backgroundColor: colors.surface, ...shadows.card },
  label: { flexShrink: 1, textAlign: "center" },
  dot: { width: 6, height: 6, borderRadius: radii.pill, backgroundColor: colors.warning },
});
