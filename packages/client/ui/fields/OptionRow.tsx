/*
 * Draws a radio or a checkbox as a whole row that can be pressed, with the mark at the left and
 * the texts beside it. The mark is only a picture: role, state and spoken label sit on the row,
 * and the caller decides through `checked` what it shows.
 */
import { StyleSheet, Text, View } from "react-native";
import { radioChecked } from "../a11y";
import { FocusPressable, type Press } from "../buttons/press";
import { AppIcon } from "../icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../tokens";

export type OptionRowProps = Press & { kind: "radio" | "checkbox"; checked: boolean; hint?: string };

/** A choice with its mark, its label and a hint below it. */
export function OptionRow(props: OptionRowProps) {
  // `rest` is spread first on the row, so the role, the state and `disabled` set after it win.
  // Only an accessibilityLabel of the caller is honoured; without one, "Delivery" with the hint
  // "Today" is read as "Delivery. Today".
  const { label, kind, checked, hint, disabled = false, style, ...rest } = props;
  return (
    <FocusPressable
      {...rest}
      accessibilityRole={kind}
      accessibilityLabel={rest.accessibilityLabel ?? (hint ? `${label}. ${hint}` : label)}
      accessibilityState={{ checked, disabled }}
      {...(kind === "radio" && radioChecked(checked))}
      disabled={disabled}
      style={[styles.row, style]}
    >
      {kind === "radio" ? (
        <View style={[styles.mark, checked && styles.ringOn]}>{checked ? <View style={styles.dot} /> : null}</View>
      ) : (
        <View style={[styles.mark, checked && styles.boxOn]}>
          {checked ? <AppIcon name="check" size={18} color={colors.surface} /> : null}
        </View>
      )}
      <View style={styles.texts}>
        <Text style={textStyle("body", colors.ink, "600")}>{label}</Text>
        {hint ? <Text style={textStyle("meta", colors.muted)}>{hint}</Text> : null}
      </View>
    </FocusPressable>
  );
}

/**
 * The mark keeps its size whether checked or not, so the label never shifts. Its 24 less the
 * border of 2 on both sides leaves 20: the dot of 12 has 4 around it, and the check of 18 just
 * fits.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  mark: {
    width: 24,
    height: 24,
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    borderWidth: 2,
    borderColor: colors.subtle,
  },
  ringOn: { borderColor: colors.accent },
  boxOn: { borderColor: colors.accent, backgroundColor: colors.accent },
  dot: { width: 12, height: 12, borderRadius: radii.pill, backgroundColor: colors.accent },
  texts: { flex: 1 },
});
