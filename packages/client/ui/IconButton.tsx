/*
 * Builds a button from a pressable, an icon and a focus ring. The label is announced by screen
 * readers but not drawn. The caller's other props are spread after the role and the label and can
 * replace them, while its focus handlers go through `withFocusRing` together with the ring's own.
 */
import { StyleSheet } from "react-native";
import { AppIcon } from "./AppIcon";
import type { IconName } from "./iconGlyphs";
import { MotionPressable, type MotionPressableProps } from "./press";
import { colors, radii } from "./tokens";
import { useFocusRing, withFocusRing } from "./useFocusRing";

/**
 * `children` is taken out because the icon is the only content.
 */
type IconButtonProps = Omit<MotionPressableProps, "children"> & {
  label: string;
  icon: IconName;
  /** for dark surroundings */
  inverted?: boolean;
};

/** A round button around one icon. */
export function IconButton({ label, icon, inverted = false, style, onFocus, onBlur, ...rest }: IconButtonProps) {
  // `disabled` may be missing or null, hence the `Boolean`. It stays in `rest`, so the pressable
  // gets it too. In the style list below, later entries win, so the caller's style can override
  // even the ring.
  const focus = useFocusRing(Boolean(rest.disabled));
  return (
    <MotionPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...rest}
      {...withFocusRing(focus, { onFocus, onBlur })}
      style={({ pressed }) => [
        styles.button,
        inverted && styles.inverted,
        pressed && styles.pressed,
        rest.disabled && styles.disabled,
        focus.ring && (inverted ? styles.ringInverted : styles.ring),
        typeof style === "function" ? style({ pressed }) : style,
      ]}
    >
      <AppIcon name={icon} size={24} color={inverted ? colors.surface : colors.ink} />
    </MotionPressable>
  );
}

/**
 * The transparent border keeps 2 units free for the ring, which then only changes the colour and
 * doesn't shift the icon. The zero outline width turns off the browser's own ring on the web.
 */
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
