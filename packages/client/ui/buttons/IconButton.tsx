import { ActivityIndicator, StyleSheet } from "react-native";
import { blocked } from "../a11y";
import { AppIcon } from "../icons/AppIcon";
import type { IconName } from "../icons/iconGlyphs";
import { colors, radii } from "../tokens";
import { MotionPressable, type MotionPressableProps } from "./press";
import { useFocusRing, withFocusRing } from "./useFocusRing";

type IconButtonProps = Omit<MotionPressableProps, "children"> & {
  label: string;
  icon: IconName;
  /** for dark surroundings */
  inverted?: boolean;
  busy?: boolean;
};

/** A round button around one icon. */
export function IconButton(props: IconButtonProps) {
  const { label, icon, inverted = false, busy = false, disabled = false, style, onFocus, onBlur, ...rest } = props;
  const stop = blocked(Boolean(disabled), busy);
  const focus = useFocusRing(Boolean(stop.disabled));
  const color = inverted ? colors.surface : colors.ink;
  return (
    <MotionPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled: Boolean(disabled) || busy, busy }}
      {...rest}
      {...stop}
      {...withFocusRing(focus, { onFocus, onBlur })}
      style={({ pressed }) => [
        styles.button,
        inverted && styles.inverted,
        pressed && styles.pressed,
        disabled && styles.disabled,
        focus.ring && !busy && (inverted ? styles.ringInverted : styles.ring),
        typeof style === "function" ? style({ pressed }) : style,
      ]}
    >
      {busy ? <ActivityIndicator size={24} color={color} /> : <AppIcon name={icon} size={24} color={color} />}
    </MotionPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surfaceSecondary,
    outlineWidth: 0,
  },
  inverted: { backgroundColor: colors.nightElevated },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
  ring: { borderColor: colors.accentText },
  ringInverted: { borderColor: colors.surface },
});
