import { ActivityIndicator, StyleSheet, Text } from "react-native";
import { blocked } from "../a11y";
import { AppIcon } from "../icons/AppIcon";
import type { IconName } from "../icons/iconGlyphs";
import { colors, radii, spacing, textStyle } from "../tokens";
import { useRowShare } from "./fillsRow";
import { MotionPressable, type Press } from "./press";
import { useFocusRing } from "./useFocusRing";

type Tone = "soft" | "light" | "primary" | "dark" | "danger";

export type CompactButtonProps = Press & { tone?: Tone; icon?: IconName; busy?: boolean };

const tones: Record<Tone, { fill: string; text: string }> = {
  soft: { fill: colors.surfaceSecondary, text: colors.ink },
  light: { fill: colors.surface, text: colors.ink },
  primary: { fill: colors.accent, text: colors.surface },
  dark: { fill: colors.hintScrim, text: colors.photoText },
  danger: { fill: colors.danger, text: colors.surface },
};

/** A filled button for rows, cards and plates. */
export function CompactButton(props: CompactButtonProps) {
  const {
    label,
    accessibilityLabel = label,
    disabled = false,
    style,
    tone = "soft",
    icon,
    busy = false,
    ...rest
  } = props;
  const stop = blocked(disabled, busy);
  const focus = useFocusRing(Boolean(stop.disabled), true);
  const share = useRowShare();
  const { fill, text } = tones[tone];
  return (
    <MotionPressable
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: disabled || busy, busy }}
      {...stop}
      onFocus={focus.onFocus}
      onBlur={focus.onBlur}
      style={({ pressed }) => [
        styles.button,
        share,
        { backgroundColor: fill },
        focus.ring && !busy && (tone === "dark" ? styles.ringLight : styles.ring),
        pressed && styles.pressed,
        disabled && !busy && styles.disabled,
        style,
      ]}
    >
      {busy ? (
        <ActivityIndicator size={18} color={text} />
      ) : icon ? (
        <AppIcon name={icon} size={18} color={text} />
      ) : null}
      <Text style={[textStyle("button", text), styles.label]}>{label}</Text>
    </MotionPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.sm,
    paddingHorizontal: spacing.lg - 2,
    paddingVertical: spacing.xs,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    outlineWidth: 0,
  },
  ring: { borderColor: colors.ink },
  ringLight: { borderColor: colors.surface },
  pressed: { opacity: 0.85 },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1, textAlign: "center" },
});
